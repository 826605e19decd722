import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'wyciagi',
    load: () => import('./BankStatementImport').then((m) => m.BankStatementImport),
    props: ({ user, reload }) => ({ user, onDone: reload }),
  }),
];

/*
 * Registers the bank statement screen; its module is imported only when `load` runs.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'wyciagi',
    load: () => import('./BankStatementImport').then((m) => m.BankStatementImport),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
];

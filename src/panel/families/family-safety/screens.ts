import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'bezpieczenstwo-rodziny',
    load: () => import('./FamilySafety').then((m) => m.FamilySafety),
    props: ({ user, reload }) => ({ user, onDone: reload }),
  }),
];

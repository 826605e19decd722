/*
 * Registers the family safety screen, whose code is imported only when `load` runs.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'bezpieczenstwo-rodziny',
    load: () => import('./FamilySafety').then((m) => m.FamilySafety),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
];

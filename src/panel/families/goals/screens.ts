/*
 * Registers the goals screen under its section and loads its code only when asked.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'postepy',
    load: () => import('./DevelopmentProgress').then((m) => m.DevelopmentProgress),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
];

/*
 * Registers the engagement section; its hub is imported when `load` runs.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'zaangazowanie',
    load: () => import('./EngagementHub').then((m) => m.EngagementHub),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
];

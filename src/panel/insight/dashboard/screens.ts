/*
 * Declares one panel screen whose component is imported only once `load` is called.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: '',
    notRoles: ['platform', 'parent', 'instructor'],
    load: () => import('./OrganizerDashboard').then((m) => m.OrganizerDashboard),
    props: ({ data, stats, user, edit }) => ({ data, stats, user, edit }),
  }),
];

import { screen } from '../../../core/sections';
import { staffRoles } from '../../../core/session';

export default [
  screen({
    section: '',
    roles: staffRoles,
    load: () => import('./OrganizerDashboard').then((m) => m.OrganizerDashboard),
    props: ({ data, stats, user, edit }) => ({ data, stats, user, edit }),
  }),
];

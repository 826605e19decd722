import { screen } from '../../../core/sections';
import { isStaff, teamRoles } from '../../../core/session';

export default [
  screen({
    section: 'kalendarz',
    roles: [...teamRoles, 'platform'],
    load: () => import('./CalendarScreen').then((m) => m.CalendarScreen),
    props: ({ data, user, edit, act }) => ({ data, editable: isStaff(user.role), edit, act, prefill: true }),
  }),
];

/*
 * Registers the `karnety` section for staff and parents, loads its page on demand and passes the
 * reload as `onDone`.
 */
import { screen } from '../../../core/sections';
import { isStaff, staffRoles } from '../../../core/session';

export default [
  screen({
    section: 'karnety',
    roles: [...staffRoles, 'parent'],
    load: () => import('./PassesPage').then((m) => m.PassesPage),
    props: ({ data, user, reload }) => ({ data, admin: isStaff(user.role), onDone: reload }),
  }),
];

/*
 * Registers the `wynagrodzenia` section for managers and instructors; the `admin` flag comes from
 * the user's role.
 */
import { screen } from '../../../core/sections';
import { isStaff, managerRoles } from '../../../core/session';

export default [
  screen({
    section: 'wynagrodzenia',
    roles: [...managerRoles, 'instructor'],
    load: () => import('./PayrollSettlement').then((m) => m.PayrollSettlement),
    props: ({ data, user }) => ({ data, admin: isStaff(user.role) }),
  }),
];

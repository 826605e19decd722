/*
 * Registers the members screen for the manager roles; owners and administrators alone get the
 * inviting and access controls.
 */
import { screen } from '../../../core/sections';
import { isOwnerOrAdmin, managerRoles } from '../../../core/session';

export default [
  screen({
    section: 'dostepy',
    roles: managerRoles,
    load: () => import('./Members').then((m) => m.Members),
    props: ({ data, user }) => ({ data, canInvite: isOwnerOrAdmin(user.role), me: user }),
  }),
];

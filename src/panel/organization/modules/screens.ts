/*
 * Registers one screen for ownerRoles, imports its component on demand and passes reload as
 * onDone.
 */
import { screen } from '../../../core/sections';
import { ownerRoles } from '../../../core/session';

export default [
  screen({
    section: 'moduly',
    roles: ownerRoles,
    load: () => import('./OrganizationModules').then((m) => m.OrganizationModules),
    props: ({ reload }) => ({ onDone: reload }),
  }),
];

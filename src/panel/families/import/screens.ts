/*
 * Declares the import screen for the manager roles, with the shell's reload as its onDone.
 */
import { screen } from '../../../core/sections';
import { managerRoles } from '../../../core/session';

export default [
  screen({
    section: 'import',
    roles: managerRoles,
    load: () => import('./ParticipantImport').then((m) => m.ParticipantImport),
    props: ({ reload }) => ({ onDone: reload }),
  }),
];

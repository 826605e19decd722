/*
 * Registers the contacts, tasks and operations screens, each importing its component only when it
 * is loaded.
 */
import { screen } from '../../core/sections';
import { staffRoles } from '../../core/session';

const board = (section: 'crm' | 'zadania', kind: 'leads' | 'tasks') =>
  screen({
    section,
    load: () => import('./WorkspaceBoard').then((m) => m.WorkspaceBoard),
    // The board gets the screen's reload as onDone, so a finished change can fetch the data anew.
    props: ({ user, data, reload }) => ({ kind, user, data, onDone: reload }),
  });

export default [
  board('crm', 'leads'),
  board('zadania', 'tasks'),
  screen({
    section: 'operacje',
    roles: staffRoles,
    load: () => import('./overview/OperationsOverview').then((m) => m.OperationsOverview),
    props: () => ({}),
  }),
];

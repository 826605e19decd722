/*
 * Registers the partner-api section for leader roles; its component arrives by dynamic import once
 * load runs.
 */
import { screen } from '../../../core/sections';
import { leaderRoles } from '../../../core/session';

export default [
  screen({
    section: 'partner-api',
    roles: leaderRoles,
    load: () => import('./IntegrationsAndData').then((m) => m.IntegrationsAndData),
    props: ({ user }) => ({ user }),
  }),
];

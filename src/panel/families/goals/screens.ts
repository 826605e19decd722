import { screen } from '../../../core/sections';
import { teamRoles } from '../../../core/session';

export default [
  screen({
    section: 'postepy',
    roles: [...teamRoles, 'parent'],
    load: () => import('./DevelopmentProgress').then((m) => m.DevelopmentProgress),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
];

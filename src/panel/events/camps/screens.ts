import { screen } from '../../../core/sections';
import { isStaff, staffRoles } from '../../../core/session';

export default [
  screen({
    section: 'branze',
    roles: [...staffRoles, 'parent'],
    load: () => import('./CampsAndResources').then((m) => m.CampsAndResources),
    props: ({ data, user, reload }) => ({ data, admin: isStaff(user.role), onDone: reload }),
  }),
];

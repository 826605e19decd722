/*
 * Registers the camps screen, loaded on demand, and derives `admin` from the user's role.
 */
import { screen } from '../../../core/sections';
import { isStaff } from '../../../core/session';

export default [
  screen({
    section: 'branze',
    load: () => import('./CampsAndResources').then((m) => m.CampsAndResources),
    props: ({ data, user, reload }) => ({ data, admin: isStaff(user.role), onDone: reload }),
  }),
];

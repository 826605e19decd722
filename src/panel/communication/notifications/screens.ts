/*
 * Declares the screen of the `powiadomienia` section, importing its component only when `load` is
 * called and deriving `admin` from the user's role.
 */
import { screen } from '../../../core/sections';
import { isOwnerOrAdmin } from '../../../core/session';

export default [
  screen({
    section: 'powiadomienia',
    load: () => import('./NotificationCentre').then((m) => m.NotificationCentre),
    props: ({ user, reload }) => ({ user, admin: isOwnerOrAdmin(user.role), onChange: reload }),
  }),
];

import { screen } from '../../core/sections';
import { isNative } from '../../core/session';

const invitations = [
  screen({
    section: '',
    notRoles: ['platform'],
    order: -2,
    load: () => import('./PushOnboardingCard').then((m) => m.PushOnboardingCard),
    props: ({ user }) => ({ user }),
  }),
  screen({
    section: '',
    roles: ['parent', 'instructor'],
    order: -1,
    load: () => import('./ClassReminderPrompt').then((m) => m.ClassReminderPrompt),
    props: ({ data }) => ({ data }),
  }),
];

/** Only the phone app shows these above its homes; a browser never fetches them. */
export default isNative ? invitations : [];

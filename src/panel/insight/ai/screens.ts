/*
 * Registers the screens of the `ai` section by role: parents get the standalone assistant,
 * everyone else the studio, and staff roles the scenario simulator as well.
 */
import { screen } from '../../../core/sections';
import { isStaff, staffRoles } from '../../../core/session';

export default [
  screen({
    section: 'ai',
    roles: ['parent'],
    // Imported on demand, so its code loads only when the screen is needed.
    load: () => import('./assistant/AiAssistant').then((m) => m.AiAssistant),
    props: () => ({ standalone: true }),
  }),
  screen({
    section: 'ai',
    notRoles: ['parent'],
    load: () => import('./AiStudio').then((m) => m.AiStudio),
    props: ({ data, user, reload }) => ({ data, admin: isStaff(user.role), onDone: reload }),
  }),
  screen({
    section: 'ai',
    roles: staffRoles,
    order: 1,
    load: () => import('./GroupScenarioSimulator').then((m) => m.GroupScenarioSimulator),
    props: () => ({}),
  }),
];

/*
 * Registers one schedule screen, loaded on demand; parents are excluded, and only staff receive it
 * as editable.
 */
import { screen } from '../../../core/sections';
import { isStaff } from '../../../core/session';

export default [
  screen({
    section: 'kalendarz',
    notRoles: ['parent'],
    load: () => import('./CalendarScreen').then((m) => m.CalendarScreen),
    props: ({ data, user, edit, act }) => ({ data, user, editable: isStaff(user.role), edit, act, prefill: true }),
  }),
];

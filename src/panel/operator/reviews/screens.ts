/*
 * Registers the review moderation screen for the `platform` role, importing its code on demand.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: '',
    roles: ['platform'],
    order: 1,
    load: () => import('./moderation/ReviewModeration').then((m) => m.ReviewModerationGuard),
    props: ({ user }) => ({ user }),
  }),
];

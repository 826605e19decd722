/*
 * Declares the makeup credits screen for parents, with its component behind a dynamic import.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'odrabianie',
    roles: ['parent'],
    load: () => import('./MakeupCredits').then((m) => m.MakeupCredits),
    props: ({ data, act, reload }) => ({ data, act, reload }),
  }),
];

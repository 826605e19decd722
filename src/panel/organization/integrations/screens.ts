/*
 * Describes the screen of the `ustawienia` section, whose component is imported when `load` is
 * called.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'ustawienia',
    load: () => import('./IntegrationSettings').then((m) => m.IntegrationSettings),
    props: ({ user }) => ({ user }),
  }),
];

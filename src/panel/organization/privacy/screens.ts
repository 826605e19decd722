/*
 * Describes the data protection screen, which is imported on demand and finishes through reload.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: 'ochrona-danych',
    load: () => import('./DataProtection').then((m) => m.DataProtection),
    props: ({ user, reload }) => ({ user, onDone: reload }),
  }),
];

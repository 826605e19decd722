/*
 * Registers two screens for the same section, divided by role: one for parents, one for the
 * others, each importing its component only when loaded.
 */
import { screen } from '../../core/sections';

export default [
  screen({
    section: 'materialy',
    notRoles: ['parent'],
    load: () => import('./LearningStudio').then((m) => m.LearningStudio),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
  screen({
    section: 'materialy',
    roles: ['parent'],
    load: () => import('./FamilyStudio').then((m) => m.FamilyStudio),
    props: ({ data, reload }) => ({ data, onDone: reload }),
  }),
];

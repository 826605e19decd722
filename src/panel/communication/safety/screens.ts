/*
 * Registers the safety report queue for the platform role, loaded on demand.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: '',
    roles: ['platform'],
    load: () => import('./queue/SafetyReportsQueue').then((m) => m.SafetyReportsQueue),
    props: () => ({}),
  }),
];

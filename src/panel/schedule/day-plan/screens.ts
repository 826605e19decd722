/*
 * Registers the day plan for instructors; its component is imported only when load runs.
 */
import { screen } from '../../../core/sections';

export default [
  screen({
    section: '',
    roles: ['instructor'],
    load: () => import('./InstructorDayPlan').then((m) => m.InstructorDayPlan),
    props: ({ data, user, navigate }) => ({ data, user, navigate }),
  }),
];

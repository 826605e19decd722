/*
 * Gives two sections the same staffing plan, loaded on demand, with `reload` as its `onDone`.
 */
import { screen } from '../../../core/sections';

export default (['obsada', 'dyspozycyjnosc'] as const).map((section) =>
  screen({
    section,
    load: () => import('./StaffingPlan').then((m) => m.StaffingPlan),
    props: ({ user, data, reload }) => ({ user, data, onDone: reload }),
  }),
);

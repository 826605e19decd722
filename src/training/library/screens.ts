/*
 * Registers the exercise library as a screen whose code is imported on demand.
 */
import { screen } from '../../core/sections';

export default [
  screen({
    section: 'cwiczenia',
    load: () => import('./ExerciseLibrarySection').then((m) => m.ExerciseLibrarySection),
    // A saved plan triggers the `reload` that the screen is given.
    props: ({ user, data, reload }) => ({ user, data, onPlanSaved: reload }),
  }),
];

/*
 * Reaches the picker through a dynamic import, so its module stays out of the static imports here.
 */
import { lazyDialog } from '../../../ui';

export const ExercisePicker = lazyDialog(() => import('./ExercisePicker').then((m) => m.ExercisePicker));

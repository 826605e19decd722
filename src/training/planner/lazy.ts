/*
 * Puts the planner behind a dynamic import, unwrapped to its named export.
 */
import { lazyScreen } from '../../ui';

export const LazyTrainingPlanner = lazyScreen(() => import('./TrainingPlanner').then((m) => m.TrainingPlanner));

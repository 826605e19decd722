/*
 * Hands the exercise seed and routes to the server together.
 */
import type { Area } from '../../area';
import { exercisePaths } from './paths';
import { seedExercises } from './seed';

export const area: Area = { seed: seedExercises, paths: exercisePaths };

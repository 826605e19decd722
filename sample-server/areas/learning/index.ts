/*
 * Joins the seeding of lessons with two sets of routes, and names `exercises` as its predecessor.
 */
import type { Area } from '../../area';
import { learningPaths } from './paths';
import { planPaths } from './plan-paths';
import { seedLessons } from './seed';

export const area: Area = {
  after: ['exercises'],
  seed: seedLessons,
  paths(api) {
    learningPaths(api);
    planPaths(api);
  },
};

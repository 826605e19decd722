/*
 * Joins the sample reviews and both groups of review paths into one area.
 */
import type { Area } from '../../area';
import { moderationPaths } from './moderation-paths';
import { reviewPaths } from './paths';
import { seedReviews } from './seed';

export const area: Area = {
  seed: seedReviews,
  paths(api) {
    reviewPaths(api);
    moderationPaths(api);
  },
};

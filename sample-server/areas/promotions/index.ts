/*
 * Seeds the campaigns and registers the operator's routes and the feed's.
 */
import type { Area } from '../../area';
import { feedPaths } from './feed-paths';
import { seedPromotions } from './seed';
import { studioPaths } from './studio-paths';

export const area: Area = {
  seed: seedPromotions,
  paths(api) {
    studioPaths(api);
    feedPaths(api);
  },
};

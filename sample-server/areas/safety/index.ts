/*
 * Plugs the safety routes into the server, seeding after the two areas whose content it needs.
 */
import type { Area } from '../../area';
import { communityPaths } from './paths';
import { queuePaths } from './queue-paths';
import { seedSafety } from './seed';

export const area: Area = {
  after: ['announcements', 'messages'],
  seed: seedSafety,
  paths(api) {
    communityPaths(api);
    queuePaths(api);
  },
};

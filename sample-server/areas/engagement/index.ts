import type { Area } from '../../area';
import { proposalPaths } from './proposal-paths';
import { renewalPaths } from './renewal-paths';
import { seedEngagement } from './seed';
import { signalPaths } from './signal-paths';

export const area: Area = {
  after: ['attendance', 'seat-offers', 'work'],
  seed: seedEngagement,
  paths(api) {
    renewalPaths(api);
    proposalPaths(api);
    signalPaths(api);
  },
};

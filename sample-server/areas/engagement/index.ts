/*
 * Joins renewals, make-up proposals and attendance signals into one area of the server.
 */
import type { Area } from '../../area';
import { sharedDataGathered } from '../bootstrap/happenings';
import { proposalPaths } from './proposal-paths';
import { withLapse } from './proposals';
import { renewalPaths } from './renewal-paths';
import { seedEngagement } from './seed';
import { signalPaths } from './signal-paths';

export const area: Area = {
  after: ['attendance', 'seat-offers', 'work'],
  seed: seedEngagement,
  listen: () =>
    sharedDataGathered.listen((_, { data }) => {
      // Credits that have run out are replaced by copies, so the stored ones keep their status.
      data.credits = data.credits?.map(withLapse);
    }),
  paths(api) {
    renewalPaths(api);
    proposalPaths(api);
    signalPaths(api);
  },
};

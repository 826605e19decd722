import type { Area } from '../../area';
import { deskPaths } from './desk-paths';
import { tournamentPaths } from './paths';
import { seedTournaments } from './seed';
import { travelPaths } from './travel-paths';

export const area: Area = {
  seed: seedTournaments,
  paths(api) {
    tournamentPaths(api);
    deskPaths(api);
    travelPaths(api);
  },
};

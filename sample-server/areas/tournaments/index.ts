/*
 * Joins the routes, the seed data and the role listener into one area object; a role change is
 * passed on to releaseOfficial.
 */
import type { Area } from '../../area';
import { roleChanged } from '../members/happenings';
import { deskPaths } from './desk-paths';
import { tournamentPaths } from './paths';
import { seedTournaments } from './seed';
import { travelPaths } from './travel-paths';
import { releaseOfficial } from './view';

export const area: Area = {
  seed: seedTournaments,
  paths(api) {
    tournamentPaths(api);
    deskPaths(api);
    travelPaths(api);
  },
  listen: () => roleChanged.listen(releaseOfficial),
};

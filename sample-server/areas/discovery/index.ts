/*
 * Joins the seeded favourites and the discovery routes into one area.
 */
import type { Area } from '../../area';
import { discoveryPaths } from './paths';
import { seedDiscovery } from './seed';

export const area: Area = { seed: seedDiscovery, paths: discoveryPaths };

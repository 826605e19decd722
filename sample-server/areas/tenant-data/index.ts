/*
 * Joins the seed and the paths of exports and deletion requests into one area.
 */
import type { Area } from '../../area';
import { deletionPaths } from './deletion-paths';
import { exportPaths } from './export-paths';
import { seedTenantData } from './seed';

export const area: Area = {
  seed: seedTenantData,
  paths(api) {
    exportPaths(api);
    deletionPaths(api);
  },
};

/*
 * Seeds policies, adds their paths and narrows shared data.
 */
import type { Area } from '../../area';
import { sharedDataGathered } from '../bootstrap/happenings';
import { permissionPaths } from './paths';
import { narrowSharedData } from './policy';
import { seedPolicies } from './seed';

export const area: Area = {
  seed: seedPolicies,
  paths: permissionPaths,
  // Runs on gathered data, dropping lists closed to the caller.
  listen: () => sharedDataGathered.listen(narrowSharedData),
};

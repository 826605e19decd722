/*
 * Joins the seed and the routes of the resources into one area.
 */
import type { Area } from '../../area';
import { resourcePaths } from './paths';
import { seedResources } from './seed';

export const area: Area = { seed: seedResources, paths: resourcePaths };

/*
 * Joins the closures' example data and routes into one area.
 */
import type { Area } from '../../area';
import { closurePaths } from './paths';
import { seedClosures } from './seed';

export const area: Area = { seed: seedClosures, paths: closurePaths };

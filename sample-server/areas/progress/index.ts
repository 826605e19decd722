/*
 * Joins the progress routes and their sample goals into one area.
 */
import type { Area } from '../../area';
import { progressPaths } from './paths';
import { seedProgress } from './seed';

export const area: Area = { seed: seedProgress, paths: progressPaths };

/*
 * Joins the seed data and routes of work items into one area.
 */
import type { Area } from '../../area';
import { workPaths } from './paths';
import { seedWork } from './seed';

export const area: Area = { seed: seedWork, paths: workPaths };

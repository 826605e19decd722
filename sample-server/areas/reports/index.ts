/*
 * Puts the report routes into one area, with no seed.
 */
import type { Area } from '../../area';
import { reportPaths } from './paths';

export const area: Area = { paths: reportPaths };

/*
 * Registers the route for the shared data as an area.
 */
import type { Area } from '../../area';
import { bootstrapPaths } from './paths';

export const area: Area = { paths: bootstrapPaths };

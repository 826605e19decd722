/*
 * Adds the dashboard routes; it has no seed of its own.
 */
import type { Area } from '../../area';
import { dashboardPaths } from './paths';

export const area: Area = { paths: dashboardPaths };

/*
 * Joins the seed and the routes of the notices.
 */
import type { Area } from '../../area';
import { platformNoticePaths } from './paths';
import { seedPlatformNotices } from './seed';

export const area: Area = { seed: seedPlatformNotices, paths: platformNoticePaths };

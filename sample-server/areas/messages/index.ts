/*
 * Bundles the seeding and the routes of conversations into one area object.
 */
import type { Area } from '../../area';
import { messagePaths } from './paths';
import { seedMessages } from './seed';

export const area: Area = { seed: seedMessages, paths: messagePaths };

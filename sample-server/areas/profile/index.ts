/*
 * Registers the profile routes and seeds histories after the archive area.
 */
import type { Area } from '../../area';
import { profilePaths } from './paths';
import { seedHistories } from './seed';

export const area: Area = { after: ['archive'], seed: seedHistories, paths: profilePaths };

/*
 * Connects the starter library's seed and routes to the server.
 */
import type { Area } from '../../area';
import { starterPaths } from './paths';
import { seedStarter } from './seed';

export const area: Area = { seed: seedStarter, paths: starterPaths };

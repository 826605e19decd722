import type { Area } from '../../area';
import { storePaths } from './paths';
import { seedStore } from './seed';

export const area: Area = { seed: seedStore, paths: storePaths };

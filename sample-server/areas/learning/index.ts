import type { Area } from '../../area';
import { learningPaths } from './paths';
import { seedLessons } from './seed';

export const area: Area = { seed: seedLessons, paths: learningPaths };

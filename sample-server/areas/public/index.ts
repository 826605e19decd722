import type { Area } from '../../area';
import { publicPaths } from './paths';
import { seedSite } from './seed';

export const area: Area = { seed: seedSite, paths: publicPaths };

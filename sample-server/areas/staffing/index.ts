import type { Area } from '../../area';
import { staffingPaths } from './paths';
import { seedStaffing } from './seed';

export const area: Area = { after: ['calendar'], seed: seedStaffing, paths: staffingPaths };

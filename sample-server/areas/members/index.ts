import type { Area } from '../../area';
import { memberPaths } from './paths';
import { seedInvitations } from './seed';

export const area: Area = { seed: seedInvitations, paths: memberPaths };

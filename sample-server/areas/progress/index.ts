import type { Area } from '../../area';
import { seedProgress } from './seed';

export const area: Area = { seed: seedProgress };

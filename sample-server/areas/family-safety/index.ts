import type { Area } from '../../area';
import { familySafetyPaths } from './paths';
import { seedFamilySafety } from './seed';

export const area: Area = {
  after: ['calendar', 'attendance', 'messages', 'announcements'],
  seed: seedFamilySafety,
  paths: familySafetyPaths,
};

import type { Area } from '../../area';
import { notificationPaths } from './paths';
import { seedNotices } from './seed';

export const area: Area = { seed: seedNotices, paths: notificationPaths };

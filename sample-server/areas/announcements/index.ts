import type { Area } from '../../area';
import { announcementPaths } from './paths';
import { seedAnnouncements } from './seed';

export const area: Area = { seed: seedAnnouncements, paths: announcementPaths };

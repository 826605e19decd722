/*
 * Puts the calendar after closures, because seeding its classes consults them.
 */
import type { Area } from '../../area';
import { calendarPaths } from './paths';
import { seedClasses } from './seed';

export const area: Area = { after: ['closures'], seed: seedClasses, paths: calendarPaths };

/*
 * Adds the family calendar's route to the server, without seed data.
 */
import type { Area } from '../../area';
import { familyCalendarPaths } from './paths';

export const area: Area = { paths: familyCalendarPaths };

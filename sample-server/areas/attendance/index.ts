/*
 * Adds the attendance paths and seeds marks for the calendar's classes.
 */
import type { Area } from '../../area';
import { attendancePaths } from './paths';
import { seedAttendance } from './seed';

export const area: Area = { after: ['calendar'], seed: seedAttendance, paths: attendancePaths };

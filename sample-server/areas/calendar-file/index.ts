/*
 * Registers the route for the calendar file as an area.
 */
import type { Area } from '../../area';
import { calendarFilePaths } from './paths';

export const area: Area = { paths: calendarFilePaths };

/*
 * Adds the semester copy endpoints to the server as an area.
 */
import type { Area } from '../../area';
import { semesterCopyPaths } from './paths';

export const area: Area = { paths: semesterCopyPaths };

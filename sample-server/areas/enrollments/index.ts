/*
 * Hands the enrollment routes to the server as one area.
 */
import type { Area } from '../../area';
import { enrollmentPaths } from './paths';

export const area: Area = { paths: enrollmentPaths };

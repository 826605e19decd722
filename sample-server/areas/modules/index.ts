/*
 * Exposes the module settings routes and write guards as an area.
 */
import type { Area } from '../../area';
import { modulePaths } from './paths';

export const area: Area = { paths: modulePaths };

/*
 * Plugs the make-up booking paths into the server as an area.
 */
import type { Area } from '../../area';
import { makeupPaths } from './paths';

export const area: Area = { paths: makeupPaths };

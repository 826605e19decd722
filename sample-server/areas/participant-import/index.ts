/*
 * Plugs the import paths into the server as an area that has no seed data and no listeners.
 */
import type { Area } from '../../area';
import { importPaths } from './paths';

export const area: Area = { paths: importPaths };

/*
 * Registers the endpoints meant for tests as an area of the server.
 */
import type { Area } from '../../area';
import { samplePaths } from './paths';

export const area: Area = { paths: samplePaths };

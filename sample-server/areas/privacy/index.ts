/*
 * Makes the privacy routes available to the server as an area.
 */
import type { Area } from '../../area';
import { privacyPaths } from './paths';

export const area: Area = { paths: privacyPaths };

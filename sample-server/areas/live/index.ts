/*
 * Offers the event stream as an area without sample data.
 */
import type { Area } from '../../area';
import { livePaths } from './paths';

export const area: Area = { paths: livePaths };

/*
 * Hands the check-in routes to the program as one area.
 */
import type { Area } from '../../area';
import { checkinPaths } from './paths';

export const area: Area = { paths: checkinPaths };

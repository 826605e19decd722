/*
 * Joins the legal routes and their sample consents into one area.
 */
import type { Area } from '../../area';
import { legalPaths } from './paths';
import { seedConsents } from './seed';

export const area: Area = { seed: seedConsents, paths: legalPaths };

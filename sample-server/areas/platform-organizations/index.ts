/*
 * Joins the seeding of sample organizations and the operator's routes over them into one area.
 */
import type { Area } from '../../area';
import { organizationPaths } from './paths';
import { seedOrganizations } from './seed';

export const area: Area = { seed: seedOrganizations, paths: organizationPaths };

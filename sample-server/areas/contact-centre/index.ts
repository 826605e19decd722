/*
 * Joins the seeded enquiries and the contact routes into one area.
 */
import type { Area } from '../../area';
import { contactCentrePaths } from './paths';
import { seedEnquiries } from './seed';

export const area: Area = { seed: seedEnquiries, paths: contactCentrePaths };

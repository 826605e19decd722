/*
 * Ties the seeding of charges and their routes into one area.
 */
import type { Area } from '../../area';
import { invoicePaths } from './paths';
import { seedInvoices } from './seed';

export const area: Area = { seed: seedInvoices, paths: invoicePaths };

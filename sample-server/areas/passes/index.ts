/*
 * Plugs passes in after invoices, because seeding passes creates charges.
 */
import type { Area } from '../../area';
import { passPaths } from './paths';
import { seedPasses } from './seed';

export const area: Area = { after: ['invoices'], seed: seedPasses, paths: passPaths };

/*
 * Plugs integration settings in, seeded after the providers and operators they update.
 */
import type { Area } from '../../area';
import { integrationPaths } from './paths';
import { seedIntegrations } from './seed';

export const area: Area = { after: ['ai', 'payments'], seed: seedIntegrations, paths: integrationPaths };

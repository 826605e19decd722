/*
 * Puts the seed and the paths of bank imports together as one area.
 */
import type { Area } from '../../area';
import { bankPaths } from './paths';
import { seedBank } from './seed';

export const area: Area = {
  after: ['archive', 'appointments', 'payments', 'pricing', 'profile'],
  seed: seedBank,
  paths: bankPaths,
};

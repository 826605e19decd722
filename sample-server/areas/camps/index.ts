/*
 * Fills the camps area with sample turns, bookings and equipment, and puts its two groups of
 * routes on one api.
 */
import type { Area } from '../../area';
import { equipmentPaths } from './equipment-paths';
import { seedCamps } from './seed';
import { turnPaths } from './turn-paths';

export const area: Area = {
  after: ['resources', 'documents', 'invoices'],
  seed: seedCamps,
  paths(api) {
    turnPaths(api);
    equipmentPaths(api);
  },
};

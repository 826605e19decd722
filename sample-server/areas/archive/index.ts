/*
 * Freezes the archive and its lists once the calendar, attendance and invoice seeds have filled
 * them.
 */
import type { Area } from '../../area';
import { archiveOf } from './state';

export const area: Area = {
  after: ['calendar', 'attendance', 'invoices'],
  seed(world) {
    const archive = Object.freeze(archiveOf(world));
    for (const list of Object.values(archive)) Object.freeze(list);
  },
};

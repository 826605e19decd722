/*
 * Connects seat offers to the server: a cancelled enrollment makes the group's free seats go to
 * those waiting.
 */
import type { Area } from '../../area';
import { enrollmentCancelled } from '../enrollments/happenings';
import { offerSeats, seatOfferPaths } from './paths';
import { seedSeatOffers } from './seed';

export const area: Area = {
  after: ['invoices', 'attendance'],
  seed: seedSeatOffers,
  paths: seatOfferPaths,
  listen() {
    enrollmentCancelled.listen((world, { group_id }) => offerSeats(world, group_id));
  },
};

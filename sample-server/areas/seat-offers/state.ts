/*
 * Keeps each organization's seat offers in one list, empty at first.
 */
import type { SeatOffer } from '../../../src/core/records';
import { organizationState } from '../../world';

export const seatOffersOf = organizationState<SeatOffer[]>(() => []);

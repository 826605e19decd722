/*
 * Sends a booking that pairs a credit with a class through act.
 */
import type { Act } from '../../../core/screen-props';

export interface MakeupBooking {
  credit_id: string;
  occurrence_id: string;
}

export function bookMakeup(act: Act, booking: MakeupBooking) {
  return act('/makeups', booking);
}

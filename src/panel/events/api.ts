import type { Act } from '../../core/screen-props';

export interface EventBookingOrder {
  event_id: string;
  participant_id: string;
  /** The same for every try of one booking. */
  reference: string;
}

export function bookEvent(act: Act, order: EventBookingOrder) {
  return act('/event-bookings', order);
}

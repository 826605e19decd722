/*
 * Keeps each organization's event bookings, starting from an empty list.
 */
import { organizationState } from '../../world';

interface EventBooking {
  id: string;
  event_id: string;
  participant_id: string;
  invoice_id: string | null;
}

export const eventBookingsOf = organizationState<EventBooking[]>(() => []);

import { organizationState } from '../../world';

interface EventBooking {
  id: string;
  event_id: string;
  participant_id: string;
  invoice_id: string | null;
}

export const eventBookingsOf = organizationState<EventBooking[]>(() => []);

/** Money received for enrollments that have ended, which waits for a refund or a credit. */
export const heldPaymentsOf = organizationState<{ participant_id: string; amount: number; since: string }[]>(() => []);

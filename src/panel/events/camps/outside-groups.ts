import { type BootstrapData, countActive, dataIndex } from '../../../core/records';
import type { TurnBooking } from './api';

/** The places of children who are in no group: an announcement does not reach their families. */
export function outsideGroups(bookings: readonly TurnBooking[], data: BootstrapData): TurnBooking[] {
  const { participants } = dataIndex(data);
  const places = countActive(data.enrollments, 'participant_id');
  return bookings.filter(
    ({ status, participant_id: id }) => status === 'booked' && participants.has(id) && !places.has(id),
  );
}

/*
 * Makes the server calls for appointment slots, bookings and seat offers. Reading joins two
 * requests into one result; booking and publishing post their data directly. Withdrawing,
 * cancelling and answering go through `apiChange` with the record's version, a way to load the
 * current records and the fields the change leaves behind.
 */
import { apiChange, apiPath, apiRequest, isGone } from '../../../core/api';
import type { AppointmentBooking, AppointmentSlot, Appointments, Items, SeatOffer } from '../../../core/records';
import type { Saved } from '../passes';

export type SlotTerms = Omit<AppointmentSlot, 'id' | 'version' | 'available'>;

export interface BookingOrder {
  slot_id: string;
  participant_id: string;
  /** Of the slot, as the family saw it. */
  version: number;
  /**
   * Stays the same when one booking is sent again, so that a repeat can be told from a second
   * order.
   */
  request_key: string;
  /** Both only when a pass pays. */
  pass_id?: string;
  pass_version?: number;
}

export type OfferAnswer = 'accept' | 'decline';

const loadPlan = () => apiRequest<Appointments>('/appointments');
const loadOffers = () => apiRequest<Items<SeatOffer>>('/seat-offers');

/** Whoever may not see the appointments still answers for the seats; an instructor has none and reads why. */
export async function loadAppointments(trainer: boolean) {
  // A refused plan becomes undefined for anyone but a trainer, so the offers still arrive. Other
  // failures are thrown on and fail the whole load, as does a failure of the offers.
  const plan = loadPlan().catch((failure: unknown) => {
    if (trainer || !isGone(failure)) throw failure;
    return undefined;
  });
  const [appointments, offers] = await Promise.all([plan, loadOffers()]);
  return { appointments, offers: offers.items };
}

export function publishSlot(terms: SlotTerms): Promise<Saved> {
  return apiRequest('/appointments/slots', terms);
}

export function withdrawSlot({ id, version }: AppointmentSlot): Promise<Saved> {
  const load = async () => {
    // A slot with a live booking yields an empty list; a booking of another status, such as
    // 'cancelled', does not count.
    const { slots, bookings } = await loadPlan();
    // One that somebody has booked is not free either.
    return bookings.some((booking) => booking.slot_id === id && booking.status === 'booked') ? [] : slots;
  };
  const leaves = { available: false };
  return apiChange(apiPath`/appointments/slots/${id}/withdraw`, { version }, load, { leaves });
}

export function bookSlot(order: BookingOrder): Promise<Saved> {
  return apiRequest('/appointments/book', order);
}

export function cancelBooking({ id, version }: AppointmentBooking): Promise<Saved> {
  const leaves = { status: 'cancelled' };
  return apiChange(apiPath`/appointments/${id}/cancel`, { version }, loadPlan, { leaves });
}

export function answerOffer({ id, version }: SeatOffer, answer: OfferAnswer): Promise<Saved> {
  // The path takes the answer, 'accept', but the record ends up with the status 'accepted', so the
  // two words must be mapped.
  const leaves = { status: answer === 'accept' ? 'accepted' : 'declined' };
  return apiChange(apiPath`/seat-offers/${id}/${answer}`, { version }, loadOffers, { leaves });
}

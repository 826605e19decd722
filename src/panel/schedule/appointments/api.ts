import { apiPath, apiRequest } from '../../../core/api';
import type { AppointmentBooking, AppointmentSlot, Appointments, Items, SeatOffer } from '../../../core/records';
import type { Saved } from '../passes';

export type SlotTerms = Omit<AppointmentSlot, 'id' | 'version' | 'available'>;

export interface BookingOrder {
  slot_id: string;
  participant_id: string;
  /** Of the slot, as the family saw it. */
  version: number;
  request_key: string;
  /** Both only when a pass pays. */
  pass_id?: string;
  pass_version?: number;
}

export type OfferAnswer = 'accept' | 'decline';

export async function loadAppointments(): Promise<Appointments & { offers: SeatOffer[] }> {
  const [appointments, offers] = await Promise.all([
    apiRequest<Appointments>('/appointments'),
    apiRequest<Items<SeatOffer>>('/seat-offers'),
  ]);
  return { ...appointments, offers: offers.items };
}

export function publishSlot(terms: SlotTerms): Promise<Saved> {
  return apiRequest('/appointments/slots', terms);
}

export function withdrawSlot({ id, version }: AppointmentSlot): Promise<Saved> {
  return apiRequest(apiPath`/appointments/slots/${id}/withdraw`, { version });
}

export function bookSlot(order: BookingOrder): Promise<Saved> {
  return apiRequest('/appointments/book', order);
}

export function cancelBooking({ id, version }: AppointmentBooking): Promise<Saved> {
  return apiRequest(apiPath`/appointments/${id}/cancel`, { version });
}

export function answerOffer({ id, version }: SeatOffer, answer: OfferAnswer): Promise<Saved> {
  return apiRequest(apiPath`/seat-offers/${id}/${answer}`, { version });
}

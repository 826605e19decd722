import type { ServerRecord } from './record';

/** One time that can be booked for an individual meeting. */
export interface AppointmentSlot extends ServerRecord {
  name: string;
  instructor_id: string;
  room_id: string;
  start: string;
  end: string;
  /** Grosze for one booking; 0 for a free one. */
  price: number;
  /** How many hours before the start a booking may still be cancelled. */
  cancel_hours: number;
  available: boolean;
}

export interface AppointmentBooking extends ServerRecord {
  slot_id: string;
  participant_id: string;
  participant_name: string;
  status: 'booked' | 'cancelled';
  /** The pass that paid for it; empty when it was booked on its own. */
  pass_id?: string | null;
}

export interface Appointments {
  slots: AppointmentSlot[];
  bookings: AppointmentBooking[];
}

/** A freed seat in a group, offered to somebody on its waiting list. */
export interface SeatOffer extends ServerRecord {
  group_id: string;
  participant_id: string;
  price: number;
  status: 'offered' | 'accepted' | 'declined' | 'expired';
  expires: string;
}

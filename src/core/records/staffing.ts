import type { ServerRecord } from './record';

export type StaffingStatus = 'open' | 'offered' | 'accepted' | 'applied' | 'cancelled';

export interface StaffingRequest extends ServerRecord {
  status: StaffingStatus;
  /** The name of the class. */
  name: string;
  occurrence?: { id: string; start: string; end: string; room_id: string | null } | null;
  requester_id: string;
  original_id: string;
  original_name: string;
  target_id?: string;
  target_name?: string;
  reason: string;
  history: { status: StaffingStatus; at: string; target_name?: string; version: number }[];
}

export interface StaffingCandidate {
  user_id: string;
  name: string;
  eligible: boolean;
  availability: 'declared' | 'none';
  day_minutes: number;
  qualifications?: string;
  reason?: string;
}

export interface StaffingPreview {
  id: string;
  before: { name: string; start: string; end: string; instructor: string; room: string };
  after: { instructor: string; room: string };
}

/** A time in which somebody is ready to lead classes, or is away. */
export interface StaffAvailability extends ServerRecord {
  /** The person's user id. */
  staff_id: string;
  name: string;
  status: 'available' | 'leave';
  start: string;
  end: string;
}

export interface StaffingData {
  items: StaffingRequest[];
  availability: StaffAvailability[];
  staff: { id: string; user_id: string; name: string }[];
}

export interface PayrollRow {
  staff_id: string;
  name: string;
  /** Each figure is null where the server cannot compute it. */
  hourly_rate: number | null;
  planned_hours: number | null;
  recorded_hours: number | null;
  planned_amount: number | null;
  recorded_amount: number | null;
  approved: boolean;
}

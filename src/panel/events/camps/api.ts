/*
 * Describes the records of camps and equipment and sends the requests that read and change them.
 * One answer holds everything, so `loadCamps` is both the screen's load and the check handed to
 * `apiChange`. Changes to a stored record carry the version the caller last saw, together with
 * what the record should look like afterwards. Orders that create something carry a reference
 * instead.
 */
import { apiChange, apiPath, apiRequest } from '../../../core/api';
import type { ServerRecord } from '../../../core/records';
import type { Act } from '../../../core/screen-props';

export interface TurnTerms {
  name: string;
  event_id: string;
  /** `YYYY-MM-DD`, as `end` and `due`. */
  start: string;
  /**
   * The last day itself still belongs to the turn.
   */
  end: string;
  /** When the balance is due. */
  due: string;
  capacity: number;
  price: number;
  deposit: number;
  /** The documents to be accepted before booking. */
  documents?: string[] | null;
  checklist?: string[] | null;
  transport?: string | null;
  accommodation?: string | null;
  contact?: string | null;
  /**
   * A turn that is not published is shown as a draft.
   */
  published: boolean;
}

export interface CampTurn extends TurnTerms, ServerRecord {}

export interface TurnBooking extends ServerRecord {
  turn_id: string;
  participant_id: string;
  /**
   * `promoteBooking` leads from `waiting` to `booked`. A cancelled booking remains a record, so
   * readers have to filter by status.
   */
  status: 'booked' | 'waiting' | 'cancelled';
}

/**
 * One mark for a booking on one day, with a version of its own apart from the booking's.
 */
interface DailyPresence {
  booking_id: string;
  day: string;
  status: 'present' | 'absent' | 'excused';
  version: number;
}

export type EquipmentType = 'equipment' | 'instrument' | 'vehicle' | 'lane' | 'computer' | 'prop' | 'room';
export type EquipmentState = 'available' | 'maintenance' | 'retired';

export interface EquipmentTerms {
  name: string;
  type: EquipmentType;
  branch_id: string;
  quantity: number;
  state: EquipmentState;
  inspection_due?: string | null;
  notes?: string | null;
}

export interface EquipmentResource extends EquipmentTerms, ServerRecord {}

export interface ReservationTerms {
  resource_id: string;
  quantity: number;
  start: string;
  end: string;
}

export interface EquipmentReservation extends ReservationTerms, ServerRecord {
  /** Anything but `reserved` is released. */
  status: string;
}

/** As the viewer may see it: a parent gets the family's bookings. */
export interface CampsData {
  turns: CampTurn[];
  bookings: TurnBooking[];
  daily: DailyPresence[];
  equipment: EquipmentResource[];
  reservations: EquipmentReservation[];
}

export interface TurnOrder {
  turn_id: string;
  participant_id: string;
  /** Whether a full turn puts the participant on its waiting list. */
  waitlist: boolean;
}

interface EventOrder {
  event_id: string;
  participant_id: string;
}

export type Referenced<Order> = Order & { reference: string };

export function loadCamps(): Promise<CampsData> {
  return apiRequest('/industry');
}

/** The record goes back whole, with what the editor does not know of it. */
function saveRecord(kind: 'turns' | 'equipment', terms: object, stored?: ServerRecord) {
  // Zero stands for a record that is not stored yet.
  const version = stored?.version ?? 0;
  // The order matters: the typed terms override the stored fields, and the kind and versions
  // override both. A turn stored at version 4 goes back with 4 in `version` and in
  // `expected_version`.
  const body = { ...stored, ...terms, kind, version, expected_version: version };
  if (!stored) return apiRequest(apiPath`/industry/${kind}`, body);
  return apiChange(apiPath`/industry/${kind}/${stored.id}`, body, loadCamps, { leaves: terms });
}

export const saveTurn = (terms: TurnTerms, turn?: CampTurn) => saveRecord('turns', terms, turn);

export const saveResource = (terms: EquipmentTerms, resource?: EquipmentResource) =>
  saveRecord('equipment', terms, resource);

export function reserveResource(order: Referenced<ReservationTerms>) {
  return apiRequest('/industry/reservations', order);
}

export function releaseReservation({ id, version }: EquipmentReservation) {
  // Released reservations are filtered out, so after a successful release the record is missing
  // from what is loaded, in line with `leaves: null`.
  const load = async () => (await loadCamps()).reservations.filter(({ status }) => status === 'reserved');
  const body = { expected_version: version };
  return apiChange(apiPath`/industry/reservations/${id}/release`, body, load, { leaves: null });
}

export function bookTurn(order: Referenced<TurnOrder>) {
  return apiRequest('/industry/bookings', order);
}

export function cancelBooking({ id, version }: TurnBooking) {
  const body = { expected_version: version };
  return apiChange(apiPath`/industry/bookings/${id}/cancel`, body, loadCamps, { leaves: { status: 'cancelled' } });
}

/**
 * Confirms by itself, so whoever calls it must have asked the user beforehand.
 */
export function promoteBooking({ id, version }: TurnBooking) {
  const body = { expected_version: version, confirm: true };
  return apiChange(apiPath`/industry/bookings/${id}/promote`, body, loadCamps, { leaves: { status: 'booked' } });
}

/**
 * Without an earlier mark the expected version is 0, as for any record not stored yet.
 */
export function markDay(booking: TurnBooking, day: string, status: 'present' | 'absent', mark?: DailyPresence) {
  const body = { booking_id: booking.id, day, status, expected_version: mark?.version ?? 0 };
  // Looks the mark up by booking and day, because a first mark has no id to go by.
  const load = async () => (await loadCamps()).daily.find((one) => one.booking_id === booking.id && one.day === day);
  return apiChange('/industry/daily', body, load, { leaves: { status } });
}

export function bookEvent(act: Act, order: Referenced<EventOrder>) {
  return act('/event-bookings', order);
}

import { text } from '../../ui/translation';
import type { SessionUser } from '../session';
import type { BootstrapData } from './bootstrap';
import { dataIndex } from './data-index';
import type { ServerRecord } from './record';

export type OccurrenceStatus = 'scheduled' | 'completed' | 'cancelled';
/** What a screen shows, from the stored status and the clock. */
type DisplayPhase = 'cancelled' | 'future' | 'live' | 'past';

export const occurrenceStatusLabels = {
  scheduled: text('Zaplanowane'),
  completed: text('Zakończone'),
  cancelled: text('Odwołane'),
} satisfies Record<OccurrenceStatus, string>;

/** One meeting of a group. */
export interface ClassOccurrence extends ServerRecord {
  group_id: string;
  name: string;
  start: string;
  end: string;
  status: OccurrenceStatus;
  room_id?: string | null;
  /** The instructor's user id. */
  instructor_id?: string | null;
  topic?: string;
  /** Set for a class of a series, whose later classes can move with it. */
  series_id?: string | null;
  cancel_reason?: string | null;
  /** Names that some sources add; they win over a look-up. */
  room_name?: string;
  instructor_name?: string;
  category?: string;
  tenant_id?: string;
  /** A booked individual appointment shown among the classes. */
  individual?: boolean;
}

/** A class as the family calendar lists it, from any organization the family belongs to. */
export interface FamilyClass extends ClassOccurrence {
  tenant_id: string;
  organization: string;
  participants: { id: string; name: string }[];
  group_name?: string;
}

const startTime = (occurrence: { start: string }) => Date.parse(occurrence.start) || 0;

export function compareByStart(a: { start: string }, b: { start: string }): number {
  return startTime(a) - startTime(b);
}

/** The classes that the person works with: an instructor's own, everybody else's all, by start. */
export function visibleOccurrences(data: BootstrapData, user: Pick<SessionUser, 'id' | 'role'>): ClassOccurrence[] {
  const all = data.occurrences ?? [];
  return (user.role === 'instructor' ? all.filter((o) => o.instructor_id === user.id) : [...all]).sort(compareByStart);
}

/**
 * The classes that the person goes to: those of a family's children, in their groups or to make up for a missed one, or
 * the ones that somebody leads.
 */
export function ownOccurrences(data: BootstrapData, user: Pick<SessionUser, 'id' | 'role'>): ClassOccurrence[] {
  const { members, attendance } = dataIndex(data);
  const isMadeUp = (id: string) => [...(attendance.get(id)?.values() ?? [])].some(({ status }) => status === 'makeup');
  return (data.occurrences ?? []).filter(({ id, group_id, instructor_id }) =>
    user.role === 'parent' ? members.has(group_id) || isMadeUp(id) : instructor_id === user.id,
  );
}

export function occurrencePhase(
  occurrence: Pick<ClassOccurrence, 'start' | 'end' | 'status'>,
  now: number,
): DisplayPhase {
  if (occurrence.status === 'cancelled') return 'cancelled';
  if (now < Date.parse(occurrence.start)) return 'future';
  return now < Date.parse(occurrence.end) ? 'live' : 'past';
}

/** Minutes until a class that starts within the hour, at least 1; null for any other. */
export function minutesUntilSoon(occurrence: Pick<ClassOccurrence, 'start'>, now: number): number | null {
  const wait = Date.parse(occurrence.start) - now;
  return wait > 0 && wait <= 3_600_000 ? Math.max(1, Math.round(wait / 60_000)) : null;
}

/** Booked individual appointments in the form of classes, for calendars that show both. */
export function appointmentOccurrences(data: BootstrapData): ClassOccurrence[] {
  const slots = new Map((data.appointments?.slots ?? []).map((slot) => [slot.id, slot]));
  return (data.appointments?.bookings ?? []).flatMap((booking) => {
    const slot = booking.status === 'booked' ? slots.get(booking.slot_id) : undefined;
    return slot ? [{ ...slot, id: booking.id, group_id: '', individual: true, status: 'scheduled' as const }] : [];
  });
}

/** Tells whether whoever leads a class or an appointment is on leave at that time. */
export function leaveCheck({ availability = [] }: BootstrapData) {
  const leaves = availability
    .filter(({ status }) => status === 'leave')
    .map(({ staff_id, start, end }) => ({ staff_id, from: Date.parse(start), to: Date.parse(end) }));
  return ({ instructor_id, start, end }: Pick<ClassOccurrence, 'instructor_id' | 'start' | 'end'>): boolean =>
    leaves.some(
      ({ staff_id, from, to }) => staff_id === instructor_id && from < Date.parse(end) && Date.parse(start) < to,
    );
}

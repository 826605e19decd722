import type { RefusedWrite } from '../../../core/device';
import { listen } from '../../../core/events';
import type { AttendanceWrite, BootstrapData } from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import type { AttendanceEdit, AttendanceEdits, QueuedMark } from './rows';

/*
 * What outlives the screen for as long as the page is open: marks that were not saved when somebody left a list, and
 * marks that the phone keeps until it can send them. Each list is one person's list of one class.
 */
const unsavedAttendanceEdits = new Map<string, AttendanceEdits>();
const attendanceQueuedMarks = new Map<string, Map<string, QueuedMark>>();

export function attendanceListKey({ tenant_id, id }: Pick<SessionUser, 'tenant_id' | 'id'>, occurrenceId: string) {
  return [tenant_id, id, occurrenceId].map((part) => part ?? '').join('|');
}

export function keepUnsavedEdits(key: string, edits: AttendanceEdits): void {
  watchPage();
  unsavedAttendanceEdits.set(key, edits);
}

export function takeUnsavedEdits(key: string): AttendanceEdits | undefined {
  const edits = unsavedAttendanceEdits.get(key);
  unsavedAttendanceEdits.delete(key);
  return edits;
}

export function addQueuedMarks(key: string, items: AttendanceWrite['items']): void {
  watchPage();
  const marks = new Map(attendanceQueuedMarks.get(key));
  for (const { participant_id, status, note } of items) {
    marks.set(participant_id, { status, note, count: (marks.get(participant_id)?.count ?? 0) + 1 });
  }
  attendanceQueuedMarks.set(key, marks);
}

/** The refused writes whose marks have come back into their list, by the phone's id of the write. */
const returned = new Set<string>();

/** The marks of refused writes as unsaved ones, each write once. Nothing waits for them any more. */
export function returnRefusedMarks(key: string, writes: readonly RefusedWrite[]): AttendanceEdits {
  const edits = new Map<string, AttendanceEdit>();
  const waiting = new Map(attendanceQueuedMarks.get(key));
  for (const { id, items } of writes) {
    if (returned.has(id)) continue;
    returned.add(id);
    for (const { participant_id, version = 0, status, note } of items) {
      // Without a note of its own the mark leaves alone what somebody else has written since.
      edits.set(participant_id, { v: edits.get(participant_id)?.v ?? version, status, ...(note && { note }) });
      waiting.delete(participant_id);
    }
  }
  if (edits.size) attendanceQueuedMarks.set(key, waiting);
  return edits;
}

/** The data set that the queued marks were last shown with. */
let shownWith: BootstrapData | undefined;
let sent = false;

/**
 * The waiting marks of a list. Marks that were sent go only when the data that holds them has arrived: for a moment the
 * list would otherwise show everybody as they were before.
 */
export function queuedMarks(key: string, data: BootstrapData): ReadonlyMap<string, QueuedMark> | undefined {
  if (sent && data !== shownWith) forgetQueuedMarks();
  shownWith = attendanceQueuedMarks.size ? data : undefined;
  return attendanceQueuedMarks.get(key);
}

function forgetQueuedMarks() {
  attendanceQueuedMarks.clear();
  sent = false;
}

let watching = false;

/** From the first mark on, whether or not a list is open. */
function watchPage() {
  if (watching) return;
  watching = true;
  listen('orva-sync', ({ sent: count, conflicts, pending, retry }) => {
    if (count || conflicts) sent = true;
    else if (!retry && !pending) forgetQueuedMarks();
    // Otherwise nothing could be sent and everything still waits.
  });
  listen('orva-session-expired', () => {
    unsavedAttendanceEdits.clear();
    returned.clear();
    forgetQueuedMarks();
  });
}

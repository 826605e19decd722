import { listen } from '../../../core/events';
import type { AttendanceWrite } from '../../../core/records';
import { type SessionUser, sessionOwner } from '../../../core/session';
import { guards } from '../../../core/unsaved/leaving';
import { type AttendanceEdits, editsSince } from './rows';

export interface UnsavedMarks {
  edits: AttendanceEdits;
  /** The refused marks that are among the edits. The phone keeps them until these are saved or given up. */
  returned: AttendanceWrite['items'];
}

/** Marks that were not saved when somebody left a list, for as long as the page is open. */
const unsavedAttendanceEdits = new Map<string, UnsavedMarks>();
let watching = false;

/** Only the end of the page or the session would lose them. */
const askAboutMarks = ({ forGood }: { forGood?: boolean }) =>
  !!forGood && [...unsavedAttendanceEdits.keys()].some((key) => key.startsWith(`${sessionOwner()}|`));

/** Each list is one person's list of one class. */
export function attendanceListKey({ tenant_id, id }: Pick<SessionUser, 'tenant_id' | 'id'>, occurrenceId: string) {
  return [tenant_id, id, occurrenceId].map((part) => part ?? '').join('|');
}

export function keepUnsavedEdits(key: string, marks: UnsavedMarks): void {
  if (!watching) listen('orva-session-expired', () => unsavedAttendanceEdits.clear());
  watching = true;
  guards.add(askAboutMarks);
  unsavedAttendanceEdits.set(key, marks);
}

export function takeUnsavedEdits(key: string): UnsavedMarks | undefined {
  const marks = unsavedAttendanceEdits.get(key);
  unsavedAttendanceEdits.delete(key);
  return marks;
}

/** Forgets edits that were saved or given up. Those made since stay. */
export function dropUnsavedEdits(key: string, done: AttendanceEdits): void {
  const marks = takeUnsavedEdits(key);
  if (!marks) return;
  const edits = editsSince(marks.edits, done);
  if (edits.size) keepUnsavedEdits(key, { ...marks, edits });
}

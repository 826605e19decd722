import { listen } from '../../../core/events';
import type { AttendanceWrite } from '../../../core/records';
import { type SessionUser, sessionOwner } from '../../../core/session';
import { guards } from '../../../core/unsaved/leaving';
import { type AttendanceEdits, editsSince } from './rows';

export interface UnsavedMarks {
  edits: AttendanceEdits;
  /** The refused marks that are among the edits. The phone keeps them until these are saved or given up. */
  returned: AttendanceWrite['items'];
  /** They stand on the screen until they are given up, and outlast the session, too. */
  told?: boolean;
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

function forget() {
  for (const [key, { told }] of unsavedAttendanceEdits) if (!told) unsavedAttendanceEdits.delete(key);
}

export function keepUnsavedEdits(key: string, marks: UnsavedMarks): void {
  if (!watching) listen('orva-session-expired', forget);
  watching = true;
  guards.add(askAboutMarks);
  const { edits, returned, told } = unsavedAttendanceEdits.get(key) ?? { edits: [], returned: [] };
  unsavedAttendanceEdits.set(key, {
    told: told || marks.told,
    edits: new Map([...edits, ...marks.edits]),
    returned: [...returned, ...marks.returned],
  });
}

/** What is kept of each of a person's classes, and whether it is told until it is given up. */
export function unsavedLists(user: SessionUser): [occurrenceId: string, edits: AttendanceEdits, told?: boolean][] {
  const owner = attendanceListKey(user, '');
  const own = [...unsavedAttendanceEdits].filter(([key]) => key.startsWith(owner));
  return own.map(([key, { edits, told }]) => [key.slice(owner.length), edits, told]);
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

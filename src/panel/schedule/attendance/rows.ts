import {
  afterCheckin,
  type Items,
  isInDoubt,
  isOverOthers,
  madeBy,
  overNote,
  ownNote,
} from '../../../core/device/attendance-rules';
import {
  type AbsenceReport,
  type AttendanceMark,
  type AttendanceStatus,
  type AttendanceWrite,
  type BootstrapData,
  type ClassOccurrence,
  dataIndex,
  type Participant,
} from '../../../core/records';
import { isForList, type Roster } from './roster';
import { attendanceStatuses, isAttendanceStatus } from './statuses';

/** One participant's unsaved mark. It never equals what is saved: such an edit is removed. */
interface AttendanceEdit {
  /** The record's version when the edit began, 0 without a record. Another one now: somebody else was faster. */
  v: number;
  /** Whose it is: newer data may no longer say it. */
  name?: string;
  status?: AttendanceStatus;
  note?: string;
  /** With `note`: the saved one that stood in the field when one's own was begun. */
  noteBefore?: string;
}

/** By participant. */
export type AttendanceEdits = ReadonlyMap<string, AttendanceEdit>;

/** What the phone keeps for a participant until there is a connection. */
export type QueuedMark = Omit<Items[number], 'participant_id'>;

/** Everything the list knows about one participant. All that it shows, counts and sends comes from here. */
export interface AttendanceRowState {
  p: Participant;
  /** Holds a place in the group. */
  enrolled: boolean;
  /** Makes up for a missed class here, without a place in the group. */
  guest: boolean;
  /** The saved record. */
  rec: AttendanceMark | undefined;
  baseStatus: AttendanceStatus | undefined;
  baseNote: string;
  /** Shown as excused because a guardian reported the absence, and not saved yet. */
  prefilled: boolean;
  status: AttendanceStatus | undefined;
  note: string;
  /** One's own note was taken back, so the saved one stays, even if somebody else has written it since. */
  noteTakenBack: boolean;
  /** What goes out, and the saved note that it changes. */
  noteToSave: string;
  noteBefore: string;
  /** It would replace what somebody else has made of the saved one meanwhile. */
  noteOverOthers: boolean;
  dirty: boolean;
  /** The answer to an earlier save was lost: the server may hold another mark than the saved one. */
  inDoubt: boolean;
  /** A save over the saved record has failed, and no newer data have come: somebody may have changed it. */
  mayBeOld: boolean;
  /** What the next write refers to; without it the server creates the record. */
  version: number | undefined;
  queued: boolean;
  changedElsewhere: boolean;
  editable: boolean;
  reported: AbsenceReport | undefined;
}

export const longestNote = 1000;

/** What one class's rows are made of, apart from the marks being made. */
export interface RowSource {
  roster: Roster;
  cancelled: boolean;
  marks: ReadonlyMap<string, AttendanceMark>;
  reports: ReadonlyMap<string, AbsenceReport>;
}

export function rowSource(data: BootstrapData, occurrence: ClassOccurrence | undefined, roster: Roster): RowSource {
  const reports = new Map<string, AbsenceReport>();
  for (const report of data.absences ?? []) {
    if (report.occurrence_id === occurrence?.id && report.status !== 'withdrawn') {
      reports.set(report.participant_id, report);
    }
  }
  return {
    roster,
    cancelled: occurrence?.status === 'cancelled',
    marks: dataIndex(data).attendance.get(occurrence?.id ?? '') ?? new Map(),
    reports,
  };
}

/** Saved marks that may be old, with their participants as loaded then. A load brings these anew; a mark may stay. */
const outdated = new WeakMap<AttendanceMark, Participant>();

/** These marks were not taken: the saved ones that they were made on may be old. */
export function noteFailure(items: AttendanceWrite['items'], rows: readonly AttendanceRowState[]): void {
  for (const { p, rec } of rows) if (rec && isInDoubt(items, rec)) outdated.set(rec, p);
}

interface Marking {
  edits: AttendanceEdits;
  queued?: ReadonlyMap<string, QueuedMark>;
  /** What has gone out without an answer. */
  tried?: Items;
  readOnly: boolean;
}

export function attendanceRows(source: RowSource, marking: Marking): AttendanceRowState[] {
  const { enrolled, guests, extra } = source.roster;
  return [
    ...enrolled.map((participant) => rowState(participant, true, source, marking)),
    ...[...guests, ...extra].map((participant) => rowState(participant, false, source, marking)),
  ];
}

/** The unsaved marks of people who have left the group since, as the list has shown them over what the phone keeps. */
export function strayRows(
  { roster, ...source }: RowSource,
  edits: AttendanceEdits,
  queued: Marking['queued'],
): AttendanceRowState[] {
  const strays = [...edits].filter(([participant_id]) => !isForList({ participant_id }, roster));
  const enrolled = strays.map(([id, { name = '' }]) => ({ id, name, version: 0 }));
  const rows = attendanceRows(
    { ...source, roster: { enrolled, guests: [], extra: [] } },
    { edits, queued, readOnly: false },
  );
  return rows.filter(({ dirty }) => dirty);
}

function rowState(
  p: Participant,
  enrolled: boolean,
  { roster, cancelled, marks, reports }: RowSource,
  { edits, queued, tried = [], readOnly }: Marking,
): AttendanceRowState {
  const rec = marks.get(p.id);
  const echo = queued?.get(p.id);
  const edit = edits.get(p.id);
  const reported = reports.get(p.id);
  const baseStatus = echo?.status ?? (isAttendanceStatus(rec?.status) ? rec.status : undefined);
  const note = noteState(rec, echo, edit, tried);
  const prefilled = !!reported && enrolled && !readOnly && !cancelled && !rec && !echo && !edit?.status;
  const inDoubt = !echo && isInDoubt(tried, rec ?? { participant_id: p.id });
  const mayBeOld = !!rec && !echo && outdated.get(rec) === p;
  const dirty = !!edit && !isSaved(edit, { baseStatus, baseNote: note.baseNote, inDoubt, mayBeOld });
  const isOwn = !!rec && (rec.own || !!madeBy(tried, rec));
  const editable = !readOnly && enrolled;
  return {
    p,
    enrolled,
    guest: roster.guests.includes(p),
    rec,
    baseStatus,
    prefilled,
    status: edit?.status ?? baseStatus ?? (prefilled ? 'excused' : undefined),
    ...note,
    noteTakenBack: editable && note.noteTakenBack,
    dirty,
    inDoubt,
    mayBeOld,
    version: (echo ?? rec)?.version ?? undefined,
    queued: !!echo,
    changedElsewhere: dirty && !echo && !isOwn && (rec?.version ?? 0) !== edit.v,
    editable,
    reported,
  };
}

/** What a row knows of its note: the saved one, the one that waits on the phone over it, and the one typed over both. */
function noteState(
  rec: AttendanceMark | undefined,
  echo: QueuedMark | undefined,
  edit: AttendanceEdit | undefined,
  tried: Items,
) {
  const saved = rec ? ownNote(echo ? [...tried, { ...echo, participant_id: rec.participant_id }] : tried, rec) : {};
  const waiting = echo && overNote(saved, echo);
  const baseNote = String((waiting ?? rec)?.note ?? '');
  const said = edit?.note === undefined ? (waiting ?? { note: baseNote, noteBefore: baseNote }) : edit;
  const word = overNote(saved, said);
  return {
    baseNote,
    note: edit?.note ?? baseNote,
    noteTakenBack: !echo && word !== said && said.note !== baseNote,
    noteToSave: String(word.note).trim().slice(0, longestNote),
    noteBefore: word.noteBefore?.trim() ?? '',
    noteOverOthers: isOverOthers(saved, word),
  };
}

type SavedState = Pick<AttendanceRowState, 'baseStatus' | 'baseNote' | 'inDoubt' | 'mayBeOld'>;

function isSaved({ status, note }: Partial<AttendanceEdit>, row: SavedState): boolean {
  if (!status && note === undefined) return true;
  if (row.inDoubt || row.mayBeOld) return false;
  // As typed: the blank behind a saved note begins the next word.
  return (!status || status === row.baseStatus) && (note === undefined || note === row.baseNote);
}

/** Keeps the earlier object of every row that did not change, so that only the others are drawn again. */
export function keepUnchanged(rows: AttendanceRowState[], before: readonly AttendanceRowState[]): AttendanceRowState[] {
  const known = new Map(before.map((row) => [row.p.id, row]));
  return rows.map((row) => {
    const old = known.get(row.p.id);
    const keys = Object.keys(row) as (keyof AttendanceRowState)[];
    return old && keys.every((key) => row[key] === old[key]) ? old : row;
  });
}

// Marking

/** The edits after a row was given another status or note. */
export function changeEdit(
  edits: AttendanceEdits,
  row: AttendanceRowState,
  change: Pick<AttendanceEdit, 'status' | 'note'>,
): AttendanceEdits {
  if (!row.editable) return edits;
  const { note, noteBefore, ...edit }: AttendanceEdit = {
    v: row.version ?? 0,
    ...edits.get(row.p.id),
    name: row.p.name,
    ...change,
  };
  const isBack = note === row.baseNote;
  // Typed and wiped, it must not replace what somebody else writes meanwhile.
  if (note !== undefined && (!isBack || row.inDoubt)) {
    const beginsAnew = isBack || row.note === row.baseNote;
    Object.assign(edit, { note, noteBefore: beginsAnew ? row.noteBefore : noteBefore });
  }
  const next = new Map(edits);
  if (isSaved(edit, row)) next.delete(row.p.id);
  else next.set(row.p.id, edit);
  return next;
}

/**
 * The edits after a scan at the door, which is a later word than an unsaved "absent". Version 0: it has written nothing.
 * It says nothing of a note: the desk's, which one's own would replace or has given way to, is still to be told.
 */
export function afterScan(
  edits: AttendanceEdits,
  { participant_id, version, status }: AttendanceMark,
  row?: AttendanceRowState,
) {
  const edit = edits.get(participant_id);
  if (!edit) return edits;
  const left = edit.status && afterCheckin(status, edit.status);
  const v = row?.noteOverOthers || row?.noteTakenBack ? edit.v : Math.max(version, edit.v);
  return new Map(edits).set(participant_id, { ...edit, v, status: left });
}

export function withoutEdit(edits: AttendanceEdits, participantId: string): AttendanceEdits {
  const next = new Map(edits);
  next.delete(participantId);
  return next;
}

/** The edits without those that are done with: saved, or given up. */
export function editsSince(edits: AttendanceEdits, done: AttendanceEdits): AttendanceEdits {
  return new Map([...edits].filter(([id, edit]) => done.get(id) !== edit));
}

/** The edits without those that have become what is saved: they must not come back over somebody's later change. */
export function withoutSaved(edits: AttendanceEdits, rows: readonly AttendanceRowState[]): AttendanceEdits {
  const saved = rows.filter(({ p, dirty }) => !dirty && edits.has(p.id));
  return saved.reduce((left, { p }) => withoutEdit(left, p.id), edits);
}

/** Earlier edits below newer ones: what a newer one leaves open comes from the earlier. */
export function joinEdits(earlier: AttendanceEdits, newer: AttendanceEdits): AttendanceEdits {
  const all = new Map(newer);
  for (const [id, edit] of earlier) all.set(id, { ...edit, ...newer.get(id), v: edit.v });
  return all;
}

/** Refused marks as unsaved ones, on the versions that they were made on. What a report had filled in comes back by itself. */
export function refusedEdits(items: Items): AttendanceEdits {
  const said = items.filter(({ assumed }) => !assumed);
  return new Map(said.map(({ participant_id, version = 0, ...edit }) => [participant_id, { v: version, ...edit }]));
}

export type MarkAllMode = 'all' | 'unmarked';

/** The edits after everybody, or everybody without a status, was marked present. */
export function markAllPresent(
  edits: AttendanceEdits,
  rows: readonly AttendanceRowState[],
  mode: MarkAllMode,
): AttendanceEdits {
  return rows
    .filter(({ status }) => status !== 'present' && !(mode === 'unmarked' && status))
    .reduce((all, row) => changeEdit(all, row, { status: 'present' }), edits);
}

// Counting and sending

const isToSave = ({ editable, status, dirty, prefilled }: AttendanceRowState) =>
  editable && !!status && (dirty || prefilled);

export interface AttendanceCounts {
  enrolled: number;
  /** Marked by hand and not saved: what must not get lost. */
  unsaved: number;
  /** Filled in from reports; these come back by themselves. */
  prefilled: number;
  toSave: number;
  reported: number;
  /** Enrolled people by the status shown. */
  tally: Record<AttendanceStatus, number>;
  marked: number;
  unmarked: number;
  editable: number;
  unmarkedEditable: number;
  /** Editable people who have another status than present. */
  otherEditable: number;
}

export function countRows(rows: readonly AttendanceRowState[]): AttendanceCounts {
  const enrolled = rows.filter((row) => row.enrolled);
  const editable = enrolled.filter((row) => row.editable);
  const toSave = rows.filter(isToSave);
  const unsaved = toSave.filter(({ dirty }) => dirty).length;
  const tally = Object.fromEntries(
    attendanceStatuses.map((status) => [status, enrolled.filter((row) => row.status === status).length]),
  ) as Record<AttendanceStatus, number>;
  const unmarked = enrolled.filter(({ status }) => !status).length;
  return {
    enrolled: enrolled.length,
    unsaved,
    prefilled: toSave.length - unsaved,
    toSave: toSave.length,
    reported: enrolled.filter(({ reported }) => reported).length,
    tally,
    marked: enrolled.length - unmarked,
    unmarked,
    editable: editable.length,
    unmarkedEditable: editable.filter(({ status }) => !status).length,
    otherEditable: editable.filter(({ status }) => status && status !== 'present').length,
  };
}

/** One save sends only what changed, and everything that changed. */
export function itemsToSave(rows: readonly AttendanceRowState[]): Items {
  return rows.filter(isToSave).map(({ p, status, version, noteToSave, noteBefore, dirty }) => ({
    participant_id: p.id,
    name: p.name,
    status: status as AttendanceStatus,
    ...(version !== undefined && { version }),
    note: noteToSave,
    noteBefore,
    ...(!dirty && { assumed: true }),
  }));
}

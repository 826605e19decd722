import { useLayoutEffect, useMemo, useState } from 'preact/hooks';
import { raise } from '../events';
import { isNative } from '../platform';
import type { AttendanceMark, AttendanceWrite } from '../records';
import { sessionMemory } from '../session';
import {
  afterCheckin,
  type Items,
  isOverOthers,
  isSameMark,
  markKey,
  overNote,
  ownNote,
  withMarks,
} from './attendance-rules';
import { type DeviceOwner, isOwn } from './device-owner';

/** What the server has taken from this device for whoever is signed in. The shared data may be older. */
export const takenMarks = sessionMemory(() => new Map<string, AttendanceMark>());
export type TakenMarks = ReturnType<typeof takenMarks>;

/**
 * `taken` is the memory of whoever sent the marks: a late answer tells the next person nothing. Ala's check-in at the door is
 * not the instructor's `own` word: "absent", marked before it, does not go over it.
 */
export function noteTaken(taken: TakenMarks, marks: readonly AttendanceMark[], own = true): void {
  for (const mark of marks) {
    // Answers overtake each other.
    if ((taken.get(markKey(mark))?.version ?? 0) <= mark.version)
      taken.set(markKey(mark), { ...mark, own: own && mark.own !== false });
    if (!own) correctWaiting(mark);
  }
  if (taken === takenMarks()) raise('orva-attendance', (data) => withMarks(data, taken));
}

/** "Absent" waited on the phone, then Ala came and was scanned there: what goes out says that she is present. */
const corrected = new WeakMap<Items[number], Items[number]>();
export const sinceCheckins = (items: Items) => items.map((item) => corrected.get(item) ?? item);

function correctWaiting(scanned: AttendanceMark) {
  for (const { body, tried = [] } of kept) {
    const item = body.items.find((one) => markKey({ ...body, ...one }) === markKey(scanned));
    if (!item) continue;
    const now = corrected.get(item) ?? item;
    const saved = ownNote(tried, scanned);
    const left = { ...now, status: afterCheckin(scanned.status, now.status) };
    const word = overNote(saved, left);
    // Her note, or that she came late, is said on top of the scan. Not over the desk's note, which is still to be told.
    const isOnTop = scanned.version > (now.version ?? 0) && !isSameMark(word, scanned) && !isOverOthers(saved, word);
    corrected.set(item, isOnTop ? { ...word, version: scanned.version } : left);
  }
}

/** Marks of one class that are on the phone and not on the server. */
export interface KeptWrite extends DeviceOwner {
  id: string;
  body: AttendanceWrite;
  /** Every mark that has gone out without an answer: nobody knows which of them the server has. */
  tried?: Items;
  saving?: boolean;
  /** The server's words once it has finally refused the write, which is then never sent again. */
  refusal?: string;
}

/** What the phone keeps, for everybody who has taken attendance on it. In a browser that is nothing. */
let kept: readonly KeptWrite[] = [];
const listeners = new Set<(writes: readonly KeptWrite[]) => void>();

export function publishKeptWrites(writes: readonly KeptWrite[]): void {
  kept = writes;
  for (const listener of listeners) listener(writes);
}

/** The signed-in person's share of it, as it changes, without what is being saved. */
export function useKeptWrites(): readonly KeptWrite[] {
  const [all, setAll] = useState(kept);
  useLayoutEffect(() => {
    setAll(kept);
    listeners.add(setAll);
    return () => void listeners.delete(setAll);
  }, []);
  return useMemo(() => all.filter((one) => !one.saving && isOwn(one)), [all]);
}

/** Takes refused marks off the phone, once they were saved anew or given up: the very ones, and no later word. */
export async function dropRefused(marks: Items): Promise<void> {
  if (isNative && marks.length) await (await import('./attendance-queue')).removeMarks(marks);
}

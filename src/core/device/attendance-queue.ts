import { inTime } from '../api/in-time';
import { newClientId } from '../client-id';
import { secureStorage } from '../session';
import { type Items, notSuperseded } from './attendance-rules';
import { isOwn, isSameOwner } from './device-owner';
import { type KeptWrite, publishKeptWrites, sinceCheckins, takenMarks } from './known-attendance';
import { SerialTaskChain } from './task-chain';

const storageKey = 'orva_attendance_queue';

/**
 * A write of attendance that the phone holds for the person who made it. It is in one of three states:
 *
 * - Being saved (`saving`): its first sending is to come or under way. The list still shows the marks as unsaved. Were
 *   the app closed now, the entry waits at the next start.
 * - Waiting: the person was told that the phone keeps it. It is sent again until there is an answer.
 * - Refused (`refusal`): never sent again. Its marks go back to the list.
 *
 * A class has one waiting entry at most, and the phone keeps no two words about one participant.
 */
export interface OfflineAttendanceEntry extends KeptWrite {
  created_at: string;
  /** Why the last sending failed: the failure's code, or "NETWORK" when it has none. */
  last_error?: string;
}

export type Queue = readonly OfflineAttendanceEntry[];

export const isWaiting = ({ saving, refusal }: OfflineAttendanceEntry) => !saving && refusal === undefined;

/** Both are the same person's marks of the same class. */
const isSameList = (a: KeptWrite, b: KeptWrite) => isSameOwner(a, b) && a.body.occurrence_id === b.body.occurrence_id;

/** What is kept already of the list that a save is for. */
export const keptBefore = (queue: Queue, save: KeptWrite) =>
  queue.filter((entry) => entry.id !== save.id && !entry.saving && isSameList(entry, save));

/** The queue of this run. Storage follows it as soon as it can. */
let queue: Queue = [];
/** What storage holds; nothing until it could be read. */
let stored: Queue | undefined;
const chain = new SerialTaskChain();

export const attendanceQueue = () => queue;

function setQueue(entries: Queue) {
  queue = entries;
  publishKeptWrites(queue);
}

const patience = 3000;
/** Since when storage owes an answer. */
let silentSince: number | undefined;

/** Makes storage hold the queue. Fails when it cannot be read or written, and when it has been silent for too long. */
export function storeQueue(): Promise<void> {
  const now = performance.now();
  return inTime(chain.run(followQueue), (silentSince ?? now) + patience - now);
}

async function followQueue() {
  silentSince = performance.now();
  try {
    if (!stored) {
      const value = await secureStorage.get(storageKey);
      stored = Array.isArray(value) ? value.filter(isEntry) : [];
      if (stored.length) setQueue([...takeUp(stored), ...queue]);
      else if (!queue.length) stored = queue;
    }
    const entries = queue;
    if (entries === stored) return;
    await secureStorage.set(storageKey, entries);
    stored = entries;
  } finally {
    silentSince = undefined;
  }
}

/** What has no marks can never be sent. */
const isEntry = (entry: OfflineAttendanceEntry | null) => Array.isArray(entry?.body?.items);

/** What an earlier run has left. Where this run has a word already, in the queue or taken, that is the newer one. */
function takeUp(left: Queue): Queue {
  const taken = [...takenMarks().values()];
  const named = left.map((entry) => ({ ...entry, id: entry.id || newClientId() }));
  return named
    .filter(({ saving }) => saving)
    .reduce(
      withEntry,
      named.filter(({ saving }) => !saving),
    )
    .flatMap((entry) =>
      without(entry, [
        ...taken.filter(({ occurrence_id }) => isOwn(entry) && occurrence_id === entry.body.occurrence_id),
        ...queue.flatMap((one) => (isSameList(entry, one) ? one.body.items : [])),
      ]),
    );
}

function without(entry: OfflineAttendanceEntry, newer: { participant_id: string }[]): Queue {
  const items = notSuperseded(entry.body.items, newer);
  return items.length ? [{ ...entry, body: { ...entry.body, items } }] : [];
}

/**
 * The queue with a save as the waiting entry of its class: what waited is merged into it, and refused entries lose the
 * marks that it corrects.
 */
function withEntry(queue: Queue, { saving: _, ...save }: OfflineAttendanceEntry): Queue {
  const earlier = keptBefore(queue, save);
  const waiting = earlier.filter(isWaiting);
  const merged = [...waiting, save];
  const said = merged.reduce<Items>((old, { body }) => [...notSuperseded(old, body.items), ...body.items], []);
  const items = sinceCheckins(said);
  const tried = merged.flatMap((entry) => entry.tried ?? []);
  return [
    ...queue.flatMap((one) => {
      if (one.id === save.id || waiting.includes(one)) return [];
      return earlier.includes(one) ? without(one, items) : one;
    }),
    { ...save, body: { ...save.body, items }, tried },
  ];
}

/** The queue as it can be read now. Fails when storage has never let itself be read. */
export async function readQueue(): Promise<Queue> {
  await storeQueue().catch((error) => {
    if (!stored) throw error;
  });
  return queue;
}

/** Changes the queue at once, and waits until storage has followed or failed to. Never fails. */
export async function changeQueue(change: (queue: Queue) => Queue): Promise<void> {
  setQueue(change(queue));
  await storeQueue().catch(() => {});
}

/** The phone keeps a save from now on, unless its answer has come meanwhile. */
export function keepSave(id: string): Promise<void> {
  return changeQueue((queue) => {
    const save = queue.find((entry) => entry.id === id);
    return save?.saving ? withEntry(queue, save) : queue;
  });
}

export function changeEntry(id: string, change: Partial<OfflineAttendanceEntry>): Promise<void> {
  return changeQueue((queue) => queue.map((entry) => (entry.id === id ? { ...entry, ...change } : entry)));
}

export function removeEntries(ids: readonly string[]): Promise<void> {
  return changeQueue((queue) => queue.filter(({ id }) => !ids.includes(id)));
}

/** The very ones: a later word about the same participant stays. */
export function removeMarks(marks: Items): Promise<void> {
  const those = (one: OfflineAttendanceEntry) => marks.filter((mark) => one.body.items.includes(mark));
  return changeQueue((queue) => queue.flatMap((entry) => without(entry, those(entry))));
}

import { translate } from '../../ui/translation';
import { newClientId } from '../hooks/request-key';
import type { AttendanceWrite } from '../records';
import { secureStorage } from '../session';
import { mergeItems, notSuperseded } from './attendance-items';
import { type DeviceOwner, isSameOwner } from './device-owner';
import { type KeptWrite, publishKeptAttendance } from './kept-attendance';
import { SerialTaskChain } from './task-chain';

const storageKey = 'orva_attendance_queue';
const mostEntries = 50;

/** A write of attendance that the phone keeps for the person who made it. */
export interface OfflineAttendanceEntry extends KeptWrite {
  created_at: string;
  /** Why the last sending failed: the failure's code, or "NETWORK" when it has none. */
  last_error?: string;
  /** Every mark that has gone out for this entry. Without an answer nobody knows which of them the server has. */
  tried?: AttendanceWrite['items'];
}

type Queue = OfflineAttendanceEntry[];

export const isWaiting = ({ refusal }: KeptWrite) => refusal === undefined;

export const isOfClass = (entry: KeptWrite, owner: DeviceOwner, { occurrence_id }: AttendanceWrite) =>
  isSameOwner(entry, owner) && entry.body.occurrence_id === occurrence_id;

const chain = new SerialTaskChain();

/** Reads, changes and writes the queue as one step, so that no entry of another step gets lost. */
function changeQueue(change: (queue: Queue) => Queue): Promise<Queue> {
  return chain.run(async () => {
    const value = await secureStorage.get(storageKey);
    const stored: Queue = Array.isArray(value) ? value : [];
    const named = stored.every(({ id }) => id)
      ? stored
      : stored.map((one) => ({ ...one, id: one.id || newClientId() }));
    const writes = change(named);
    if (writes !== stored) await secureStorage.set(storageKey, writes);
    publishKeptAttendance({ writes });
    return writes;
  });
}

export const readQueue = () => changeQueue((queue) => queue);

export async function changeEntry(id: string, change: Partial<OfflineAttendanceEntry>): Promise<void> {
  await changeQueue((queue) => queue.map((entry) => (entry.id === id ? { ...entry, ...change } : entry)));
}

export async function removeEntries(ids: readonly string[]): Promise<void> {
  await changeQueue((queue) => queue.filter(({ id }) => !ids.includes(id)));
}

/**
 * Keeps a write as the one waiting entry of its class: what waited is merged into it, and refused entries lose the marks
 * that it corrects. So the phone never holds two words about one participant.
 */
export async function addEntry(
  body: AttendanceWrite,
  owner: DeviceOwner,
  tried: AttendanceWrite['items'] = [],
): Promise<OfflineAttendanceEntry> {
  const queue = await changeQueue((queue) => {
    const waiting = queue.filter((entry) => isOfClass(entry, owner, body) && isWaiting(entry));
    const others = queue.flatMap((entry) => {
      if (!isOfClass(entry, owner, body)) return entry;
      const items = isWaiting(entry) ? [] : notSuperseded(entry.body.items, body.items);
      return items.length ? { ...entry, body: { ...entry.body, items } } : [];
    });
    if (others.length >= mostEntries)
      throw new Error(translate('Kolejka offline jest pełna. Połącz się z internetem.'));
    const added: OfflineAttendanceEntry = {
      ...owner,
      id: newClientId(),
      body: { ...body, items: waiting.reduceRight((newer, entry) => mergeItems(entry.body.items, newer), body.items) },
      created_at: new Date().toISOString(),
      tried: [...waiting.flatMap((entry) => entry.tried ?? []), ...tried],
    };
    return [...others, added];
  });
  return queue.at(-1) as OfflineAttendanceEntry;
}

import { translate } from '../../ui/translation';
import { apiRequest, errorCode, errorStatus, isRetryable } from '../api';
import { raise } from '../events';
import { newClientId } from '../hooks/request-key';
import type { AttendanceMark, AttendanceWrite } from '../records';
import { getSessionGeneration, isSignedIn, type SessionUser, secureStorage } from '../session';
import { type DeviceOwner, isSameOwner, ownerOf } from './device-owner';
import { Network } from './plugins';
import { SerialTaskChain } from './task-chain';

const storageKey = 'orva_attendance_queue';
const mostEntries = 50;

/** A write of attendance that waits on the phone, for the person who made it. */
interface OfflineAttendanceEntry extends DeviceOwner {
  id: string;
  body: AttendanceWrite;
  created_at: string;
  /** Why the last sending failed: the failure's code, or "NETWORK" when it has none. */
  last_error?: string;
  /** Set once the server has answered that it does not take the entry as it is. */
  refused?: true;
}

export interface QueueResult {
  status: 'queued_offline';
  message: string;
}

/** Marks of a class that the server did not take. */
export interface RefusedWrite {
  id: string;
  items: AttendanceWrite['items'];
}

export interface FlushResult {
  sent: number;
  conflicts: number;
  pending: number;
}

const chain = new SerialTaskChain();

async function readQueue(): Promise<OfflineAttendanceEntry[]> {
  const stored = await secureStorage.get(storageKey);
  return Array.isArray(stored) ? stored : [];
}

/** Reads, changes and writes the queue as one step, so that no entry of another step gets lost. */
function changeQueue(change: (queue: OfflineAttendanceEntry[]) => OfflineAttendanceEntry[]) {
  return chain.run(async () => {
    const queue = await readQueue();
    const next = change(queue);
    if (next !== queue) await secureStorage.set(storageKey, next);
    return next;
  });
}

export async function queueOfflineAttendance(body: AttendanceWrite, user: SessionUser): Promise<QueueResult> {
  await changeQueue((queue) => {
    if (queue.length >= mostEntries) {
      throw new Error(translate('Kolejka offline jest pełna. Połącz się z internetem.'));
    }
    const created_at = new Date().toISOString();
    return [...queue, { id: newClientId(), body, user_id: user.id, tenant_id: user.tenant_id, created_at }];
  });
  return {
    status: 'queued_offline',
    message: translate('Zapisano bezpiecznie na urządzeniu. Synchronizacja nastąpi po powrocie połączenia.'),
  };
}

export async function pendingAttendanceCount(): Promise<number> {
  return readQueue().then(
    (queue) => queue.length,
    () => 0,
  );
}

let flushing: Promise<FlushResult> | undefined;

export function requestAttendanceFlush(): Promise<FlushResult> {
  flushing ??= flushAttendanceQueue().finally(() => {
    flushing = undefined;
  });
  return flushing;
}

async function flushAttendanceQueue(): Promise<FlushResult> {
  const queue = await changeQueue((queue) =>
    queue.every((entry) => entry.id) ? queue : queue.map((entry) => ({ ...entry, id: entry.id || newClientId() })),
  );
  if (!queue.length) return { sent: 0, conflicts: 0, pending: 0 };

  const generation = getSessionGeneration();
  const owner = ownerOf(await apiRequest<SessionUser>('/me'));
  const sent = new Set<string>();
  const failures = new Map<string, Pick<OfflineAttendanceEntry, 'last_error' | 'refused'>>();
  let conflicts = 0;
  for (const entry of queue) {
    if (!isSameOwner(entry, owner)) continue;
    // Whoever signed in meanwhile must not sign this person's attendance.
    if (generation !== getSessionGeneration()) break;
    try {
      await apiRequest('/attendance', entry.body);
      sent.add(entry.id);
    } catch (error) {
      const refused = !isRetryable(error) && errorStatus(error) !== 401;
      failures.set(entry.id, { last_error: errorCode(error) || 'NETWORK', ...(refused && { refused }) });
      if (errorStatus(error) === 409) conflicts++;
    }
  }

  const left = await changeQueue((queue) =>
    queue.filter(({ id }) => !sent.has(id)).map((entry) => ({ ...entry, ...failures.get(entry.id) })),
  );
  return { sent: sent.size, conflicts, pending: left.length };
}

/** Sends what waits when somebody is signed in and the phone has a connection, and tells the outcome. Never fails. */
export async function syncAttendanceQueue(): Promise<void> {
  try {
    if (!isSignedIn() || !(await pendingAttendanceCount())) return;
    if (!(await Network.getStatus()).connected) return;
  } catch {
    raise('orva-sync', { sent: 0, conflicts: 0, retry: true });
    return;
  }
  await flushAndTell();
}

/** Sends what waits and tells the outcome. Never fails. */
export async function flushAndTell(): Promise<void> {
  try {
    raise('orva-sync', await requestAttendanceFlush());
  } catch {
    raise('orva-sync', { sent: 0, conflicts: 0, retry: true });
  }
}

/** This person's refused writes of a class, the oldest first. They stay on the phone until the class is saved. */
export async function refusedAttendance(occurrenceId: string, user: SessionUser): Promise<RefusedWrite[]> {
  const owner = ownerOf(user);
  const queue = await chain.run(readQueue);
  return queue
    .filter(
      ({ refused, body, ...entry }) => refused && body.occurrence_id === occurrenceId && isSameOwner(entry, owner),
    )
    .map(({ id, body }) => ({ id, items: body.items }));
}

/** Drops this person's refused entries whose marks all stand on the server as they are in the entry. */
export async function dropSettledAttendance(marks: AttendanceMark[], user: SessionUser): Promise<void> {
  const present = new Map(marks.map((mark) => [`${mark.occurrence_id}|${mark.participant_id}`, mark]));
  await dropRefused(user, ({ occurrence_id, items }) =>
    items.every((item) => {
      const mark = present.get(`${occurrence_id}|${item.participant_id}`);
      return mark?.status === item.status && (mark.note ?? '') === (item.note ?? '');
    }),
  );
}

/** Drops this person's refused entries of a class that was saved online since. */
export async function dropRefusedAttendance(occurrenceId: string, user: SessionUser): Promise<void> {
  await dropRefused(user, ({ occurrence_id }) => occurrence_id === occurrenceId);
}

async function dropRefused(user: SessionUser, isDone: (body: AttendanceWrite) => boolean): Promise<void> {
  const owner = ownerOf(user);
  await changeQueue((queue) => {
    const left = queue.filter((entry) => !(entry.refused && isSameOwner(entry, owner) && isDone(entry.body)));
    return left.length < queue.length ? left : queue;
  });
}

import { translate } from '../../ui/translation';
import { apiRequest, errorCode, errorStatus, errorText, isRetryable, offlineError } from '../api';
import { raise } from '../events';
import type { AttendanceMark, AttendanceWrite, BootstrapData } from '../records';
import { getSessionGeneration, isSignedIn, type SessionUser } from '../session';
import { onTopOf, reconcile, recordOf, withAttempt } from './attendance-items';
import {
  addEntry,
  changeEntry,
  isOfClass,
  isWaiting,
  type OfflineAttendanceEntry,
  readQueue,
  removeEntries,
} from './attendance-store';
import { type DeviceOwner, isSameOwner, ownerOf } from './device-owner';
import { keptAttendance, publishKeptAttendance } from './kept-attendance';
import { Network } from './plugins';
import { SerialTaskChain } from './task-chain';

/** The server's answer to a save, or the phone's when it has kept the save. */
export interface SaveResult {
  status?: 'queued_offline';
  message?: string;
}

export interface FlushResult {
  sent: number;
  conflicts: number;
  pending: number;
  /** The server's words for the first entry that it refused for another reason than a conflict. */
  refusal?: string;
}

/** Who sends, and in which session: whoever signs in meanwhile must not sign this person's attendance. */
interface Sender {
  owner: DeviceOwner;
  generation: number;
}

/** One write is on its way at a time, so that a save never overtakes an earlier one. */
const sending = new SerialTaskChain();

/** The connection was cut before the answer or in the middle of it. The server may have taken the write or not. */
const isUnanswered = (error: unknown) => errorStatus(error) < 300;

/** Sending the same again would not help. What cannot be read came from something between the phone and the server. */
const isFinal = (error: unknown) =>
  !isRetryable(error) && ![401, 408].includes(errorStatus(error)) && errorCode(error) !== 'INVALID_RESPONSE';

/** Saves a list, or keeps it on the phone when the server does not answer. Fails when it is refused or cannot be kept. */
export function saveAttendance(
  write: AttendanceWrite,
  { id, tenant_id }: SessionUser,
  generation: number,
): Promise<SaveResult> {
  const owner = { user_id: id, tenant_id };
  const sender = { owner, generation };
  return sending.run(async () => {
    const body = { ...write, items: onTopOf(acceptedOf(owner, write), write.items) };
    const kept = await readQueue().catch(() => keptAttendance().writes);
    if (kept.some((entry) => isOfClass(entry, owner, body))) {
      // Stored before it is sent: were the app closed on the way, the marks that it corrects would come back.
      const entry = await addEntry(body, owner);
      return sendEntry(entry, sender).catch((error) => (isFinal(error) ? Promise.reject(error) : queued()));
    }
    try {
      return await post(body, sender);
    } catch (error) {
      if (!isUnanswered(error)) throw error;
      await addEntry(body, owner, body.items);
      return queued();
    }
  });
}

const queued = (): SaveResult => ({
  status: 'queued_offline',
  message: translate('Zapisano bezpiecznie na urządzeniu. Synchronizacja nastąpi po powrocie połączenia.'),
});

function acceptedOf(owner: DeviceOwner, { occurrence_id }: AttendanceWrite) {
  return keptAttendance().accepted.filter((one) => isSameOwner(one, owner) && one.occurrence_id === occurrence_id);
}

function noteAccepted(owner: DeviceOwner, records: AttendanceMark[]) {
  publishKeptAttendance({ accepted: [...keptAttendance().accepted, ...records.map((one) => ({ ...one, ...owner }))] });
}

async function post(body: AttendanceWrite, { owner, generation }: Sender): Promise<SaveResult> {
  if (generation !== getSessionGeneration()) throw offlineError();
  try {
    const { message } = await apiRequest<{ message?: string }>('/attendance', body);
    noteAccepted(
      owner,
      body.items.map((item) => recordOf(body.occurrence_id, item)),
    );
    return { message };
  } catch (error) {
    if (errorStatus(error) === 409) {
      // The server has moved on: from here its records count, even where one was removed.
      const outdated = acceptedOf(owner, body);
      publishKeptAttendance({ accepted: keptAttendance().accepted.filter((one) => !outdated.includes(one)) });
    }
    throw error;
  }
}

/** Sends an entry and removes it, or notes in it why that failed. */
async function sendEntry(entry: OfflineAttendanceEntry, sender: Sender): Promise<SaveResult> {
  try {
    const answer = await deliver(entry, sender);
    await removeEntries([entry.id]);
    return answer;
  } catch (error) {
    const refusal = isFinal(error) ? errorText(error) : undefined;
    await changeEntry(entry.id, { last_error: errorCode(error) || 'NETWORK', refusal });
    throw error;
  }
}

/** A conflict may be with the person's own marks, whose answer was lost. Only the server's records can tell. */
async function deliver(entry: OfflineAttendanceEntry, sender: Sender, mayRepeat = true): Promise<SaveResult> {
  const { id, body } = entry;
  const tried = withAttempt(entry.tried ?? [], body.items);
  await changeEntry(id, { body, tried });
  try {
    return await post(body, sender);
  } catch (error) {
    if (errorStatus(error) !== 409 || !mayRepeat) throw error;
    const { attendance } = await apiRequest<BootstrapData>('/bootstrap');
    const records = (attendance ?? []).filter(({ occurrence_id }) => occurrence_id === body.occurrence_id);
    const { own, left } = reconcile(body.items, tried, records);
    if (!own.length) throw error;
    noteAccepted(sender.owner, own);
    return left.length ? deliver({ ...entry, body: { ...body, items: left }, tried }, sender, false) : {};
  }
}

/** How many entries wait to be sent, whoever made them. */
export async function pendingAttendanceCount(): Promise<number> {
  return readQueue().then(
    (queue) => queue.filter(isWaiting).length,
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
  const result: FlushResult = { sent: 0, conflicts: 0, pending: 0 };
  const waiting = (await readQueue()).filter(isWaiting);
  if (!waiting.length) return result;

  const generation = getSessionGeneration();
  const owner = ownerOf(await apiRequest<SessionUser>('/me'));
  for (const { id } of waiting.filter((entry) => isSameOwner(entry, owner))) {
    await sending.run(async () => {
      // A save may have taken the entry along meanwhile.
      const entry = (await readQueue()).find((one) => one.id === id);
      if (!entry || !owner) return;
      try {
        await sendEntry(entry, { owner, generation });
        result.sent++;
      } catch (error) {
        if (!isFinal(error)) return;
        if (errorStatus(error) === 409) result.conflicts++;
        else result.refusal ??= errorText(error);
      }
    });
  }
  return { ...result, pending: await pendingAttendanceCount() };
}

/** Sends what waits when somebody is signed in and the phone has a connection, and tells the outcome. Never fails. */
export async function syncAttendanceQueue(): Promise<void> {
  try {
    // Read for nobody too: whoever signs in next finds their marks in the lists.
    if (!(await pendingAttendanceCount()) || !isSignedIn()) return;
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

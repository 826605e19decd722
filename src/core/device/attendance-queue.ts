import { translate } from '../../ui/translation';
import { apiRequest, errorCode, errorStatus, errorText, isRetryable, offlineError } from '../api';
import { inTime } from '../api/in-time';
import { newClientId } from '../client-id';
import { raise } from '../events';
import type { AttendanceMark, AttendanceWrite, BootstrapData, SaveResult } from '../records';
import { getSessionGeneration, isSignedIn, type SessionUser } from '../session';
import { onTopOf, reconcile, recordOf, withAttempt } from './attendance-items';
import {
  attendanceQueue,
  changeEntry,
  changeQueue,
  isOfClass,
  isWaiting,
  keepSave,
  readQueue,
  removeEntries,
  replaceEntries,
  storeQueue,
} from './attendance-store';
import { isSameOwner, ownerOf } from './device-owner';
import { type KeptWrite, keptAttendance, publishKeptAttendance } from './kept-attendance';
import { Network } from './plugins';
import { SerialTaskChain } from './task-chain';

/** More than so many entries the phone does not keep. */
const mostEntries = 50;

export interface FlushResult {
  sent: number;
  conflicts: number;
  pending: number;
  /** The server's words for the first entry that it refused for another reason than a conflict. */
  refusal?: string;
}

/** A class sends one write at a time, so that a save never overtakes an earlier one. No class waits for another. */
const turns = new Map<string, SerialTaskChain>();

function turnsOf({ tenant_id, user_id, body }: KeptWrite): SerialTaskChain {
  const key = [tenant_id, user_id, body.occurrence_id].join('|');
  const chain = turns.get(key) ?? new SerialTaskChain();
  turns.set(key, chain);
  return chain;
}

/**
 * The server has said nothing about the marks: the connection was cut before the answer or in the middle of it, or the
 * session has ended, which closes the list.
 */
const isUnanswered = (error: unknown) => errorStatus(error) < 300 || errorStatus(error) === 401;

/** Sending the same again would not help. What cannot be read came from something between the phone and the server. */
const isFinal = (error: unknown) =>
  !isRetryable(error) && ![401, 408].includes(errorStatus(error)) && errorCode(error) !== 'INVALID_RESPONSE';

/** Saves a list, or keeps it on the phone when the server does not answer. Fails when it is refused or cannot be kept. */
export function saveAttendance(
  body: AttendanceWrite,
  { id: user_id, tenant_id }: SessionUser,
  generation: number,
): Promise<SaveResult> {
  const id = newClientId();
  const save = { id, user_id, tenant_id, body, created_at: new Date().toISOString(), saving: true };
  // On the phone before it waits or is sent. A storage that fails matters only when there is no answer.
  const stored = changeQueue((queue) => [...queue, save]);
  return turnsOf(save).run(async () => {
    await stored;
    const earlier = attendanceQueue().filter((entry) => !entry.saving && isOfClass(entry, save, body));
    try {
      if (!earlier.length) return await deliver(id, generation);
      // Takes along what waits, and like that is sent until the server has its word.
      await keepSave(id);
      return await send(id, generation);
    } catch (error) {
      if (earlier.length && isFinal(error)) throw error;
      const isRefused = !earlier.length && !isUnanswered(error);
      const problem = isRefused ? error : await whyNotKept(id, error);
      if (problem) {
        await replaceEntries([save, ...earlier], earlier);
        throw problem;
      }
      await keepSave(id);
      return {
        status: 'queued_offline',
        message: translate('Zapisano bezpiecznie na urządzeniu. Synchronizacja nastąpi po powrocie połączenia.'),
      };
    }
  });
}

/** What stands against keeping a save that the server did not answer. If it is the storage, only a connection helps. */
async function whyNotKept(id: string, noAnswer: unknown): Promise<unknown> {
  const others = attendanceQueue().filter((entry) => !entry.saving && entry.id !== id);
  if (others.length >= mostEntries) return new Error(translate('Kolejka offline jest pełna. Połącz się z internetem.'));
  return storeQueue().then(
    () => undefined,
    () => noAnswer,
  );
}

/** Sends an entry, and notes in it why that failed. */
async function send(id: string, generation: number): Promise<SaveResult> {
  try {
    return await deliver(id, generation);
  } catch (error) {
    const refusal = isFinal(error) ? errorText(error) : undefined;
    await changeEntry(id, { last_error: errorCode(error) || 'NETWORK', refusal });
    throw error;
  }
}

/**
 * Sends an entry once, or once more on top of the person's own marks: a conflict may be with those whose answer was lost,
 * and only the server's records can tell. Whoever signs in meanwhile must not sign this person's attendance.
 */
async function deliver(id: string, generation: number, mayRepeat = true): Promise<SaveResult> {
  const entry = attendanceQueue().find((one) => one.id === id);
  // The answer to an earlier sending has come after all.
  if (!entry) return {};
  if (generation !== getSessionGeneration()) throw offlineError();
  const body = { ...entry.body, items: onTopOf(acceptedOf(entry), entry.body.items) };
  const tried = (await mayArrive()) ? withAttempt(entry.tried ?? [], body.items) : entry.tried;
  await changeEntry(id, { body, tried });
  try {
    if (generation !== getSessionGeneration()) throw offlineError();
    return await inTime(post({ ...entry, body }));
  } catch (error) {
    if (errorStatus(error) !== 409) throw error;
    const records = mayRepeat && !entry.saving ? await recordsOf(body) : [];
    const { own, left } = reconcile(body.items, tried ?? [], records);
    if (!own.length) {
      // The server has moved on: from here its records count, even where one was removed.
      const outdated = acceptedOf(entry);
      publishKeptAttendance({ accepted: keptAttendance().accepted.filter((one) => !outdated.includes(one)) });
      throw error;
    }
    noteAccepted(entry, own);
    if (left.length) {
      await changeEntry(id, { body: { ...body, items: left } });
      return deliver(id, generation, false);
    }
    await removeEntries([id]);
    return {};
  }
}

async function recordsOf({ occurrence_id }: AttendanceWrite): Promise<AttendanceMark[]> {
  const { attendance } = await inTime(apiRequest<BootstrapData>('/bootstrap'));
  return (attendance ?? []).filter((record) => record.occurrence_id === occurrence_id);
}

/** Where the phone knows of no network the server hears nothing. It may be wrong about that, so it tries all the same. */
const mayArrive = () =>
  inTime(Network.getStatus(), 1000).then(
    ({ connected }) => connected,
    () => true,
  );

/** A write that the server has taken is settled even when nobody waits for the answer any more. */
async function post(entry: KeptWrite): Promise<SaveResult> {
  const { id, body } = entry;
  const { message } = await apiRequest<{ message?: string }>('/attendance', body);
  noteAccepted(
    entry,
    body.items.map((item) => recordOf(body.occurrence_id, item)),
  );
  await removeEntries([id]);
  return { message };
}

const acceptedOf = (entry: KeptWrite) => keptAttendance().accepted.filter((record) => isOfClass(entry, record, record));

function noteAccepted(entry: KeptWrite, records: AttendanceMark[]) {
  const { user_id, tenant_id } = entry;
  const known = acceptedOf(entry);
  // Answers overtake each other.
  const news = records.filter(
    ({ participant_id, version }) =>
      !known.some((one) => one.participant_id === participant_id && one.version > version),
  );
  publishKeptAttendance({
    accepted: [...keptAttendance().accepted, ...news.map((one) => ({ ...one, user_id, tenant_id }))],
  });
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
  const owner = ownerOf(await inTime(apiRequest<SessionUser>('/me')));
  const sendInTurn = (entry: KeptWrite) =>
    turnsOf(entry).run(async () => {
      // A save may have taken the entry along meanwhile.
      if (!attendanceQueue().some((one) => one.id === entry.id && isWaiting(one))) return;
      try {
        await send(entry.id, generation);
        result.sent++;
      } catch (error) {
        if (!isFinal(error)) return;
        if (errorStatus(error) === 409) result.conflicts++;
        else result.refusal ??= errorText(error);
      }
    });
  await Promise.all(waiting.filter((entry) => isSameOwner(entry, owner)).map(sendInTurn));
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

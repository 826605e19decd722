import { translate } from '../../ui/translation';
import { errorCode, errorStatus, errorText, isRetryable, offlineError } from '../api';
import { inTime } from '../api/in-time';
import { isSessionSettled } from '../api/session-change';
import { newClientId } from '../client-id';
import { raise } from '../events';
import type { AttendanceWrite, SaveResult } from '../records';
import type { SessionUser } from '../session';
import {
  attendanceQueue,
  changeEntry,
  changeQueue,
  isWaiting,
  keepSave,
  keptBefore,
  type Queue,
  readQueue,
  removeEntries,
  storeQueue,
} from './attendance-queue';
import { isOwn, isSameOwner, ownerOf } from './device-owner';
import { type KeptWrite, type TakenMarks, takenMarks } from './known-attendance';
import { deliver, inTurn } from './save-attendance';

/** More than so many entries the phone does not keep. */
const mostEntries = 50;

export interface FlushResult {
  sent: number;
  conflicts: number;
  pending: number;
  /** The server's words for the first entry that it refused for another reason than a conflict. */
  refusal?: string;
}

/**
 * The server has said nothing about the marks: the connection was cut before the answer or in the middle of it, or the
 * session has ended, which closes the list.
 */
const isUnanswered = (error: unknown) => errorStatus(error) < 300 || errorStatus(error) === 401;

/** Sending the same again would not help. What cannot be read came from something between the phone and the server. */
const isFinal = (error: unknown) =>
  !isRetryable(error) && ![401, 408].includes(errorStatus(error)) && errorCode(error) !== 'INVALID_RESPONSE';

/** Sends a list, or keeps it when there is no answer in time. One that comes later still counts. */
export function keepAttendance(
  body: AttendanceWrite,
  { id: user_id, tenant_id }: SessionUser,
  taken: TakenMarks,
): Promise<SaveResult> {
  const save = { id: newClientId(), user_id, tenant_id, body, created_at: new Date().toISOString(), saving: true };
  // On the phone before it waits or is sent. A storage that fails matters only when there is no answer.
  const stored = changeQueue((queue) => [...queue, save]);
  /** It took along what the phone kept of the class. */
  let isMerged = false;
  /** The person has been told what became of it, or is about to be. */
  let isTold = false;

  const keep = async (noAnswer: unknown): Promise<SaveResult> => {
    isTold = true;
    const problem = await whyNotKept(save.id, noAnswer);
    if (problem) {
      if (!isMerged) await removeEntries([save.id]);
      throw problem;
    }
    await keepSave(save.id);
    return {
      status: 'queued_offline',
      message: translate('Zapisano bezpiecznie na urządzeniu. Synchronizacja nastąpi po powrocie połączenia.'),
    };
  };
  const sending = inTurn(body.occurrence_id, async () => {
    await stored;
    isMerged = keptBefore(attendanceQueue(), save).length > 0;
    // It takes along what waits, so it waits itself: it is sent until there is an answer.
    if (isMerged) await keepSave(save.id);
    try {
      return await send(save.id, taken);
    } catch (error) {
      const isLate = isTold;
      isTold = true;
      if (isLate && isFinal(error) && isOwn(save)) {
        raise('orva-sync', { sent: 0, conflicts: 0, refusal: errorText(error) });
      }
      // It stays on the phone: once refused, its marks go back to the list.
      if (isLate || (isMerged && isFinal(error))) throw error;
      if (isMerged || isUnanswered(error)) return keep(error);
      await removeEntries([save.id]);
      throw error;
    }
  });
  return inTime(sending).catch((error) => {
    if (isTold) throw error;
    return keep(error);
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
async function send(id: string, taken: TakenMarks): Promise<SaveResult> {
  const entry = attendanceQueue().find((one) => one.id === id);
  // An answer has come after all, or a later save has taken the entry along.
  if (!entry) return {};
  const kept = entry.saving ? undefined : (entry.tried ?? []);
  try {
    return await deliver(entry.body, taken, kept, (attempt) => {
      if (!attempt) return removeEntries([id]);
      // A later save has taken the entry along, and sends its marks itself.
      if (!attendanceQueue().some((one) => one.id === id)) throw offlineError(true);
      return changeEntry(id, attempt);
    });
  } catch (error) {
    const refusal = isFinal(error) ? errorText(error) : undefined;
    await changeEntry(id, { last_error: errorCode(error) || 'NETWORK', refusal });
    throw error;
  }
}

/** How many entries wait to be sent, whoever made them or that person. */
export async function pendingAttendanceCount(user?: Pick<SessionUser, 'id' | 'tenant_id'>): Promise<number> {
  const waiting = (await readQueue().catch((): Queue => [])).filter(isWaiting);
  return waiting.filter((entry) => !user || isSameOwner(entry, ownerOf(user))).length;
}

const ownWaiting = async () => (await readQueue()).filter((entry) => isWaiting(entry) && isOwn(entry));

let flushing: Promise<FlushResult> | undefined;

/** Sends what waits for the signed-in person, or joins a sending under way. */
export function requestAttendanceFlush(): Promise<FlushResult> {
  flushing ??= flushAttendanceQueue().finally(() => {
    flushing = undefined;
  });
  return flushing;
}

async function flushAttendanceQueue(): Promise<FlushResult> {
  const result: FlushResult = { sent: 0, conflicts: 0, pending: 0 };
  const taken = takenMarks();
  const sendInTurn = (entry: KeptWrite) =>
    inTurn(entry.body.occurrence_id, async () => {
      // A save may have taken the entry along meanwhile.
      if (!attendanceQueue().some((one) => one.id === entry.id && isWaiting(one))) return;
      try {
        await send(entry.id, taken);
        result.sent++;
      } catch (error) {
        if (!isFinal(error) || !isOwn(entry)) return;
        if (errorStatus(error) === 409) result.conflicts++;
        else result.refusal ??= errorText(error);
      }
    });
  await Promise.all((await ownWaiting()).map(sendInTurn));
  return { ...result, pending: await pendingAttendanceCount() };
}

/** What the server cannot take now is sent again every ten seconds at most. */
const flushPause = 10_000;
let pause = Promise.resolve();
let isDue = false;

/** The server has just answered, so the line is there: sends what waits for the signed-in person and tells the outcome. */
export async function syncAttendanceQueue(): Promise<void> {
  if (isDue) return;
  isDue = true;
  await pause;
  const waiting = await ownWaiting().catch(() => []);
  isDue = false;
  if (!waiting.length || flushing || !isSessionSettled()) return;
  pause = new Promise((done) => setTimeout(done, flushPause));
  const result = await requestAttendanceFlush();
  if (result.sent || result.conflicts || result.refusal) raise('orva-sync', result);
}

/**
 * Sends what waits for somebody who is about to leave, five seconds at most. Gives how many lists stay here, for want of
 * an answer or because the server has refused them.
 */
export async function sendBeforeLeaving(): Promise<number> {
  await inTime(requestAttendanceFlush(), 5000).catch(() => {});
  return attendanceQueue().filter((entry) => !entry.saving && isOwn(entry)).length;
}

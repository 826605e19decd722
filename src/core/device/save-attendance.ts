import { apiRequest, isAnswerLost, isConflict, loadShared, offlineError } from '../api';
import { inTime } from '../api/in-time';
import { isNative } from '../platform';
import type { AttendanceWrite, SaveResult } from '../records';
import { type SessionUser, sessionMemory } from '../session';
import { type Items, markOf, onTopOf, reconcile, withAttempt } from './attendance-rules';
import { noteTaken, type TakenMarks, takenMarks } from './known-attendance';
import { SerialTaskChain } from './task-chain';

/**
 * Saves a class's list. The phone stores it before it is sent, together with what it still keeps of that class, and keeps
 * it when the server does not answer. Fails when the server refuses, or without an answer when nothing keeps it.
 */
export async function saveAttendance(body: AttendanceWrite, user: SessionUser): Promise<SaveResult> {
  const taken = takenMarks();
  if (isNative) return (await import('./phone')).keepAttendance(body, user, taken);
  const { occurrence_id } = body;
  const memory = unanswered();
  return inTurn(occurrence_id, () =>
    deliver(body, memory.get(occurrence_id), taken, (attempt) => {
      if (attempt?.tried.length) memory.set(occurrence_id, attempt.tried);
      else memory.delete(occurrence_id);
    }),
  );
}

/** What has gone out from a browser without an answer, by class. */
const unanswered = sessionMemory(() => new Map<string, Items>());
const turns = sessionMemory(() => new Map<string, SerialTaskChain>());

/** A class sends one write at a time, so that a save never overtakes an earlier one. No class waits for another. */
export function inTurn<T>(occurrence_id: string, step: () => Promise<T>): Promise<T> {
  const chain = turns().get(occurrence_id) ?? new SerialTaskChain();
  turns().set(occurrence_id, chain);
  return chain.run(step);
}

/**
 * Sends a list. After earlier tries, for which `tried` stands, it does so once more if need be: a conflict may be with the
 * person's own marks whose answer was lost, and only the server's marks can tell. `note` hears of every attempt before it
 * is made, and of none once the server has taken the list, even when nobody waits for that any more.
 */
export async function deliver(
  { occurrence_id, items }: AttendanceWrite,
  tried: Items | undefined,
  taken: TakenMarks,
  note: (attempt?: { body: AttendanceWrite; tried: Items }) => unknown,
): Promise<SaveResult> {
  const body = { occurrence_id, items: onTopOf(taken, { occurrence_id, items }) };
  await note({ body, tried: withAttempt(tried ?? [], body.items) });
  // Whoever signs in meanwhile must not sign this person's attendance.
  if (taken !== takenMarks()) throw offlineError(true);
  const send = async () => {
    const { message } = await apiRequest<SaveResult>('/attendance', body);
    noteTaken(
      taken,
      body.items.map((item) => markOf(occurrence_id, item)),
    );
    await note();
    return { message };
  };
  try {
    return await inTime(send(), 60_000);
  } catch (error) {
    if (!isAnswerLost(error)) await note({ body, tried: tried ?? [] });
    if (!tried || !isConflict(error)) throw error;
    const { attendance } = await loadShared();
    const marks = attendance?.filter((mark) => mark.occurrence_id === occurrence_id) ?? [];
    const { own, left } = reconcile(body.items, tried, marks);
    if (!own.length) throw error;
    noteTaken(taken, own);
    if (left.length) return deliver({ occurrence_id, items: left }, tried, taken, note);
    await note();
    return {};
  }
}

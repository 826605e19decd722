import { apiRequest, isAnswerLost, isConflict, loadShared, offlineError } from '../api';
import { inTime } from '../api/in-time';
import { isNative } from '../platform';
import type { AttendanceWrite, SaveResult } from '../records';
import { type SessionUser, sessionMemory, sessionOwner } from '../session';
import { type Items, markKey, markOf, onTopOf, reconcile, withAttempt, withoutLost } from './attendance-rules';
import { noteTaken, sinceCheckins, type TakenMarks, takenMarks } from './known-attendance';
import { SerialTaskChain } from './task-chain';

/**
 * Saves a class's list. The phone stores it before it is sent, together with what it still keeps of that class, and keeps
 * it when the server does not answer. Fails when the server refuses, or without an answer when nothing keeps it.
 */
export async function saveAttendance(body: AttendanceWrite, user: SessionUser): Promise<SaveResult> {
  const taken = takenMarks();
  if (isNative) return (await import('./phone')).keepAttendance(body, user, taken);
  return inTurn(body.occurrence_id, () => deliver(body, taken));
}

/** What has gone out without an answer since the person signed in, by class. */
export const unanswered = sessionMemory(() => new Map<string, Items>());
/** By person and class. A write may outlast the session that it was made in. */
const turns = new Map<string, SerialTaskChain>();

/** A class sends one write at a time, so that a save never overtakes an earlier one. No class waits for another. */
export function inTurn<T>(occurrence_id: string, step: () => Promise<T>): Promise<T> {
  const key = `${sessionOwner()} ${occurrence_id}`;
  const chain = turns.get(key) ?? new SerialTaskChain();
  turns.set(key, chain);
  return chain.run(step);
}

/**
 * Sends a list. Ala was marked present, and the answer was lost; now she is marked late, and the server sees a conflict. If
 * its mark is that "present", "late" goes out once more on top of it. `kept` are the tries of an entry that the phone keeps.
 * `note` hears of every attempt before it is made, and is called without one once the server has taken the list, even when
 * nobody waits any more.
 */
export async function deliver(
  { occurrence_id, items }: AttendanceWrite,
  taken: TakenMarks,
  kept?: Items,
  note: (attempt?: { body: AttendanceWrite; tried: Items }) => unknown = () => {},
): Promise<SaveResult> {
  const tried = kept?.length ? kept : (unanswered().get(occurrence_id) ?? []);
  const body = { occurrence_id, items: onTopOf(taken, { occurrence_id, items: sinceCheckins(items) }) };
  const attempt = { body, tried: withAttempt(tried, body.items) };
  await note(attempt);
  // Whoever signs in meanwhile must not sign this person's attendance.
  if (taken !== takenMarks()) throw offlineError(true);
  const memory = unanswered().set(occurrence_id, attempt.tried);
  const send = async () => {
    const sent = body.items.map(({ assumed, noteBefore, name, ...item }) => item);
    const { message } = await apiRequest<SaveResult>('/attendance', { occurrence_id, items: sent });
    const marks = body.items.map((item) => markOf(occurrence_id, item));
    noteTaken(taken, marks);
    memory.delete(occurrence_id);
    await note();
    return { message };
  };
  try {
    return await inTime(send(), 60_000);
  } catch (error) {
    if (isAnswerLost(error)) throw error;
    memory.set(occurrence_id, tried);
    await note({ body, tried });
    if (!isConflict(error)) throw error;
    // What is known of their versions may be wrong.
    for (const item of items) taken.delete(markKey({ ...item, occurrence_id }));
    // A scan that was noted while the list was on its way explains the conflict.
    const isAsSent = () => sinceCheckins(body.items).every((item) => body.items.includes(item));
    const { attendance } = await loadShared();
    const marks = attendance?.filter((mark) => mark.occurrence_id === occurrence_id) ?? [];
    const arrived = withoutLost(tried, marks);
    const { stands, left } = reconcile(sinceCheckins(body.items), arrived, marks);
    memory.set(occurrence_id, arrived);
    if (!stands.length && left.length === items.length && isAsSent()) throw error;
    noteTaken(taken, stands);
    if (left.length) return deliver({ occurrence_id, items: left }, taken, arrived, note);
    memory.delete(occurrence_id);
    await note();
    return {};
  }
}

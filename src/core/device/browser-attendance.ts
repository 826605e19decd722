/*
 * Sends a class's list and, after a conflict, works out whether the sender's own earlier tries
 * caused it. Tries without an answer are kept per class in session memory, and a refused save
 * compares them with the server's marks. What remains then goes out once more.
 */
import { apiRequest, isAnswerLost, isConflict, loadShared } from '../api';
import { inTime, writePatience } from '../api/in-time';
import type { AttendanceWrite, SaveResult } from '../records';
import { sessionMemory } from '../session';
import { reconcile, withAttempt } from './attendance-items';

/** The marks that got no answer, by class. */
const unanswered = sessionMemory(() => new Map<string, AttendanceWrite['items']>());

/** Saves a class's list. The person's own marks whose answer was lost are no reason for a conflict. */
export async function saveInBrowser(body: AttendanceWrite): Promise<SaveResult> {
  const { occurrence_id } = body;
  const memory = unanswered();
  const tried = memory.get(occurrence_id) ?? [];
  const send = async (items: AttendanceWrite['items']) => {
    try {
      const answer = await apiRequest<SaveResult>('/attendance', { ...body, items });
      memory.delete(occurrence_id);
      return answer;
    } catch (error) {
      if (isAnswerLost(error)) memory.set(occurrence_id, withAttempt(tried, items));
      throw error;
    }
  };
  // The second send stands outside this catch, so another conflict reaches the caller instead of
  // starting a loop.
  return send(body.items).catch(async (refusal: unknown) => {
    if (!tried.length || !isConflict(refusal)) throw refusal;
    const { attendance = [] } = await inTime(loadShared(), writePatience);
    const records = attendance.filter((record) => record.occurrence_id === occurrence_id);
    const { own, left } = reconcile(body.items, tried, records);
    if (!own.length) throw refusal;
    // With nothing left to send, the save succeeds without another request.
    return left.length ? send(left) : {};
  });
}

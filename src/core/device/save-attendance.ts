import { isNative } from '../platform';
import type { AttendanceWrite, SaveResult } from '../records';
import { getSessionGeneration, type SessionUser } from '../session';
import { saveInBrowser } from './browser-attendance';

/**
 * Saves a class's list. The phone stores it before it is sent, together with what it still keeps of that class, and keeps
 * it when the server does not answer. Fails when the server refuses, or without an answer when the phone has no room.
 */
export async function saveAttendance(body: AttendanceWrite, user: SessionUser): Promise<SaveResult> {
  if (!isNative) return saveInBrowser(body);
  const generation = getSessionGeneration();
  return (await import('./phone')).saveAttendance(body, user, generation);
}

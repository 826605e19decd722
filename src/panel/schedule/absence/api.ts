/*
 * Sends an absence report to the `/absences` path through the caller's `act`.
 */
import type { Act } from '../../../core/screen-props';

interface AbsenceReport {
  participant_id: string;
  occurrence_id: string;
  reason: string;
}

export function reportAbsence(act: Act, report: AbsenceReport): Promise<unknown> {
  return act('/absences', report);
}

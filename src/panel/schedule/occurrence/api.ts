import { apiPath, apiRequest } from '../../../core/api';
import type { ClassOccurrence } from '../../../core/records';
import type { Act } from '../../../core/screen-props';

export interface Cancellation {
  change_id?: string;
  /** How many make-up credits were given. */
  credits?: number;
}

export interface Repetition {
  items?: unknown[];
  skipped?: { start: string; closure?: { name: string } | null }[];
}

/** A change of the timetable: through the panel's own write where the screen has it, else straight to the server. */
function runWrite<T>(act: Act | undefined, path: string, body: unknown): Promise<T> {
  return act ? act<T>(path, body) : apiRequest<T>(path, body);
}

export function cancelOccurrence(
  act: Act | undefined,
  { id, version }: ClassOccurrence,
  terms: { reason: string; issue_credits: boolean; notify: boolean },
): Promise<Cancellation> {
  return runWrite(act, apiPath`/calendar/occurrences/${id}/cancel`, { expected_version: version, ...terms });
}

export function repeatWeekly(
  act: Act | undefined,
  { id, version }: ClassOccurrence,
  terms: { weeks: number; skip_closures: boolean },
): Promise<Repetition> {
  return runWrite(act, '/calendar/repeat', { occurrence_id: id, expected_version: version, ...terms });
}

export function joinMeeting(occurrenceId: string): Promise<{ url?: string }> {
  return apiRequest(apiPath`/occurrences/${occurrenceId}/join`);
}

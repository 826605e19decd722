import { apiChange, apiPath, apiRequest, loadShared } from '../../../core/api';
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
function runWrite<T>(
  act: Act | undefined,
  path: string,
  body: object,
  find: (classes: ClassOccurrence[]) => object | undefined,
  leaves: object,
): Promise<T> {
  const load = async () => find((await loadShared()).occurrences ?? []);
  return apiChange<T>(path, body, load, { act, leaves });
}

export function cancelOccurrence(
  act: Act | undefined,
  { id, version }: ClassOccurrence,
  terms: { reason: string; issue_credits: boolean; notify: boolean },
): Promise<Cancellation> {
  const path = apiPath`/calendar/occurrences/${id}/cancel`;
  const leaves = { status: 'cancelled', cancel_reason: terms.reason };
  const find = (classes: ClassOccurrence[]) => classes.find((one) => one.id === id);
  return runWrite(act, path, { expected_version: version, ...terms }, find, leaves);
}

export async function repeatWeekly(
  act: Act | undefined,
  { id, version, series_id }: ClassOccurrence,
  terms: { weeks: number; skip_closures: boolean },
): Promise<Repetition> {
  let items: ClassOccurrence[] = [];
  // The first repetition makes a series of a class. Whether one that has a series was repeated cannot be told: classes may
  // have stood there before.
  const find = (classes: ClassOccurrence[]) => {
    const series = classes.find((one) => one.id === id)?.series_id;
    items = classes.filter((one) => one.id !== id && one.series_id === series);
    return { repeated: !!series && !series_id, version: undefined };
  };
  const body = { occurrence_id: id, expected_version: version, ...terms };
  const answer = await runWrite<Repetition>(act, '/calendar/repeat', body, find, { repeated: true });
  return { items, ...answer };
}

export function joinMeeting(occurrenceId: string): Promise<{ url?: string }> {
  return apiRequest(apiPath`/occurrences/${occurrenceId}/join`);
}

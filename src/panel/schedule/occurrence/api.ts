/*
 * Cancels a class, repeats it weekly, or fetches the link of its online meeting. Both calendar
 * writes send the version the caller saw as expected_version, and hand apiChange a load of the
 * shared records with the fields that a finished change leaves there. The loads derive isCredited
 * and repeated themselves, because the records hold no such fields.
 */
import { apiChange, apiPath, apiRequest, loadShared } from '../../../core/api';
import type { ClassOccurrence, Enrollment } from '../../../core/records';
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

export function cancelOccurrence(
  act: Act | undefined,
  { id, version, group_id }: ClassOccurrence,
  terms: { reason: string; issue_credits: boolean; notify: boolean },
): Promise<Cancellation> {
  const load = async () => {
    const { occurrences, enrollments = [], credits = [] } = await loadShared();
    const hasCredit = ({ participant_id }: Enrollment) =>
      credits.some((one) => one.source_occurrence_id === id && one.participant_id === participant_id);
    // Only active enrollments of the group count. With none of them, every() is true, so an empty
    // group passes as credited.
    const members = enrollments.filter((one) => one.group_id === group_id && one.status === 'active');
    return { ...occurrences?.find((one) => one.id === id), isCredited: members.every(hasCredit) };
  };
  const leaves = { status: 'cancelled', cancel_reason: terms.reason };
  const body = { expected_version: version, ...terms };
  return apiChange(apiPath`/calendar/occurrences/${id}/cancel`, body, load, {
    act,
    // A colleague may have cancelled it meanwhile, without the credits.
    leaves: terms.issue_credits ? { ...leaves, isCredited: true } : leaves,
  });
}

export async function repeatWeekly(
  act: Act | undefined,
  { id, version, series_id }: ClassOccurrence,
  terms: { weeks: number; skip_closures: boolean },
): Promise<Repetition> {
  // Filled by load as a side effect; stays empty if load never runs.
  let items: ClassOccurrence[] = [];
  // The first repetition makes a series of a class. Whether one that has a series was repeated cannot be told: classes may
  // have stood there before.
  const load = async () => {
    const { occurrences: classes = [] } = await loadShared();
    const series = classes.find((one) => one.id === id)?.series_id;
    items = classes.filter((one) => one.id !== id && one.series_id === series);
    // Compares the stored class with the one passed in: no series before and one now gives true,
    // while a class that came with a series gives false.
    return { repeated: !!series && !series_id, version: undefined };
  };
  const body = { occurrence_id: id, expected_version: version, ...terms };
  const options = { act, leaves: { repeated: true } };
  const answer = await apiChange<Repetition>('/calendar/repeat', body, load, options);
  // The answer is spread last, so its own items replace those that load gathered.
  return { items, ...answer };
}

export function joinMeeting(occurrenceId: string): Promise<{ url?: string }> {
  return apiRequest(apiPath`/occurrences/${occurrenceId}/join`);
}

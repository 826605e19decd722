/*
 * Sends the two requests of a move: the first gets a plan for a day and scope, the second applies
 * that plan by its id and version.
 */
import { apiChange, apiPath, apiQuestion, loadShared } from '../../../core/api';
import type { ClassOccurrence, ScheduleChangePreview, ScheduleChangeResult } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import type { MoveForm } from './move-form';

/** Asks the server what would move, and whether anything stands in the way. */
export function previewMove(
  { id, version }: ClassOccurrence,
  { day, scope }: MoveForm,
): Promise<ScheduleChangePreview> {
  return apiQuestion('/calendar/changes/preview', {
    occurrence_id: id,
    expected_version: version,
    target_day: day,
    scope,
  });
}

export function applyMove(
  act: Act,
  { id, version, items }: ScheduleChangePreview,
  { reason, notify }: MoveForm,
): Promise<Partial<ScheduleChangeResult>> {
  // Judges by the shared calendar whether the plan has been carried out. An item missing from it
  // yields undefined, which equals no time, so `moved` is false.
  const load = async () => {
    const { occurrences = [] } = await loadShared();
    // Times are compared as instants: 16:00Z and 17:00+01:00 are equal here, though their strings
    // differ.
    const starts = new Map(occurrences.map(({ id, start }) => [id, Date.parse(start)]));
    // Some alone may be a colleague's.
    const moved = items.every((one) => starts.get(one.id) === Date.parse(one.next.start));
    return { moved, version: undefined, count: items.length };
  };
  const body = { version, reason: reason.trim(), notify };
  return apiChange(apiPath`/calendar/changes/${id}/apply`, body, load, { act, leaves: { moved: true } });
}

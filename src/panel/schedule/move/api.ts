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
  // All of them move, or none.
  const [moved] = items;
  const load = async () => {
    const { start } = (await loadShared()).occurrences?.find((one) => one.id === moved?.id) ?? {};
    return { start, version: undefined, count: items.length };
  };
  const body = { version, reason: reason.trim(), notify };
  const leaves = { start: moved?.next.start };
  return apiChange(apiPath`/calendar/changes/${id}/apply`, body, load, { act, leaves });
}

import { apiPath, apiQuestion } from '../../../core/api';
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
  { id, version }: ScheduleChangePreview,
  { reason, notify }: MoveForm,
): Promise<Partial<ScheduleChangeResult>> {
  return act(apiPath`/calendar/changes/${id}/apply`, { version, reason: reason.trim(), notify });
}

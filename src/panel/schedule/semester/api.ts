import { apiChange, apiPath, apiQuestion, loadShared } from '../../../core/api';
import { inTime } from '../../../core/api/in-time';
import type { Closure, SemesterCopyPlan } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { loadClosureList } from '../closures';
import type { CopyForm } from './copy-form';

export function previewCopy(form: CopyForm): Promise<SemesterCopyPlan> {
  return apiQuestion('/calendar/semester-copy/preview', {
    source_from: form.sourceFrom,
    source_to: form.sourceTo,
    target_from: form.targetFrom,
    ...(form.targetTo && { target_to: form.targetTo }),
    group_ids: form.groupIds,
    skip_closures: form.skipClosures,
  });
}

/** Of the copied and of the new semester. They only explain the preview, so a failure counts as none. */
export async function loadDaysOff({ source, target }: SemesterCopyPlan): Promise<Closure[]> {
  const lists = [source, target].map(({ from, to }) => inTime(loadClosureList(from, to)).catch(() => undefined));
  return (await Promise.all(lists)).flatMap((list) => list?.items ?? []);
}

export async function applyCopy(act: Act, { id, version, items }: SemesterCopyPlan): Promise<{ count?: number }> {
  const load = async () => {
    const { occurrences = [], rooms = [] } = await loadShared();
    // Groups of one name may meet at the same time, in two rooms.
    const words = (name: string, start: string, room?: string) => JSON.stringify([name, Date.parse(start), room || '']);
    const there = new Set(
      occurrences
        .filter(({ status }) => status !== 'cancelled')
        .map(({ name, start, room_id }) => words(name, start, rooms.find(({ id }) => id === room_id)?.name)),
    );
    // Some alone may be a colleague's.
    return { copied: items.every((one) => there.has(words(one.name, one.start, one.room_name))), version: undefined };
  };
  const path = apiPath`/calendar/semester-copy/${id}/apply`;
  const answer = await apiChange<object>(path, { version }, load, { act, leaves: { copied: true } });
  return { count: items.length, ...answer };
}

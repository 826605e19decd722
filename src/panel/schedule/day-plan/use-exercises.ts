/*
 * Fetches exercises by id in batches and returns them as one map, with the same empty map whenever
 * there is nothing to give.
 */
import { apiRequest, errorText, withQuery } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import type { Exercise } from '../../../core/records';

const atOnce = 60;
const none: ReadonlyMap<string, Exercise> = new Map();

/** The drills of the exercise library that a lesson names, by id. */
export function useExercisesByIds(wanted: readonly string[]) {
  // Without duplicates and in a fixed order, the same drills named in another order give the same
  // key.
  const ids = [...new Set(wanted)].sort();
  const load = async () => {
    // 130 ids make batches of 60, 60 and 10; per_page equals the batch size, so one page has room
    // for a whole batch.
    const batches = Array.from({ length: Math.ceil(ids.length / atOnce) }, (_, batch) =>
      ids.slice(batch * atOnce, (batch + 1) * atOnce),
    );
    const answers = await Promise.all(
      batches.map((batch) =>
        apiRequest<{ items?: Exercise[] }>(withQuery('/exercises', { per_page: atOnce, ids: batch })),
      ),
    );
    return new Map(answers.flatMap(({ items }) => items ?? []).map((exercise) => [exercise.id, exercise]));
  };
  const { data, loading, error } = useLoad(ids.length ? load : null, { key: ids.join(), onChange: 'keep' });
  return { map: (ids.length && data) || none, error: error === undefined ? '' : errorText(error), loading };
}

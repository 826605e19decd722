/*
 * Turns a list of exercise ids into a map by id. The ids are split into batches that are fetched
 * side by side, and one failed batch fails the whole load.
 */
import { failureText } from '../../core/api';
import { useLoad } from '../../core/hooks';
import { idsAtOnce, loadExercises } from './api';
import type { ExerciseMap } from './exercise';

const none: ExerciseMap = new Map();

async function loadMap(ids: string[]): Promise<ExerciseMap> {
  const batches = Array.from({ length: Math.ceil(ids.length / idsAtOnce) }, (_, batch) =>
    ids.slice(batch * idsAtOnce, (batch + 1) * idsAtOnce),
  );
  const answers = await Promise.all(batches.map(loadExercises));
  return new Map(answers.flatMap(({ items }) => items ?? []).map((exercise) => [exercise.id, exercise]));
}

/** The drills that a lesson names. One that the library no longer has is absent. */
export function useExercisesByIds(wanted: readonly string[]) {
  // Sorted and without repeats, the same set of ids gives the same key in whatever order it was
  // named.
  const ids = [...new Set(wanted)].sort();
  const { data, loading, error } = useLoad(ids.length ? () => loadMap(ids) : null, {
    key: ids.join(),
    onChange: 'keep',
  });
  // The length is tested first because kept data from an earlier list must not show for an empty
  // one.
  return { map: (ids.length && data) || none, error: failureText(error), loading };
}

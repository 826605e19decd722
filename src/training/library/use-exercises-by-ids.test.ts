/*
 * Runs the hook against a stubbed fetch that notes how many ids each request carries, so both the
 * answers and the number of calls can be checked. The steps share one hook instance and one list
 * of calls, and each builds on the state that the step before it left.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { useExercisesByIds } from './use-exercises-by-ids';

test('exercises are fetched in batches, and stay when a later fetch fails', async () => {
  const asked: number[] = [];
  vi.stubGlobal('fetch', async (path: string) => {
    const ids = new URL(path, 'http://127.0.0.1').searchParams.get('ids')?.split(',') ?? [];
    asked.push(ids.length);
    if (ids.includes('broken')) throw new TypeError();
    return Response.json({ items: ids.map((id) => ({ id })) });
  });
  const ids = Array.from({ length: 61 }, (_, index) => `e${index}`);
  const screen = await runHook(useExercisesByIds, [...ids, 'e0']);
  await vi.waitFor(() => expect(screen.current.map.size).toBe(61));
  // The 62 names hold 61 different ids, so the repeated e0 has to go before the split into 60 and
  // 1.
  expect(asked.sort()).toEqual([1, 60]);

  await screen.draw(['broken']);
  await vi.waitFor(() => expect(screen.current.error).not.toBe(''));
  expect(screen.current.map.size).toBe(61);
  await screen.draw([]);
  // Still three calls: an empty list asks for nothing.
  expect([screen.current.map.size, asked.length]).toEqual([0, 3]);
});

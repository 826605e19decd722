import { expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import type { ClassOccurrence, Exercise } from '../../../core/records';
import { defaultClass, equipmentOf, startWindow } from './lesson';
import { useExercisesByIds } from './use-exercises';

const at = (time: string) => Date.parse(`2026-01-14T${time}Z`);
const lesson = (start: string, end: string) => {
  const [from, to] = [start, end].map((time) => new Date(at(time)).toISOString());
  return { id: start, start: from, end: to, status: 'scheduled' } as ClassOccurrence;
};

test.each([
  ['07:00', '08:00'],
  ['12:30', '12:00'],
  ['13:00', '16:00'],
  ['20:00', '16:00'],
])('at %s the lesson of %s is shown', (now, start) => {
  const classes = [lesson('08:00', '09:00'), lesson('12:00', '13:00'), lesson('16:00', '17:00')];
  expect(defaultClass(classes, at(now))?.id).toBe(start);
});

test.each([
  ['06:59:59.999', 'early'],
  ['07:00', 'open'],
  ['21:00', 'open'],
  ['21:00:00.001', 'late'],
])('at %s it is %s to start a class from 8 to 9', (now, window) => {
  expect(startWindow(lesson('08:00', '09:00'), at(now))).toBe(window);
});

test('equipment is listed once, as it was first written', () => {
  const exercise = (id: string, ...equipment: [pl: string, en: string][]) =>
    [id, { id, equipment: equipment.map(([pl, en]) => ({ pl, en })) } as unknown as Exercise] as const;
  const known = new Map([
    exercise('a', ['Łuki', 'Bows'], ['', 'Cones']),
    exercise('b', ['ŁUKI', 'bows'], ['Maty', 'Mats']),
  ]);
  expect(equipmentOf(['b', 'unknown', 'a'], known).map(({ pl, en }) => pl || en)).toEqual(['ŁUKI', 'Maty', 'Cones']);
});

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
  expect(asked.sort()).toEqual([1, 60]);

  await screen.draw(['broken']);
  await vi.waitFor(() => expect(screen.current.error).not.toBe(''));
  expect(screen.current.map.size).toBe(61);
  await screen.draw([]);
  expect([screen.current.map.size, asked.length]).toEqual([0, 3]);
});

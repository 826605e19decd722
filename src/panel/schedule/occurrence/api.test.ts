import { beforeEach, expect, test, vi } from 'vitest';
import type { ClassOccurrence } from '../../../core/records';
import { repeatWeekly } from './api';

const dance: ClassOccurrence = {
  ...{ id: 'dance', group_id: 'g', name: 'Taniec', status: 'scheduled', version: 1 },
  ...{ start: '2026-03-20T16:00:00.000Z', end: '2026-03-20T17:00:00.000Z' },
};
const nextWeek = { ...dance, id: 'next', start: '2026-03-27T16:00:00.000Z', end: '2026-03-27T17:00:00.000Z' };
const terms = { weeks: 1, skip_closures: true };

let occurrences: ClassOccurrence[];

beforeEach(async () => {
  const answers = [new Response('', { status: 502 }), Response.json({ code: 'SCHEDULE_CONFLICT' }, { status: 409 })];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) =>
    method === 'POST' ? answers.shift() : Response.json({ occurrences }),
  );
  await expect(repeatWeekly(undefined, dance, terms)).rejects.toThrow();
});

test('classes that stood there before are no repetition', async () => {
  occurrences = [dance, nextWeek];
  await expect(repeatWeekly(undefined, dance, terms)).rejects.toThrow();
});

test('a repetition whose answer was lost is told by its series', async () => {
  occurrences = [dance, nextWeek].map((one) => ({ ...one, series_id: 's' }));
  expect((await repeatWeekly(undefined, dance, terms)).items).toHaveLength(1);
});

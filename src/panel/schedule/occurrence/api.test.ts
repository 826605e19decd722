/*
 * Checks how repeating a change is judged after its first answer was lost. Each test sends the
 * same change twice through a stubbed `fetch`: the first POST gets a 502, the second a 409
 * conflict. Requests of other kinds get `shared`, and what it holds decides whether the second
 * call succeeds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { BootstrapData, ClassOccurrence } from '../../../core/records';
import { cancelOccurrence, repeatWeekly } from './api';

const dance: ClassOccurrence = {
  ...{ id: 'dance', group_id: 'g', name: 'Taniec', status: 'scheduled', version: 1 },
  ...{ start: '2026-03-20T16:00:00.000Z', end: '2026-03-20T17:00:00.000Z' },
};
/**
 * Exactly seven days after `dance`, at the same Warsaw hour, as the clocks don't change between
 * the two dates.
 */
const nextWeek = { ...dance, id: 'next', start: '2026-03-27T16:00:00.000Z', end: '2026-03-27T17:00:00.000Z' };
const terms = { weeks: 1, skip_closures: true };

/**
 * The calendar as the second call finds it; each test assigns it once the first call has failed.
 */
let shared: BootstrapData;

beforeEach(() => {
  // Built anew for each test, because `shift()` uses the answers up in order and a response body
  // can be read only once.
  const answers = [new Response('', { status: 502 }), Response.json({ code: 'SCHEDULE_CONFLICT' }, { status: 409 })];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) =>
    method === 'POST' ? answers.shift() : Response.json(shared),
  );
});

test('classes that stood there before are no repetition', async () => {
  await expect(repeatWeekly(undefined, dance, terms)).rejects.toThrow();
  shared = { occurrences: [dance, nextWeek] };
  await expect(repeatWeekly(undefined, dance, terms)).rejects.toThrow();
});

test('a repetition whose answer was lost is told by its series', async () => {
  await expect(repeatWeekly(undefined, dance, terms)).rejects.toThrow();
  // The common `series_id` is all that differs from the data of the test before. It marks next
  // week's class as the repetition, and `dance` itself isn't counted, which leaves one item.
  shared = { occurrences: [dance, nextWeek].map((one) => ({ ...one, series_id: 's' })) };
  expect((await repeatWeekly(undefined, dance, terms)).items).toHaveLength(1);
});

test.each([
  ['done when everybody has a credit', ['ala', 'olek'], true],
  ["a colleague's when somebody has none", ['ala'], false],
])('after a lost answer, a cancellation with credits counts as %s', async (_, credited, isDone) => {
  const cancel = () => cancelOccurrence(undefined, dance, { reason: '', issue_credits: true, notify: true });
  await expect(cancel()).rejects.toThrow();
  const member = { version: 1, group_id: 'g', status: 'active' } as const;
  const credit = { version: 1, source_occurrence_id: 'dance', status: 'available', expires: nextWeek.end } as const;
  // Both children are enrolled in the group and the class is already cancelled in both cases. Only
  // the credits differ, so with a credit for 'ala' alone the cancellation can't be taken for this
  // one.
  shared = {
    occurrences: [{ ...dance, status: 'cancelled', version: 2 }],
    enrollments: ['ala', 'olek'].map((participant_id) => ({ id: participant_id, participant_id, ...member })),
    credits: credited.map((participant_id) => ({ id: participant_id, participant_id, ...credit })),
  };
  // Turns success and failure into true and false, so that one expectation serves both rows.
  const again = cancel().then(
    () => true,
    () => false,
  );
  expect(await again).toBe(isDone);
});

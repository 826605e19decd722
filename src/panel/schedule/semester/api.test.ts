/*
 * Checks how applyCopy judges a copy whose first answer was lost. The first attempt fails with a
 * 502, the second is refused with a 409, and the occurrences then loaded decide whether the copy
 * counts as done.
 */
import { expect, test, vi } from 'vitest';
import type { ClassOccurrence, SemesterCopyPlan } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import { applyCopy } from './api';

const judo: ClassOccurrence = {
  ...{ id: 'judo', group_id: 'g', room_id: 'hall', name: 'Judo', status: 'scheduled', version: 1 },
  ...{ start: '2027-02-01T16:00:00.000Z', end: '2027-02-01T17:00:00.000Z' },
};
/**
 * Same name and room a week later, so only the start tells the two apart.
 */
const second = { ...judo, id: 'second', start: '2027-02-08T16:00:00.000Z', end: '2027-02-08T17:00:00.000Z' };
/**
 * Plan items carry the room's name, occurrences its id; `rooms` below joins 'hall' to 'Sala'.
 */
const items = [judo, second].map(({ name, start }) => ({ name, start, room_name: 'Sala' }));
const act = ((_path, _body, _method, send) => send?.()) as Act;

test.each<[string, ClassOccurrence[], boolean]>([
  ['done when all its classes are there', [judo, second], true],
  ["a colleague's when only some are", [judo], false],
  ['not made where a class stood and was cancelled', [judo, { ...second, status: 'cancelled' }], false],
])('after a lost answer, a copy counts as %s', async (id, occurrences, isDone) => {
  // Handed out in this order to POST requests only; other requests get the records.
  const answers = [new Response('', { status: 502 }), Response.json({ code: 'SCHEDULE_CONFLICT' }, { status: 409 })];
  const rooms = [{ id: 'hall', name: 'Sala' }];
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', async (_: string, { method }: RequestInit) =>
    method === 'POST' ? answers.shift() : Response.json({ occurrences, rooms }),
  );
  const copy = () => applyCopy(act, { id, version: 1, items } as SemesterCopyPlan);
  await expect(copy()).rejects.toThrow();
  // Success and refusal become true and false, so one expectation fits each case.
  const again = copy().then(
    () => true,
    () => false,
  );
  expect(await again).toBe(isDone);
});

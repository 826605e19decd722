/*
 * Follows a class through its start, summary and correction with the clock set by hand, then
 * records one that nobody started. The versions sent show which requests are refused as outdated.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { atWarsaw, smallClub } from '../../small-club';

afterEach(() => void vi.useRealTimers());

test('a class is started, finished and corrected by the person who leads it', async () => {
  const { addClass, instructor, otherInstructor } = await smallClub();
  addClass('dance', '2026-03-10', '17:00');
  const send = async (who: typeof instructor, step: string, values = {}) =>
    (await who(`/learning/sessions/dance/${step}`, { topic: 'Obroty', notes: '', ...values })).answer;

  // The class begins at 17:00 and opens an hour earlier: 15:59 is a minute too soon, and 16:00 is
  // just allowed.
  atWarsaw('2026-03-10', '15:59');
  expect((await send(instructor, 'start')).code).toBe('SESSION_TOO_EARLY');
  atWarsaw('2026-03-10', '16:00');
  expect((await send(otherInstructor, 'start')).code).toBe('POLICY_DENIED');
  // Version 0 stands for no record yet, so it passes the version check and the request fails
  // because the class is not over.
  expect((await send(instructor, 'finish', { version: 0 })).code).toBe('SESSION_NOT_STARTED');
  expect(await send(instructor, 'start')).toMatchObject({ status: 'running', version: 1, lesson_id: null });
  expect((await send(instructor, 'start')).code).toBe('SESSION_EXISTS');

  atWarsaw('2026-03-10', '18:00');
  const finished = await send(instructor, 'finish', { version: 1 });
  // In March, before the change to summer time, 18:00 in Warsaw is 17:00 in UTC.
  expect(finished).toMatchObject({ status: 'finished', topic: 'Obroty', ended_at: '2026-03-10T17:00:00.000Z' });
  expect((await send(instructor, 'finish', { version: 1 })).code).toBe('VERSION_CONFLICT');
  atWarsaw('2026-03-11', '09:00');
  const corrected = await send(instructor, 'finish', { version: 2, notes: 'Powtórzyć' });
  // A correction on the next day raises the version but keeps the time at which the class ended.
  expect(corrected).toMatchObject({ version: 3, notes: 'Powtórzyć', ended_at: finished.ended_at });

  const sessions = async (who: typeof instructor) =>
    (await who('/learning/sessions?occurrence_ids=dance,x')).answer.items;
  expect(await sessions(instructor)).toEqual([corrected]);
  // A class led by someone else is left out of the list without an error, just like the unknown
  // `x`.
  expect(await sessions(otherInstructor)).toEqual([]);
});

test('a class that nobody started gets its summary in one step', async () => {
  const { addClass, instructor } = await smallClub();
  const { start, end } = addClass('dance', '2026-03-09', '17:00');
  expect((await instructor('/learning/sessions/dance/start', {})).answer.code).toBe('SESSION_TOO_LATE');
  const { answer } = await instructor('/learning/sessions/dance/finish', { version: 0, topic: 'Obroty', notes: '' });
  // Without a start, the planned times of the class stand in for the real ones.
  expect(answer).toMatchObject({ status: 'finished', version: 1, started_at: start, ended_at: end });
});

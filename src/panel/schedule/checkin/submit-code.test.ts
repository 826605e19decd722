/*
 * Drives `useCheckinSubmit` with a mocked `scanCheckinCode` whose promise stays open until a test
 * resolves it by hand. That lets an answer come after a redraw, after the ten-second limit, or
 * after the answer to a later code. Every scan overwrites the shared `answer`, so a test that
 * needs an older one must keep it before scanning again.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import type { AttendanceMark, CheckinAnswer } from '../../../core/records';
import { useCheckinSubmit } from './submit-code';

let answer = (_: CheckinAnswer) => {};
vi.mock('./api', () => ({ scanCheckinCode: () => new Promise((resolve) => (answer = resolve)) }));

test('a late answer is a word on what was known when the child was scanned, and on nothing since', async () => {
  const onCheckedIn = vi.fn();
  const listWith = (version: number) =>
    new Map([['ala', { occurrence_id: 'class', participant_id: 'ala', status: 'absent', version } as AttendanceMark]]);
  const scanner = await runHook(
    (version: number) => useCheckinSubmit('class', listWith(version), onCheckedIn).submitCheckinCode,
    1,
  );
  // The promise is dropped with `void`, as its answer is only given further down.
  await scanner.step(() => void scanner.current('1234 5678', 'manual'));
  // The desk has sent her home meanwhile.
  await scanner.draw(3);
  await scanner.step(() => answer({ participant: { id: 'ala', name: 'Ala' }, status: 'present', already: false }));
  // Version 2 follows from the 1 that the list held at the scan, not from the 3 drawn while the
  // answer was on its way.
  expect(onCheckedIn).toHaveBeenCalledWith(expect.objectContaining({ status: 'present', version: 2 }));
});

test('a dead line keeps the next child waiting for ten seconds, and a later answer still counts', async () => {
  vi.useFakeTimers();
  const onCheckedIn = vi.fn();
  const scanner = await runHook(() => useCheckinSubmit('class', undefined, onCheckedIn), undefined);
  await scanner.step(() => void scanner.current.submitCheckinCode('1234 5678', 'camera'));
  await scanner.step(() => vi.advanceTimersByTimeAsync(10_000));
  expect(scanner.current).toMatchObject({ checking: false, toast: { tone: 'error' } });
  // Her code stays before the camera: the error can be read.
  expect(await scanner.current.submitCheckinCode('1234 5678', 'camera')).toBe(false);
  await scanner.step(() => answer({ participant: { id: 'ala', name: 'Ala' }, status: 'present', already: false }));
  expect(onCheckedIn).toHaveBeenCalledWith(expect.objectContaining({ participant_id: 'ala' }));
  expect(scanner.current.toast).toEqual({ tone: 'success', text: 'Ala — obecność potwierdzona' });
  // Another text is no repeat, so the 60 seconds just set for the first code do not hold it back.
  await scanner.step(() => void scanner.current.submitCheckinCode('8765 4321', 'camera'));
  expect(scanner.current.checking).toBe(true);

  // The next scan puts its own resolver in `answer`; this one still belongs to 8765 4321.
  const answerLate = answer;
  await scanner.step(() => vi.advanceTimersByTimeAsync(10_000));
  await scanner.step(() => void scanner.current.submitCheckinCode('1111 2222', 'camera'));
  await scanner.step(() => answer({ participant: { id: 'jan', name: 'Jan' }, status: 'present', already: false }));
  // Her code is no longer the last one sent, so this answer leaves the 60 seconds that Jan's
  // answer set for 1111 2222 alone.
  await scanner.step(() => answerLate({ participant: { id: 'ola', name: 'Ola' }, status: 'present', already: false }));
  await scanner.step(() => vi.advanceTimersByTimeAsync(1000));
  // Nor is the code that stands before the camera by then sent again.
  await scanner.step(() => void scanner.current.submitCheckinCode('1111 2222', 'camera'));
  expect(scanner.current.checking).toBe(false);
  vi.useRealTimers();
});

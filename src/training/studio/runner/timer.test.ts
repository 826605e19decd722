/*
 * Checks the timer's pure functions, which take the current time as an argument, so that fixed
 * moments can stand in for a clock. Most cases begin with a ten-minute stage started at minute 0.
 */
import { expect, test } from 'vitest';
import {
  clockText,
  restoreRunnerProgress,
  stageDurationMs,
  timerNext,
  timerPause,
  timerRemaining,
  timerResume,
  timerStart,
} from './timer';

const minute = 60_000;
const start = Date.parse('2026-03-10T16:00:00Z');
const at = (minutes: number) => start + minutes * minute;
const running = timerResume(timerStart(10 * minute, start), start);

test('a stage counts only while it runs, and is not started again once it is over', () => {
  const paused = timerPause(running, at(3));
  expect(timerRemaining(paused, at(30))).toBe(7 * minute);
  const resumed = timerResume(paused, at(30));
  // Minute 29 lies before the resume at 30, and the elapsed time is held at 0 rather than adding
  // any; by 32 two of the seven minutes are gone.
  expect([29, 32, 60].map((time) => timerRemaining(resumed, at(time)) / minute)).toEqual([7, 5, 0]);
  expect(timerResume(resumed, at(60))).toMatchObject({ index: 0, remainingMs: 0, runningSince: null });
});

test('the next stage waits with its whole length, and nothing follows the end', () => {
  const next = (progress: typeof running) => timerNext(progress, [10 * minute, 5 * minute], at(1));
  expect(next(running)).toEqual({ index: 1, remainingMs: 5 * minute, runningSince: null, updatedAt: at(1) });
  // The third step stays at index 2, the number of stages, where no length is left to count.
  expect(next(next(next(running)))).toMatchObject({ index: 2, remainingMs: 0 });
});

// Each refused row breaks a rule against the clock at minute 3: a change at minute 4 is in the
// future, and ten minutes left cannot fit the five-minute second stage.
test.each([
  ['a running stage', {}, true],
  ['a finished lesson', { index: 2, remainingMs: 0, runningSince: null }, true],
  ['a stage beyond the end', { index: 3, remainingMs: 0 }, false],
  ['half a stage', { index: 0.5, remainingMs: 0 }, false],
  ['more time than the stage has', { index: 1 }, false],
  ['a run of yesterday', { updatedAt: at(-25 * 60), runningSince: null }, false],
  ['a change in the future', { updatedAt: at(4) }, false],
  ['a start after the last change', { runningSince: at(1) }, false],
  ['a time as text', { remainingMs: '5' }, false],
])('%s is taken up again: %j, %s', (_, values, kept) => {
  const progress = { ...running, ...values };
  // The extra field must not survive, as only the four known ones are copied.
  expect(restoreRunnerProgress({ ...progress, other: 1 }, [10, 5], at(3))).toEqual(kept ? progress : null);
});

test('lengths and the clock', () => {
  expect(['12', -1, 999, 'x', undefined].map((length) => stageDurationMs(length) / minute)).toEqual([12, 0, 480, 0, 0]);
  // Minutes do not roll over into hours, and a begun second counts in full.
  expect([180 * minute, 59_500, 400, 0].map(clockText)).toEqual(['180:00', '01:00', '00:01', '00:00']);
});

/*
 * Checks that `warsawInstant` and `warsawClock` undo each other, even on the days when clocks
 * change.
 */
import { expect, test } from 'vitest';
import { warsawClock, warsawInstant } from './clock';

test.each(['2026-03-29', '2026-07-01', '2026-10-25', '2026-12-31'])('the clock shows each hour of %s', (day) => {
  // Times from 02:00 to 02:59 are left out: March skips them, October repeats them.
  const times = ['00:00', '01:59', '03:00', '03:30', '08:00', '23:59'];
  expect(times.map((time) => warsawClock(warsawInstant(day, time)))).toEqual(times.map((time) => ({ day, time })));
});

test('an hour that comes twice is the second one', () => {
  expect(warsawInstant('2026-10-25', '02:30')).toBe('2026-10-25T01:30:00.000Z');
});

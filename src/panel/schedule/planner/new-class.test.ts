/*
 * Checks the times and values proposed for a new class, and the wording of the planner's heading.
 * Times are minutes since midnight of a day until newClass turns them into UTC.
 */
import { expect, test } from 'vitest';
import { noFilters } from './filters';
import { defaultSpan, drawnSpan, newClass, quarterAt } from './new-class';
import { periodTitle, relativePeriodLabel, shownDays } from './period';

const clock = (hours: number, minutes = 0) => hours * 60 + minutes;

test('a new class begins at the next full hour of today, otherwise in the afternoon', () => {
  expect(defaultSpan(true, clock(21, 40)).start).toBe(clock(22));
  // At exactly 9:00 the next hour is meant, not the one that has just begun.
  expect(defaultSpan(true, clock(9)).start).toBe(clock(10));
  // From 22:00 on, today too falls back to the afternoon.
  expect(defaultSpan(true, clock(22, 10))).toEqual({ start: clock(16), end: clock(17) });
  expect(defaultSpan(false, clock(9)).start).toBe(clock(16));
});

test('drawing over free space takes whole quarters', () => {
  const grid = { start: clock(7), end: clock(24) };
  // Half of the 17 hours from 7:00 is 8.5 hours, which gives 15:30.
  expect(quarterAt(0.5, grid)).toBe(clock(15, 30));
  expect(quarterAt(-1, grid)).toBe(clock(7));
  // The lower edge would be 24:00, so it is held at the last quarter that still fits.
  expect(quarterAt(1, grid)).toBe(clock(23, 45));
  expect(drawnSpan(clock(10), clock(10))).toEqual({ start: clock(10), end: clock(11) });
  expect(drawnSpan(clock(10), clock(10, 15))).toEqual({ start: clock(10), end: clock(10, 30) });
  // Drawing upwards swaps the ends, and the quarter pressed first stays included: 10:30 becomes an
  // end at 10:45.
  expect(drawnSpan(clock(10, 30), clock(9, 45))).toEqual({ start: clock(9, 45), end: clock(10, 45) });
});

test('a new class takes Warsaw time and what the filters say', () => {
  const data = { groups: [{ id: 'g1', name: 'Judo', room_id: 'r1', instructor_id: 'i1' }] } as never;
  const late = { start: clock(23, 45), end: clock(24, 45) };
  // The end at 24:45 is cut to midnight, and the room filter wins over the group's own room.
  expect(newClass(data, '2026-10-24', late, { ...noFilters, group: 'g1', room: 'r2' })).toEqual({
    start: '2026-10-24T21:45:00.000Z',
    end: '2026-10-24T22:00:00.000Z',
    group_id: 'g1',
    name: 'Judo',
    room_id: 'r2',
    instructor_id: 'i1',
  });
});

test('the heading tells how far the shown day or week is from today', () => {
  const sunday = '2026-10-25';
  const label = (view: 'day' | 'week', anchor: string) => relativePeriodLabel(view, anchor, sunday);
  expect(['2026-10-24', sunday, '2026-10-26', '2026-10-28'].map((day) => label('day', day))).toEqual([
    'Wczoraj',
    'Dzisiaj',
    'Jutro',
    'środa',
  ]);
  // Weeks count from Monday to Monday, so the 26th is next week though it is just a day away.
  expect(['2026-10-19', '2026-10-26', '2026-11-04', '2026-10-10'].map((day) => label('week', day))).toEqual([
    'Ten tydzień',
    'Następny tydzień',
    'Za 2 tyg.',
    '2 tyg. temu',
  ]);
  expect(periodTitle(shownDays('week', sunday))).toBe('19–25 października 2026');
  expect(periodTitle(shownDays('day', sunday))).toBe('Niedziela, 25 października 2026');
});

/*
 * Checks how classes are sorted into the seven Warsaw days of a week, and how the occupancy of
 * groups is measured. Moments are given in UTC, many of them close to midnight in Warsaw, and
 * `weekPlan` gets its `now` from the test, so the results don't depend on the clock.
 */
import { expect, test } from 'vitest';
import type { ClassOccurrence, Enrollment, Group } from '../../../core/records';
import { groupOccupancy, weekPlan } from './week-plan';

const classAt = (start: string, status: ClassOccurrence['status'] = 'scheduled') =>
  ({ id: start, name: '', group_id: '', start, end: start, status, version: 1 }) as ClassOccurrence;

// In mid-October Warsaw is two hours ahead: 21:59 UTC on the 18th is 23:59 on Sunday, and 22:01 is
// already Monday the 19th. Days count as past only at offset 0, hence the zeros for the other
// weeks.
test.each([
  ['a Sunday late in the evening', '2026-10-18T21:59:00Z', 0, '2026-10-12', ['2026-10-18'], 6],
  ['a Monday just after midnight', '2026-10-18T22:01:00Z', 0, '2026-10-19', ['2026-10-19'], 0],
  ['the week before', '2026-10-14T10:00:00Z', -1, '2026-10-05', [], 0],
  ['the week after, over the change of clocks', '2026-10-14T10:00:00Z', 2, '2026-10-26', [], 0],
])('the days of %s', (_, now, offset, monday, today, past) => {
  const { days } = weekPlan({}, offset, Date.parse(now));
  expect(days).toHaveLength(7);
  expect(days[0]?.day).toBe(monday);
  expect(days.filter(({ isToday }) => isToday).map(({ day }) => day)).toEqual(today);
  expect(days.filter(({ isPast }) => isPast)).toHaveLength(past);
});

test('classes stand on their Warsaw days by start; cancelled ones are shown and not counted', () => {
  const lastMinute = '2026-12-06T22:30:00Z';
  // In winter Warsaw is one hour ahead, so 23:00 UTC on 6 December is already Monday and 22:59 UTC
  // on 29 November is still the Sunday before; both fall outside the week.
  const occurrences = [
    classAt(lastMinute),
    classAt('2026-12-06T23:00:00Z'),
    classAt('2026-11-29T22:59:00Z'),
    classAt('2026-12-01T16:00:00Z', 'cancelled'),
    classAt('2026-12-01T15:00:00Z'),
    classAt(''),
  ];
  const { days, held } = weekPlan({ occurrences }, 0, Date.parse('2026-12-02T10:00:00Z'));
  expect(days.map(({ classes }) => classes.map(({ start }) => start))).toEqual([
    [],
    ['2026-12-01T15:00:00Z', '2026-12-01T16:00:00Z'],
    [],
    [],
    [],
    [],
    [lastMinute],
  ]);
  expect(held).toBe(2);
});

test('occupancy is measured over the groups that meet', () => {
  const groups = (...capacities: unknown[]) =>
    capacities.map((capacity, index) => ({ id: `g${index}`, capacity }) as unknown as Group);
  const enrollments = [12, 5].flatMap((count, index) =>
    Array.from({ length: count }, () => ({ group_id: `g${index}`, status: 'active' }) as Enrollment),
  );
  enrollments.push({ group_id: 'g2', status: 'waitlist' } as Enrollment);
  // Group g0 has 12 people for 10 seats and counts 10, g1 adds 5 of 20: 15 / 30 = 50%. Nobody is
  // active in g2, so its 50 seats stay out.
  expect(groupOccupancy({ groups: groups(10, 20, 50), enrollments })).toEqual({ active: 2, occupancy: 50 });
  expect(groupOccupancy({ groups: groups(0, 'dużo'), enrollments })).toEqual({ active: 2, occupancy: null });
  expect(groupOccupancy({ groups: [], enrollments })).toBeNull();
});

/*
 * Checks the derived figures, the order of groups and the wording of period ranges, mostly at
 * their edges: missing values, negative revenue, ties and the last day of a period.
 */
import { expect, test } from 'vitest';
import { byOccupancy, retentionFigure, revenueChange } from './figures';
import { formatPeriodRange } from './periods';

// 80 - 75.26 is 4.74, rounded to 4.7. Without an earlier rate there is no difference, and the
// trend is flat.
test.each([
  [80, 75.26, 4.7, 'up'],
  [70, 75, -5, 'down'],
  [80, null, null, 'flat'],
])('a retention of %s after %s', (rate, previous_rate, delta, trend) => {
  expect(retentionFigure({ rate, previous_rate })).toMatchObject({ delta, trend });
});

// The change is divided by the size of the earlier revenue, so going from -100 to 50 is a rise of
// 150 and not a fall.
test.each([
  [150, 100, 50],
  [0, 100, -100],
  [50, -100, 150],
  [100, 0, null],
  [null, 100, null],
])('a revenue of %s after %s', (revenue, revenue_prev, change) => {
  expect(revenueChange({ id: '', name: '', revenue, revenue_prev })).toBe(change);
});

test('groups stand by occupancy, queue and name, those without an occupancy last', () => {
  const group = (name: string, occupancy: number | null, waitlist = 0) => ({ id: name, name, occupancy, waitlist });
  // An occupancy of 0 still comes before a missing one, which sorts as -1. Ł stands before M by
  // the collator, though not by character code.
  const groups = [group('Aikido', null), group('Zumba', 0), group('Malarstwo', 90), group('Łyżwy', 90)];
  const names = byOccupancy([...groups, group('Taniec', 90, 2)]).map(({ name }) => name);
  expect(names).toEqual(['Taniec', 'Łyżwy', 'Malarstwo', 'Zumba', 'Aikido']);
});

test('a period ends in Warsaw on the day before its exclusive end', () => {
  // In summer time 22:00 UTC is midnight in Warsaw, so these are the first moments of 1 September
  // and 1 October.
  const [from, to] = ['2026-08-31T22:00:00Z', '2026-09-30T22:00:00Z'];
  expect(formatPeriodRange(from, to, 'exclusive')).toMatch(/^1\s?–\s?30 września 2026$/);
  expect(formatPeriodRange(from, to, 'inclusive')).toMatch(/^1 września\s?–\s?1 października 2026$/);
});

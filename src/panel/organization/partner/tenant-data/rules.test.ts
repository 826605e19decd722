/*
 * Pins the limits of the size display and the UTC day count.
 */
import { expect, test } from 'vitest';
import { deletionDays, exportSize } from './rules';

// Covers the floor of 1 KB and both sides of the switch: exactly one megabyte still reads in KB,
// one byte more in MB.
test.each([
  [200, '1 KB'],
  [1_048_576, '1024 KB'],
  [1_048_577, '1.0 MB'],
])('an export of %i bytes reads %s', (bytes, size) => {
  expect(exportSize(bytes)).toBe(size);
});

// At 23:30 UTC it is 01:30 on the 17th in Warsaw, yet the 17th still counts as tomorrow.
test('the days of a deletion follow UTC, also when Warsaw has begun the next day', () => {
  expect(deletionDays(Date.parse('2026-10-16T23:30:00Z'))).toEqual({ min: '2026-10-17', max: '2027-10-16' });
});

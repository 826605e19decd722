import { expect, test } from 'vitest';
import { alarmsOf, formatAge, formatBytes } from './figures';

test.each([
  [null, 'brak danych'],
  [0, '0 B'],
  [1023, '1023 B'],
  [1024, '1.0 KB'],
  [1_048_575, '1024.0 KB'],
  [1_048_576, '1.0 MB'],
  [1_073_741_824, '1.00 GB'],
])('%s bytes read %s', (bytes, shown) => expect(formatBytes(bytes)).toBe(shown));

test.each([
  [undefined, '—'],
  [59, '59 s'],
  [90, '2 min'],
  [5400, '1.5 godz.'],
  [172_800, '2 dn.'],
])('%s seconds read %s', (seconds, shown) => expect(formatAge(seconds)).toBe(shown));

test('a figure is marked only beyond its limit', () => {
  const alarms = (over: number) =>
    alarmsOf({
      outbox: { oldest_pending_age_s: 900 + over, dead_letter: over },
      deliveries: { oldest_due_age_s: 900 + over, failed: over, unknown: over },
      worker: { available: true, age_s: 120 + over },
    });
  expect(alarms(0)).toEqual({});
  expect(alarms(1)).toEqual({
    oldestPending: 'amber',
    deadLetter: 'red',
    oldestDue: 'amber',
    failed: 'red',
    unknown: 'amber',
    heartbeat: 'red',
  });
});

/*
 * Checks the texts that cards show for times, audiences and errors, with a fixed current time so
 * that the results do not depend on the day of the run.
 */
import { expect, test } from 'vitest';
import { ApiError } from '../../../core/api';
import { type AnnouncementAudience, announcementErrorText, announcementStamp, audienceSummary } from './announcement';

// Warsaw is an hour ahead of UTC in winter, so 23:30Z on 9 March is already 00:30 on the 10th.
// Taking 24 hours off 00:30 on 30 March would land on the 28th and miss a day.
test.each([
  ['today after midnight', '2026-03-09T23:30Z', '2026-03-10T11:00Z', 'dziś, 00:30'],
  ['an hour ago, before midnight', '2026-03-09T22:30Z', '2026-03-09T23:30Z', 'wczoraj, 23:30'],
  ['after the day of 23 hours', '2026-03-29T10:00Z', '2026-03-29T22:30Z', 'wczoraj, 12:00'],
  ['before the day of 23 hours', '2026-03-28T11:00Z', '2026-03-29T22:30Z', '28 marca, 12:00'],
  ['at the end of the day of 25 hours', '2026-10-24T10:00Z', '2026-10-25T22:30Z', 'wczoraj, 12:00'],
  ['no instant', null, '2026-10-25T22:30Z', ''],
])('the stamp follows the calendar: %s', (_, instant, now, stamp) => {
  expect(announcementStamp(instant, Date.parse(now))).toBe(stamp);
});

// The count decides what is left over: three groups, two named, one more. A count without names
// gives nothing.
test.each<[AnnouncementAudience | null, string]>([
  [{ scope: 'organization', groups: ['A'] }, 'Cała organizacja'],
  [{ scope: 'groups', groups: ['A', 'B', 'C'], group_count: 3 }, 'A, B i 1 więcej'],
  [{ scope: 'branch', branches: ['X', 'Y'], branch_count: 2, groups: ['A'], group_count: 9 }, 'X, Y'],
  [{ scope: 'groups', group_count: 4 }, ''],
  [null, ''],
])('an audience in one line: %j', (audience, summary) => {
  expect(audienceSummary(audience)).toBe(summary);
});

test('a refusal names its first field message', () => {
  const refusal = new ApiError('Sprawdź pola', { fields: [{ message: 'Za krótki' }, { message: 'Inny' }] });
  expect(announcementErrorText(refusal)).toBe('Sprawdź pola: Za krótki');
  expect(announcementErrorText(new ApiError(''))).toBe('Nie udało się wykonać operacji');
});

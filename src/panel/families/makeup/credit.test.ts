/*
 * Checks which classes a credit is offered and how its status reads. The first test holds groups
 * and classes that each break one rule, and compares the ids that are left. The second runs
 * through a table of statuses. The current time is fixed, so the real clock plays no part.
 */
import { expect, test } from 'vitest';
import type { BootstrapData, MakeupCredit } from '../../../core/records';
import { creditState, offeredOccurrences } from './credit';

/**
 * Noon in Warsaw, which is one hour ahead of UTC until summer time begins.
 */
const now = Date.parse('2026-03-10T11:00:00Z');
const credit: MakeupCredit = {
  id: 'credit',
  version: 1,
  participant_id: 'ala',
  source_occurrence_id: 'missed',
  status: 'available',
  expires: '2026-04-01T00:00:00Z',
  category: 'Taniec',
  level: 'A',
};

test('only coming classes of the same kind in other groups are offered', () => {
  const one = (id: string, group_id: string, start = '2026-03-12T15:00:00Z') => ({ id, group_id, start });
  const data = {
    groups: [
      { id: 'own', category: 'Taniec', level: 'A' },
      { id: 'twin', category: 'Taniec', level: 'A' },
      { id: 'higher', category: 'Taniec', level: 'B' },
      { id: 'judo', category: 'Judo', level: 'A' },
    ],
    enrollments: [
      { participant_id: 'ala', group_id: 'own', status: 'active' },
      { participant_id: 'ala', group_id: 'twin', status: 'cancelled' },
    ],
    occurrences: [
      one('own', 'own'),
      one('missed', 'twin'),
      one('higher', 'higher'),
      one('judo', 'judo'),
      one('nowhere', 'gone'),
      { ...one('called off', 'twin'), status: 'cancelled' },
      // As texts these two would fall on the wrong sides of now.
      one('begun', 'twin', '2026-03-10T11:30:00+01:00'),
      one('soon', 'twin', '2026-03-10T10:30:00-01:00'),
      one('last day', 'twin', '2026-04-01T17:00:00+02:00'),
      one('too late', 'twin', '2026-04-02T00:30:00+02:00'),
    ],
  } as BootstrapData;
  const offered = (participant_id: string) =>
    offeredOccurrences(data, { ...credit, participant_id }, now).map(({ id }) => id);
  // In UTC 'begun' starts at 10:30, before now, and 'soon' at 11:30. The credit ends at 02:00
  // Warsaw time on 1 April, and that whole Warsaw day counts: 17:00 fits, while 00:30 on 2 April
  // does not, though it is still 1 April in UTC.
  expect(offered('ala')).toEqual(['soon', 'last day']);
  // Olek has no enrollments, so the group 'own' is open to him too.
  expect(offered('olek')).toEqual(['own', 'soon', 'last day']);
});

test.each([
  ['available', '2020-03-09', 'available'],
  ['expired', '2026-03-09', 'expired'],
  ['used', '2026-03-09', 'used'],
  ['reserved', '2026-03-11', 'used'],
])('a credit that is %s until %s reads %s', (status, expires, state) => {
  // The dates point both ways on purpose: the status alone decides, and the unlisted 'reserved'
  // reads as used.
  expect(creditState({ ...credit, status, expires } as MakeupCredit)).toBe(state);
});

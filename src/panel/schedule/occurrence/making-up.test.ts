/*
 * Runs canBeMadeUp on two groups of one category and a single coming class, changing whose class
 * it is, its day and the user's branches.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from '../../../core/records';
import { canBeMadeUp } from './making-up';

/**
 * Thirty days from here end on 2026-04-09 at 12:00 UTC, so the class on 8 April fits and the one
 * on 12 April does not.
 */
const now = Date.parse('2026-03-10T12:00:00Z');

test.each([
  ['another group of its kind meets in time', 'clay', '2026-04-08', [], true],
  ['it meets too late', 'clay', '2026-04-12', [], false],
  ['only the own group meets', 'own', '2026-03-12', [], false],
  ['other groups may be hidden', 'own', '2026-03-12', ['north'], true],
])('a class can be made up: %s', (_, group_id, day, branch_ids, expected) => {
  const data = {
    groups: ['own', 'clay'].map((id) => ({ id, category: 'Ceramika', level: '' })),
    occurrences: [{ id: 'next', group_id, status: 'scheduled', start: `${day}T16:00:00Z` }],
  } as BootstrapData;
  // A branch in this list makes the answer true before any class is looked at.
  const access_policy = { deny_read: [], deny_write: [], branch_ids, group_ids: [], version: 1 };
  expect(canBeMadeUp(data, { id: 'cancelled', group_id: 'own' }, { access_policy }, now)).toBe(expected);
});

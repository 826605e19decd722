/*
 * Checks the three steps by which `firstGoingOn` picks a group, with a fixed moment in place of
 * the clock.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from './bootstrap';
import { firstGoingOn } from './group';

test('something new begins with the first group that still meets, in a break with one that has members', () => {
  const groups = ['acrobatics of 2022', 'cancelled', 'dance', 'judo'].map((id) => ({ id }));
  const meeting = (group_id: string, end: string, status = 'scheduled') => ({ group_id, end, status });
  const occurrences = [
    meeting('acrobatics of 2022', '2022-05-04T16:00:00Z'),
    meeting('cancelled', '2026-10-15T16:00:00Z', 'cancelled'),
    meeting('judo', '2026-10-15T16:00:00Z'),
  ];
  const enrollments = [{ group_id: 'dance', status: 'active' }];
  const first = (data: object) => firstGoingOn(groups, data as BootstrapData, Date.parse('2026-10-14T12:00:00Z'))?.id;
  // Dance stands earlier in the list and has a member, but a coming class outweighs members.
  expect(first({ occurrences, enrollments })).toBe('judo');
  // Without judo's class only an ended and a cancelled one remain, so members decide.
  expect(first({ occurrences: occurrences.slice(0, 2), enrollments })).toBe('dance');
  expect(first({})).toBe('acrobatics of 2022');
});

/*
 * Checks matching, the offered options and the jump to the nearest class against one small data
 * set. Its four classes lie before, in and after the week that blocksOf builds, so the tests can
 * tell what depends on that week from what reads all dates.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from '../../../core/records';
import { filterOptions, matchesPlannerFilters, nearestDay, noFilters, withFilter } from './filters';
import { blocksOf, classAt } from './testing';

const data = {
  rooms: [
    { id: 'r1', name: 'Sala 1', branch_id: 'b1' },
    { id: 'r2', name: 'Basen', branch_id: 'b2' },
  ],
  branches: [
    { id: 'b1', name: 'Wilda' },
    { id: 'b2', name: 'Łazarz' },
  ],
  groups: [{ id: 'g1', name: 'Judo' }],
  occurrences: [
    classAt('2026-09-01', '10:00-11:00', { id: 'early', room_id: 'r2', instructor_id: 'gone' }),
    classAt('2026-10-12', '10:00-11:00', { id: 'now', room_id: 'r1', group_id: 'g1' }),
    classAt('2026-10-12', '11:00-12:00', { id: 'nowhere' }),
    classAt('2026-10-19', '00:00-01:00', { id: 'late', room_id: 'r1', group_id: 'g1' }),
  ],
} as unknown as BootstrapData;

test('each filter hides what does not fit', () => {
  const shown = (filters: object) =>
    blocksOf(data.occurrences!, data)
      .filter((block) => matchesPlannerFilters(block, { ...noFilters, ...filters }))
      .map(({ occurrence }) => occurrence.id);
  // 'late' starts at midnight on Monday the 19th in Warsaw, so it is already outside the week,
  // although its UTC date is still the 18th.
  expect(shown({})).toEqual(['now', 'nowhere']);
  expect(shown({ branch: 'b1' })).toEqual(['now']);
  expect(shown({ branch: 'b1', room: 'r2' })).toEqual([]);
  // The appointment carries the id of the group on purpose: the individual flag must win over it.
  const appointment = { occurrence: { ...classAt('2026-10-12', '09:00-10:00'), group_id: 'g1', individual: true } };
  expect(matchesPlannerFilters(appointment, { ...noFilters, group: 'g1' })).toBe(false);
});

test('filters offer what classes of any date have, and another branch empties the room', () => {
  const { branch, room, instructor, group } = filterOptions(data, '');
  // Plain string order would put Ł after W, so this needs the locale's comparison.
  expect(branch.map(({ label }) => label)).toEqual(['Łazarz', 'Wilda']);
  expect(room.map(({ label }) => label)).toEqual(['Basen', 'Sala 1']);
  // Neither the class nor the staff list names this instructor, which leaves the fallback label.
  expect(instructor).toEqual([{ value: 'gone', label: 'Prowadzący spoza kadry' }]);
  expect(group).toEqual([{ value: 'g1', label: 'Judo' }]);
  expect(filterOptions(data, 'b2').room.map(({ label }) => label)).toEqual(['Basen']);
  expect(withFilter({ ...noFilters, room: 'r1', group: 'g1' }, 'branch', 'b2')).toEqual({
    ...noFilters,
    branch: 'b2',
    group: 'g1',
  });
});

test('an empty view leads to the next class that fits, else to the last one', () => {
  const week = ['2026-10-12', '2026-10-18'] as const;
  const nearest = (filters: object) => nearestDay(data, week, { ...noFilters, ...filters });
  // Midnight in Warsaw is 22:00 UTC of the day before in summer time.
  expect(nearest({ group: 'g1' })).toEqual({ start: '2026-10-18T22:00:00.000Z', isNext: true });
  // 'early' is the one class in b2 and lies before the week.
  expect(nearest({ branch: 'b2' })).toMatchObject({ isNext: false });
  expect(nearest({ room: 'r3' })).toBeUndefined();
});

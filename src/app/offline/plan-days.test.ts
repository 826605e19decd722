/*
 * Checks the grouping of stored classes with one snapshot and a fixed time. The classes are chosen
 * around the limits: the one-hour cut, midnight in Warsaw and missing names.
 */
import { expect, test } from 'vitest';
import type { OfflineSnapshot } from '../../core/device';
import { groupSnapshotByDay } from './plan-days';

/**
 * The defaults give a scheduled class of group g1 without name, room or topic; values overrides
 * them for one case.
 */
const occurrence = (id: string, start: string, end: string, values = {}) => ({
  id,
  start,
  end,
  name: '',
  status: 'scheduled',
  group_id: 'g1',
  room_id: '',
  topic: '',
  ...values,
});

test('groups the kept classes by Warsaw day, without those that ended over an hour ago', () => {
  const snapshot = {
    groups: [{ id: 'g1', name: 'Robotyka' }],
    rooms: [{ id: 'r1', name: 'Sala 1' }],
    rosters: { g1: ['Ala', 'Olek'], 'just-over': ['Gość'] },
    lesson_plans: [
      { id: 'l1', group_id: 'g1', name: 'Czujniki', body: 'Start' },
      { id: 'l2', group_id: 'g1', name: 'Silniki', body: '' },
    ],
    occurrences: [
      occurrence('over', '2026-03-02T08:00:00Z', '2026-03-02T09:59:00Z'),
      occurrence('just-over', '2026-03-02T09:00:00Z', '2026-03-02T10:01:00Z', { room_id: 'r1' }),
      occurrence('late', '2026-03-02T22:30:00Z', '2026-03-02T23:30:00Z', { group_id: 'g9', status: 'cancelled' }),
      occurrence('after-midnight', '2026-03-02T23:30:00Z', '', { name: 'Obóz' }),
      occurrence('thursday', '2026-03-05T16:00:00Z', '2026-03-05T17:00:00Z'),
    ],
  } as unknown as OfflineSnapshot;
  // At 11:00 UTC the limit is 10:00, so the end at 09:59 drops out and 10:01 stays. Warsaw is an
  // hour ahead in early March, so 23:30 UTC becomes 00:30 tomorrow.
  const days = groupSnapshotByDay(snapshot, Date.parse('2026-03-02T11:00:00Z'));
  expect(days.map(({ label, items }) => [label, items.map(({ time, name }) => `${time} ${name}`)])).toEqual([
    ['Dzisiaj', ['10:00 Robotyka', '23:30 Zajęcia']],
    ['Jutro', ['00:30 Obóz']],
    ['czwartek, 5 marca', ['17:00 Robotyka']],
  ]);
  // The guest comes from the list under the class's own id, after the group's. Group g9 is unknown
  // and yields empty values.
  expect(days[0]?.items).toMatchObject([
    { place: 'Sala 1', cancelled: false, roster: ['Ala', 'Olek', 'Gość'], plan: { name: 'Czujniki' } },
    { place: '', cancelled: true, roster: [], plan: null },
  ]);
});

import { expect, test } from 'vitest';
import type { FamilyClass } from '../../../core/records';
import { findScheduleOverlaps, nearestAfter } from './family-classes';

const at = (time: string) => new Date(`2026-01-14T${time}+01:00`).toISOString();
const item = (id: string, from: string, to: string, child = 'ola', status = 'scheduled') =>
  ({ id, start: at(from), end: at(to), status, participants: [{ id: child }] }) as FamilyClass;

test.each([
  ['the same child', [item('a', '16:00', '17:00'), item('b', '16:30', '17:30')], [['a', 'b', true]]],
  [
    'two children, listed in no order',
    [item('b', '16:30', '17:30'), item('a', '16:00', '17:00', 'jan')],
    [['a', 'b', false]],
  ],
  ['one after another', [item('a', '16:00', '17:00'), item('b', '17:00', '18:00')], []],
  ['one is cancelled', [item('a', '16:00', '17:00'), item('b', '16:30', '17:30', 'ola', 'cancelled')], []],
  ['one is over', [item('a', '14:00', '15:00'), item('b', '14:30', '16:00')], []],
  [
    'a long class meets several',
    [item('long', '16:00', '19:00'), item('a', '16:10', '16:30'), item('b', '17:00', '18:00')],
    [
      ['long', 'a', true],
      ['long', 'b', true],
    ],
  ],
])('overlaps at 15:00: %s', (_, items, expected) => {
  const found = findScheduleOverlaps(items, Date.parse(at('15:00')));
  expect(found.map(({ first, second, same }) => [first.id, second.id, same])).toEqual(expected);
});

test('the next class after a day', () => {
  const classes = [
    item('today', '16:00', '17:00'),
    { ...item('off', '16:00', '17:00', 'ola', 'cancelled'), start: '2026-01-15T12:00:00Z' },
  ];
  const later = { ...item('later', '16:00', '17:00'), start: '2026-01-16T12:00:00Z' };
  expect(nearestAfter([...classes, later], '2026-01-14')?.id).toBe('later');
});

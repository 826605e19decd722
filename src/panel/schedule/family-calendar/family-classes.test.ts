/*
 * Checks the helpers behind the family calendar: which classes overlap, which one comes next, when
 * two records are one child, what a room is called and who is a guest. The small builders fill in
 * just the fields that a case needs, hence the casts.
 */
import { expect, test } from 'vitest';
import { tellApart } from '../../../core/namesakes';
import type { BootstrapData, FamilyClass } from '../../../core/records';
import { childrenOf, familyClasses, findScheduleOverlaps, guestsOf, nearestAfter } from './family-classes';

/**
 * The offset is written out, so 16:00 here is 15:00 UTC whatever the time zone of the machine.
 */
const at = (time: string) => new Date(`2026-01-14T${time}+01:00`).toISOString();
const item = (id: string, from: string, to: string, child = 'ola', status = 'scheduled') =>
  ({ id, start: at(from), end: at(to), status, participants: [{ id: child }] }) as FamilyClass;

// Classes that merely touch at 17:00 do not overlap, and one that ends at 15:00, the moment of the
// test, counts as over. The long class is compared further after its first match, which gives it
// two pairs.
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
  // The day's own class does not come after it, and the one on the 15th is cancelled, so the
  // search goes on to the 16th.
  const classes = [
    item('today', '16:00', '17:00'),
    { ...item('off', '16:00', '17:00', 'ola', 'cancelled'), start: '2026-01-15T12:00:00Z' },
  ];
  const later = { ...item('later', '16:00', '17:00'), start: '2026-01-16T12:00:00Z' };
  expect(nearestAfter([...classes, later], '2026-01-14')?.id).toBe('later');
});

test('a child with a record in each of two clubs is one child, and two of one name in one club are two', () => {
  const inClub = (tenant_id: string, from: string, ...participants: [id: string, name: string][]) => ({
    ...item(from, from, '20:00'),
    tenant_id,
    participants: participants.map(([id, name]) => ({ id, name })),
  });
  // The order of words, the case and the extra space do not matter to familyClasses, so record 3
  // of the pool becomes child 1 of the other club. Records 2 and 4 share a name within one club
  // and stay two children.
  const items = familyClasses(
    [
      inClub('judo', '16:00', ['1', 'Róża Lis'], ['2', 'Jan Lis']),
      inClub('pool', '16:30', ['3', 'Lis  róża']),
      inClub('judo', '17:00', ['4', 'Jan Lis']),
    ],
    {},
  );
  expect(childrenOf(items).map(({ id }) => id)).toEqual(['1', '2', '4']);
  const overlaps = findScheduleOverlaps(items, Date.parse(at('15:00')));
  // All three classes last until 20:00, so each pair overlaps. Only the first pair shares a child,
  // number 1; the class at 17:00 has child 4 alone.
  expect(overlaps.map(({ same }) => same)).toEqual([true, false, false]);
});

test('the room of a class that the calendar only names is the one of the shared data, unless it has another name', () => {
  const room = (id: string, branch_id: string) => ({ id, branch_id, name: 'Sala muzyczna' });
  const shared = {
    branches: [
      { id: 'north', name: 'Północ' },
      { id: 'south', name: 'Południe' },
    ],
    rooms: [room('one', 'north'), room('two', 'south')],
    groups: [{ id: 'chess', delivery: 'online' }],
    occurrences: [
      { id: 'planned', room_id: 'two' },
      { id: 'moved', room_id: 'one' },
      { id: 'online', room_id: 'one', group_id: 'chess' },
    ],
  } as unknown as BootstrapData;
  // Has to run before familyClasses: the branch is added to the name of a room only once the two
  // rooms of one name are marked.
  tellApart(shared);
  // The first finds its room through the shared data and gains the branch. The second goes by
  // another name than its planned room, so the calendar's name stands. The third is unknown to the
  // shared data, and the last belongs to an online group.
  const rooms = { planned: 'Sala muzyczna', moved: 'Hala', elsewhere: 'Sala muzyczna', online: 'Sala muzyczna' };
  const items = Object.entries(rooms).map(([id, room_name]) => ({ ...item(id, '16:00', '17:00'), room_name }));
  expect(familyClasses(items, shared).map(({ room_name }) => room_name)).toEqual([
    'Sala muzyczna · Południe',
    'Hala',
    'Sala muzyczna',
    'Online',
  ]);
  // The marks outlast a single test; without this the following ones would start with those of
  // these rooms.
  tellApart({});
});

test('only a guest cannot be reported as absent, and another club keeps its guests to itself', () => {
  // Both children are marked as making up for a class, but ola is actively enrolled in the group,
  // which leaves jan as the only guest.
  const shared = {
    participants: [{ id: 'ola' }, { id: 'jan' }],
    enrollments: [{ participant_id: 'ola', group_id: 'judo', status: 'active' }],
    occurrences: [{ id: 'judo', group_id: 'judo' }],
    attendance: ['ola', 'jan'].map((participant_id) => ({ participant_id, occurrence_id: 'judo', status: 'makeup' })),
  } as unknown as BootstrapData;
  // For an id that the shared data do not have, guestsOf gives an empty list.
  const guests = ['judo', 'elsewhere'].map((id) => guestsOf(item(id, '16:00', '17:00'), shared));
  expect(guests).toEqual([[{ id: 'jan' }], []]);
});

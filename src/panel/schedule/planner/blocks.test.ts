/*
 * Checks how records become planner blocks: order, times, movability, colours and days off. The
 * helpers classAt and blocksOf make the records and run the build, so each test states only what
 * matters to it. Most expectations depend on the order of the result, which is by day and start
 * and not that of the input.
 */
import { expect, test } from 'vitest';
import type { BootstrapData, Closure, Group, Room } from '../../../core/records';
import { closureOfBlock, type PlannerColorMode } from './blocks';
import { blocksOf, classAt } from './testing';

/**
 * In October Warsaw is two hours ahead of UTC, which the fixed clock below counts on.
 */
const monday = '2026-10-12';

test('blocks stand on Warsaw days, those of a day by start and the longer first', () => {
  // The input is shuffled on purpose of the sort. The class of the 11th and the one with an
  // unreadable end are missing from the result; the one without length gets five minutes, 480 to
  // 485, and the one past midnight stops at 1440 but keeps its real time text.
  const blocks = blocksOf([
    classAt('2026-10-13', '09:00-10:00'),
    classAt(monday, '16:00-17:00'),
    classAt(monday, '16:00-18:00'),
    classAt(monday, '23:30-24:30'),
    classAt(monday, '08:00-08:00'),
    // Half past midnight in Warsaw is still Sunday in London and in New York.
    classAt(monday, '00:30-01:30'),
    classAt('2026-10-11', '23:00-23:30'),
    { ...classAt(monday, '12:00-13:00'), end: 'soon' },
  ]);
  expect(blocks.map(({ day, start, end, time }) => [day.slice(8), start, end, time])).toEqual([
    ['12', 30, 90, '00:30–01:30'],
    ['12', 480, 485, '08:00–08:00'],
    ['12', 960, 1080, '16:00–18:00'],
    ['12', 960, 1020, '16:00–17:00'],
    ['12', 1410, 1440, '23:30–00:30'],
    ['13', 540, 600, '09:00–10:00'],
  ]);
});

test('only a scheduled class that has not begun can be moved, and only by who plans', () => {
  const classes = [
    classAt(monday, '09:00-11:00'),
    classAt(monday, '10:00-11:00'),
    classAt(monday, '10:01-11:00'),
    classAt(monday, '12:00-13:00', { status: 'cancelled' }),
  ];
  // This is 10:00 in Warsaw. The class of 10:00 has therefore begun and the one of 10:01 has not,
  // which pins the strict comparison.
  const now = { now: '2026-10-12T08:00:00Z' };
  expect(blocksOf(classes, {}, now).map(({ movable }) => movable)).toEqual([false, false, true, false]);
  expect(blocksOf(classes, {}, { ...now, editable: false }).some(({ movable }) => movable)).toBe(false);
});

test('booked appointments stand among the classes', () => {
  const slot = { ...classAt(monday, '15:00-15:45'), instructor_id: 'i', room_id: 'r', price: 0, cancel_hours: 24 };
  const booking = { version: 1, participant_id: 'p', participant_name: 'Ola' };
  // Only the first booking gives a block: the second is cancelled and the third points to a slot
  // that is not in the list.
  const blocks = blocksOf([], {
    appointments: {
      slots: [{ ...slot, id: 's1', available: false }],
      bookings: [
        { ...booking, id: 'b1', slot_id: 's1', status: 'booked' },
        { ...booking, id: 'b2', slot_id: 's1', status: 'cancelled' },
        { ...booking, id: 'b3', slot_id: 'gone', status: 'booked' },
      ],
    },
  });
  expect(blocks).toHaveLength(1);
  // The key has an empty tenant part, then the booking id, then the mark of an individual class.
  // The accent is fixed for appointments, not derived.
  expect(blocks[0]).toMatchObject({ key: ':b1:i', movable: false, accent: '#1f9d8a' });
});

test('colours tell the category, the branch or the instructor', () => {
  // Each group takes another way to its colour: 'own' finds its category by id, 'short' by name,
  // and 'known' has no category record and falls back to the tone of its name.
  const data: BootstrapData = {
    groups: [
      { id: 'own', category: 'Szachy', category_id: 'c1' },
      { id: 'short', category: 'Judo' },
      { id: 'known', category: 'Taniec' },
    ] as Group[],
    categories: [
      { id: 'c1', name: 'Szachy', color: '#123abc' },
      { id: 'c2', name: 'Judo', color: '#fff' },
    ] as BootstrapData['categories'],
    rooms: [{ id: 'r1', name: 'Sala', branch_id: 'b1' }] as Room[],
    branches: [{ id: 'b1', name: 'Jeżyce' }] as BootstrapData['branches'],
  };
  const classes = [
    classAt(monday, '08:00-09:00', { group_id: 'own', room_id: 'r1', instructor_id: 'i1' }),
    classAt(monday, '09:00-10:00', { group_id: 'short' }),
    classAt(monday, '10:00-11:00', { group_id: 'known', instructor_id: 'i2', instructor_name: 'Ewa' }),
  ];
  const colors = (colorMode: PlannerColorMode) =>
    blocksOf(classes, data, { colorMode }).map(({ colorLabel, accent }) => [colorLabel, accent]);

  // Judo's record holds a three-digit colour, yet the accent must come out with six digits.
  expect(colors('category')).toEqual([
    ['Szachy', '#123abc'],
    ['Judo', expect.stringMatching(/^#[0-9a-f]{6}$/)],
    ['Taniec', '#d6548a'],
  ]);
  // Only the first class has a room, and through it a branch; the others share the neutral grey.
  expect(colors('branch')).toEqual([
    ['Jeżyce', expect.not.stringMatching('#8a90ad')],
    ['Bez placówki', '#8a90ad'],
    ['Bez placówki', '#8a90ad'],
  ]);
  // An instructor id without a name and a missing id get different labels, and a name on the class
  // itself is enough without a staff record.
  expect(colors('instructor').map(([label]) => label)).toEqual(['Prowadzący spoza kadry', 'Bez prowadzącego', 'Ewa']);
});

test('a day off of another branch leaves a class alone', () => {
  const data = {
    rooms: [{ id: 'r1', branch_id: 'b1' }] as Room[],
    branches: [{ id: 'b1' }] as BootstrapData['branches'],
  };
  const [held, cancelled] = blocksOf(
    [
      classAt(monday, '10:00-11:00', { room_id: 'r1' }),
      classAt(monday, '11:00-12:00', { room_id: 'r1', status: 'cancelled' }),
    ],
    data,
  );
  // The order matters, as the first match is returned: 'own' comes before 'all', though both fit.
  const closures = [{ name: 'other', branch_id: 'b2' }, { name: 'own', branch_id: 'b1' }, { name: 'all' }] as Closure[];
  expect(closureOfBlock(held!, closures)?.name).toBe('own');
  // With only the other branch's day off left, nothing matches.
  expect(closureOfBlock(held!, closures.slice(0, 1))).toBeUndefined();
  expect(closureOfBlock(cancelled!, closures)).toBeUndefined();
});

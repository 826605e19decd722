/*
 * Checks the date arithmetic of the calendar and the sorting of classes into Warsaw days. The two
 * tables need only day keys; the later tests share one small data set built around edge cases.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from '../../../core/records';
import { itemsByDay, stepDay, visibleDays } from './days';

// November 2026 begins on a Sunday, so its grid starts six days earlier, on 2026-10-26. February
// 2027 fills exactly four weeks and still gets 42 days.
test.each([
  ['a month that begins on a Monday', '2027-02-14', '2027-02-01', '2027-03-14'],
  ['a month that begins on a Sunday', '2026-11-30', '2026-10-26', '2026-12-06'],
])('the grid of %s has six whole weeks', (_, day, first, last) => {
  const days = visibleDays('month', day);
  expect([days.length, days[0], days.at(-1)]).toEqual([42, first, last]);
});

// A month's step lands on the first: 2027-02-01 plus 31 days is 2027-03-04, cut back to
// 2027-03-01. The week and day rows touch 2024-03-31, when Warsaw clocks go forward.
test.each([
  ['month', 1, '2027-01-31', '2027-02-01'],
  ['month', 1, '2027-02-28', '2027-03-01'],
  ['month', -1, '2027-01-15', '2026-12-01'],
  ['week', 1, '2024-03-29', '2024-04-05'],
  ['day', -1, '2024-04-01', '2024-03-31'],
] as const)('a %s further by %i from %s', (view, step, from, to) => {
  expect(stepDay(view, from, step)).toBe(to);
});

/**
 * Warsaw is two hours ahead of UTC in July, so 21:30Z is still the 14th and 22:30Z is 00:30 on the
 * 15th. The empty start parses to NaN, which fails the range comparison and drops that class.
 */
const data = {
  groups: [{ id: 'judo', category: 'Sport' }],
  rooms: [{ id: 'hall', name: 'Hala' }],
  occurrences: [
    {
      id: 'late',
      name: 'Nocne judo',
      group_id: 'judo',
      room_id: 'hall',
      instructor_id: 'ewa',
      start: '2026-07-14T21:30:00Z',
    },
    { id: 'next', name: 'Po północy', group_id: 'gone', category: 'Taniec', start: '2026-07-14T22:30:00Z' },
    {
      id: 'early',
      name: 'Judo',
      group_id: 'judo',
      room_id: 'pool',
      instructor_id: 'ewa',
      start: '2026-07-14T06:00:00Z',
    },
    { id: 'broken', name: 'Bez daty', group_id: 'judo', start: '' },
  ],
  appointments: {
    slots: [{ id: 'slot', name: 'Konsultacja', room_id: 'hall', instructor_id: 'ewa', start: '2026-07-14T10:00:00Z' }],
    bookings: [
      { id: 'booking', slot_id: 'slot', status: 'booked' },
      { id: 'withdrawn', slot_id: 'slot', status: 'cancelled' },
    ],
  },
} as unknown as BootstrapData;

const all = { instructor: '', room: '' };

test('classes and booked appointments stand on their Warsaw day, earliest first', () => {
  const shown = itemsByDay(data, visibleDays('month', '2026-07-14'), all);
  const listed = [...shown].map(([day, items]) => [day, items.map(({ occurrence }) => occurrence.id)]);
  expect(listed).toEqual([
    ['2026-07-14', ['early', 'booking', 'late']],
    ['2026-07-15', ['next']],
  ]);
  // The room `pool` is not among the rooms, so the first label is empty.
  expect(shown.get('2026-07-14')?.map(({ category, tone, room }) => [category, tone, room])).toEqual([
    ['Sport', 'blue', ''],
    ['Indywidualne', 'purple', 'Hala'],
    ['Sport', 'blue', 'Hala'],
  ]);
  // The group `gone` is unknown, so the class's own category counts.
  expect(shown.get('2026-07-15')?.[0]).toMatchObject({ category: 'Taniec', tone: 'pink' });
});

test('with both filters set, an appointment stays only when both match', () => {
  const ids = (filters: typeof all) =>
    itemsByDay(data, ['2026-07-14'], filters)
      .get('2026-07-14')
      ?.map(({ occurrence }) => occurrence.id);
  expect(ids({ instructor: 'ewa', room: 'hall' })).toEqual(['booking', 'late']);
  expect(ids({ instructor: 'ewa', room: 'pool' })).toEqual(['early']);
  // A day without matches gets no entry in the map, hence undefined and not an empty list.
  expect(ids({ instructor: 'jan', room: 'hall' })).toBeUndefined();
});

/*
 * Checks the columns and conflicts of a day's blocks, the hours of the grid, the days that accept
 * a dragged class and the keys that lead between blocks. Blocks are built from short time strings
 * on one Monday, then handed to the real functions.
 */
import { expect, test } from 'vitest';
import type { ClassOccurrence } from '../../../core/records';
import { blockAfterKey } from './keyboard';
import { type BlockPlace, gridHours, layoutDayBlocks } from './layout';
import { blocksOf, classAt } from './testing';
import { acceptsBlock } from './use-block-drag';

const monday = '2026-10-12';
const room = { room_id: 'r1' };

/**
 * Each expected string reads column/columns, with "!" for a conflict. In the chain of four, the
 * third class starts at 11:00, before the cluster ends at 11:30, and takes column 0 again because
 * the first has just ended. The fourth starts at 12:00, when the cluster is over, and gets the
 * full width. The ten-minute class is drawn until 10:30, so the one at 10:20 needs a second
 * column, but conflicts count its real end at 10:10.
 */
const cases: [string, [time: string, more?: Partial<ClassOccurrence>][], string[]][] = [
  [
    'blocks that only touch share a column and never collide',
    [
      ['10:00-11:00', room],
      ['10:30-11:30', room],
      ['11:00-12:00', room],
    ],
    ['0/2!', '1/2!', '0/2!'],
  ],
  [
    'a short class needs the place of half an hour, but not the room',
    [
      ['10:00-10:10', room],
      ['10:20-11:00', room],
    ],
    ['0/2', '1/2'],
  ],
  [
    'the first and third of a chain do not collide when the middle one is elsewhere',
    [
      ['10:00-11:00', room],
      ['10:30-11:30', { room_id: 'r2' }],
      ['11:00-12:00', room],
      ['12:00-13:00', room],
    ],
    ['0/2', '1/2', '0/2', '0/1'],
  ],
  [
    'a long class collides with a later one behind others',
    [
      ['10:00-14:00', { instructor_id: 'i1' }],
      ['10:30-11:00', room],
      ['13:00-14:00', { instructor_id: 'i1' }],
    ],
    ['0/2!', '1/2', '1/2!'],
  ],
  [
    'a cancelled class leaves its room free',
    [
      ['10:00-11:00', room],
      ['10:00-11:00', { ...room, id: 'x', status: 'cancelled' }],
    ],
    ['0/2', '1/2'],
  ],
  [
    'rooms of two organizations may have the same id',
    [
      ['10:00-11:00', { ...room, tenant_id: 'a' }],
      ['10:00-11:00', { ...room, tenant_id: 'b' }],
    ],
    ['0/2', '1/2'],
  ],
];

test.each(cases)('%s', (_, classes, expected) => {
  // Classes are listed by start in each case, because the layout relies on that order and the
  // places are compared in it.
  const blocks = blocksOf(classes.map(([time, more]) => classAt(monday, time, more)));
  const places = new Map<string, BlockPlace>();
  layoutDayBlocks(blocks, places);
  const found = blocks.map(({ key }) => {
    // Places are found by key, so two classes at the same time need different keys to get places
    // of their own.
    const { column, columns, conflict } = places.get(key)!;
    return `${column}/${columns}${conflict ? '!' : ''}`;
  });
  expect(found).toEqual(expected);
});

test('the grid grows with its classes, at most to midnight', () => {
  expect(gridHours([])).toEqual([7, 21]);
  expect(gridHours(blocksOf([classAt(monday, '08:00-12:00')]))).toEqual([7, 21]);
  // 05:45 rounds down to 5; an end at 00:30 of the next day is held at 24.
  expect(gridHours(blocksOf([classAt(monday, '05:45-06:30'), classAt(monday, '22:30-24:30')]))).toEqual([5, 24]);
});

// The limits are exact: from 12 October 2026 to 13 October 2027 is 366 days, which still fits.
test.each([
  ['its own day', monday, '2026-10-11', false],
  ['the next day', '2026-10-13', '2026-10-11', true],
  ['a past day', '2026-10-13', '2026-10-14', false],
  ['366 days later', '2027-10-13', '2026-10-11', true],
  ['367 days later', '2027-10-14', '2026-10-11', false],
])('a class can be dropped on %s (%s, seen on %s): %s', (_, day, today, accepted) => {
  const [block] = blocksOf([classAt(monday, '10:00-11:00')]);
  expect(acceptsBlock(day, block!, today)).toBe(accepted);
});

test('arrow keys lead through a day, and to the nearest time of the next day with classes', () => {
  const blocks = blocksOf([
    classAt(monday, '10:00-11:00'),
    classAt(monday, '16:00-17:00'),
    classAt('2026-10-14', '09:00-10:00'),
    classAt('2026-10-14', '15:00-16:00'),
    classAt('2026-10-14', '17:00-18:00'),
  ]);
  const days = [monday, '2026-10-13', '2026-10-14'].map((day) => blocks.filter((block) => block.day === day));
  // A key that leads nowhere gives undefined, which indexOf turns into -1.
  const after = (key: string, from: number) => blocks.indexOf(blockAfterKey(key, blocks[from]!, days)!);
  expect(after('ArrowDown', 0)).toBe(1);
  expect(after('ArrowDown', 1)).toBe(-1);
  // 15:00 and 17:00 are equally far from 16:00, and the earlier one wins; the empty Tuesday is
  // skipped.
  expect(after('ArrowRight', 1)).toBe(3);
  expect(after('ArrowLeft', 2)).toBe(0);
  expect(after('ArrowRight', 4)).toBe(-1);
  expect(after('End', 0)).toBe(4);
  expect(after('Home', 3)).toBe(0);
  expect(after('a', 0)).toBe(-1);
});

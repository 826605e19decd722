/*
 * Checks which class opens by itself, which ones are within reach as recent, and how all are
 * grouped by day. Times sit close to midnight on purpose where a boundary of a Warsaw day decides.
 */
import { describe, expect, test } from 'vitest';
import type { ClassOccurrence } from '../../../core/records';
import { classesByDay, pickDefaultOccurrence, recentClasses } from './classes';

/** A class of one hour; times are Warsaw winter time. */
function lesson(id: string, start: string, status: ClassOccurrence['status'] = 'scheduled') {
  // The fixed offset makes the result independent of the machine's time zone: 17:00 becomes 16:00
  // UTC. Only the fields set below exist, despite the cast.
  const begin = Date.parse(`${start}+01:00`);
  return {
    id,
    status,
    start: new Date(begin).toISOString(),
    end: new Date(begin + 3_600_000).toISOString(),
  } as ClassOccurrence;
}

/**
 * At 18:30 the class from 18:00 is under way, the one from 17:00 has ended and the one from 20:00
 * is still to come.
 */
const now = Date.parse('2026-01-14T18:30+01:00');
const yesterday = lesson('yesterday', '2026-01-13T17:00');
const noon = lesson('noon', '2026-01-14T12:00');
const five = lesson('five', '2026-01-14T17:00');
const running = lesson('running', '2026-01-14T18:00');
const next = lesson('next', '2026-01-14T20:00');

describe('the class that opens by itself', () => {
  // Each row gives a title, the classes in order of start, the ids that need attention and the
  // expected id. In the fourth, yesterday's class is unfinished but began before today's midnight,
  // so it does not win over the next one.
  test.each<[string, ClassOccurrence[], string[], string]>([
    ['the running one before any unfinished one', [noon, running, next], ['noon'], 'running'],
    ['the last of today that is unfinished', [yesterday, noon, five, next], ['yesterday', 'noon', 'five'], 'five'],
    ['an earlier one when the last is finished', [noon, five, next], ['noon'], 'noon'],
    ['the next one when today’s are finished', [yesterday, noon, five, next], ['yesterday'], 'next'],
    ['the last one when nothing follows', [yesterday, noon], [], 'noon'],
    ['none when all are cancelled', [lesson('off', '2026-01-14T18:00', 'cancelled')], ['off'], ''],
  ])('%s', (_, classes, unfinished, expected) => {
    expect(pickDefaultOccurrence(classes, now, ({ id }) => unfinished.includes(id))).toBe(expected);
  });
});

// Six days before the 14th is the 8th, so the window opens on the 8th at 00:00 and ends before the
// 15th at 00:00. The class on the 7th at 23:30 misses it by half an hour, and the one exactly at
// the end is out too.
test('within reach are the classes from six days ago to the end of today, the last fourteen, and the chosen one', () => {
  const classes = [
    lesson('old', '2026-01-01T17:00'),
    lesson('seven days ago', '2026-01-07T23:30'),
    lesson('six days ago', '2026-01-08T00:00'),
    lesson('cancelled', '2026-01-12T17:00', 'cancelled'),
    next,
    lesson('tomorrow', '2026-01-15T00:00'),
  ];
  const ids = (selected: string) => recentClasses(classes, selected, '2026-01-14').map(({ id }) => id);
  expect(ids('')).toEqual(['six days ago', 'next']);
  expect(ids('old')).toEqual(['old', 'six days ago', 'next']);

  // The cut comes after the chosen class is let in: of twenty, numbers 6 to 19 remain and the
  // chosen 0 is lost.
  const many = Array.from({ length: 20 }, (_, n) => lesson(String(n), '2026-01-14T10:00'));
  expect(recentClasses(many, '0', '2026-01-14').map(({ id }) => id)).toEqual(many.slice(-14).map(({ id }) => id));
});

test('all classes stand under their Warsaw day, the earlier ones from the newest back', () => {
  const days = classesByDay(
    [yesterday, lesson('midnight', '2026-01-14T00:00'), next, lesson('tomorrow', '2026-01-15T00:00')],
    '2026-01-14',
  );
  // Midnight in Warsaw is 23:00 UTC on the 13th, so grouping by the UTC day would fail here.
  expect(days.today.map(({ id }) => id)).toEqual(['midnight', 'next']);
  expect(days.later.map(({ id }) => id)).toEqual(['tomorrow']);
  // Moving today to the 15th makes both classes earlier ones, and their order is turned round.
  expect(classesByDay([noon, five], '2026-01-15').earlier.map(({ id }) => id)).toEqual(['five', 'noon']);
});

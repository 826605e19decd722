/*
 * Checks which announcements mostRelevant picks and in what order, and which line gist writes
 * below a title. The items hold little more than the fields that decide the case.
 */
import { expect, test } from 'vitest';
import type { ScheduleChangeKind } from '../change';
import { gist, mostRelevant } from './selection';

test('pinned comes before urgent and unread, that before unread; equals keep their order', () => {
  const items = [
    { id: 'read' },
    { id: 'urgent but read', urgent: true, read: true },
    { id: 'unread', read: false },
    { id: 'urgent', urgent: true, read: false },
    { id: 'pinned', pinned: true, read: true },
  ].map((item) => ({ title: '', ...item }));
  // The scores are 0, 0, 1, 3 and 4 in the order above. Both zeros keep their order, so the limit
  // of 4 cuts off 'urgent but read'.
  expect(mostRelevant(items, 4).map(({ id }) => id)).toEqual(['pinned', 'urgent', 'unread', 'read']);
});

test('what is urgent and unread has a place, however many are pinned', () => {
  const pinned = ['a', 'b', 'c'].map((id) => ({ id, title: '', pinned: true, read: true }));
  const items = [
    ...pinned,
    { id: 'unread', title: '', read: false },
    { id: 'now', title: '', urgent: true, read: false },
  ];
  // 'now' scores 3 against 4 for each pinned item, yet takes its place first. The result is then
  // put back in ranked order, so it stands last.
  expect(mostRelevant(items, 3).map(({ id }) => id)).toEqual(['a', 'b', 'now']);
});

// 'room' comes first in two of the lists, yet the cancellation or the new time is told. A change
// of instructor has no wording of its own and gives just the time.
test.each<[ScheduleChangeKind[], string]>([
  [['room', 'cancelled'], 'Odwołane: wt., 10 mar · 16:00–17:00'],
  [['room', 'moved'], 'Nowy termin: śr., 11 mar · 16:00–17:00'],
  [['room'], 'Nowe miejsce: Orlik'],
  [['instructor'], 'śr., 11 mar · 16:00–17:00'],
])('the line below a change of %j', (changes, line) => {
  // In early March Warsaw is one hour ahead of UTC, so 15:00Z reads as 16:00.
  const on = (day: number) => ({ start: `2026-03-${day}T15:00Z`, end: `2026-03-${day}T16:00Z` });
  // A room named like its branch is expected once, not twice.
  const after = { ...on(11), room_name: 'Orlik', branch_name: 'Orlik' };
  const items = [{ occurrence_id: 'o', group_id: 'g', name: 'Balet', changes, before: on(10), after }];
  expect(gist({ id: 'a', title: '', change: { kind: 'room', items } })).toBe(line);
});

test('a text that goes on says so', () => {
  // The body is well over the 110 characters that gist allows, and its line break and spaces
  // become one space.
  expect(gist({ id: 'a', title: '', body: `Prosimy\n  przyjść ${'wcześniej '.repeat(20)}` })).toMatch(
    /^Prosimy przyjść .*…$/,
  );
});

/*
 * Checks which edits of a class families should hear about, and which timetable note is picked for
 * a saved change. The clock is fixed and the source of notes is mocked, so the outcome depends
 * only on the listed cases.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { BootstrapData, ClassOccurrence } from '../../core/records';
import { loadChangeSources } from '../communication';
import { concernsFamilies, notedChange } from './class-change';

vi.mock('../communication', () => ({ loadChangeSources: vi.fn() }));

const [four, five] = ['2026-03-12T16:00:00.000Z', '2026-03-12T17:00:00.000Z'];

// Noon UTC on 11 March puts the class of 12 March ahead and the one of 10 March in the past.
beforeEach(() => void vi.useFakeTimers({ now: Date.parse('2026-03-11T12:00:00Z') }));

test.each([
  ['the hour', ['start', 'end'], four, true],
  ['the room', ['room_id'], four, true],
  ['the status', ['status', 'topic'], four, true],
  ['the topic alone', ['topic'], four, false],
  ['the room of a class that was held', ['room_id'], '2026-03-10T16:00:00.000Z', false],
])('families are to hear of %s: %j at %s: %s', (_, changed, start, told) => {
  expect(concernsFamilies(changed, start)).toBe(told);
});

/**
 * Only the first `:00:` is replaced, so a start at 16:00 gives an end at 16:45.
 */
const slot = (start: string, room_name = 'Hala') => ({ start, end: start.replace(':00:', ':45:'), room_name });
const note = (id: string, day: number, before: object, after: object, change: string, occurrence_id = 'c1') => ({
  id,
  created_at: `2026-03-${day}`,
  items: [{ occurrence_id, name: 'Judo', group_id: 'g1', changes: [change], before, after }],
});

test.each([
  ['another hour', slot(five), 'hall', 'scheduled', 'hour'],
  ['another room, told twice', slot(four), 'pool', 'scheduled', 'new room'],
  ['a cancellation', slot(four), 'hall', 'cancelled', 'cancelled'],
  ['an hour that was not noted', slot('2026-03-12T18:00:00.000Z'), 'hall', 'scheduled', ''],
  ['a room that was not noted, after another one', slot(four), 'attic', 'scheduled', ''],
  ['an end that was not noted', { ...slot(five), end: '2026-03-12T17:50:00Z' }, 'hall', 'scheduled', ''],
])('the note of %s', async (_, { start, end }, room_id, status, id) => {
  // The list is deliberately not in order of time: `old room` and `new room` describe the same
  // change, and the later one must win. The newest note belongs to class `c2` and must be passed
  // over.
  const changes = [
    note('old room', 10, slot(four), slot(four, 'Basen'), 'room'),
    note('new room', 12, slot(four), slot(four, 'Basen'), 'room'),
    note('hour', 10, slot(four), slot(five), 'time'),
    note('cancelled', 11, slot(four), slot(four), 'cancelled'),
    note("another's", 13, slot(four), slot(four, 'Basen'), 'room', 'c2'),
  ];
  vi.mocked(loadChangeSources).mockResolvedValue({ changes } as Awaited<ReturnType<typeof loadChangeSources>>);
  const rooms = Object.entries({ hall: 'Hala', pool: 'Basen', attic: 'Strych' }).map(([id, name]) => ({ id, name }));
  const was = { id: 'c1', ...slot(four), room_id: 'hall' } as unknown as ClassOccurrence;
  // The saved side carries only `room_id`, so `pool` has to be resolved through `rooms` to `Basen`
  // before it can match a note.
  expect(await notedChange(was, { start, end, room_id, status }, { rooms } as BootstrapData)).toBe(id);
});

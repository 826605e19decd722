/*
 * Checks the wizard's plain functions without drawing it: the wording of a change, the source
 * built from the choices, the derived end and the urgency of a draft. The preview request is
 * replaced by a mock, so no server is needed.
 */
import { expect, test, vi } from 'vitest';
import type { ChangedClass, ScheduleChangeKind } from '../change';
import { composeScheduleChangeText } from './change-text';
import { buildChangeSource, type ChangeChoices, endFrom, firstChoices, prepareScheduleChangeDraft } from './choices';

/**
 * Vitest lifts `vi.mock` above the imports, so the mock function must be hoisted too, or the
 * factory would run before it exists.
 */
const { previewChange } = vi.hoisted(() => ({ previewChange: vi.fn() }));
vi.mock('../api', () => ({ previewChange }));

/**
 * Given in UTC. Warsaw is an hour ahead in early March, so the texts below say 16:00–17:00.
 */
const before = { start: '2026-03-10T15:00Z', end: '2026-03-10T16:00Z' };
const after = { start: '2026-03-11T15:00Z', end: '2026-03-11T16:00Z', room_name: 'Orlik', address: 'Polna 1' };
const changed = (name: string, ...changes: ScheduleChangeKind[]): ChangedClass => ({
  occurrence_id: name,
  group_id: name,
  name,
  changes,
  before,
  after,
});

test('a change of several groups is told class by class', () => {
  // `$&` has a meaning in the replacement text of `String.replace`, so this name shows that it is
  // put in literally. The second item is cancelled and has a new room, but only the cancellation
  // is told. Judo comes twice and counts as one other group.
  const items = [changed('A $& B', 'moved', 'room'), changed('Judo', 'cancelled', 'room'), changed('Judo', 'restored')];
  expect(composeScheduleChangeText({ kind: 'moved', reason: 'Remont', items })).toEqual({
    title: 'Zmiana terminu: A $& B i 1 inne',
    body: `Dzień dobry,

A $& B — Termin wt., 10 mar · 16:00–17:00 zmienia się na śr., 11 mar · 16:00–17:00; nowe miejsce: Orlik, Polna 1.
Judo — wt., 10 mar · 16:00–17:00: zajęcia są odwołane.
Judo — Zajęcia śr., 11 mar · 16:00–17:00 wracają do planu.

Powód: Remont

Dziękujemy za zrozumienie i do zobaczenia na zajęciach!`,
    place_name: 'Orlik',
    address: 'Polna 1',
  });
});

test('a long series is cut after fifteen classes, a long title at 140 characters', () => {
  // All items share one group, so the lines carry no name and start with the weekday, which the
  // pattern below counts.
  const items = Array<ChangedClass>(20).fill(changed('x'.repeat(150), 'cancelled'));
  const { title, body, address } = composeScheduleChangeText({ kind: 'cancelled', items });
  // The address is empty although `after` has one, because no item has a change of room.
  expect([title.length, address, body.match(/^wt\./gm)?.length]).toEqual([140, '', 15]);
  expect(body).toContain('\n…oraz 5 kolejnych terminów.\n\nPrzepraszamy');
});

const upcoming = ['a', 'b'].map((id) => ({ id, name: id, ...before }));
/**
 * The spaces around the place and the reason show that both are trimmed.
 */
const typed = { newDay: '2026-03-12', newStart: '17:00', newEnd: '18:00', place_name: ' Orlik ', reason: ' Remont ' };
const hours = { new_start: '17:00', new_end: '18:00' };
// A new day is sent only for a single listed class, while the hours are sent for several or
// unlisted ones too. "24:00" is no clock time and is dropped without its end, cancelling leaves
// out all other changes, and a room from the list wins over a typed place.
test.each<[Partial<ChangeChoices>, object]>([
  [{ day: true }, { new_day: '2026-03-12', ...hours }],
  [
    { day: true, occurrenceIds: ['b', 'a'] },
    { occurrence_ids: ['b', 'a'], ...hours },
  ],
  [
    { day: true, occurrenceIds: ['unlisted'] },
    { occurrence_ids: ['unlisted'], ...hours },
  ],
  [
    { day: true, occurrenceIds: ['unlisted', 'a'] },
    { occurrence_ids: ['unlisted', 'a'], ...hours },
  ],
  [{ time: true, newStart: '24:00' }, { new_end: '18:00' }],
  [{ time: true, place: true, cancel: true }, { cancelled: true }],
  [{ place: true, room: 'hall' }, { new_room_id: 'hall' }],
  [{ place: true, room: 'other' }, { new_place_name: 'Orlik' }],
])('the source of %j', (values, source) => {
  // `time` is on in the first choices; it is switched off here so that each row names its own
  // switches.
  const choices = { ...firstChoices('', 'a'), ...typed, time: false, ...values };
  expect(buildChangeSource(choices, upcoming)).toEqual({ occurrence_ids: ['a'], reason: 'Remont', ...source });
});

// The class lasts an hour.
test.each([
  ['18:30', '19:30'],
  ['23:30', '00:30'],
  ['', ''],
])('begun at "%s" it ends at "%s"', (start, newEnd) => {
  // 23:30 runs past midnight, and only the hour of the result is kept. An empty start gives an
  // empty end.
  expect(endFrom(start, upcoming[0])).toEqual({ newEnd });
});

// The limit is 36 hours: 20 is within it, 40 is not, and a class that began an hour ago still
// counts. A change of room is not urgent even at 10 hours.
test.each<[ScheduleChangeKind, number, boolean]>([
  ['cancelled', 20, true],
  ['cancelled', -1, true],
  ['cancelled', 40, false],
  ['room', 10, false],
])('%s, %i hours ahead: urgent is %s', async (kind, ahead, urgent) => {
  // Counted from the present, so that the result does not depend on the day of the run.
  const start = new Date(Date.now() + ahead * 3_600_000).toISOString();
  previewChange.mockResolvedValue({ change: { kind, items: [{ ...changed('Judo', kind), before: { start } }] } });
  expect((await prepareScheduleChangeDraft({ change_id: 'c' })).urgent).toBe(urgent);
});

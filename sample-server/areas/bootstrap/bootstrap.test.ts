/*
 * Checks through the HTTP paths what each role receives from `/bootstrap`. The first test moves
 * the clock and the instructor of a class to see children appear and vanish, and the second
 * compares the staff cards that different roles get.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { days } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';

// The clock is global, so a mocked one would leak into the next test.
afterEach(() => void vi.useRealTimers());

const ids = (rows: { id: string }[]) => rows.map(({ id }) => id);

test('an instructor knows the children of the own groups, and of others until the day after the last class', async () => {
  const { world, addClass, natalia, iga, otherInstructor } = await smallClub();
  const children = async () => ids((await otherInstructor('/bootstrap')).answer.participants);
  addClass('long ago', '2026-02-10', '17:00', { instructor_id: iga });
  expect(await children()).toEqual(['olek']);
  expect((await otherInstructor('/family-safety/occurrences/long ago/roster')).status).toBe(403);

  // Leading one class of another group opens that group's children, but only while the class is
  // scheduled.
  const substitution = addClass('today', '2026-03-10', '17:00', { instructor_id: iga });
  expect(await children()).toEqual(['ala', 'ewa', 'iza', 'jan', 'olek']);
  substitution.status = 'cancelled';
  expect(await children()).toEqual(['olek']);
  substitution.status = 'scheduled';
  // The list can still be finished the next morning.
  aheadBy(days(1));
  const list = { occurrence_id: 'today', items: [{ participant_id: 'ala', status: 'present' }] };
  expect((await otherInstructor('/attendance', list)).status).toBe(200);
  expect(await children()).toContain('ala');
  aheadBy(days(1));
  // Two days after the class it is still listed, while the enrollments and attendance of its
  // children are gone.
  const { occurrences, enrollments, attendance } = (await otherInstructor('/bootstrap')).answer;
  expect([ids(occurrences), ids(enrollments), attendance]).toEqual([['long ago', 'today'], ['olek-chess'], []]);

  // Without the chess group no children remain.
  world.data.groups[1]!.instructor_id = natalia;
  expect(await children()).toEqual([]);
});

test('what the office notes on a card of the staff stays in the office', async () => {
  const { world, natalia, owner, instructor, parent } = await smallClub();
  const noted = { hourly_rate: 6000, bank_account: 'PL61' };
  Object.assign(world.data.staff[0]!, noted);
  const staff = async (send: typeof owner) => (await send('/bootstrap')).answer.staff;
  expect(await staff(owner)).toContainEqual(expect.objectContaining(noted));
  const shown = { id: 'natalia', version: 1, user_id: natalia, name: 'natalia', role: 'Instruktor' };
  // The match covers the whole card, so a rate or bank account that slipped through would fail it.
  for (const send of [instructor, parent]) expect(await staff(send)).toContainEqual(shown);
});

import { afterEach, expect, test, vi } from 'vitest';
import { hours } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';

afterEach(() => void vi.useRealTimers());

const ids = (rows: { id: string }[]) => rows.map(({ id }) => id);

test('an instructor knows the children of the own groups, and of others as long as there is a class to lead', async () => {
  const { world, addClass, natalia, iga, otherInstructor } = await smallClub();
  const children = async () => ids((await otherInstructor('/bootstrap')).answer.participants);
  addClass('long ago', '2026-02-10', '17:00', { instructor_id: iga });
  expect(await children()).toEqual(['olek']);
  expect((await otherInstructor('/family-safety/occurrences/long ago/roster')).status).toBe(403);

  const substitution = addClass('today', '2026-03-10', '17:00', { instructor_id: iga });
  expect(await children()).toEqual(['ala', 'ewa', 'iza', 'jan', 'olek']);
  substitution.status = 'cancelled';
  expect(await children()).toEqual(['olek']);
  substitution.status = 'scheduled';
  // The list can still be finished on the evening of the class.
  aheadBy(hours(11));
  expect(await children()).toContain('ala');
  aheadBy(hours(2));
  const { occurrences, enrollments, attendance } = (await otherInstructor('/bootstrap')).answer;
  expect([ids(occurrences), ids(enrollments), attendance]).toEqual([['long ago', 'today'], ['olek-chess'], []]);

  world.data.groups[1]!.instructor_id = natalia;
  expect(await children()).toEqual([]);
});

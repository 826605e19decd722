/*
 * Runs semester copies against a small club: the reason given for each class left out, who leads
 * the copies, and when a preview can no longer be applied. Each class is named after the fate it
 * should meet. Dates matter throughout, because a source day and its target day are exactly the
 * chosen number of weeks apart.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { minutes, warsawClock } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';
import { archiveOf } from '../archive/state';
import { closuresOf } from '../closures/state';

afterEach(() => void vi.useRealTimers());

/** Two weeks of February, four weeks later. */
const request = {
  source_from: '2026-02-09',
  source_to: '2026-02-22',
  target_from: '2026-03-09',
  target_to: '2026-03-21',
  group_ids: [],
  skip_closures: true,
};

// From 9 February to 9 March are 28 days, so each class lands 4 weeks later: the one of 12
// February falls on the closure of 12 March.
test('a copy says of every class what becomes of it', async () => {
  const { world, addClass, owner, natalia, iga } = await smallClub();
  addClass('past', '2026-02-09', '17:00');
  addClass('fine', '2026-02-11', '17:00');
  // Another group and another instructor, so only the room can clash, and only with the copy of
  // the class above, planned in the same run.
  addClass('second in the room', '2026-02-11', '17:30', { instructor_id: iga, group_id: 'chess' });
  addClass('day off', '2026-02-12', '17:00');
  addClass('on leave', '2026-02-13', '17:00');
  addClass('too small', '2026-02-14', '17:00', { room_id: 'closet' });
  addClass('known', '2026-02-16', '17:00');
  // Lies outside the source period, so it is not copied itself. It only occupies the day on which
  // the copy of 16 February would land.
  addClass('already there', '2026-03-16', '17:00');
  addClass('room taken', '2026-02-17', '17:00');
  // Takes the room at the hour when the copy of 17 February needs it.
  addClass('chess', '2026-03-17', '17:00', { instructor_id: iga, group_id: 'chess' });
  addClass('no such room', '2026-02-18', '17:00', { room_id: 'gone' });
  // Expected in neither list, as cancelled classes are not considered at all.
  addClass('cancelled', '2026-02-19', '17:00', { status: 'cancelled' });
  addClass('of a past that the shared data no longer hold', '2026-02-20', '17:00');
  // Moves the class just added into the archive, from where it must still be copied.
  archiveOf(world).classes.push(world.data.occurrences.pop()!);
  // Would land on 22 March, one day after the new semester ends.
  addClass('too late', '2026-02-22', '17:00');
  const day = (date: string) => ({ start_day: date, end_day: date });
  const closure = { id: 'off', version: 1, name: 'Ferie', kind: 'break', branch_id: null, note: '' } as const;
  closuresOf(world).push({ ...closure, ...day('2026-03-12'), archived: false, can_edit: true });
  // The class at 17:00 in Warsaw starts at 16:00 UTC on that day, within the leave.
  const leave = { start: '2026-03-13T08:00:00.000Z', end: '2026-03-13T20:00:00.000Z', status: 'leave' } as const;
  world.data.availability.push({ id: 'leave', version: 1, staff_id: natalia, name: 'Urlop', ...leave });

  const { answer } = await owner('/calendar/semester-copy/preview', request);
  expect(answer.items).toMatchObject([
    { source_id: 'fine', room_name: 'Sala duża', group_name: 'dance' },
    { source_id: 'of a past that the shared data no longer hold' },
  ]);
  expect(Object.fromEntries(answer.skipped.map((s: { name: string; reason: string }) => [s.name, s.reason]))).toEqual({
    past: 'past',
    'second in the room': 'conflict',
    'day off': 'closure',
    'on leave': 'leave',
    'too small': 'capacity',
    known: 'exists',
    'room taken': 'conflict',
    'no such room': 'reference',
    'too late': 'after_end',
  });
  // The two conflicts are the second class in the room and the one whose room is taken.
  expect(answer).toMatchObject({
    weeks: 4,
    counts: { planned: 2, closure: 1, conflict: 2, exists: 1 },
    target: { from: '2026-03-09', to: '2026-03-21' },
  });
});

test('the next semester is led by whoever leads the group, not by a former substitute', async () => {
  const { world, addClass, owner, instructor, otherInstructor, natalia, iga } = await smallClub();
  // Natalia's class, which Iga takes over below through a staffing request. The next class is
  // Iga's from the start, to show that a copy does not simply hand everything to one person.
  const taken = addClass('taken over', '2026-03-11', '17:00');
  addClass('always led by another', '2026-03-12', '17:00', { instructor_id: iga });
  const wanted = { occurrence_id: taken.id, expected_version: 1, reason: 'Badania' };
  const path = `/staffing/requests/${(await instructor('/staffing/requests', wanted)).answer.id}`;
  // Each step on the request raises its version, so the next one has to send 2 and then 3.
  await owner(`${path}/offer`, { version: 1, instructor_id: iga });
  await otherInstructor(`${path}/decision`, { version: 2, decision: 'accept' });
  const room = { room_id: 'hall', qualifications_reviewed: true };
  const { id } = (await owner(`${path}/preview`, { version: 3, ...room })).answer;
  await owner(`/staffing/previews/${id}/apply`, { confirm: true });
  // Makes sure that the substitution took place; otherwise the copy would prove nothing.
  expect(taken.instructor_id).toBe(iga);

  // Moves the classes by 7 days, the smallest step allowed.
  const period = { source_from: '2026-03-09', source_to: '2026-03-15', target_from: '2026-03-16' };
  const plan = (await owner('/calendar/semester-copy/preview', { ...request, ...period, target_to: '' })).answer;
  await owner(`/calendar/semester-copy/${plan.id}/apply`, { version: 1 });
  // The first two are the sources. The copies follow in order of their start: Natalia is back, and
  // Iga keeps her own class.
  expect(world.data.occurrences.slice(2).map(({ instructor_id }) => instructor_id)).toEqual([natalia, iga]);
});

test('an applied copy makes a new series once; a changed plan or half an hour outdate the preview', async () => {
  const { world, addClass, owner, iga } = await smallClub();
  // The last Sunday of March moves the clocks between the old and the new classes.
  addClass('first', '2026-03-04', '17:00', { series_id: 'old', topic: 'Próba' });
  addClass('second', '2026-03-11', '17:00', { series_id: 'old' });
  // 28 days again, so 4 and 11 March become 1 and 8 April.
  const copy = { ...request, source_from: '2026-03-02', source_to: '2026-03-15', target_from: '2026-03-30' };
  const preview = async () =>
    (await owner('/calendar/semester-copy/preview', { ...copy, target_to: undefined })).answer.id;
  const apply = async (id: string) => (await owner(`/calendar/semester-copy/${id}/apply`, { version: 1 })).answer;

  const late = await preview();
  // One minute more than a preview is kept.
  aheadBy(minutes(31));
  expect((await apply(late)).code).toBe('PREVIEW_EXPIRED');

  const changed = await preview();
  // Still running in the room at 17:00, so the first copy no longer fits and the new plan differs
  // from the kept one.
  addClass('other', '2026-04-01', '16:30', { instructor_id: iga, group_id: 'chess' });
  expect((await apply(changed)).code).toBe('SCHEDULE_CONFLICT');
  // With the obstacle gone the plan is equal again, and the same preview can be applied after its
  // refusal.
  world.data.occurrences.pop();

  expect(await apply(changed)).toEqual({ count: 2 });
  const [, , first, second] = world.data.occurrences;
  // Still 17:00 on the wall, although summer time makes that 15:00 UTC instead of 16:00.
  expect([first, second].map((one) => warsawClock(one!.start))).toEqual([
    { day: '2026-04-01', time: '17:00' },
    { day: '2026-04-08', time: '17:00' },
  ]);
  expect(first).toMatchObject({ version: 1, topic: '', series_id: second!.series_id });
  expect(first!.series_id).not.toBe('old');
  // Both copies exist now, so a new plan is empty and no longer matches.
  expect((await apply(changed)).code).toBe('SCHEDULE_CONFLICT');
  expect(world.data.occurrences).toHaveLength(4);
});

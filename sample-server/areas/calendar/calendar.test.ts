/*
 * Exercises the calendar through the HTTP paths: moving classes and series, cancelling with
 * credits, weekly repeats and joining online classes. Each test starts from a fresh small club,
 * adds the classes it needs and sets or advances a mocked clock. Moves go in two steps, a preview
 * that returns a plan with an id and an apply that names this id, so several tests change the
 * world between the two.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { hours, minutes, warsawClock } from '../../clock';
import { aheadBy, atWarsaw, smallClub } from '../../small-club';
import { giveCredit } from '../attendance/paths';
import { closuresOf } from '../closures/state';
import { noticesOf } from '../notifications/state';
import { staffingRequestsOf } from '../staffing/state';

// Gives the real clock back, so that time advanced in one test does not reach the next.
afterEach(() => void vi.useRealTimers());

type Club = Awaited<ReturnType<typeof smallClub>>;

/**
 * Always expects version 1, so it suits classes that have not been changed yet.
 */
const preview = ({ owner }: Club, occurrence_id: string, target_day: string, scope = 'one') =>
  owner('/calendar/changes/preview', { occurrence_id, expected_version: 1, target_day, scope });

/**
 * A closure of a single day, which also serves as its id. Without a branch it holds for the whole
 * organization.
 */
const addClosure = ({ world }: Club, day: string, branch_id: string | null = null) =>
  closuresOf(world).push({
    id: day,
    version: 1,
    name: 'Ferie',
    kind: 'break',
    start_day: day,
    end_day: day,
    branch_id,
    note: '',
    archived: false,
    can_edit: true,
  });

test('a series moves as one plan and keeps its hour across the change of clocks', async () => {
  const club = await smallClub();
  const { world, addClass, owner } = club;
  // Lies before the class being moved, so a change of the future series must not touch it.
  addClass('before', '2026-03-20', '17:00', { series_id: 'fridays' });
  addClass('moved', '2026-03-27', '17:00', { series_id: 'fridays' });
  addClass('next', '2026-04-03', '17:00', { series_id: 'fridays' });
  addClosure(club, '2026-04-06');
  // Falls on the new day of the moved class but belongs to another branch, which is why the plan
  // shows no closure there.
  addClosure(club, '2026-03-30', 'pool');

  const { answer } = await preview(club, 'moved', '2026-03-30', 'future_series');
  // Moving from Friday to Monday shifts the later class by three days as well, from 3 to 6 April.
  // The closure there is reported without refusing the move.
  expect(answer.items.map((item: { id: string; closure: unknown }) => [item.id, item.closure])).toEqual([
    ['moved', null],
    ['next', { name: 'Ferie' }],
  ]);
  expect(answer.warnings).toHaveLength(1);
  // A preview alone changes no class.
  expect(world.data.occurrences.map(({ version }) => version)).toEqual([1, 1, 1]);

  const applied = await owner(`/calendar/changes/${answer.id}/apply`, { version: 1, reason: ' Remont ', notify: true });
  expect(applied.answer).toMatchObject({ count: 2, change_id: expect.any(String) });
  // Clocks go forward on 29 March, so 17:00 is 16:00 UTC before the move and 15:00 UTC after it.
  // Adding three times 24 hours would have given 18:00.
  expect(world.data.occurrences.map(({ start, version }) => ({ ...warsawClock(start), version }))).toEqual([
    { day: '2026-03-20', time: '17:00', version: 1 },
    { day: '2026-03-30', time: '17:00', version: 2 },
    { day: '2026-04-06', time: '17:00', version: 2 },
  ]);
  // Two classes moved, yet the family gets a single notice about the whole plan.
  const families = noticesOf(world).filter(({ user_id }) => user_id !== club.natalia);
  expect(families).toHaveLength(1);
  expect(families[0]?.body).toContain('Remont');
  // Applying the plan used it up, so sending the same version again is a conflict.
  const repeated = await owner(`/calendar/changes/${answer.id}/apply`, { version: 1 });
  expect(repeated.answer.code).toBe('VERSION_CONFLICT');
});

test('whatever is in the way of a move refuses it', async () => {
  const club = await smallClub();
  const { world, addClass, iga, natalia } = club;
  const at = (day: string) => ({ start: `${day}T10:00:00.000Z`, end: `${day}T20:00:00.000Z` });
  addClass('moved', '2026-03-11', '17:00');
  addClass('started', '2026-03-10', '11:30');
  // Differs in instructor and group, so the room is all it shares with the moved class; 17:30
  // falls within that class.
  addClass('room', '2026-03-12', '17:30', { instructor_id: iga, group_id: 'chess' });
  // Here the instructor is what collides, as room and group are different.
  addClass('instructor', '2026-03-13', '16:30', { room_id: 'closet', group_id: 'chess' });
  // Ends at 17:00, just when the moved class would begin. Touching times do not overlap, so 14
  // March stays free.
  addClass('ends as it starts', '2026-03-14', '16:00');
  // Takes the very same hour, but a cancelled class blocks nothing.
  addClass('cancelled', '2026-03-14', '17:00', { status: 'cancelled' });
  // Instructor, room and group all differ. It conflicts only through Ala, who is enrolled in both
  // groups below.
  addClass('same child', '2026-03-16', '17:00', { instructor_id: iga, room_id: 'closet', group_id: 'chess' });
  world.data.availability.push({
    id: 'leave',
    version: 1,
    staff_id: natalia,
    name: 'Urlop',
    status: 'leave',
    ...at('2026-03-15'),
  });
  world.data.enrollments.push({
    id: 'ala-chess',
    version: 1,
    participant_id: 'ala',
    group_id: 'chess',
    status: 'active',
  });

  // The last three days are refused before any conflict matters: one in the past, the day the
  // class already has, and one more than a year ahead.
  for (const [day, code] of [
    ['2026-03-12', 'SCHEDULE_CONFLICT'],
    ['2026-03-13', 'SCHEDULE_CONFLICT'],
    ['2026-03-14', undefined],
    ['2026-03-15', 'STAFF_LEAVE'],
    ['2026-03-16', 'SCHEDULE_CONFLICT'],
    ['2026-03-09', 'VALIDATION'],
    ['2026-03-11', 'VALIDATION'],
    ['2027-03-13', 'VALIDATION'],
  ]) {
    // The day is part of the compared pair, so a failure shows which case broke.
    expect([day, (await preview(club, 'moved', day!)).answer.code]).toEqual([day, code]);
  }
  // The target day is free, but the class has already begun.
  expect((await preview(club, 'started', '2026-03-17')).answer.code).toBe('NOT_MOVABLE');
});

test('a preview holds for 30 minutes and only while the plan stays free', async () => {
  const club = await smallClub();
  const { world, addClass, owner, iga } = club;
  const moved = addClass('moved', '2026-03-11', '17:00');
  const apply = async (id: string) => (await owner(`/calendar/changes/${id}/apply`, { version: 1 })).answer;

  const late = (await preview(club, 'moved', '2026-03-12')).answer.id;
  // One minute past the limit.
  aheadBy(minutes(31));
  expect((await apply(late)).code).toBe('PREVIEW_EXPIRED');

  const taken = (await preview(club, 'moved', '2026-03-12')).answer.id;
  // The room was free at the preview and is taken now, so applying has to check the plan again.
  addClass('other', '2026-03-12', '17:00', { instructor_id: iga, group_id: 'chess' });
  expect((await apply(taken)).code).toBe('SCHEDULE_CONFLICT');

  // Removes the rival class, so that the raised version of the moved class is the only thing left
  // to refuse the plan.
  world.data.occurrences.pop();
  moved.version++;
  expect((await apply(taken)).code).toBe('VERSION_CONFLICT');
  expect(warsawClock(moved.start).day).toBe('2026-03-11');
});

test('a cancelled class gives every member one credit at most', async () => {
  const { world, addClass, owner, parent } = await smallClub();
  const cancelled = addClass('dance', '2026-03-11', '17:00');
  // Reporting the absence already earns Ala a credit for this class.
  await parent('/absences', { participant_id: 'ala', occurrence_id: 'dance', reason: 'Wyjazd' });
  const cancel = (expected_version: number) =>
    owner('/calendar/occurrences/dance/cancel', { expected_version, reason: '  ', issue_credits: true, notify: false });

  expect((await cancel(0)).answer.code).toBe('VERSION_CONFLICT');
  // Only Ewa's credit is new, since Ala has hers from the absence.
  expect((await cancel(1)).answer.credits).toBe(1);
  // A reason of mere spaces is stored as null.
  expect(cancelled).toMatchObject({ status: 'cancelled', cancel_reason: null, version: 2 });
  expect(world.data.credits.map(({ participant_id }) => participant_id)).toEqual(['ala', 'ewa']);
  expect(noticesOf(world).filter(({ category }) => category === 'schedule')).toEqual([]);
  // The version is right this time, so the refusal comes from the class being cancelled already.
  expect((await cancel(2)).answer.code).toBe('NOT_CANCELLABLE');
});

/** Ala makes up for a missed class in the second of two weekly ones of Olek's group. */
async function withGuest() {
  const club = await smallClub();
  const { world, addClass, parent } = club;
  const [dance, chess] = world.data.groups;
  // A credit is good only for the same category, and families are offered only published groups,
  // so both have to be set for a proposal to appear.
  Object.assign(chess!, { category: dance!.category, published: true });
  giveCredit(world, 'ala', addClass('missed', '2026-03-09', '17:00').id);
  const weekly = { group_id: 'chess', series_id: 'weekly' };
  addClass('first', '2026-03-11', '17:00', weekly);
  addClass('second', '2026-03-18', '17:00', weekly);
  const proposals = async () => (await parent('/engagement/makeup/refresh', {})).answer.credits[0].proposals;
  // Proposals are told apart by the name of the class, which `addClass` takes from its id.
  const { id } = (await proposals()).find(({ group_name }: { group_name: string }) => group_name === 'second');
  await parent(`/engagement/makeup/proposals/${id}/accept`, {});
  const undo = async () => (await parent(`/engagement/makeup/proposals/${id}/undo`, {})).answer;
  return { ...club, undo };
}

test('a guest of a cancelled class gets no second credit, but can take the booking back', async () => {
  const { world, owner, undo } = await withGuest();
  const cancel = { expected_version: 1, reason: '', issue_credits: true, notify: false };
  // The single credit goes to Olek, the group's own member. Ala is there on a credit she has
  // already used.
  expect((await owner('/calendar/occurrences/second/cancel', cancel)).answer.credits).toBe(1);
  await undo();
  // Undoing the booking makes Ala's original credit available again, and no second one has been
  // added.
  const own = world.data.credits.filter(({ participant_id }) => participant_id === 'ala');
  expect(own.filter(({ status }) => status === 'available')).toHaveLength(1);
});

// Ala is a guest of the second class only, so her family reads about that one. With Olek, a member
// of the group, both moves concern the family, and the notice names the first and gives the
// number.
test.each([
  [['ala'], 'second: 18 marca 17:00 → 19 marca 17:00.'],
  [['ala', 'olek'], 'first: 11 marca 17:00 → 12 marca 17:00. Przeniesione terminy: 2.'],
])('of a moved series the family of %j reads what is its own', async (children, expected) => {
  const club = await withGuest();
  const { world, owner, natalia } = club;
  // Accounts without children, such as those of the staff, stay as they are.
  for (const account of world.accounts) if (account.participant_ids.length) account.participant_ids = children;
  const { answer } = await preview(club, 'first', '2026-03-12', 'future_series');
  await owner(`/calendar/changes/${answer.id}/apply`, { version: 1, reason: '', notify: true });
  const families = noticesOf(world).filter(({ user_id }) => user_id !== natalia);
  expect(families.map(({ body }) => body)).toEqual([expected]);
});

test('a weekly repeat leaves out days off, and one conflict stops it whole', async () => {
  const club = await smallClub();
  const { world, addClass, owner, iga } = club;
  const first = addClass('dance', '2026-03-20', '17:00');
  addClosure(club, '2026-04-03');
  // The version is read at each call, so the helper still fits after a repeat has changed the
  // class.
  const repeat = (weeks: number) =>
    owner('/calendar/repeat', { occurrence_id: 'dance', weeks, expected_version: first.version, skip_closures: true });

  addClass('other', '2026-04-10', '17:30', { instructor_id: iga });
  // The three weeks lead to 27 March, 3 April and 10 April. The last one meets the other class,
  // and not even the free 27 March is added.
  expect((await repeat(3)).answer.code).toBe('SCHEDULE_CONFLICT');
  expect(world.data.occurrences).toHaveLength(2);

  // A day off uses up its week: two weeks give one class and one skipped date, not a later class
  // in its place.
  const { answer } = await repeat(2);
  expect(answer.items.map(({ start }: { start: string }) => warsawClock(start))).toEqual([
    { day: '2026-03-27', time: '17:00' },
  ]);
  expect(answer.skipped).toEqual([{ start: '2026-04-03T15:00:00.000Z', closure: { name: 'Ferie' } }]);
  // The class that was repeated joins the series of its copies.
  expect(first.series_id).toBe(answer.items[0].series_id);
  for (const weeks of [0, 53, 1.5]) expect((await repeat(weeks)).answer.code).toBe('VALIDATION');
});

test('a weekly repeat is led by whoever leads the class, not by somebody who stands in once', async () => {
  const { world, addClass, owner, natalia, iga } = await smallClub();
  const [dance, chess] = world.data.groups;
  const repeat = async (id: string, original_id: string) => {
    const { version, name, start, end } = addClass(id, '2026-03-12', '17:00', { instructor_id: iga });
    // An applied staffing request records that Iga leads this class in place of the original
    // instructor.
    staffingRequestsOf(world).unshift({
      id,
      version: 6,
      status: 'applied',
      name,
      occurrence: { id, start, end, room_id: 'hall' },
      requester_id: natalia,
      original_id,
      original_name: '',
      target_id: iga,
      reason: '',
      history: [],
    });
    const { items } = (await owner('/calendar/repeat', { occurrence_id: id, weeks: 1, expected_version: version }))
      .answer;
    // Clears the plan, as each case uses the same day and hour and would otherwise collide with
    // the one before.
    world.data.occurrences.length = 0;
    return items[0].instructor_id;
  };
  expect(await repeat('stood in for Natalia', natalia)).toBe(natalia);
  // From here the outcome follows the group: no instructor there leaves the repeat without one,
  // and an instructor set later leads it.
  dance!.instructor_id = null;
  expect(await repeat('had nobody', '')).toBeNull();
  dance!.instructor_id = chess!.instructor_id;
  expect(await repeat('has an instructor since', '')).toBe(iga);
});

test('once a group has changed hands, its new instructor repeats what was held before, and the former one what is left', async () => {
  const { addClass, owner, natalia, iga } = await smallClub();
  addClass('held', '2026-03-09', '17:00');
  addClass('left', '2026-03-12', '17:00');
  // Iga is busy here at the very hour of `left`, so she could not lead both, and that class stays
  // with Natalia.
  addClass('chess', '2026-03-12', '17:00', { group_id: 'chess', room_id: 'closet', instructor_id: iga });
  await owner('/resources/groups/dance', { instructor_id: iga, version: 1 }, 'PATCH');
  const repeat = async (occurrence_id: string) =>
    (await owner('/calendar/repeat', { occurrence_id, weeks: 1, expected_version: 1 })).answer.items[0].instructor_id;
  // The past class kept Natalia's name, yet its repeat goes to Iga, who has the group now.
  expect([await repeat('held'), await repeat('left')]).toEqual([iga, natalia]);
});

test('the address of an online class opens 15 minutes ahead for those who take part', async () => {
  const { world, addClass, parent, instructor, otherInstructor } = await smallClub();
  addClass('dance', '2026-03-10', '17:00');
  addClass('chess', '2026-03-10', '17:00', { group_id: 'chess' });
  Object.assign(world.data.groups[0]!, { delivery: 'online', online_url: 'https://spotkania.przyklad.test/taniec' });
  const join = async (who: typeof parent) => (await who('/occurrences/dance/join')).answer;

  // 16 minutes before the start, one too early; the next step lands exactly on the limit, which
  // already counts as open.
  atWarsaw('2026-03-10', '16:44');
  expect((await join(parent)).code).toBe('MEETING_NOT_OPEN');
  aheadBy(minutes(1));
  const open = { url: 'https://spotkania.przyklad.test/taniec' };
  expect(await join(parent)).toEqual(open);
  expect(await join(instructor)).toEqual(open);
  // Teaching at the club is not enough, the class has to be one's own.
  expect((await join(otherInstructor)).code).toBe('POLICY_DENIED');
  // Only the dance group was given an address.
  expect((await parent('/occurrences/chess/join')).answer.code).toBe('NO_MEETING');
  // Olek is not in the dance group, so for this family the class does not exist rather than being
  // forbidden.
  world.accounts.forEach((account) => {
    account.participant_ids = ['olek'];
  });
  expect((await join(parent)).code).toBe('NOT_FOUND');
  // At 18:45 the class has ended, and even its instructor gets no address any more.
  aheadBy(hours(2));
  expect((await join(instructor)).code).toBe('MEETING_OVER');
});

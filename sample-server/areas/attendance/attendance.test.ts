/*
 * Drives the attendance, absence and check-in paths as different people of a small club, and
 * compares the answers with what the world then holds. Each test builds its own club, adds classes
 * by id and moves the clock with aheadBy or atWarsaw, since lists, codes and reports depend on the
 * time. Steps within a test build on one another: a later save has to send the version that the
 * earlier one left behind.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { days, minutes } from '../../clock';
import { expected } from '../../people';
import { aheadBy, atWarsaw, smallClub } from '../../small-club';

// The tests move the clock, and a moved clock must not leak into the next one.
afterEach(() => void vi.useRealTimers());

/**
 * Builds the body of a save for the class with the id dance. A left-out version reaches the server
 * as 0, which stands for a participant without a mark.
 */
const marks = (...items: [participant_id: string, status: string, version?: number][]) => ({
  occurrence_id: 'dance',
  items: items.map(([participant_id, status, version]) => ({ participant_id, status, version, note: '' })),
});

test('a list is saved whole or not at all, and every save raises the versions by one', async () => {
  const { world, addClass, instructor, otherInstructor } = await smallClub();
  addClass('dance', '2026-03-10', '12:00');
  const saved = () =>
    world.data.attendance.map(({ participant_id, status, version }) => [participant_id, status, version]);

  // The class belongs to the first instructor, so the other one is refused before any mark is
  // looked at.
  expect((await otherInstructor('/attendance', marks(['ala', 'present']))).status).toBe(403);
  expect((await instructor('/attendance', marks(['ala', 'present'], ['ewa', 'absent']))).status).toBe(200);
  // Both marks were created with version 1, so sending 1 is right and the stored versions become
  // 2.
  expect((await instructor('/attendance', marks(['ala', 'late', 1], ['ewa', 'present', 1]))).status).toBe(200);
  const afterTwo = [
    ['ala', 'late', 2],
    ['ewa', 'present', 2],
  ];
  expect(saved()).toEqual(afterTwo);

  // Ala's version 2 is right in both lists and Ewa's is stale: 1 in the first, none in the second.
  // Ala comes first, so a save that wrote item by item would have changed her to absent before it
  // met Ewa.
  for (const stale of [
    marks(['ala', 'absent', 2], ['ewa', 'absent', 1]),
    marks(['ala', 'absent', 2], ['ewa', 'absent']),
  ]) {
    const { status, answer } = await instructor('/attendance', stale);
    expect([status, answer.code]).toEqual([409, 'VERSION_CONFLICT']);
    expect(saved()).toEqual(afterTwo);
  }
});

test('the list that a substitute has kept on a phone is taken days after the class', async () => {
  const { world, addClass, iga, instructor, otherInstructor } = await smallClub();
  // Naming iga as the leader moves the right to take this list to the other instructor; the usual
  // one gets 403 below.
  addClass('dance', '2026-03-10', '12:00', { instructor_id: iga });
  aheadBy(days(3));
  expect((await instructor('/attendance', marks(['ala', 'present']))).status).toBe(403);
  expect((await otherInstructor('/attendance', marks(['ala', 'present'], ['ewa', 'late']))).status).toBe(200);
  expect(world.data.attendance).toHaveLength(2);
});

test('a list waits for who was enrolled that day, and for whose place was taken away later and given back', async () => {
  const { world, addClass, reception, instructor } = await smallClub();
  // Leaves room for Olek: a place on the waitlist would not put him on the list.
  world.data.groups[0]!.capacity = 9;
  const today = addClass('dance', '2026-03-10', '10:00');
  const enrol = (participant_id: string) => reception('/enrollments', { participant_id, group_id: 'dance' });
  await enrol('olek');
  expect(expected(world, today)).toEqual(['ala', 'ewa', 'olek']);
  aheadBy(days(1));
  // Cancelled a day after the class, yet Ewa drops off that class's list until she is enrolled
  // again. Her new place then comes last in the order.
  await reception('/enrollments/ewa-dance/cancel', {});
  expect(expected(world, today)).toEqual(['ala', 'olek']);
  await enrol('ewa');
  expect(expected(world, today)).toEqual(['ala', 'olek', 'ewa']);
  // Olek enrolled on 10 March, so a class on the 9th does not wait for him. Ewa's earlier place
  // still counts there, although it was cancelled and given back since.
  const yesterday = addClass('yesterday', '2026-03-09', '10:00');
  expect(expected(world, yesterday)).toEqual(['ala', 'ewa']);
  expect((await instructor('/attendance', marks(['olek', 'present'], ['ewa', 'present']))).status).toBe(200);
});

test('the list of a new group that is entered on the day after its first class can still be taken, and is paid', async () => {
  const { world, addClass, reception, instructor } = await smallClub();
  // Starts the group with nobody in it, so the places made on 11 March are its first.
  world.data.enrollments = [];
  const first = addClass('dance', '2026-03-10', '10:00');
  aheadBy(days(1));
  for (const participant_id of ['ala', 'ewa']) await reception('/enrollments', { participant_id, group_id: 'dance' });
  expect(expected(world, first)).toEqual(['ala', 'ewa']);
  expect((await instructor('/attendance', marks(['ala', 'present']))).status).toBe(200);
  // One mark out of two expected is enough for the class to count as one recorded hour.
  expect((await instructor('/payroll?month=2026-03')).answer.items).toMatchObject([{ recorded_hours: 1 }]);
  // Unlike the first two places, one that is made a week later does not reach back to the first
  // class.
  aheadBy(days(7));
  await reception('/enrollments', { participant_id: 'olek', group_id: 'dance' });
  expect(expected(world, first)).toEqual(['ala', 'ewa']);
});

test('a guardian reports an absence from a coming class once, and the child gets one credit', async () => {
  const { world, addClass, parent, reception, instructor } = await smallClub();
  addClass('dance', '2026-03-11', '12:00');
  // This class has already begun at the club's starting time, while the one on the next day has
  // not.
  addClass('running', '2026-03-10', '11:30');
  const report = (participant_id: string, occurrence_id: string) =>
    parent('/absences', { participant_id, occurrence_id, reason: 'Wyjazd' });

  expect((await report('ala', 'dance')).status).toBe(200);
  expect((await report('ala', 'dance')).answer.code).toBe('ABSENCE_REPORTED');
  // Enrolment is checked before the time, so this answer also shows that Ala has a place in that
  // class's group.
  expect((await report('ala', 'running')).answer.code).toBe('ABSENCE_TOO_LATE');
  // Olek is within this parent's reach but has no place in the group. Ewa is not the parent's
  // child, so her report fails earlier, with 403.
  expect((await report('olek', 'dance')).answer.code).toBe('NOT_ENROLLED');
  expect((await report('ewa', 'dance')).status).toBe(403);
  expect(world.data.absences).toHaveLength(1);
  // The same absence is read by two roles: reception sees the reason, the instructor gets the row
  // without it.
  const reasonFor = async (who: typeof parent) => (await who('/bootstrap')).answer.absences[0].reason;
  expect([await reasonFor(reception), await reasonFor(instructor)]).toEqual(['Wyjazd', undefined]);
  expect(world.data.credits).toMatchObject([
    { participant_id: 'ala', source_occurrence_id: 'dance', status: 'available' },
  ]);
  // An exact match works because the test's clock stands still between the report and this line.
  expect(Date.parse(world.data.credits[0]!.expires)).toBe(Date.now() + days(30));
});

test('a code marks its participant present, scanned or typed, and counts once', async () => {
  const { world, addClass, parent, instructor } = await smallClub();
  addClass('dance', '2026-03-10', '12:00');
  const code = async () => (await parent('/checkin/code?participant_id=ala')).answer;
  const scan = async (token: string) => (await instructor('/checkin/scan', { occurrence_id: 'dance', token })).answer;

  const first = await code();
  expect(first.code).toMatch(/^\d{8}$/);
  // Typed with a space after four digits, as people copy long numbers; the space must not matter.
  expect(await scan(`${first.code.slice(0, 4)} ${first.code.slice(4)}`)).toMatchObject({
    participant: { id: 'ala' },
    status: 'present',
    already: false,
  });
  // The token and the digits stand for the same check-in, so the second scan leaves the mark at
  // version 1.
  expect(await scan(first.token)).toMatchObject({ already: true, status: 'present' });
  expect(world.data.attendance).toMatchObject([{ participant_id: 'ala', version: 1 }]);

  // The instructor's save raises the mark to version 2. Scanning again overrules the absence,
  // raises it to 3 and reports what it replaced.
  await instructor('/attendance', marks(['ala', 'absent', 1]));
  expect(await scan(first.token)).toMatchObject({ already: false, status: 'present', changed_from: 'absent' });
  expect(world.data.attendance).toMatchObject([{ status: 'present', version: 3 }]);

  // After a minute the old token is still recognised as expired, while the old digits match
  // nothing and are simply invalid.
  aheadBy(minutes(1));
  expect((await code()).code).not.toBe(first.code);
  expect((await scan(first.token)).code).toBe('CHECKIN_EXPIRED');
  expect((await scan(first.code)).code).toBe('CHECKIN_CODE_INVALID');
  // The token carries the participant's id between dots. This one is as old as the expired one, so
  // the changed id is noticed before the age.
  expect((await scan(first.token.replace('.ala.', '.ewa.'))).code).toBe('CHECKIN_INVALID');
  expect((await parent('/checkin/code?participant_id=ewa')).status).toBe(403);
});

test('codes count from 30 minutes before a class to 30 minutes after it', async () => {
  const { addClass, parent, reception } = await smallClub();
  addClass('dance', '2026-03-10', '12:00');
  // The class runs from 12:00 to 13:00, so 11:30 and 13:30 are the outermost minutes that count,
  // and one minute beyond either is refused.
  for (const [time, accepted] of [
    ['11:29', false],
    ['11:30', true],
    ['13:30', true],
    ['13:31', false],
  ] as const) {
    // A code lasts less than a minute's step of the clock, so each round asks for a new one at its
    // own time.
    atWarsaw('2026-03-10', time);
    const { token } = (await parent('/checkin/code?participant_id=ala')).answer;
    const { status, answer } = await reception('/checkin/scan', { occurrence_id: 'dance', token });
    // The time stands in both arrays so that a failure names its round. At 13:30 Ala is already
    // marked from 11:30, and the repeat answers 200 as well.
    expect([time, status, answer.code]).toEqual(accepted ? [time, 200, undefined] : [time, 409, 'CHECKIN_WINDOW']);
  }
});

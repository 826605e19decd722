/*
 * Checks the offline snapshot at two levels. The first two tests call buildOfflineSnapshot
 * directly with a fixed time, so the window, the limits and the lists can be compared exactly. The
 * others start a played phone and go through saving, loading and clearing, judging by the returned
 * value and by what is left in secure storage. Those that save build their sample from Date.now(),
 * because saving takes the running clock.
 */
import { expect, test, vi } from 'vitest';
import type { AttendanceMark, BootstrapData } from '../records';
import type { SessionUser } from '../session';
import { buildOfflineSnapshot } from './snapshot';
import { startPhone, user } from './testing';

const hour = 3_600_000;
const now = Date.parse('2026-03-02T12:00:00Z');
const at = (hours: number, from = now) => new Date(from + hours * hour).toISOString();

/**
 * The classes stand out of order and on both sides of the window's edges: 13 hours ago and 8 days
 * ahead fall out, 11 hours ago and exactly 7 days ahead stay. Those of g2 both fall out and no
 * class uses r2, so neither may reach the snapshot.
 */
function sample(from = now): BootstrapData {
  const lesson = (id: string, hours: number, group_id: string) => ({
    id,
    group_id,
    room_id: 'r1',
    name: id,
    start: at(hours, from),
    end: at(hours + 1, from),
    status: 'scheduled',
    instructor_id: user.id,
  });
  return {
    occurrences: [
      lesson('week', 7 * 24, 'g1'),
      lesson('long-ago', -13, 'g2'),
      lesson('today', -11, 'g1'),
      lesson('far', 8 * 24, 'g2'),
    ],
    groups: [
      { id: 'g1', name: 'Robotyka' },
      { id: 'g2', name: 'Judo' },
    ],
    rooms: [{ id: 'r1', name: 'Sala 1' }, { id: 'r2' }],
    participants: Array.from({ length: 80 }, (_, n) => ({ id: `p${n}`, name: n ? `Żuk ${100 - n}` : '' })),
    enrollments: Array.from({ length: 80 }, (_, n) => ({
      participant_id: `p${n}`,
      group_id: 'g1',
      status: n === 1 ? 'waitlist' : 'active',
    })),
    lesson_plans: [{ id: 'l1', group_id: 'g1', name: 'Czujniki', body: 'x'.repeat(3000) }],
  } as BootstrapData;
}

test('keeps the coming week with what the role needs of it', () => {
  const of = (role: string) => buildOfflineSnapshot({ ...user, role } as SessionUser, sample(), now);
  const instructor = of('instructor');
  expect(instructor.occurrences.map(({ id }) => id)).toEqual(['today', 'week']);
  expect([instructor.groups, instructor.rooms]).toEqual([
    [{ id: 'g1', name: 'Robotyka' }],
    [{ id: 'r1', name: 'Sala 1' }],
  ]);
  // Of the 80 participants p0 has no name and p1 is on the waiting list. The limit of 60 counts in
  // the order of enrollment, so p2 (Żuk 98) to p61 (Żuk 39) get in, and only then does sorting put
  // Żuk 39 first.
  const roster = instructor.rosters.g1 ?? [];
  expect([roster.length, roster[0], roster.at(-1)]).toEqual([60, 'Żuk 39', 'Żuk 98']);
  expect(instructor.lesson_plans[0]?.body).toHaveLength(2000);
  expect(of('parent')).toMatchObject({ lesson_plans: [], rosters: { g1: expect.anything() } });
  expect(of('owner')).toMatchObject({ lesson_plans: [expect.anything()], rosters: {} });
});

test('whoever makes up for a missed class is on the list of that one alone, and a member once', () => {
  const data = sample();
  const marked = (occurrence_id: string, participant_id: string, status: string) =>
    ({ occurrence_id, participant_id, status, version: 1 }) as AttendanceMark;
  // Leaves p2 and p3 as the members of g1, which are Żuk 98 and Żuk 97.
  data.enrollments = data.enrollments?.slice(2, 4);
  // Only p20 becomes a guest: p2 is a member already, p21 is excused, and the class of p22 lies
  // beyond the week.
  data.attendance = [
    marked('week', 'p20', 'makeup'),
    marked('week', 'p2', 'makeup'),
    marked('today', 'p21', 'excused'),
    marked('far', 'p22', 'makeup'),
  ];
  const { rosters } = buildOfflineSnapshot({ ...user, role: 'instructor' }, data, now);
  expect(rosters).toEqual({ g1: ['Żuk 97', 'Żuk 98'], week: ['Żuk 80'] });
});

test('is written once for the same data, gone after signing out, and not written by late work', async () => {
  const { device, phone, session } = await startPhone();
  const data = sample(Date.now());
  expect(await device.saveOfflineSnapshot(user, data, true)).toBe(true);
  expect(await device.saveOfflineSnapshot(user, data, true)).toBe(true);
  expect(phone.countCalls('SecureStorage.internalSetItem')).toBe(1);
  expect(await device.loadOfflineSnapshot()).toMatchObject({ user: { id: 'u1' }, coaching_allowed: true });
  expect(await device.loadOfflineSnapshot({ ...user, id: 'u2' })).toBeNull();

  session.setSignedIn(false);
  // Requested before the clearing, so its step runs first, but it finds nobody signed in and
  // writes nothing.
  const late = device.saveOfflineSnapshot(user, { ...data, groups: [] });
  // startPhone has reset the modules, so the import at the top is another instance with its own
  // chain; this one is shared with the device.
  await (await import('./snapshot')).clearOfflineSnapshot();
  expect([await late, phone.secure.size]).toEqual([false, 0]);
});

// The classes alone take roughly 66,000 characters. Thirty plans cut to 2000 characters and 120
// lists of 60 names add about 143,000, which passes the limit of 200,000.
test('a snapshot too large for the phone goes without lists and lesson plans', async () => {
  const { device } = await startPhone();
  const data = sample(Date.now());
  const long = 'ż'.repeat(160);
  data.occurrences = Array.from({ length: 120 }, (_, n) => ({
    ...data.occurrences![0]!,
    id: `o${n}`,
    group_id: `g${n}`.padEnd(80, '-'),
    topic: long,
    name: long,
  }));
  data.lesson_plans = data.occurrences.map(({ group_id, id }) => ({
    id,
    group_id,
    name: long,
    body: long.repeat(20),
  })) as typeof data.lesson_plans;
  data.enrollments = data.occurrences.flatMap(({ group_id }) =>
    data.participants!.map(({ id }) => ({ participant_id: id, group_id, status: 'active' })),
  ) as typeof data.enrollments;
  await device.saveOfflineSnapshot(user, data);
  expect(await device.loadOfflineSnapshot()).toMatchObject({ rosters: {}, lesson_plans: [] });
});

// Ages are in hours: the limit itself still counts as valid, and 0.01 more is 36 seconds too late.
test.each([
  ['a week old', 7 * 24, true],
  ['older than a week', 7 * 24 + 0.01, false],
  ['from the future', -1, false],
])('a snapshot %s', async (_, age, valid) => {
  const { device, phone } = await startPhone();
  vi.spyOn(Date, 'now').mockReturnValue(now);
  phone.secure.set('orva_offline_snapshot_v1', buildOfflineSnapshot(user, sample(), now - age * hour));
  expect((await device.loadOfflineSnapshot()) !== null).toBe(valid);
  // A refused snapshot is also removed from the phone, not merely passed over.
  expect(phone.secure.size).toBe(valid ? 1 : 0);
});

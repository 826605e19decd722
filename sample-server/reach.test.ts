/*
 * Checks through the server's own routes how far a person's reach goes: staff limited to one
 * branch get nothing of the other, while instructors work with their classes, those they stand in
 * for and their own family. Each case builds a fresh club with `dividedClub`, changes rights or
 * data, then sends a request and judges its status or what the answer names. Most cases are
 * refusals; the last table holds what must still succeed, so that a rule made too strict fails
 * here as well.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { RosterEntry } from '../src/panel/families/family-safety/records';
import { createApp } from './app';
import { commonPassword } from './areas/account/paths';
import { charge } from './areas/invoices/charges';
import { days } from './clock';
import { Copies } from './copies';
import { accountOf, emailOf } from './seed/accounts';
import { aheadBy, smallClub } from './small-club';
import { type Send, signIn } from './testing';

// Runs after a failed test too, so a clock moved by one test does not leak into the next.
afterEach(() => void vi.useRealTimers());

/** The chess group meets at the pool, with Zoe, who owes money. Natalia leads the dance group in the centre. */
async function dividedClub() {
  const club = await smallClub();
  const { world, addClass, owner, iga } = club;
  const { rooms, groups, participants, enrollments } = world.data;
  // The second hall differs from the first in its id and branch. Moving the chess group into it is
  // what puts the group, its classes and Zoe outside the centre.
  rooms.push({ ...rooms[0]!, id: 'water', branch_id: 'pool' });
  groups[1]!.room_id = 'water';
  participants.push({ id: 'zoe', version: 1, name: 'zoe' });
  enrollments.push({ id: 'zoe-chess', version: 1, participant_id: 'zoe', group_id: 'chess', status: 'active' });
  const chess = { group_id: 'chess', room_id: 'water', instructor_id: iga };
  // Three missed classes in one week give the attendance signals a reason to name Zoe. They also
  // fall within the week that the semester test copies.
  for (const day of ['02', '04', '06']) {
    const { id } = addClass(`chess ${day}`, `2026-03-${day}`, '17:00', chess);
    const mark = { id, version: 1, occurrence_id: id, participant_id: 'zoe', status: 'absent', note: '' } as const;
    world.data.attendance.push(mark);
  }
  addClass('held', '2026-03-03', '17:00');
  addClass('dance', '2026-03-17', '17:00');
  addClass('chess', '2026-03-10', '17:00', chess);
  // The charge is tied to the chess place. `charge` gives null only for a zero amount, and sets a
  // due date a week ahead, so the date is put back to make the debt overdue.
  const debt = charge(world, 'zoe', 9_000, 'Szachy', { enrollment_id: 'zoe-chess' })!;
  debt.due = '2026-03-01';

  // This app serves the same world as the club's own senders, so what the owner changes there
  // counts for people signed in here.
  const app = createApp(new Copies(() => world));
  const keepTo = (name: string, branch: string) => {
    const limits = { deny_read: [], deny_write: [], branch_ids: [branch], group_ids: [], expected_version: 0 };
    return owner(`/permissions/${accountOf(world, name).id}`, limits);
  };
  // The version is read when the request is sent, so the change still fits after earlier edits of
  // the group.
  const giveGroup = (instructor_id: string | null) =>
    owner('/resources/groups/dance', { instructor_id, version: world.data.groups[0]!.version }, 'PATCH');
  // The manager signs in before any limit is set, so the tests also show that a limit holds for a
  // session that is already open.
  return { ...club, app, debt, keepTo, giveGroup, manager: await signIn('manager', app) };
}

type Club = Awaited<ReturnType<typeof dividedClub>>;
/**
 * Gets a fresh club, prepares what it needs and returns the answer to its last request, the one
 * that is judged.
 */
type Attempt = (club: Club) => ReturnType<Send>;

/**
 * Without a version the field drops out of the JSON, as for a first mark; a correction has to pass
 * the version of the mark it replaces.
 */
const marks = (occurrence_id: string, participant_id: string, status = 'present', version?: number) => ({
  occurrence_id,
  items: [{ participant_id, status, version, note: '' }],
});
const letter = { subject: 'Próba', body: 'Dzień dobry' };

// Most rows act as the manager, whom the test limits to the centre; two limit the administrator
// themselves and sign in afterwards. The row about the hall tries to move it into the centre,
// which would bring it within reach.
test.each<[string, Attempt]>([
  [
    'a charge',
    ({ manager, debt }) => {
      // The full amount and the current version are sent, since an outdated version would give
      // 409, which the test does not accept.
      const payment = { amount: 9_000, reference: 'kasa', expected_version: debt.version };
      return manager(`/invoices/${debt.id}/settle`, payment);
    },
  ],
  ['a class', ({ manager }) => manager('/calendar/occurrences/chess/cancel', { expected_version: 1 })],
  ['a group', ({ manager }) => manager('/resources/groups/chess', { capacity: 9, version: 1 }, 'PATCH')],
  ['a hall', ({ manager }) => manager('/resources/rooms/water', { branch_id: 'centre', version: 1 }, 'PATCH')],
  ['a family', ({ manager }) => manager('/message-center/send', { ...letter, group_id: 'chess' })],
  [
    'a conversation',
    async ({ owner, app, keepTo }) => {
      // The owner has to write to the chess group first, so that there is a conversation to open.
      const { message } = (await owner('/message-center/send', { ...letter, group_id: 'chess' })).answer;
      await keepTo('admin', 'centre');
      return (await signIn('admin', app))(`/message-center/${message.thread_id}`);
    },
  ],
  ['the billing run', ({ manager }) => manager('/tariffs/billing/preview?month=2026-03')],
  [
    'a renewal',
    ({ manager }) => manager('/engagement/renewals', { source_group_id: 'chess', target_group_id: 'dance' }),
  ],
  [
    'the members',
    async ({ world, app, keepTo }) => {
      await keepTo('admin', 'centre');
      return (await signIn('admin', app))(`/members/${accountOf(world, 'parent').id}/deactivate`, {});
    },
  ],
])('whoever is limited to a branch does not reach %s of the others', async (_, attempt) => {
  const club = await dividedClub();
  await club.keepTo('manager', 'centre');
  expect((await attempt(club)).status).toBeOneOf([403, 404]);
});

test.each([
  '/bootstrap',
  '/dashboard/trends',
  '/engagement/attendance-signals',
  '/tariffs',
  '/installments',
  '/tournaments/options',
])('%s names no child of another branch', async (path) => {
  const { owner, manager, keepTo } = await dividedClub();
  await keepTo('manager', 'centre');
  // Searches the whole answer as text, so Zoe's id counts as much as her name: both are `zoe`.
  const names = async (send: Send) => JSON.stringify((await send(path)).answer).includes('zoe');
  // The owner's answer must name her; otherwise a path that lists nobody would pass.
  expect([await names(owner), await names(manager)]).toEqual([true, false]);
});

test('whoever is limited to a branch copies the semester of that branch alone', async () => {
  const { owner, manager, keepTo } = await dividedClub();
  await keepTo('manager', 'centre');
  // Chess meets on the 2nd, 4th and 6th and dance on the 3rd, so both groups have classes in the
  // period. Sets are compared because chess comes up three times.
  const period = { source_from: '2026-03-02', source_to: '2026-03-08', target_from: '2026-03-30' };
  const copied = async (send: Send) => {
    const { items } = (await send('/calendar/semester-copy/preview', period)).answer;
    return new Set(items.map(({ group_name }: { group_name: string }) => group_name));
  };
  expect([await copied(owner), await copied(manager)]).toEqual([new Set(['chess', 'dance']), new Set(['dance'])]);
});

/** Ala's class has just ended: Iga stood in. */
const standIn = ({ addClass, iga }: Club) => addClass('today', '2026-03-10', '11:00', { instructor_id: iga });

/** Sends a body under another type than its own, as anybody can. */
async function asText({ app }: Club, name: string, path: string, sent: unknown) {
  // Goes to the app directly to choose the headers itself. The native header is there to get a
  // token in the answer, which then takes the place of a cookie. As `body` parses JSON whatever
  // type is declared, the rules must hold for plain text too.
  const post = (to: string, body: unknown, headers: object) =>
    app.request(`/api/v1${to}`, {
      method: 'POST',
      headers: { 'X-Orva-Native': '1', ...headers },
      body: JSON.stringify(body),
    });
  const credentials = { email: emailOf(name), password: commonPassword() };
  const { token } = await (await post('/auth/login', credentials, {})).json();
  const { status } = await post(path, sent, { Authorization: `Bearer ${token}`, 'Content-Type': 'text/plain' });
  return { status, answer: null };
}

/**
 * A `makeup` mark counts the child among the `attendees` of a class, so writing one must not be a
 * way to gain reach over a child.
 */
const guest = marks('dance', 'zoe', 'makeup');

// In the third row `%63` is an encoded `c`: the path means the chess class, though its raw text
// does not say so.
test.each<[string, Attempt]>([
  ['marks a strange child as a guest', ({ instructor }) => instructor('/attendance', guest)],
  ['does so in plain text', (club) => asText(club, 'instructor', '/attendance', guest)],
  ['asks for one in other letters', ({ instructor }) => instructor('/family-safety/occurrences/%63hess/roster')],
  [
    'keeps a child in sight by a guest’s mark in another group',
    (club) => {
      // Standing in brings Ala within Iga's reach for this class; a guest's mark in her own chess
      // class would keep her there afterwards.
      standIn(club);
      return club.otherInstructor('/attendance', marks('chess', 'ala', 'makeup'));
    },
  ],
])('no instructor %s', async (_, attempt) => {
  expect((await attempt(await dividedClub())).status).toBeOneOf([403, 409]);
});

test.each<[string, Attempt]>([
  ['changes what was marked', ({ instructor }) => instructor('/attendance', marks('held', 'ala'))],
  ['leads its coming classes', ({ instructor }) => instructor('/attendance', marks('dance', 'ala'))],
])('whoever has lost a group no longer %s', async (_, attempt) => {
  const club = await dividedClub();
  // The same request must pass first, which shows that only the change of instructor makes it
  // fail. The second time it must be 403, although the mark may exist by then and no version is
  // sent.
  expect((await attempt(club)).status).toBe(200);
  await club.giveGroup(club.iga);
  expect((await attempt(club)).status).toBe(403);
});

/** Hands Ala over after that class to somebody whom the desk offers. */
async function collect(club: Club, name: string) {
  standIn(club);
  // Ids are taken from the roster that the substitute sees, not from the world, so a person whom
  // the desk does not offer cannot collect the child. Ala has to be the first entry.
  const { items } = (await club.otherInstructor('/family-safety/occurrences/today/roster')).answer;
  const { guardians, persons }: RosterEntry = items[0];
  const guardian = guardians?.find((one) => one.name === name);
  // A name that is not among the guardians is looked up among the listed persons.
  const how = guardian
    ? { method: 'guardian', guardian_user_id: guardian.user_id }
    : { method: 'list', person_id: persons?.find((one) => one.name === name)?.id };
  const entry = { occurrence_id: 'today', participant_id: 'ala', request_key: 'key' };
  return club.otherInstructor('/family-safety/handovers', { ...entry, ...how });
}

test.each<[string, Attempt]>([
  ['a guardian collects the child', (club) => collect(club, accountOf(club.world, 'parent').name)],
  [
    'a grandmother does whom only the mother has entered',
    async (club) => {
      const grandmother = { name: 'Krystyna', relation: 'babcia', phone: '600 000 901', note: '' };
      await club.parent('/family-safety/pickup-persons', { participant_id: 'ala', ...grandmother });
      return collect(club, 'Krystyna');
    },
  ],
  [
    'a substitute sees the consents of the class',
    (club) => {
      standIn(club);
      return club.otherInstructor('/family-safety/media-consents?group_id=dance');
    },
  ],
  [
    'a substitute’s phone sends a list, and its correction, three days later',
    async (club) => {
      standIn(club);
      aheadBy(days(3));
      await club.otherInstructor('/attendance', marks('today', 'ala'));
      // The first list stored the mark as version 1, so the correction names that version.
      return club.otherInstructor('/attendance', marks('today', 'ala', 'late', 1));
    },
  ],
  [
    'the new instructor of a group leads its coming class',
    async (club) => {
      await club.giveGroup(club.iga);
      return club.otherInstructor('/attendance', marks('dance', 'ala'));
    },
  ],
  [
    'a clerk without a limit cancels any class',
    ({ reception }) => reception('/calendar/occurrences/chess/cancel', { expected_version: 1 }),
  ],
  [
    'an instructor reads the charge of an own child',
    ({ world, instructor, debt }) => {
      // The chess group is not this instructor's; the charge is within reach through the family
      // alone.
      accountOf(world, 'instructor').participant_ids = ['zoe'];
      return instructor(`/invoices/${debt.id}/transfer`);
    },
  ],
])('%s', async (_, attempt) => {
  const { status, answer } = await attempt(await dividedClub());
  // A refusal carries a `code`, so its absence is checked along with the status; on failure both
  // are shown.
  expect([status, answer.code]).toEqual([200, undefined]);
});

/*
 * Checks that a policy set by the owner really limits what somebody of the team reads, changes and
 * is told. Most tests build a small club, add records in two groups or branches, limit the
 * reception and then compare its answers with what an unlimited owner gets. Closed areas are
 * refused by path, while a scope of groups or branches also filters lists. Policies carry a
 * version, so a second change in the same test has to name the one before.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { accountOf, secondOrganization } from '../../seed/accounts';
import { smallClub } from '../../small-club';
import { offerSeats } from '../seat-offers/paths';

afterEach(() => vi.useRealTimers());

/**
 * A change has to send all four lists, or it is refused, so tests start from empty ones and
 * replace what they need. Version 0 fits an account that has no policy yet.
 */
const unlimited = { deny_read: [], deny_write: [], branch_ids: [], group_ids: [], expected_version: 0 };

async function club() {
  const club = await smallClub();
  // Goes through the owner's request rather than writing to the account, so the checks on a change
  // and its version apply here too.
  const limit = (name: string, limits: object) =>
    club.owner(`/permissions/${accountOf(club.world, name).id}`, { ...unlimited, ...limits });
  return { ...club, limit };
}

test('a policy holds from the next request of an open session', async () => {
  const { limit, reception } = await club();
  await limit('reception', { deny_read: ['finance'], deny_write: ['participants'] });
  expect((await reception('/me')).answer.access_policy).toMatchObject({ deny_read: ['finance'], version: 1 });
  // Passes belong to finance, so reading them is refused, while participants are closed for
  // writing only and can still be listed.
  expect((await reception('/passes')).answer.code).toBe('POLICY_DENIED');
  expect((await reception('/resources/participants')).status).toBe(200);
  expect((await reception('/resources/participants', { name: 'Nowa' })).status).toBe(403);
  // The shared data itself is still answered, only without the lists of the closed area.
  expect((await reception('/bootstrap')).answer.invoices).toBeUndefined();

  // The first change made version 1, so expecting 0 again conflicts. Empty lists with the right
  // version lift every limit, though the policy itself stays.
  expect((await limit('reception', {})).answer.code).toBe('VERSION_CONFLICT');
  await limit('reception', { expected_version: 1 });
  expect((await reception('/passes')).status).toBe(200);
});

// Groups and branches narrow each other. Chess does not meet at the pool, so naming both leaves
// nobody rather than adding the two together.
test.each([
  [{ group_ids: ['chess'] }, ['olek']],
  [{ group_ids: ['chess'], branch_ids: ['pool'] }, []],
])('the scope %j leaves the participants %j', async (scope, names) => {
  const { limit, reception } = await club();
  await limit('reception', scope);
  expect((await reception('/bootstrap')).answer.participants).toMatchObject(names.map((name) => ({ name })));
});

test('owners and families cannot be limited, and only leaders limit', async () => {
  const { limit, reception } = await club();
  // An owner is refused with 403, a parent is not found among the team, "all" is no area that a
  // policy knows, and the reception is no leader.
  const answers = [
    await limit('mfa', {}),
    await limit('parent', {}),
    await limit('admin', { deny_read: ['all'] }),
    await reception('/permissions'),
  ];
  expect(answers.map(({ status }) => status)).toEqual([403, 404, 422, 403]);
});

test("another organization's policy does not count here", async () => {
  const { world, reception } = await club();
  // Written straight to the account under the other organization's id, as this club's owner could
  // only set a policy for the own one.
  accountOf(world, 'reception').policies = {
    [secondOrganization.id]: { ...unlimited, deny_read: ['finance'], version: 1 },
  };
  expect((await reception('/passes')).status).toBe(200);
});

test('a scope also holds at the desk, in its register, for consents and for passes', async () => {
  const { world, addClass, limit, owner, reception } = await club();
  addClass('dance class', '2026-03-10', '11:00');
  addClass('chess class', '2026-03-10', '11:00', { group_id: 'chess', room_id: 'closet' });
  const proof = { method: 'guardian', guardian_user_id: accountOf(world, 'parent').id };
  // Sends as the owner unless told otherwise, so the same order can be tried again by the limited
  // reception.
  const collect = (occurrence_id: string, participant_id: string, send = owner) =>
    send('/family-safety/handovers', { occurrence_id, participant_id, request_key: participant_id, ...proof });
  await collect('dance class', 'ala');
  const terms = { name: 'Karnet', price: 0, visits: 4, valid_days: 30, max_minutes: 60, max_slot_price: 0 };
  const { id: product_id } = (await owner('/passes/products', terms)).answer;
  const buy = (participant_id: string, send = owner) =>
    send('/passes', { product_id, version: 1, participant_id, starts: '2026-03-10', request_key: participant_id });
  await Promise.all(['ala', 'olek'].map((id) => buy(id)));

  // Set only after the handover and both passes exist, so the empty register and the single pass
  // are the work of the scope and not of missing records.
  await limit('reception', { group_ids: ['chess'] });
  const { occurrences, groups, handovers } = (await reception('/family-safety/overview')).answer;
  expect([occurrences.length, groups, handovers]).toEqual([1, [{ id: 'chess', name: 'chess' }], []]);
  expect((await reception('/passes')).answer.items).toMatchObject([{ participant_id: 'olek' }]);
  // The roster, the history, the pass and the handover name their record in the path or the body,
  // where enforceReach looks. The consents name the group in the query, which that check leaves to
  // the path itself.
  const refused = await Promise.all([
    reception('/family-safety/occurrences/dance class/roster'),
    reception('/family-safety/media-consents?group_id=dance'),
    reception('/participants/ala/history'),
    buy('ewa', reception),
    collect('dance class', 'ewa', reception),
  ]);
  expect(refused.map(({ status }) => status)).toEqual([403, 403, 403, 403, 403]);
  // The same request for a class within the scope passes, so the refusals above are not a ban on
  // handovers.
  expect((await collect('chess class', 'olek', reception)).status).toBe(200);
});

test('a child whom a limited person adds stays in sight until a group elsewhere takes it in', async () => {
  const { world, limit, owner, reception } = await club();
  await limit('reception', { group_ids: ['chess'] });
  const { id } = (await reception('/resources/participants', { name: 'Nowa', birth_date: '2018-01-01' })).answer;
  const seen = async () =>
    (await reception('/bootstrap')).answer.participants.map(({ name }: { name: string }) => name);
  // The new child has no group yet and so belongs to nobody else's part.
  expect(await seen()).toEqual(['Nowa', 'olek']);
  // The body names a group out of reach, and the next request an enrolment in one, by its id in
  // the path.
  expect((await reception('/enrollments', { participant_id: id, group_id: 'dance' })).status).toBe(403);
  expect((await reception('/enrollments/ala-dance/cancel', {})).status).toBe(403);
  world.data.groups[0]!.capacity = 9;
  // The same enrolment goes through for the owner, who has no limit. From then on the child
  // belongs to dance and drops out of the chess scope.
  await owner('/enrollments', { participant_id: id, group_id: 'dance' });
  expect(await seen()).toEqual(['olek']);
});

test('a branch can serve the visitors whom it expects', async () => {
  const { world, addClass, natalia, limit, owner, parent, reception } = await club();
  const { rooms, groups, attendance } = world.data;
  // A group has its branch through its room, so the copied group needs a room at the pool to
  // belong there.
  rooms.push({ id: 'water', version: 1, name: 'Basen', branch_id: 'pool', capacity: 20, hourly_cost: 0 });
  groups.push({ ...groups[0]!, id: 'swimming', room_id: 'water' });
  addClass('today', '2026-03-10', '11:30', { group_id: 'swimming', room_id: 'water' });
  // Ala is expected at the pool only for this makeup, and Olek only for the appointment booked
  // below. Neither is enrolled in the swimming group.
  attendance.push({
    id: 'visit',
    version: 1,
    occurrence_id: 'today',
    participant_id: 'ala',
    status: 'makeup',
    note: '',
  });
  const time = { start: '2026-03-20T15:00:00Z', end: '2026-03-20T16:00:00Z', price: 0, cancel_hours: 1 };
  const slot = { name: 'Nauka pływania', instructor_id: natalia, room_id: 'water', ...time };
  const { id: slot_id } = (await owner('/appointments/slots', slot)).answer;
  const order = { participant_id: 'olek', slot_id, version: 1, request_key: 'olek' };
  const { id } = (await parent('/appointments/book', order)).answer;

  await limit('reception', { branch_ids: ['pool'] });
  const { participants } = (await reception('/bootstrap')).answer;
  expect(participants.map(({ name }: { name: string }) => name)).toEqual(['ala', 'olek']);
  // Being in sight is not enough: the branch can also act on the booking of its visitor.
  expect((await reception(`/appointments/${id}/cancel`, { version: 1 })).status).toBe(200);
});

test('a limited person hears only of what she may see', async () => {
  const { addClass, iga, limit, owner, parent, otherInstructor, reception } = await club();
  addClass('dance class', '2026-03-12', '17:00');
  addClass('chess class', '2026-03-12', '17:00', { group_id: 'chess', room_id: 'closet', instructor_id: iga });
  // Two limits at once: the scope hides what concerns dance, and the closed staff area hides what
  // concerns staffing, even in chess.
  await limit('reception', { group_ids: ['chess'], deny_read: ['staff'] });
  const report = (participant_id: string, occurrence_id: string) =>
    parent('/absences', { participant_id, occurrence_id, reason: 'Wyjazd' });
  const wish = { kind: 'add', participant_id: 'ala', email: 'ciocia@przyklad.test', request_key: 'wish' };
  const answers = [
    await report('ala', 'dance class'),
    await report('olek', 'chess class'),
    await parent('/family-safety/guardian-requests', wish),
    await otherInstructor('/staffing/requests', { occurrence_id: 'chess class', expected_version: 1, reason: 'Urlop' }),
  ];
  // All four reports have to succeed first, or a missing notification would prove nothing.
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200]);
  expect((await owner('/notifications')).answer.items).toHaveLength(4);
  // Of the four only Olek's absence is left. Ala's absence and the guardian request lie outside
  // chess, and the request about the chess class belongs to staff.
  expect((await reception('/notifications')).answer.items).toMatchObject([
    { title: 'Zgłoszona nieobecność', body: expect.stringContaining('olek') },
  ]);
});

test('appointments and offered seats are listed and answered in their own branch', async () => {
  const { world, natalia, limit, owner, parent, reception } = await club();
  const time = { start: '2026-03-20T15:00:00Z', end: '2026-03-20T16:00:00Z', price: 0, cancel_hours: 1 };
  const slot = { name: 'Lekcja solo', instructor_id: natalia, room_id: 'hall', ...time };
  const { id: slot_id } = (await owner('/appointments/slots', slot)).answer;
  const booking = { participant_id: 'olek', slot_id, version: 1, request_key: 'olek' };
  const { id } = (await parent('/appointments/book', booking)).answer;
  offerSeats(world, 'dance');
  const offer = (await owner('/seat-offers')).answer.items[0];
  // Lists are read before anything is sent, so the counts show the state before the three changes.
  // The new slot ends at 15:00, just when the first one starts, so the two do not overlap.
  const attempt = async () => {
    const { appointments } = (await reception('/bootstrap')).answer;
    const listed = [appointments.slots, appointments.bookings, (await reception('/seat-offers')).answer.items];
    // None of these names a record that enforceReach looks up, so the refusals have to come from
    // further on.
    const answers = [
      await reception('/appointments/slots', { ...slot, start: '2026-03-20T14:00:00Z', end: time.start }),
      await reception(`/appointments/${id}/cancel`, { version: 1 }),
      await reception(`/seat-offers/${offer.id}/decline`, { version: offer.version }),
    ];
    return [listed.map(({ length }) => length), answers.map(({ status }) => status)];
  };
  await limit('reception', { branch_ids: ['pool'] });
  // Refused requests change nothing, so the same versions can be sent again in the second round.
  expect(await attempt()).toEqual([
    [0, 0, 0],
    [403, 403, 403],
  ]);
  // The hall is in this branch, so the same three lists and answers now open up.
  await limit('reception', { branch_ids: ['centre'], expected_version: 1 });
  expect(await attempt()).toEqual([
    [1, 1, 1],
    [200, 200, 200],
  ]);
});

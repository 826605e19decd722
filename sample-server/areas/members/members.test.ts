/*
 * Checks how access to an organization is given, changed and taken away, and what that does to
 * sessions, classes, lessons, limits and messages. The tests send requests as signed-in people and
 * then read either the answers or the world behind them. Most of them start from clubWithFather,
 * whose helpers invite, join and remove people in one shared world. The order of requests matters,
 * since an invitation or a session made before a change is often what is tested after it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { createApp } from '../../app';
import { Copies } from '../../copies';
import { accountOf, makeAccount, secondOrganization } from '../../seed/accounts';
import { seedId } from '../../seed/random';
import { aheadBy, smallClub } from '../../small-club';
import { browser, type Send, signIn } from '../../testing';
import { commonPassword } from '../account/paths';
import { noticesOf } from '../notifications/state';

afterEach(() => void vi.useRealTimers());

const consents = { terms: true, privacy: true, age_adult: true };

test('nobody changes the access of an owner, of the operator or their own', async () => {
  const admin = await signIn('admin');
  // The owner's role is not an invitable one and the admin is the caller, so both are protected
  // with 403. The platform account is not found among the members, hence 404.
  for (const [name, status] of [
    ['owner', 403],
    ['admin', 403],
    ['platform', 404],
  ] as const) {
    expect((await admin(`/members/${seedId('account', name)}/deactivate`, {})).status).toBe(status);
  }
  // The manager may be managed, so here it is the role that fails: owner is not in the list that
  // roleField accepts.
  expect((await admin(`/members/${seedId('account', 'manager')}/role`, { role: 'owner' })).status).toBe(422);
});

test('a new role ends the sessions, and without access nobody signs in', async () => {
  const app = createApp();
  // Both sign in to the same copy before the change, so that the receptionist holds a session
  // which the change can end.
  const [owner, before] = [await signIn('owner', app, 'one'), await signIn('reception', app, 'one')];
  const member = `/members/${seedId('account', 'reception')}`;
  await owner(`${member}/role`, { role: 'manager' });
  expect((await before('/me')).status).toBe(401);
  // Only a fresh session works, and it carries the new role.
  expect((await (await signIn('reception', app, 'one'))('/me')).answer.role).toBe('manager');
  await owner(`${member}/deactivate`, {});
  await expect(signIn('reception', app, 'one')).rejects.toThrow('nie ma już dostępu');
});

test('an existing account joins another organization with its password and second factor, once', async () => {
  const app = createApp();
  const owner = await signIn('owner', app, 'one');
  // Moves the owner to the second organization, so the invitation below leads there and not to the
  // first one.
  await owner('/auth/context', { tenant_id: seedId('organization', 2) });
  const { url } = (await owner('/members/invite', { email: 'mfa@przyklad.test', role: 'reception' })).answer;
  // Each attempt comes from a new browser with the same token, so nothing but the invitation
  // itself connects them.
  const accept = async (proof: object) =>
    (await browser(app, 'one')('/public/invite/accept', { token: url.split('token=')[1], ...consents, ...proof }))
      .answer.code;
  const existing_password = commonPassword();
  // The address already has an account, so a password for a new one proves nothing and the
  // existing one is asked for.
  expect(await accept({ password: 'a-new-long-password' })).toBe('EXISTING_IDENTITY');
  expect(await accept({ existing_password })).toBe('MFA_REQUIRED');
  // No code means success. The two refusals above have not used the invitation up.
  expect(await accept({ existing_password, otp: '123456' })).toBeUndefined();
  expect(await accept({ existing_password, otp: '123456' })).toBe('INVITATION_EXPIRED');
  // The owner comes first although the role is absent from the sorting list, and the second person
  // keeps the name of the existing account.
  expect((await owner('/members')).answer.items).toMatchObject([
    { role: 'owner' },
    { name: 'Bożena Kłos', role: 'reception' },
  ]);
});

/** The small club with a second guardian of Ala, and a way to invite and to join. */
async function clubWithFather() {
  const club = await smallClub();
  const { world, owner } = club;
  // Ala is the father's only child, so losing her leaves him with none in this organization.
  const father = { ...makeAccount('father', 'Tata', 'parent'), participant_ids: ['ala'] };
  world.accounts.push(father);
  // The app serves this very world, so signing in through it and reading world.data in a test
  // concern the same state.
  const app = createApp(new Copies(() => world));
  // A refused invitation has no url and gives undefined here instead of throwing.
  const invite = async (invitation: object): Promise<string> =>
    (await owner('/members/invite', invitation)).answer.url?.split('token=')[1];
  // The default proof suits people with a sample account; somebody new has to pass a name and a
  // password.
  const join = async (token: string, person: object = { existing_password: commonPassword() }) =>
    (await browser(app)('/public/invite/accept', { token, ...consents, ...person })).answer;
  const take = (id: string) => owner(`/members/${id}/deactivate`, {});
  return { ...club, app, father, invite, join, take };
}

test('who has lost access is nobody’s guardian here, and no older invitation leads back', async () => {
  const { world, addClass, owner, parent, father, app, invite, join, take } = await clubWithFather();
  addClass('today', '2026-03-10', '11:30');
  // Made while the father still has access, to be tried after he has lost it.
  const before = await invite({ email: father.email, role: 'parent', participant_id: 'ala' });
  const elsewhere = world.platform.worlds.get(secondOrganization.id)!;
  elsewhere.data.participants.push({ id: 'child elsewhere', version: 1, name: 'Ala' });
  // A child of another organization, which the removal here must not touch.
  father.participant_ids.push('child elsewhere');
  await take(father.id);
  expect(father.participant_ids).toEqual(['child elsewhere']);

  const { items } = (await owner('/family-safety/occurrences/today/roster')).answer;
  expect(items[0].guardians.map(({ name }: { name: string }) => name)).toEqual([accountOf(world, 'parent').name]);
  // The removal withdrew the open invitations to his address, so the old token is not found any
  // more.
  expect((await join(before)).code).toBe('INVITATION_EXPIRED');
  // This one names no child, so he gets in again but Ala does not come back with him.
  await join(await invite({ email: father.email, role: 'parent' }));
  const again: Send = await signIn('father', app);
  expect((await again('/bootstrap')).answer.participants).toEqual([]);
  // The other guardian keeps both children.
  expect((await parent('/bootstrap')).answer.participants).toHaveLength(2);
});

test('the coming classes of an instructor who has gone stand without one, the held ones keep the name', async () => {
  const { world, addClass, owner, natalia, iga, take } = await clubWithFather();
  // Held on 3 March and coming on 17 March lie on the two sides of the club's present day, which
  // is what separates them below.
  const held = addClass('held', '2026-03-03', '17:00');
  const coming = addClass('coming', '2026-03-17', '17:00');
  const other = addClass('other', '2026-03-18', '17:00', { group_id: 'chess', instructor_id: iga });
  await take(natalia);
  // The group loses its instructor along with the coming class, while the held one still points to
  // her.
  expect([held, coming, world.data.groups[0]].map((one) => one?.instructor_id)).toEqual([natalia, null, null]);

  const { staff, occurrences } = (await owner('/bootstrap')).answer;
  expect(staff.map(({ user_id }: { user_id: string }) => user_id)).toEqual([iga, null]);
  expect(occurrences[0]).toMatchObject({ id: 'held', instructor_name: 'natalia' });
  const wanted = { occurrence_id: 'other', expected_version: other.version, reason: 'Urlop' };
  const { id } = (await owner('/staffing/requests', wanted)).answer;
  expect((await owner(`/staffing/requests/${id}/candidates`)).answer.items).toEqual([]);
  // The version is read again here, after the staffing request, and not reused from the one above.
  const choice = { instructor_id: natalia, version: other.version };
  // Somebody who has gone cannot be given a coming class.
  expect((await owner('/resources/occurrences/other', choice, 'PATCH')).status).toBe(422);
  const topic = { instructor_id: natalia, topic: 'Obroty', version: held.version };
  // The held class may still be edited with her id in it, since she is the one who led it.
  expect((await owner('/resources/occurrences/held', topic, 'PATCH')).status).toBe(200);
  expect(noticesOf(world).filter(({ user_id }) => user_id === natalia)).toEqual([]);
});

test('the office hears once of each lesson that is booked with an instructor who has gone', async () => {
  const { world, owner, parent, natalia, take } = await clubWithFather();
  const book = async (day: string) => {
    // Each lesson takes one hour, and its day also serves as the request key, so the two bookings
    // are different requests.
    const time = { start: `${day}T10:00:00Z`, end: `${day}T11:00:00Z`, price: 0, cancel_hours: 1 };
    const slot = { name: 'Lekcja solo', instructor_id: natalia, room_id: 'hall', ...time };
    const { id: slot_id } = (await owner('/appointments/slots', slot)).answer;
    const order = { slot_id, version: 1, participant_id: 'ala', request_key: day };
    return (await parent('/appointments/book', order)).answer.id;
  };
  await book('2026-03-12');
  // A cancelled lesson needs no new instructor, so it must not appear among the tasks.
  await parent(`/appointments/${await book('2026-03-13')}/cancel`, { version: 1 });
  // She leaves the team with this change and the organization with the next. Two changes of role
  // must still give one task.
  await owner(`/members/${natalia}/role`, { role: 'parent' });
  await take(natalia);
  // The match covers the length of the list too, so a second task would fail it.
  expect(world.data.tasks).toMatchObject([
    { name: 'Zajęcia bez prowadzącego: ala', description: expect.stringContaining('Lekcja solo, 12 marca') },
  ]);
  // Neither slot is open for booking, not even that of the cancelled lesson.
  expect(world.data.appointments.slots.map(({ available }) => available)).toEqual([false, false]);
});

test('a role taken and given back brings neither the classes nor more rights than before', async () => {
  const { world, app, owner, natalia } = await clubWithFather();
  const { id } = accountOf(world, 'reception');
  const lists = { deny_read: ['finance'], deny_write: [], branch_ids: [], group_ids: [] };
  await owner(`/permissions/${id}`, { ...lists, expected_version: 0 });
  // Both steps keep some role, so setRole does not delete the limits; only losing the role or
  // becoming an owner does that.
  for (const role of ['parent', 'reception']) await owner(`/members/${id}/role`, { role });
  expect((await (await signIn('reception', app))('/me')).answer.access_policy).toMatchObject(lists);
  for (const role of ['parent', 'instructor']) await owner(`/members/${natalia}/role`, { role });
  // Being an instructor again does not return the group to her.
  expect(world.data.groups[0]?.instructor_id).toBeNull();
  // joinStaff finds the card that already has her id and adds no other.
  expect(world.data.staff.filter(({ user_id }) => user_id === natalia)).toHaveLength(1);
});

// The first card differs from the invited address in a capital letter and a trailing space, and
// its name does not match. The second has no address, and its name differs in order and capitals.
test.each([
  ['address', { name: 'Ola', email: 'Ola@zuraw.test ' }],
  ['name, where it has no address', { name: 'LIS Aleksandra' }],
])('an instructor takes over the card that waits under the same %s', async (_, card) => {
  const { world, invite, join } = await clubWithFather();
  const { staff } = world.data;
  staff.push({ id: 'card', version: 1, role: 'Trenerka', hourly_rate: 9000, ...card });
  const person = { name: 'Aleksandra Lis', password: 'dlugie-haslo-oli' };
  await join(await invite({ email: 'ola@zuraw.test', role: 'instructor' }), person);
  // Two instructors and the waiting card make three, so joining has added none.
  expect(staff).toHaveLength(3);
  // Taking the card over raises its version from 1 to 2 and keeps its pay, its name and, if it has
  // one, its address as written.
  expect(staff[2]).toMatchObject({ ...card, hourly_rate: 9000, version: 2, user_id: expect.any(String) });
});

test('an invitation is worth what its author is now', async () => {
  const { owner, app, join } = await clubWithFather();
  const admin = await signIn('admin', app);
  const invite = async (email: string) =>
    (await admin('/members/invite', { email, role: 'admin' })).answer.url.split('token=')[1];
  const person = { name: 'Łukasz', password: 'dlugie-haslo-lukasza' };
  // Both are made while the author is an admin; only the moment of acceptance differs.
  const [first, second] = [await invite('pierwszy@zuraw.test'), await invite('drugi@zuraw.test')];
  expect((await join(first, person)).code).toBeUndefined();
  await owner(`/members/${seedId('account', 'admin')}/role`, { role: 'reception' });
  // The token still exists, but its author no longer holds a role that may invite.
  expect((await join(second, person)).code).toBe('INVITATION_EXPIRED');
});

test('whoever comes back does not read what was said before', async () => {
  const { owner, app, father, invite, join, take } = await clubWithFather();
  // Sends the same words in two ways, as a personal message and as a published announcement, so
  // that both are checked for what was said earlier.
  const say = async (body: string) => {
    await owner('/message-center/send', { subject: 'Ala', body, recipient_id: father.id });
    const audience = { scope: 'groups', group_ids: ['dance'], roles: ['parents'] };
    await owner('/announcements', { title: 'Pokaz', body, audience, mode: 'publish' });
  };
  await say('Dawniej');
  await take(father.id);
  // The clock moves on so that the return is later than the first messages, and again below so
  // that the new ones are later than the return.
  aheadBy(1);
  await join(await invite({ email: father.email, role: 'parent', participant_id: 'ala' }));
  aheadBy(1);
  await say('Teraz');
  const again = await signIn('father', app);
  const paths = ['/message-center?box=all', '/announcements/feed', '/notifications', '/message-center/unread-count'];
  const [threads, feed, notices, { unread }] = await Promise.all(paths.map(async (path) => (await again(path)).answer));
  // Only the later round counts: one thread, one announcement, a notice for each of them and one
  // unread message.
  expect([threads.threads.length, feed.items.length, notices.items.length, unread]).toEqual([1, 1, 2, 1]);
  const { items } = (await again(`/message-center/${threads.threads[0].id}`)).answer;
  // The thread itself must also leave out the earlier message.
  expect(items).toMatchObject([{ body: 'Teraz' }]);
});

test('whoever comes to administer the organization sets up a second factor first', async () => {
  const { owner, app, invite, join, father, take } = await clubWithFather();
  const isAsked = async (name: string) => (await (await signIn(name, app))('/me')).answer.mfa_enrollment_required;
  await owner(`/members/${seedId('account', 'manager')}/role`, { role: 'admin' });
  expect(await isAsked('manager')).toBe(true);
  // Whoever was given that role by mistake is let in as before.
  await owner(`/members/${seedId('account', 'manager')}/role`, { role: 'parent' });
  expect(await isAsked('manager')).toBe(false);
  await take(father.id);
  // He returns with an existing account, so the demand has to come from setRole and not from
  // addAccount.
  await join(await invite({ email: father.email, role: 'admin' }));
  expect(await isAsked('father')).toBe(true);
});

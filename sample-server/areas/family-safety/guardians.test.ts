/*
 * Plays one family's quarrel through the sample server's own routes and checks who guards the
 * child afterwards and which codes, invitations and requests still work. Each test calls `apart`
 * for a new world and app, then takes the senders and helpers it needs from the result. Requests
 * go through the app, while the helpers read ids and versions straight from the world handed to
 * it. That works because both sides look at the same records, and it spares the tests from parsing
 * ids out of answers. Order matters in most scenarios: a code or invitation is made first, then
 * the event that should end it, and last the attempt to use it.
 */
import { randomUUID } from 'node:crypto';
import { expect, test } from 'vitest';
import { createApp } from '../../app';
import { Copies } from '../../copies';
import { accountOf, emailOf, makeAccount } from '../../seed/accounts';
import { smallClub } from '../../small-club';
import { browser, type Send, signIn } from '../../testing';
import { commonPassword } from '../account/paths';
import { guardianRequestsOf, pickupPersonsOf } from './state';

/**
 * Goes along with the token whenever a test accepts an invitation.
 */
const signup = { terms: true, privacy: true, age_adult: true };

/** Ala's class has just ended. Her parents live apart, and her mother has named a grandmother to collect her. */
async function apart() {
  const club = await smallClub();
  const { world, parent: mother, owner, instructor } = club;
  const father = makeAccount('father', 'Tata', 'parent');
  // He becomes a guardian by direct assignment, not by a request, so he starts with no
  // notifications. A later test counts on that empty list.
  father.participant_ids = ['ala'];
  // The partner has a parent's account but no child, so a request to add this person is pending at
  // once and needs no invitation first.
  world.accounts.push(father, makeAccount('partner', 'Partnerka', 'parent'));
  // Handovers are accepted from one hour before the start until eight hours after the end, so this
  // class has to lie near the time at which the tests run.
  club.addClass('class', '2026-03-10', '11:00');
  const app = createApp(new Copies(() => world));

  const addPerson = async (who: Send, name: string) =>
    (
      await who('/family-safety/pickup-persons', {
        participant_id: 'ala',
        name,
        relation: 'bliska osoba',
        phone: '600 000 901',
        note: '',
      })
    ).answer;
  /** Changes a person as they stand now. */
  const changePerson = (who: Send, id: string, values: object) => {
    // The version is looked up at the moment of the call, so a test can change the same person
    // repeatedly without tracking versions.
    const person = pickupPersonsOf(world).find((one) => one.id === id);
    return who(`/family-safety/pickup-persons/${id}`, { expected_version: person?.version, ...values }, 'PATCH');
  };
  // The new key makes every call a separate request. With a fixed key, a second call could count
  // as a repeat of the first.
  const issue = async (who: Send, person_id: string): Promise<string> =>
    (await who('/family-safety/pickup-codes', { person_id, request_key: randomUUID() })).answer.code;
  // Gives back the answer whether it succeeded or not: a recorded entry has `person_name`, a
  // refusal has `code`.
  const handOver = async (code: string) => {
    const entry = { occurrence_id: 'class', participant_id: 'ala', request_key: randomUUID(), method: 'code', code };
    return (await instructor('/family-safety/handovers', entry)).answer;
  };

  /** Files a request and gives its id. */
  const ask = async (who: Send, wish: object): Promise<string> => {
    // The wish is spread after these defaults, so a test can replace the empty reason with its
    // own.
    const common = { participant_id: 'ala', reason: '', request_key: randomUUID() };
    const { status } = await who('/family-safety/guardian-requests', { ...common, ...wish });
    // Stops a scenario whose request was refused; otherwise the next line could return the id of
    // an older request.
    expect(status).toBe(200);
    // New requests are put at the front of the list, so index 0 is the one just filed.
    return guardianRequestsOf(world)[0]?.id ?? '';
  };
  const request = (id: string) => guardianRequestsOf(world).find((one) => one.id === id);
  const answer = (who: Send, id: string, action: 'cancel' | 'dispute' | 'review', values: object = {}) =>
    who(`/family-safety/guardian-requests/${id}/${action}`, { expected_version: request(id)?.version, ...values });
  // The note and `verified` meet what the review route demands: a note of at least three
  // characters and, for an approval, a confirmed identity.
  const review = (who: Send, id: string, decision = 'approve') =>
    answer(who, id, 'review', { decision, note: 'Sprawdzone', verified: true });
  const remove = (name: string) => ({ kind: 'remove', target_user_id: accountOf(world, name).id });
  // The mother asks and the owner approves. Since she is not the target, nothing happens before
  // the approval.
  const removeFather = async () => expect((await review(owner, await ask(mother, remove('father')))).status).toBe(200);
  /** What the office's link asks of somebody who has an account. */
  const invite = async (name: string) => {
    // The result is a function, so a test can send the invitation now, let something happen, and
    // try to accept it later.
    const { url } = (await owner('/members/invite', { email: emailOf(name), role: 'parent', participant_id: 'ala' }))
      .answer;
    const token = url.split('token=')[1];
    return () => browser(app)('/public/invite/accept', { token, ...signup, existing_password: commonPassword() });
  };
  // The grandmother is added by the mother, so the father's departure leaves her on the list
  // unless he has edited her in the meantime.
  return {
    ...club,
    mother,
    father: await signIn('father', app),
    grandmother: await addPerson(mother, 'Krystyna'),
    addPerson,
    changePerson,
    issue,
    handOver,
    ask,
    answer,
    review,
    remove,
    removeFather,
    invite,
    request,
    guards: (name: string) => accountOf(world, name).participant_ids.includes('ala'),
  };
}

type Apart = Awaited<ReturnType<typeof apart>>;

test('a new code leaves the one that the same person has', async () => {
  const { mother, issue, handOver, grandmother } = await apart();
  const first = await issue(mother, grandmother.id);
  await issue(mother, grandmother.id);
  expect((await handOver(first)).person_name).toBe('Krystyna');
});

// Each row is a way for the father to stop being a guardian. The shared body below then expects
// the same outcome for all of them.
test.each<[string, (family: Apart) => Promise<unknown>]>([
  ['a removal', ({ removeFather }) => removeFather()],
  ['a resignation', ({ ask, father, remove }) => ask(father, remove('father'))],
  [
    'a resignation after a dispute that was taken back',
    async ({ ask, answer, father, remove }) => {
      // The cancelled dispute would still mark a new request of his as disputed, but a resignation
      // is exempt, so the next line takes effect without a review.
      await answer(father, await ask(father, { ...remove('parent'), custody_dispute: true }), 'cancel');
      await ask(father, remove('father'));
    },
  ],
])('%s ends all codes of the child, and the other guardian is told', async (_, end) => {
  const family = await apart();
  // The code is for a person whom the mother named. It must end all the same, because the father
  // has seen it.
  const code = await family.issue(family.father, family.grandmother.id);
  await end(family);
  expect(family.guards('father')).toBe(false);
  expect((await family.handOver(code)).code).toBe('CODE_INVALID');
  // The father gets no such message, since his link to the child is cut before the guardians are
  // told.
  const told = async (who: Send) =>
    JSON.stringify((await who('/notifications')).answer).includes('Kody odbioru wygasły');
  expect([await told(family.mother), await told(family.father)]).toEqual([true, false]);
  // The array must match in length too: the grandmother is still the one person listed, and
  // active.
  expect(pickupPersonsOf(family.world)).toMatchObject([{ name: 'Krystyna', active: true }]);
});

test('a guardian whose removal is asked for is told of the request and of its decision', async () => {
  const { father, removeFather } = await apart();
  const heard = async () => (await father('/notifications')).answer.items.map(({ title }: { title: string }) => title);
  expect(await heard()).toEqual([]);
  await removeFather();
  // The newest comes first. The approval reaches him although he is no longer a guardian by then,
  // because the route notes the guardians before it decides.
  expect(await heard()).toEqual(['Wniosek zatwierdzony', 'Wniosek o usunięcie opiekuna']);
});

test('whoever edits a person vouches for them', async () => {
  const { world, father, grandmother, changePerson, removeFather } = await apart();
  const friend = { name: 'Kolega', relation: 'babcia', phone: '600 000 902', note: '' };
  // The mother added this person, but the father's edit makes him the one who vouches, so his
  // removal withdraws her entry.
  await changePerson(father, grandmother.id, friend);
  await removeFather();
  expect(pickupPersonsOf(world)).toMatchObject([{ name: 'Kolega', active: false }]);
});

test('a removal ends what the person has asked for, and the invitations to the child', async () => {
  const { ask, father, invite, removeFather, review, owner } = await apart();
  const wish = await ask(father, { kind: 'add', email: emailOf('partner') });
  // An invitation for somebody who is already a guardian: left open, it would lead him back to the
  // child after the removal.
  const again = await invite('father');
  await removeFather();
  expect((await review(owner, wish)).answer.code).toBe('REQUEST_CLOSED');
  expect((await again()).answer.code).toBe('INVITATION_EXPIRED');
});

// Four ways to end the father's request to add the partner. In the third the request is never
// touched directly: his removal cancels what he had asked for.
test.each<[string, (family: Apart, wish: string) => Promise<unknown>]>([
  ['is disputed', ({ answer, mother }, wish) => answer(mother, wish, 'dispute')],
  ['is rejected', ({ review, reception }, wish) => review(reception, wish, 'reject')],
  ['is of somebody who was removed', ({ removeFather }) => removeFather()],
  ['is taken back', ({ answer, father }, wish) => answer(father, wish, 'cancel')],
])('an invitation leads nobody to the child once the request for it %s', async (_, end) => {
  const family = await apart();
  const wish = await family.ask(family.father, { kind: 'add', email: emailOf('partner') });
  const accept = await family.invite('partner');
  await end(family, wish);
  expect((await accept()).answer.code).toBe('INVITATION_EXPIRED');
  expect(family.guards('partner')).toBe(false);
});

test('an invitation outlasts one request while another guardian asks for the same person', async () => {
  const { ask, mother, father, invite, removeFather, guards } = await apart();
  // The check for duplicates compares the requester as well, so both guardians may ask for the
  // same person.
  for (const who of [mother, father]) await ask(who, { kind: 'add', email: emailOf('partner') });
  const accept = await invite('partner');
  // This cancels the father's request, but the mother's open one names the same address and keeps
  // the invitation alive.
  await removeFather();
  expect((await accept()).status).toBe(200);
  expect(guards('partner')).toBe(true);
});

test('while one request is disputed, all of the child’s are for managers', async () => {
  const { ask, answer, mother, father, remove, review, reception, owner, guards } = await apart();
  await answer(father, await ask(mother, remove('father')), 'dispute');
  // Filed after the dispute and without a flag of its own, yet it becomes disputed on filing
  // because an open request of the child already is.
  const wish = await ask(father, { kind: 'add', email: emailOf('partner') });
  for (const decision of ['approve', 'reject']) expect((await review(reception, wish, decision)).status).toBe(403);
  expect((await review(owner, wish)).status).toBe(200);
  expect(guards('partner')).toBe(true);
});

test('a dispute is not shaken off by taking the request back, whether another waits or is filed anew', async () => {
  const { ask, answer, mother, father, review, reception } = await apart();
  const wish = { kind: 'add', email: emailOf('partner') };
  const first = await ask(father, wish);
  // Another address is needed, as a second open request by him for the same one would be refused.
  const other = await ask(father, { ...wish, email: emailOf('mfa') });
  await answer(mother, first, 'dispute');
  await answer(father, first, 'cancel');
  expect((await review(reception, other)).status).toBe(403);
  await answer(father, other, 'cancel');
  // No open dispute is left here. The new request is still disputed because the father's latest
  // disputed one ended as cancelled, not decided.
  expect((await review(reception, await ask(father, wish))).status).toBe(403);
});

test('a request follows the person whom it names: without an account, with one, and as a guardian', async () => {
  const { world, ask, mother, invite, request, father } = await apart();
  // Not yet in the world: the account is pushed later, to show the request's status change without
  // anybody touching the request.
  const joining = makeAccount('uncle', 'Wujek', 'parent');
  const wish = await ask(mother, { kind: 'add', email: joining.email });
  const seen = async () => (await mother('/family-safety/overview')).answer.children[0].requests[0];
  expect(await seen()).toMatchObject({ status: 'needs_invite', target_name: null });
  world.accounts.push(joining);
  expect(await seen()).toMatchObject({ status: 'pending', target_name: 'Wujek' });
  const accept = await invite('uncle');
  expect((await accept()).status).toBe(200);
  expect(await seen()).toMatchObject({ status: 'approved', target_name: 'Wujek' });
  expect(request(wish)).toMatchObject({ status: 'approved' });
  const { items } = (await father('/family-safety/participants/ala/history')).answer;
  // The history names the uncle as the actor, since he completed the step by accepting the
  // invitation.
  expect(items[0]).toMatchObject({ event: 'guardian_added', actor_name: 'Wujek' });
});

test('the reason is for its author and the office', async () => {
  const { ask, mother, father, reception, remove } = await apart();
  const reason = 'Mieszkamy teraz u siostry';
  await ask(mother, { ...remove('father'), reason });
  // Searches the whole overview as text, so the reason would be noticed in any field, not just in
  // its own.
  const readBy = async (who: Send) => JSON.stringify((await who('/family-safety/overview')).answer).includes(reason);
  expect([await readBy(mother), await readBy(reception), await readBy(father)]).toEqual([true, true, false]);
});

/*
 * Tests the rules for collecting a child, for changing guardians and for media consents through
 * the same requests that the panel sends. Most pickup tests start from door, which prepares an
 * ended class and a person allowed to collect. Several tests repeat a request with the same key or
 * an old version to see what a retry does. The order of steps inside a test matters, because each
 * one builds on the state left by the one before.
 */
import { randomUUID } from 'node:crypto';
import { expect, test } from 'vitest';
import { hours, minutes } from '../../clock';
import { accountOf, makeAccount } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { guardianRequestsOf, pickupPersonsOf } from './state';

const grandmother = { participant_id: 'ala', name: 'Krystyna', relation: 'babcia', phone: '600 000 901', note: '' };

/** Ala's class has just ended, and her grandmother may collect her. */
async function door() {
  const club = await smallClub();
  club.addClass('class', '2026-03-10', '11:00');
  const person = (await club.parent('/family-safety/pickup-persons', grandmother)).answer;
  // A new key each time, so that a second call asks for another code instead of repeating the
  // first request.
  const issue = async () =>
    (await club.parent('/family-safety/pickup-codes', { person_id: person.id, request_key: randomUUID() })).answer;
  // The proof is spread last, so a test can replace the class, the child or the random key, as
  // well as the sender.
  const handOver = async (proof: object, send = club.instructor) =>
    (
      await send('/family-safety/handovers', {
        occurrence_id: 'class',
        participant_id: 'ala',
        request_key: randomUUID(),
        ...proof,
      })
    ).answer;
  return { ...club, person, issue, handOver };
}

type Door = Awaited<ReturnType<typeof door>>;

test('a code is told once and works once, also after its entry is voided', async () => {
  const { parent, reception, issue, handOver, person } = await door();
  const { code } = await issue();
  // The exact list of keys proves that the overview does not repeat the code itself.
  expect(Object.keys((await parent('/family-safety/overview')).answer.children[0].pickup.codes[0])).toEqual([
    'id',
    'person_id',
    'status',
    'expires',
  ]);
  // Trying the code for another child fails but does not use it up: the next handover succeeds
  // with it.
  expect((await handOver({ method: 'code', code, participant_id: 'ewa' })).code).toBe('CODE_INVALID');
  const entry = await handOver({ method: 'code', code });
  expect(entry).toMatchObject({ person_name: 'Krystyna', person_relation: 'babcia' });
  expect((await handOver({ method: 'list', person_id: person.id })).code).toBe('ALREADY_HANDED_OVER');

  // Voiding lets the child be handed over again, but the spent code stays spent, so the second
  // handover goes by the list.
  await reception(`/family-safety/handovers/${entry.id}/void`, { reason: 'Pomyłka' });
  expect((await handOver({ method: 'code', code })).code).toBe('CODE_INVALID');
  expect((await handOver({ method: 'list', person_id: person.id })).person_name).toBe('Krystyna');
});

// Each row ends a valid code in its own way. The second row issues one more code for the same
// person and revokes that one, and the code checked afterwards is the first.
test.each<[string, (club: Door, codeId: string) => unknown]>([
  ['is revoked', ({ parent }, id) => parent(`/family-safety/pickup-codes/${id}/revoke`, {})],
  [
    'is revoked with another one of the same person',
    async ({ parent, issue }) => parent(`/family-safety/pickup-codes/${(await issue()).id}/revoke`, {}),
  ],
  ['is four hours old', () => aheadBy(hours(4))],
  [
    'loses its person',
    ({ parent, person }) =>
      parent(`/family-safety/pickup-persons/${person.id}`, { expected_version: 1, active: false }, 'PATCH'),
  ],
])('a code ends when it %s', async (_, end) => {
  const club = await door();
  const { id, code } = await club.issue();
  await end(club, id);
  expect((await club.handOver({ method: 'code', code })).code).toBe('CODE_INVALID');
});

test('five wrong codes block the right one for a quarter of an hour', async () => {
  const { issue, handOver } = await door();
  const { code } = await issue();
  // Five failures, sent one after another, are enough to start the block.
  for (let attempt = 0; attempt < 5; attempt++) await handOver({ method: 'code', code: 'wrong' });
  aheadBy(minutes(14));
  // Fourteen minutes later even the right code is refused. That attempt does not prolong the
  // block: one more minute makes fifteen, and the same code works.
  expect((await handOver({ method: 'code', code })).code).toBe('CODE_LOCKED');
  aheadBy(minutes(1));
  expect((await handOver({ method: 'code', code })).person_name).toBe('Krystyna');
});

test('a handover needs the own class and its window, and a key stands for one entry', async () => {
  const { handOver, person, otherInstructor, parent, addClass } = await door();
  // The fixed key replaces the random one from handOver, so the calls below count as repeats of
  // one request.
  const proof = { method: 'list', person_id: person.id, request_key: 'key' };
  addClass('evening', '2026-03-10', '13:01');
  expect((await handOver({ ...proof, occurrence_id: 'evening' })).code).toBe('OUTSIDE_WINDOW');
  // Neither an instructor of other classes nor the parent may record a handover here.
  for (const stranger of [otherInstructor, parent])
    expect((await handOver(proof, stranger)).code).toBe('POLICY_DENIED');
  const entry = await handOver(proof);
  // A true repeat gets the first entry back, not a complaint that the child has already left. With
  // another note under the same key it is a mismatch.
  expect(await handOver(proof)).toEqual(entry);
  expect((await handOver({ ...proof, note: 'Inna' })).code).toBe('IDEMPOTENCY_MISMATCH');
});

test('a sixth person is refused', async () => {
  const { parent } = await door();
  const statuses = [];
  // One person was already added by door, so the fifth addition in this loop is the sixth person.
  for (let added = 1; added < 6; added++)
    statuses.push((await parent('/family-safety/pickup-persons', grandmother)).status);
  expect(statuses).toEqual([200, 200, 200, 200, 409]);
});

test('the last guardian stays; a resignation beside another takes the own persons along', async () => {
  const { world, parent } = await door();
  const mother = accountOf(world, 'parent');
  const resign = { kind: 'remove', participant_id: 'ala', target_user_id: mother.id, request_key: 'key' };
  expect((await parent('/family-safety/guardian-requests', resign)).answer.code).toBe('LAST_GUARDIAN');
  // With a second guardian for the child, the request that was just refused can go through.
  world.accounts.push({ ...makeAccount('father', 'Tata', 'parent'), participant_ids: ['ala'] });
  await parent('/family-safety/guardian-requests', resign);
  // By now the parent has lost the child, yet the repeated key still gets a success and, as the
  // last check shows, no second request is stored.
  expect((await parent('/family-safety/guardian-requests', resign)).status).toBe(200);
  expect(mother.participant_ids).toEqual(['olek']);
  // This person was added by the parent who resigned, so the permission to collect ends too.
  expect(pickupPersonsOf(world)[0]?.active).toBe(false);
  expect(guardianRequestsOf(world)).toMatchObject([{ status: 'approved', auto_applied: true }]);
});

test('a disputed request is not for the reception, and nobody is added before joining', async () => {
  const { world, parent, reception, owner } = await smallClub();
  const father = makeAccount('father', 'Tata', 'parent');
  // The dispute flag is what shuts the reception out; the owner gets past that check below.
  const wish = { kind: 'add', participant_id: 'ala', email: father.email, custody_dispute: true, request_key: 'key' };
  await parent('/family-safety/guardian-requests', wish);
  const path = `/family-safety/guardian-requests/${guardianRequestsOf(world)[0]?.id}/review`;
  const approval = { expected_version: 1, decision: 'approve', note: 'Sprawdzone', verified: true };
  expect((await reception(path, approval)).status).toBe(403);
  // The address has no account yet. The refusal leaves the version alone, so the same approval
  // passes once the account exists.
  expect((await owner(path, approval)).answer.code).toBe('NEEDS_INVITE');
  world.accounts.push(father);
  await owner(path, approval);
  expect(father.participant_ids).toEqual(['ala']);
  // The approval raised the version, so sending it again is a conflict.
  expect((await owner(path, approval)).answer.code).toBe('VERSION_CONFLICT');
});

test('only a change of consents makes a version', async () => {
  const { parent } = await smallClub();
  const path = '/family-safety/media-consents/ala';
  const save = async (decision: object) => (await parent(path, decision, 'PUT')).answer;
  // Nothing is granted, yet this is a change, because no decision was recorded before.
  expect(await save({ expected_version: 0 })).toEqual({ changed: true });
  // The same decision again leaves the version at 1, which is why the save after the conflict
  // still expects 1.
  expect(await save({ expected_version: 1 })).toEqual({ changed: false });
  expect((await save({ expected_version: 0, photos_public: true })).code).toBe('VERSION_CONFLICT');
  await save({ expected_version: 1, photos_public: true });
  // The newest comes first, and the save that changed nothing has no entry.
  expect((await parent(path)).answer.history).toMatchObject([
    { version: 2, granted: ['photos_public'] },
    { version: 1, granted: [] },
  ]);
});

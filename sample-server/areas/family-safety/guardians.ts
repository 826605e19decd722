/*
 * Handles requests to add or remove a child's guardians, from filing through dispute, cancellation
 * and review to the change itself. A route checks the caller and the request's version, then
 * `fileRequest`, `drop`, `flagDispute` or `decide` changes the stored records. Approvals and
 * undisputed resignations meet in `grant`, which calls `beginGuardianship` or `endGuardianship`.
 * Those two also settle other open requests that the change has answered. The shared state is the
 * world's request list, newest first, and each account's `participant_ids`, which says whom a
 * person guards. Invitations, pickup persons and codes follow from these, so the order of steps
 * inside the functions matters.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Participant } from '../../../src/core/records';
import { isManager, staffRoles } from '../../../src/core/session/roles';
import type { GuardianRequest } from '../../../src/panel/families/family-safety/records';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue } from '../../http';
import { guardians, participantOf } from '../../people';
import { find, once, textField } from '../../records';
import type { Account, World } from '../../world';
import { membersOf } from '../members/people';
import { withdrawInvitations } from '../members/state';
import { officeOf } from '../notifications/notify';
import { ownChild, tell, tellGuardians } from './access';
import { activePersons, revokeCodes, usableCodes, withdrawPerson } from './pickup';
import { type Actor, guardianRequestsOf, historyOf, ofChild, type StoredRequest, timeOf } from './state';

/**
 * Checked when a request to add is filed and again when it is approved: a child with three
 * guardians can get a fourth, one with four is refused.
 */
export const mostGuardians = 4;

/**
 * `fileRequest` stores `pending`; `needs_invite` is worked out by `asItStands` on reading. Both
 * count as waiting for a decision.
 */
const isOpen = ({ status }: StoredRequest) => status === 'pending' || status === 'needs_invite';

/**
 * The filter yields a new array, so callers may close requests while they loop over it.
 */
const openRequests = (world: World, childId: string) => ofChild(guardianRequestsOf(world), childId).filter(isOpen);

/**
 * The role counts as well as the address: somebody with another role under this address is treated
 * as having no guardian's account.
 */
const parentWith = (world: World, address: unknown) =>
  membersOf(world).find(({ account, role }) => account.email === address && role === 'parent')?.account;

/** Whose address a request names is known as soon as that person has a guardian's account. */
export function asItStands(world: World, request: StoredRequest): StoredRequest {
  if (request.kind === 'remove') return request;
  const target = parentWith(world, request.target_email);
  // Only an open request can turn into `needs_invite`. A cancelled one stays cancelled, whether or
  // not the account exists.
  const status = isOpen(request) && !target ? 'needs_invite' : request.status;
  // A copy, so the stored request keeps its `pending` status and needs no update when the person
  // joins.
  return { ...request, status, target_name: target?.name ?? null };
}

type Person = Pick<Account, 'id' | 'email'>;

/**
 * A request to remove names a user id and one to add names an address, so one match is enough.
 */
const isAbout = ({ target_user_id, target_email }: StoredRequest, { id, email }: Person) =>
  target_user_id === id || target_email === email;

/** The office's note is not for the family, and the reason is for nobody there but its author. */
export function forFamily({ review_note: _, reason, ...request }: StoredRequest, user: Person): GuardianRequest {
  const requester_is_me = request.requester_id === user.id;
  return { ...request, requester_is_me, target_is_me: isAbout(request, user), reason: requester_is_me ? reason : null };
}

/**
 * The part of a request that its author decides; `fileRequest` adds the rest.
 */
type Wish = Pick<StoredRequest, 'kind' | 'target_email' | 'target_user_id' | 'reason' | 'custody_dispute'>;

/** Refuses a change that the child's present guardians rule out. */
function checkPossible(world: World, childId: string, { kind, target_email, target_user_id }: Wish) {
  const present = guardians(world, [childId]);
  if (kind === 'remove') {
    if (!present.includes(target_user_id ?? '')) refuse(409, 'NOT_GUARDIAN', 'Ta osoba nie jest opiekunem dziecka.');
    // Holds for resignations too, because `fileRequest` runs this check before it applies
    // anything. A child is thus never left without a guardian by a request.
    if (present.length === 1) refuse(409, 'LAST_GUARDIAN', 'Ostatniego opiekuna nie można usunąć.');
    return;
  }
  if (present.includes(parentWith(world, target_email)?.id ?? '')) {
    refuse(409, 'ALREADY_GUARDIAN', 'Ta osoba jest już opiekunem dziecka.');
  }
  if (present.length >= mostGuardians)
    refuse(409, 'GUARDIAN_LIMIT', 'Dziecko ma już największą możliwą liczbę opiekunów.');
}

/** Whoever else has asked for what has just happened waits for nothing more. */
function fulfil(world: World, childId: string, kind: StoredRequest['kind'], account: Account) {
  for (const request of openRequests(world, childId)) {
    if (request.kind === kind && isAbout(request, account)) change(request, { status: 'approved' });
  }
}

/** Somebody looks after the child from now on. */
export function beginGuardianship(world: World, childId: string, account: Account, actor: Actor): void {
  // An accepted invitation or a second approval may concern somebody who is already a guardian;
  // the id must not be listed twice.
  if (!account.participant_ids.includes(childId)) account.participant_ids.push(childId);
  fulfil(world, childId, 'add', account);
  historyOf(world, childId, actor)('guardian', 'guardian_added');
}

/** Takes a child from a guardian, with all by which this person or somebody of theirs could still come to the child. */
export function endGuardianship(world: World, childId: string, account: Account, actor: Actor): void {
  // Comes first, so that the message below goes to the guardians who remain and not to the one who
  // leaves.
  account.participant_ids = account.participant_ids.filter((id) => id !== childId);
  const persons = activePersons(world, childId).filter(({ added_by }) => added_by === account.id);
  // Both are looked up before anything is withdrawn. Afterwards there would be no codes left to
  // find, and the others would not hear that theirs had ended.
  if (persons.length || usableCodes(world, childId).length) {
    const { name } = find(world.data.participants, childId);
    tellGuardians(world, childId, 'Kody odbioru wygasły. Sprawdź osoby upoważnione.', name);
  }
  for (const person of persons) withdrawPerson(world, person, actor);
  // Any of them may be in this person's hands.
  revokeCodes(world, childId);
  withdrawInvitations(world, account.email, childId);
  // Runs before `fulfil`, so an open request by the departing person ends as cancelled, even if it
  // asked for this very removal.
  for (const request of openRequests(world, childId)) {
    if (request.requester_id === account.id) drop(world, request, 'cancelled', actor);
  }
  fulfil(world, childId, 'remove', account);
  // The number lets the history show how many pickup persons lost their authorisation with this
  // guardian.
  historyOf(world, childId, actor)('guardian', 'guardian_removed', { deactivated_persons: persons.length });
}

/** Ends a request that is not granted, with the office's invitation for it, unless another guardian asks for the same. */
function drop(world: World, request: StoredRequest, status: 'rejected' | 'cancelled', actor: Actor) {
  const { target_email, participant_id } = request;
  // The status must change before the search below; otherwise this request would still be open,
  // find itself, and keep the invitation alive.
  change(request, { status });
  historyOf(world, participant_id, actor)('guardian', `request_${status}`);
  const isStillAsked = openRequests(world, participant_id).some((other) => other.target_email === target_email);
  if (target_email && !isStillAsked) withdrawInvitations(world, target_email, participant_id);
}

function grant(world: World, request: StoredRequest, event: string, actor: Actor) {
  const { kind, participant_id, target_email, target_user_id } = request;
  // The person may have joined since the request was filed.
  const target = kind === 'add' ? parentWith(world, target_email) : find(world.accounts, target_user_id);
  // Refused before anything is changed, so the request stays open and can be approved once the
  // person has joined.
  if (!target) refuse(409, 'NEEDS_INVITE', 'Ta osoba nie ma jeszcze konta opiekuna w organizacji.');
  // Must come before the change of guardianship. `endGuardianship` cancels all open requests of
  // the departing person, so a resignation still open at that point would end as cancelled instead
  // of approved.
  change(request, { status: 'approved' });
  historyOf(world, participant_id, actor)('guardian', event);
  (kind === 'add' ? beginGuardianship : endGuardianship)(world, participant_id, target, actor);
}

/** Whoever takes a disputed request back and asks anew is still in dispute, but may resign. */
function isDisputed(world: World, { participant_id, requester_id, target_user_id }: StoredRequest): boolean {
  const disputed = ofChild(guardianRequestsOf(world), participant_id).filter(({ custody_dispute }) => custody_dispute);
  // The request being filed is already in the list, so its own `custody_dispute` flag counts here
  // as well.
  if (disputed.some(isOpen)) return true;
  const isResignation = target_user_id === requester_id;
  // The list has the newest first, so this is the requester's latest disputed request. If it was
  // cancelled, the dispute goes on; if the office approved or rejected it, the matter is settled.
  return !isResignation && disputed.find((one) => one.requester_id === requester_id)?.status === 'cancelled';
}

/** A dispute is about the child: it holds for all that is open, even if the request where it began is taken back. */
function spreadDispute(world: World, childId: string) {
  for (const request of openRequests(world, childId)) {
    if (request.custody_dispute) continue;
    // The flag on every open request is what the review route reads to reserve the decision for
    // managers.
    change(request, { custody_dispute: true });
    // The office invited before it knew.
    if (request.target_email) withdrawInvitations(world, request.target_email, childId);
  }
}

/** A resignation takes effect at once, unless the child's guardians are in dispute. */
export function fileRequest(world: World, child: Participant, wish: Wish, actor: Actor): StoredRequest {
  // Checked before the request is stored, so a refused wish leaves no trace in the list or the
  // history.
  checkPossible(world, child.id, wish);
  // The requester is part of the comparison: two guardians may each have an open request for the
  // same person. Fields that a kind does not use are undefined on both sides and match.
  const isSame = ({ requester_id, target_email, target_user_id }: StoredRequest) =>
    requester_id === actor.id && target_email === wish.target_email && target_user_id === wish.target_user_id;
  if (openRequests(world, child.id).some(isSame))
    refuse(409, 'REQUEST_EXISTS', 'Taki wniosek już czeka na rozpatrzenie.');

  // The name of somebody to be added stays null here, since `asItStands` finds it by address on
  // each reading.
  const request: StoredRequest = {
    ...wish,
    id: randomUUID(),
    version: 1,
    status: 'pending',
    participant_id: child.id,
    participant_name: child.name,
    target_name: wish.kind === 'remove' ? find(world.accounts, wish.target_user_id).name : null,
    requester_id: actor.id,
    requester_name: actor.name,
    created_at: timeOf(actor),
  };
  // Stored at the front before the dispute is judged, because `isDisputed` relies on both the
  // request's presence and the order.
  guardianRequestsOf(world).unshift(request);
  historyOf(world, child.id, actor)('guardian', 'request_created', { kind: wish.kind });
  // A dispute takes precedence: even a resignation then waits for the office.
  if (isDisputed(world, request)) {
    spreadDispute(world, child.id);
  } else if (wish.target_user_id === actor.id) {
    // Set so that `receipt` can tell the resigning guardian that access has ended, rather than
    // that a decision will follow.
    request.auto_applied = true;
    grant(world, request, 'request_auto_approved', actor);
  }
  return request;
}

export function flagDispute(world: World, request: StoredRequest, actor: Actor): void {
  spreadDispute(world, request.participant_id);
  historyOf(world, request.participant_id, actor)('guardian', 'dispute_flagged');
}

export function decide(
  world: World,
  request: StoredRequest,
  status: 'approved' | 'rejected',
  note: string,
  actor: Actor,
) {
  if (status === 'approved') {
    // Checked again, as the guardians may have changed since filing. With three guardians and two
    // open requests to add, the first approval makes four and the second is refused.
    checkPossible(world, request.participant_id, request);
    grant(world, request, 'request_approved', actor);
  } else {
    drop(world, request, status, actor);
  }
  // Comes last, so that a refused approval leaves neither a note nor a reviewer on the request.
  Object.assign(request, { review_note: note, reviewed_by_name: actor.name });
}

function wishOf(sent: Record<string, unknown>): Wish {
  // Nothing but a literal `true` declares a dispute; the text "true" does not.
  const rest = { reason: textField(sent.reason, 'reason', 0, 1000), custody_dispute: sent.custody_dispute === true };
  // A missing id becomes the text "undefined", which matches no guardian, so `checkPossible`
  // refuses it.
  if (sent.kind === 'remove') return { ...rest, kind: 'remove', target_user_id: String(sent.target_user_id) };
  // Lower case matters because addresses are compared exactly with those of accounts and other
  // requests.
  const target_email = textField(sent.email, 'email', 3, 254).toLowerCase();
  if (!/^\S+@\S+\.\S+$/.test(target_email)) refuseValue('email', 'Podaj pełny adres e-mail.');
  return { ...rest, kind: 'add', target_email };
}

function receipt({ status, auto_applied }: StoredRequest): string {
  // Asked first: an applied resignation has the status `approved` and would otherwise get the
  // message that it awaits a decision.
  if (auto_applied) return 'Rezygnacja przyjęta. Nie masz już dostępu do danych dziecka.';
  return status === 'needs_invite'
    ? 'Wniosek zapisany. Ta osoba musi najpierw otrzymać zaproszenie od organizatora.'
    : 'Wniosek wysłany. Organizator zweryfikuje go i poinformuje o decyzji.';
}

function checkOpen(request: StoredRequest, version: unknown) {
  checkVersion(request, version);
  if (!isOpen(request)) refuse(409, 'REQUEST_CLOSED', 'Ten wniosek jest już zamknięty.');
}

/** The open request that the path names, of a child of the caller's. */
async function familyRequest(call: Call): Promise<StoredRequest> {
  const { expected_version } = await body(call);
  const request = find(guardianRequestsOf(call.get('world')), call.req.param('id'));
  // The test is whether the child is the caller's, not the request. Any guardian of the child may
  // therefore raise a dispute, while the cancel route also checks the author.
  ownChild(call, request.participant_id);
  checkOpen(request, expected_version);
  return request;
}

export function guardianPaths(api: Hono<Env>) {
  api.post('/family-safety/guardian-requests', async (call) => {
    const sent = await body(call);
    const { world, user } = call.var;
    // Filing and telling both happen inside the callback, so a repeat with the same key neither
    // files nor notifies twice.
    const message = once(call, sent.request_key, () => {
      const request = fileRequest(world, ownChild(call, sent.participant_id), wishOf(sent), user);
      const { participant_id, participant_name, target_user_id } = request;
      tell(world, officeOf(world, { area: 'participants', participant_id }), 'Wniosek opiekuna', participant_name);
      // Whoever resigns is not told of their own request. A request to add has no user id and
      // skips this as well.
      if (target_user_id && target_user_id !== user.id) {
        tell(world, [target_user_id], 'Wniosek o usunięcie opiekuna', participant_name);
      }
      return receipt(asItStands(world, request));
    });
    return call.json({ message });
  });

  api.post('/family-safety/guardian-requests/:id/cancel', async (call) => {
    const request = await familyRequest(call);
    const { world, user } = call.var;
    if (request.requester_id !== user.id)
      refuse(403, 'POLICY_DENIED', 'Wniosek może anulować tylko osoba, która go złożyła.');
    drop(world, request, 'cancelled', user);
    return call.json({});
  });

  api.post('/family-safety/guardian-requests/:id/dispute', async (call) => {
    flagDispute(call.get('world'), await familyRequest(call), call.get('user'));
    return call.json({});
  });

  api.post('/family-safety/guardian-requests/:id/review', async (call) => {
    const user = allow(call, ...staffRoles);
    const sent = await body(call);
    const world = call.get('world');
    const request = find(guardianRequestsOf(world), call.req.param('id'));
    participantOf(call, request.participant_id);
    checkOpen(request, sent.expected_version);
    // Applies to rejections as much as approvals, so other staff can't close a disputed request
    // either way.
    if (request.custody_dispute && !isManager(user.role)) {
      refuse(403, 'POLICY_DENIED', 'Sprawę sporną rozpatruje administrator lub kierownik.');
    }
    // Anything other than "approve" counts as a rejection.
    const approves = sent.decision === 'approve';
    if (approves && sent.verified !== true) refuseValue('verified', 'Potwierdź weryfikację tożsamości i uprawnień.');
    const { participant_id, participant_name } = request;
    // Whoever has just been removed is told as well.
    const before = guardians(world, [participant_id]);
    // The note is checked while the arguments are evaluated, so a note that is too short stops the
    // review before any change.
    decide(world, request, approves ? 'approved' : 'rejected', textField(sent.note, 'note', 3, 1000), user);
    const title = approves ? 'Wniosek zatwierdzony' : 'Wniosek odrzucony';
    // The first list holds a guardian who was just removed, the second one who was just added.
    tell(world, [...before, ...guardians(world, [participant_id])], title, participant_name);
    return call.json({});
  });
}

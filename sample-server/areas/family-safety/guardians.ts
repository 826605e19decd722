import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Participant } from '../../../src/core/records';
import { isManager, staffRoles } from '../../../src/core/session/roles';
import type { GuardianRequest } from '../../../src/panel/families/safety/records';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue } from '../../http';
import { guardians } from '../../people';
import { find, once, textField } from '../../records';
import type { World } from '../../world';
import { ownChild, tellGuardians } from './access';
import { activePersons, withdrawPerson } from './pickup';
import { type Actor, guardianRequestsOf, historyOf, ofChild, type StoredRequest, timeOf } from './state';

export const mostGuardians = 4;

const isOpen = ({ status }: StoredRequest) => status === 'pending' || status === 'needs_invite';

const parentWith = (world: World, address: unknown) =>
  world.accounts.find(
    ({ email, memberships }) =>
      email === address &&
      memberships?.some(({ tenant_id, role }) => tenant_id === world.organization.id && role === 'parent'),
  );

/** The office's note is not for the family. */
export function forFamily({ review_note: _, ...request }: StoredRequest, userId: string): GuardianRequest {
  return {
    ...request,
    requester_is_me: request.requester_id === userId,
    target_is_me: request.target_user_id === userId,
  };
}

type Wish = Pick<StoredRequest, 'kind' | 'target_email' | 'target_user_id' | 'reason' | 'custody_dispute'>;

/** Refuses a change that the child's present guardians rule out. */
function checkPossible(world: World, childId: string, { kind, target_email, target_user_id }: Wish) {
  const present = guardians(world, [childId]);
  if (kind === 'remove') {
    if (!present.includes(target_user_id ?? '')) refuse(409, 'NOT_GUARDIAN', 'Ta osoba nie jest opiekunem dziecka.');
    if (present.length === 1) refuse(409, 'LAST_GUARDIAN', 'Ostatniego opiekuna nie można usunąć.');
    return;
  }
  if (present.includes(parentWith(world, target_email)?.id ?? '')) {
    refuse(409, 'ALREADY_GUARDIAN', 'Ta osoba jest już opiekunem dziecka.');
  }
  if (present.length >= mostGuardians)
    refuse(409, 'GUARDIAN_LIMIT', 'Dziecko ma już największą możliwą liczbę opiekunów.');
}

function apply(world: World, request: StoredRequest, actor: Actor) {
  const childId = request.participant_id;
  const record = historyOf(world, childId, actor);
  const account = find(world.accounts, request.target_user_id);
  if (request.kind === 'add') {
    account.participant_ids.push(childId);
    record('guardian', 'guardian_added');
    return;
  }
  account.participant_ids = account.participant_ids.filter((id) => id !== childId);
  const persons = activePersons(world, childId).filter(({ added_by }) => added_by === account.id);
  for (const person of persons) withdrawPerson(world, person, actor);
  record('guardian', 'guardian_removed', { deactivated_persons: persons.length });
}

/** A resignation takes effect at once, unless the child's guardians are in dispute. */
export function fileRequest(world: World, child: Participant, wish: Wish, actor: Actor): StoredRequest {
  checkPossible(world, child.id, wish);
  const open = ofChild(guardianRequestsOf(world), child.id).filter(isOpen);
  const target = wish.kind === 'add' ? parentWith(world, wish.target_email) : find(world.accounts, wish.target_user_id);
  const isSame = (other: StoredRequest) =>
    other.requester_id === actor.id &&
    (target ? other.target_user_id === target.id : other.target_email === wish.target_email);
  if (open.some(isSame)) refuse(409, 'REQUEST_EXISTS', 'Taki wniosek już czeka na rozpatrzenie.');

  const request: StoredRequest = {
    ...wish,
    id: randomUUID(),
    version: 1,
    status: target ? 'pending' : 'needs_invite',
    participant_id: child.id,
    participant_name: child.name,
    target_user_id: target?.id,
    target_name: target?.name ?? null,
    requester_id: actor.id,
    requester_name: actor.name,
    created_at: timeOf(actor),
  };
  guardianRequestsOf(world).unshift(request);
  const record = historyOf(world, child.id, actor);
  record('guardian', 'request_created', { kind: wish.kind });
  if (target?.id === actor.id && ![request, ...open].some(({ custody_dispute }) => custody_dispute)) {
    change(request, { status: 'approved', auto_applied: true });
    record('guardian', 'request_auto_approved');
    apply(world, request, actor);
  }
  return request;
}

export function flagDispute(world: World, request: StoredRequest, actor: Actor): void {
  change(request, { custody_dispute: true });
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
    checkPossible(world, request.participant_id, request);
    // The person may have joined since the request was filed.
    const target =
      request.kind === 'add' ? parentWith(world, request.target_email) : find(world.accounts, request.target_user_id);
    if (!target) refuse(409, 'NEEDS_INVITE', 'Ta osoba nie ma jeszcze konta opiekuna w organizacji.');
    Object.assign(request, { target_user_id: target.id, target_name: target.name });
  }
  change(request, { status, review_note: note, reviewed_by_name: actor.name });
  historyOf(world, request.participant_id, actor)('guardian', `request_${status}`);
  if (status === 'approved') apply(world, request, actor);
}

function wishOf(sent: Record<string, unknown>): Wish {
  const rest = { reason: textField(sent.reason, 'reason', 0, 1000), custody_dispute: sent.custody_dispute === true };
  if (sent.kind === 'remove') return { ...rest, kind: 'remove', target_user_id: String(sent.target_user_id) };
  const target_email = textField(sent.email, 'email', 3, 254).toLowerCase();
  if (!/^\S+@\S+\.\S+$/.test(target_email)) refuseValue('email', 'Podaj pełny adres e-mail.');
  return { ...rest, kind: 'add', target_email };
}

function receipt({ status, auto_applied }: StoredRequest): string {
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
  ownChild(call, request.participant_id);
  checkOpen(request, expected_version);
  return request;
}

export function guardianPaths(api: Hono<Env>) {
  api.post('/family-safety/guardian-requests', async (call) => {
    const sent = await body(call);
    const { world, user } = call.var;
    const message = once(call, sent.request_key, () =>
      receipt(fileRequest(world, ownChild(call, sent.participant_id), wishOf(sent), user)),
    );
    return call.json({ message });
  });

  api.post('/family-safety/guardian-requests/:id/cancel', async (call) => {
    const request = await familyRequest(call);
    const { world, user } = call.var;
    if (request.requester_id !== user.id)
      refuse(403, 'POLICY_DENIED', 'Wniosek może anulować tylko osoba, która go złożyła.');
    change(request, { status: 'cancelled' });
    historyOf(world, request.participant_id, user)('guardian', 'request_cancelled');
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
    checkOpen(request, sent.expected_version);
    if (request.custody_dispute && !isManager(user.role)) {
      refuse(403, 'POLICY_DENIED', 'Sprawę sporną rozpatruje administrator lub kierownik.');
    }
    const approves = sent.decision === 'approve';
    if (approves && sent.verified !== true) refuseValue('verified', 'Potwierdź weryfikację tożsamości i uprawnień.');
    decide(world, request, approves ? 'approved' : 'rejected', textField(sent.note, 'note', 3, 1000), user);
    tellGuardians(
      world,
      request.participant_id,
      approves ? 'Wniosek zatwierdzony' : 'Wniosek odrzucony',
      request.participant_name,
    );
    return call.json({});
  });
}

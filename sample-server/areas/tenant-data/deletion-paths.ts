/*
 * Carries a request to delete an organization from filing to a planned day. The owner files it
 * with a confirmation phrase and may withdraw it while it is open; the platform role lists the
 * requests of all organizations and sets the day. Both sides work on one shared list, which the
 * owner sees filtered by organization. Every write checks the role first and touches the list only
 * after its other checks have passed. Scheduling records a day and a note and notifies the owners;
 * it removes no data.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { ownerRoles } from '../../../src/core/session/roles';
import type {
  DeletionOrder,
  DeletionRequests,
  QueuedDeletionRequest,
} from '../../../src/panel/organization/partner/tenant-data/api';
import { addDays, iso } from '../../clock';
import { allow, body, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { dayField, find, textField } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { membersOf } from '../members/people';
import { notify } from '../notifications/notify';
import { fileDeletionRequest, isOpen, ownDeletionRequests } from './deletion';
import { deletionRequestsOf, type StoredDeletionRequest } from './state';

/**
 * Both the answer that shows the phrase and the check of what was typed use this, so the two
 * cannot drift apart.
 */
const phraseOf = (world: World) => `USUŃ ${world.organization.slug}`;

/**
 * The world passed in is that of the operator who schedules, so the requester's own world is
 * looked up by tenant_id. Without one, the request stays scheduled and nobody is notified.
 */
function tellOwner({ platform }: World, { tenant_id }: StoredDeletionRequest): void {
  const home = platform.worlds.get(tenant_id);
  if (!home) return;
  const owners = membersOf(home).flatMap(({ account, role }) => (role === 'owner' ? account.id : []));
  notify(home, owners, {
    title: 'Zaplanowano usunięcie organizacji',
    body: 'Wniosek możesz wycofać do czasu realizacji.',
    category: 'system',
    path: '/panel/partner-api',
  });
}

export function deletionPaths(api: Hono<Env>) {
  api.get('/tenant-deletion', (call) => {
    const { role } = allow(call, ...ownerRoles);
    const world = call.get('world');
    // The page is open to all of ownerRoles, but filing takes the role 'owner' itself, hence
    // can_request.
    return call.json({
      items: ownDeletionRequests(world),
      phrase: phraseOf(world),
      can_request: role === 'owner',
    } satisfies DeletionRequests);
  });

  api.post('/tenant-deletion', async (call) => {
    const user = allow(call, 'owner');
    const world = call.get('world');
    const sent = await body<Sent<DeletionOrder>>(call);
    // Letter case counts; only whitespace at the ends is forgiven. A missing field becomes the
    // text 'undefined' and fails like any wrong phrase.
    if (String(sent.confirmation).trim() !== phraseOf(world))
      refuseValue('confirmation', 'Wpisz frazę potwierdzającą dokładnie tak, jak podano.');
    fileDeletionRequest(world, user, textField(sent.reason, 'reason', 0, 1000));
    return call.json({ ok: true });
  });

  api.post('/tenant-deletion/:id/withdraw', async (call) => {
    const user = allow(call, 'owner');
    const { expected_version } = await body(call);
    // The search covers the caller's own requests only, so another organization's id is not found
    // here.
    const request = find(ownDeletionRequests(call.get('world')), call.req.param('id'));
    checkVersion(request, expected_version);
    if (!isOpen(request)) refuse(409, 'DELETION_REQUEST_DECIDED', 'Ten wniosek został już rozpatrzony.');
    change(request, { status: 'withdrawn' });
    audit(call.get('world'), user, 'tenant_deletion.withdrawn', request.id);
    return call.json({ ok: true });
  });

  api.get('/platform/deletion-requests', (call) => {
    allow(call, 'platform');
    const { status = 'requested' } = call.req.query();
    // Without a status the queue shows 'requested' only; 'all' turns the filter off, and an
    // unknown status gives an empty list.
    const items = deletionRequestsOf(call.get('world')).filter(
      (request) => status === 'all' || request.status === status,
    );
    return call.json({ items } satisfies Items<QueuedDeletionRequest>);
  });

  api.post('/platform/deletion-requests/:id/schedule', async (call) => {
    const user = allow(call, 'platform');
    const world = call.get('world');
    const sent = await body(call);
    const request = find(deletionRequestsOf(world), call.req.param('id'));
    checkVersion(request, sent.expected_version);
    // Stricter than isOpen: a request already scheduled is refused too, so this path cannot move a
    // day once set.
    if (request.status !== 'requested') refuse(409, 'DELETION_REQUEST_DECIDED', 'Ten wniosek został już rozpatrzony.');
    const retention_note = textField(sent.retention_note, 'retention_note', 10, 1000);
    const scheduled_for = dayField(sent.scheduled_for, 'scheduled_for');
    const today = iso(Date.now()).slice(0, 10);
    // Days compare correctly as text because year, month and day stand in that order. Today is
    // refused; today + 1 to today + 365 pass.
    if (scheduled_for <= today || scheduled_for > addDays(today, 365))
      refuseValue('scheduled_for', 'Wybierz dzień od jutra do roku naprzód.');
    change(request, { status: 'scheduled', retention_note, scheduled_for });
    audit(world, user, 'tenant_deletion.scheduled', request.id, { scheduled_for });
    tellOwner(world, request);
    return call.json({ ok: true });
  });
}

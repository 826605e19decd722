/*
 * Serves the owner's webhook endpoints: listing, adding, editing, rotating the secret, deleting
 * and sending a test event. Requests enter through worldNow, which checks the role and brings the
 * deliveries up to date, so handlers read current data. Edits, rotations and deletions also pass
 * through changing, which compares versions, applies the change and then writes the audit entry.
 * Endpoints and deliveries live in lists held per world, and shown turns a stored endpoint into
 * what the panel receives.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { ownerRoles } from '../../../src/core/session/roles';
import type {
  EndpointTerms,
  IssuedSecret,
  WebhookDelivery,
  WebhookEndpoint,
  WebhookList,
} from '../../../src/panel/organization/partner/webhooks/api';
import { hours } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, refuse, type Sent } from '../../http';
import { find, textField } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { catchUp, enqueue, mostAttempts, offeredEvents, skipPending } from './deliveries';
import { chosenOf, graceHours, publicAddress } from './fields';
import { deliveriesOf, endpointsOf, newSecret, type StoredEndpoint } from './state';

const limit = 5;

/**
 * The role is checked before catchUp, so a refused caller sets nothing in motion. Handlers take
 * the world from here rather than from the call, or they would answer with stale deliveries.
 */
function worldNow(call: Call): World {
  allow(call, ...ownerRoles);
  const world = call.get('world');
  catchUp(world);
  return world;
}

/**
 * The moment both_sign_until is held back and turned into a yes or no; an endpoint without one
 * counts as 0, so rotating_secret is false. The first match becomes last_delivery, which relies on
 * deliveries being kept newest first.
 */
function shown(world: World, { both_sign_until = 0, ...endpoint }: StoredEndpoint): WebhookEndpoint {
  const last = deliveriesOf(world).find(({ endpoint_id }) => endpoint_id === endpoint.id);
  const last_delivery = last ? { status: last.status, created_at: last.created_at } : null;
  return { ...endpoint, rotating_secret: both_sign_until > Date.now(), last_delivery };
}

/**
 * An edit passes its own id, so keeping the same address is no conflict, while taking another
 * endpoint's address gets a 409.
 */
function checkedTerms(world: World, sent: Sent<EndpointTerms>, id = ''): EndpointTerms {
  const url = publicAddress(sent.url);
  if (endpointsOf(world).some((other) => other.url === url && other.id !== id)) {
    refuse(409, 'ENDPOINT_EXISTS', 'Ten adres jest już zarejestrowany.');
  }
  return {
    url,
    events: chosenOf(offeredEvents, sent.events, 'events'),
    description: textField(sent.description, 'description', 0, 200),
  };
}

/** A change of one endpoint, made only on the version that was seen. */
function changing(
  action: string,
  apply: (world: World, endpoint: StoredEndpoint, sent: Record<string, unknown>) => object,
) {
  // The body is awaited before the endpoint is looked up. From the lookup to the audit nothing
  // waits, so no other request can slip in between the version check and the change. A refusal
  // inside apply throws, and then no audit entry is written.
  return async (call: Call) => {
    const world = worldNow(call);
    const sent = await body(call);
    const endpoint = find(endpointsOf(world), call.req.param('id'));
    checkVersion(endpoint, sent.expected_version);
    const answer = apply(world, endpoint, sent);
    audit(world, call.get('user'), action, endpoint.id);
    return call.json(answer);
  };
}

export function webhookPaths(api: Hono<Env>) {
  api.get('/partner-webhooks', (call) => {
    const world = worldNow(call);
    return call.json({
      items: endpointsOf(world).map((endpoint) => shown(world, endpoint)),
      limit,
      events: offeredEvents,
      attempts: mostAttempts,
      deliveries: deliveriesOf(world).slice(0, 10),
    } satisfies WebhookList);
  });

  api.get('/partner-webhooks/deliveries', (call) => {
    // A filter that is absent lets everything through. The cut to 50 comes after filtering, so a
    // rare status is still found far down the list.
    const { endpoint_id, status } = call.req.query();
    const items = deliveriesOf(worldNow(call)).filter(
      (delivery) => (!endpoint_id || delivery.endpoint_id === endpoint_id) && (!status || delivery.status === status),
    );
    return call.json({ items: items.slice(0, 50) } satisfies Items<WebhookDelivery>);
  });

  api.post('/partner-webhooks', async (call) => {
    const world = worldNow(call);
    const terms = checkedTerms(world, await body(call));
    // Disabled endpoints count too: with five stored, a sixth is refused whatever their status.
    if (endpointsOf(world).length >= limit) refuse(409, 'ENDPOINT_LIMIT', 'Osiągnięto limit endpointów.');
    const { secret, hint } = newSecret('orv_hook_');
    const id = randomUUID();
    endpointsOf(world).push({ id, version: 1, ...terms, status: 'active', secret_hint: hint });
    audit(world, call.get('user'), 'webhook.created', id);
    // The secret leaves the server in this answer; the endpoint itself keeps just the hint, so a
    // later listing cannot show it.
    return call.json({ secret } satisfies IssuedSecret);
  });

  api.patch(
    '/partner-webhooks/:id',
    changing('webhook.updated', (world, endpoint, sent) => {
      // A boolean active makes this a plain switch, and other fields in the same body are ignored.
      // Any other body is read as a full set of terms. Switching on also clears disabled_reason.
      if (typeof sent.active !== 'boolean') change(endpoint, checkedTerms(world, sent, endpoint.id));
      else
        change(endpoint, {
          status: sent.active ? 'active' : 'disabled',
          disabled_reason: sent.active ? null : 'MANUAL',
        });
      return shown(world, endpoint);
    }),
  );

  api.post(
    '/partner-webhooks/:id/rotate-secret',
    changing('webhook.secret_rotated', (_, endpoint, sent): IssuedSecret => {
      const { secret, hint } = newSecret('orv_hook_');
      // The grace period counts from now, and a second rotation overwrites the earlier end. With
      // an accepted grace of 24 hours, shown reports rotating_secret as true for the next 24
      // hours.
      change(endpoint, { secret_hint: hint, both_sign_until: Date.now() + hours(graceHours(sent.grace_hours)) });
      return { secret };
    }),
  );

  api.delete(
    '/partner-webhooks/:id',
    changing('webhook.deleted', (world, endpoint) => {
      skipPending(world, endpoint);
      // The endpoint must be the very object from this list: indexOf compares identity, and an
      // index of -1 would make splice remove the last endpoint instead.
      endpointsOf(world).splice(endpointsOf(world).indexOf(endpoint), 1);
      return { ok: true };
    }),
  );

  api.post('/partner-webhooks/:id/test', (call) => {
    const world = worldNow(call);
    const endpoint = find(endpointsOf(world), call.req.param('id'));
    if (endpoint.status !== 'active') refuse(409, 'ENDPOINT_DISABLED', 'Najpierw włącz ten endpoint.');
    // An endpoint with no chosen events still gets a test, under the fallback event name.
    enqueue(world, endpoint, endpoint.events[0] ?? 'lead.created', { sample: true });
    return call.json({ ok: true });
  });
}

/*
 * Lets owners list, create, rotate and revoke partner keys. The full secret exists only in the
 * answer that issues it; the stored key has a hint instead. Creating and rotating both end in
 * issue, which stores the new key and writes the audit entry. Requests on an existing key go
 * through askedKey, which first brings expired grace periods up to date and then checks the
 * version and the status.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { ownerRoles } from '../../../src/core/session/roles';
import type { PartnerScope } from '../../../src/panel/organization/partner/contract';
import type {
  IssuedKey,
  KeyRotation,
  NewPartnerKey,
  PartnerKey,
  PartnerKeyList,
} from '../../../src/panel/organization/partner/keys/api';
import { hours, iso } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, refuse, type Sent } from '../../http';
import { find, once, textField } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { chosenOf, graceHours } from './fields';
import { keysOf, newSecret } from './state';

const limits = { requests_per_minute: 120, active_keys: 10, grace_hours: 24 };

/**
 * The names on the left are what create accepts; satisfies makes the compiler demand an entry for
 * every scope of the contract.
 */
const offeredScopes = {
  'offers:read': 'GET /offers',
  'schedule:read': 'GET /schedule',
  'leads:write': 'POST /leads',
} satisfies Record<PartnerScope, string>;

/** The keys as they stand now: a grace period ends by itself. */
function keysNow(world: World): PartnerKey[] {
  for (const key of keysOf(world)) {
    // Expiry is applied when keys are read, not by a timer, so code that needs the current status
    // must come through here. A rotating key without an end date stays as it is, because a
    // comparison with NaN is false.
    if (key.status === 'rotating' && Date.parse(key.expires_at ?? '') <= Date.now()) change(key, { status: 'expired' });
  }
  return keysOf(world);
}

function issue(call: Call, { name, scopes }: Pick<PartnerKey, 'name' | 'scopes'>, action: string): IssuedKey {
  const world = call.get('world');
  const { secret, hint } = newSecret('orv_live_');
  const id = randomUUID();
  // Put in front to keep the newest first.
  keysOf(world).unshift({ id, version: 1, name, scopes, hint, status: 'active', created_at: iso(Date.now()) });
  audit(world, call.get('user'), action, id, { name, scopes });
  return { secret };
}

function create(call: Call, sent: Sent<NewPartnerKey>): IssuedKey {
  const name = textField(sent.name, 'name', 2, 80);
  const scopes = chosenOf(Object.keys(offeredScopes), sent.scopes, 'scopes');
  // Keys in their grace period do not count. With nine active keys a tenth is issued; with ten the
  // request is refused.
  if (keysOf(call.get('world')).filter(({ status }) => status === 'active').length >= limits.active_keys) {
    refuse(409, 'KEY_LIMIT', 'Osiągnięto limit aktywnych kluczy. Unieważnij nieużywany klucz.');
  }
  return issue(call, { name, scopes }, 'partner_key.created');
}

function askedKey(call: Call, version: unknown, statuses: string[]): PartnerKey {
  const key = find(keysNow(call.get('world')), call.req.param('id'));
  // The version is checked before the status, so a caller with an outdated view gets a version
  // conflict even if the key is no longer active.
  checkVersion(key, version);
  if (!statuses.includes(key.status)) refuse(409, 'KEY_NOT_ACTIVE', 'Ten klucz nie jest już aktywny.');
  return key;
}

const revoke = (key: PartnerKey) => change(key, { status: 'revoked', revoked_at: iso(Date.now()) });

export function keyPaths(api: Hono<Env>) {
  api.get('/partner-keys', (call) => {
    allow(call, ...ownerRoles);
    return call.json({ items: keysNow(call.get('world')), scopes: offeredScopes, limits } satisfies PartnerKeyList);
  });

  api.post('/partner-keys', async (call) => {
    allow(call, ...ownerRoles);
    const sent = await body<Sent<NewPartnerKey>>(call);
    // What `once` remembers for a repeated request must not hold the key.
    let answer: IssuedKey = {};
    // The callback returns nothing and sets the outer variable instead. A repeated request skips
    // the callback and is answered with an empty object, without the secret.
    once(call, sent.request_key, () => {
      answer = create(call, sent);
    });
    return call.json(answer);
  });

  api.post('/partner-keys/:id/rotate', async (call) => {
    allow(call, ...ownerRoles);
    const sent = await body<Sent<KeyRotation>>(call);
    const key = askedKey(call, sent.expected_version, ['active']);
    // Checked before the key is touched, so a refused grace period leaves it active.
    const grace = graceHours(sent.grace_hours);
    // With 24 hours the old key stays beside the new one until its end date; with 0 it is revoked
    // at once. Either way one key stops being active and one starts, so the limit on active keys
    // needs no check here.
    if (grace) change(key, { status: 'rotating', expires_at: iso(Date.now() + hours(grace)) });
    else revoke(key);
    return call.json(issue(call, key, 'partner_key.rotated'));
  });

  api.post('/partner-keys/:id/revoke', async (call) => {
    const user = allow(call, ...ownerRoles);
    // A key in its grace period can be revoked as well, which cuts that period short.
    const key = revoke(askedKey(call, (await body(call)).expected_version, ['active', 'rotating']));
    audit(call.get('world'), user, 'partner_key.revoked', key.id, { name: key.name });
    return call.json({ ok: true });
  });
}

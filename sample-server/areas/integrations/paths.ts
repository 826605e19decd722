/*
 * Serves the list of integrations, the saving of one and its connection test, for leader roles. A
 * save builds the next connection, stores it through connect, which also updates payments and AI,
 * and leaves an audit entry. The test works on what is stored, so a new key has to be saved first.
 * No provider is called: the outcome follows from a flag set during the save.
 */
import type { Hono } from 'hono';
import type { Items } from '../../../src/core/records';
import { leaderRoles } from '../../../src/core/session/roles';
import type { AiProviderSetting, ConnectionTest } from '../../../src/panel/organization/integrations/api';
import { iso } from '../../clock';
import { allow, body, type Call, type Env, notFound, refuse } from '../../http';
import type { World } from '../../world';
import { budgetFor } from '../ai/billing';
import { audit } from '../audit/state';
import { catalogue, isCloud, type Key, models, takesPayments } from './catalogue';
import { saved } from './saving';
import { connect, connectionOf, isComplete, lacksModel, statusOf } from './state';

/**
 * Keeps the order in which the catalogue is written, which is also the order of the list sent out.
 */
const keys = Object.keys(catalogue) as Key[];

/**
 * The role is checked before the key is looked up; a key outside the catalogue ends as not found.
 */
function askedKey(call: Call): Key {
  allow(call, ...leaderRoles);
  return keys.find((key) => key === call.req.param('key')) ?? notFound();
}

/**
 * Starts from the part common to all integrations and adds what the kind needs: a policy for
 * mirelo, budget and readiness for a cloud provider, mode and webhook address for a payment
 * operator. The values can go out as they are, because saving leaves the marker in place of a
 * secret.
 */
function shown(call: Call, key: Key): AiProviderSetting {
  const world = call.get('world');
  const connection = connectionOf(world, key);
  const { enabled, values, verification } = connection;
  const item: AiProviderSetting = { key, enabled, values, fields: catalogue[key], status: statusOf(key, connection) };
  if (key === 'mirelo') return { ...item, policy: { contract_accepted: false, host_allowed: false } };
  if (isCloud(key)) {
    const { used_micro, limit_micro, reason } =
      budgetFor(call).providers?.find(({ provider }) => provider === key) ?? {};
    return { ...item, verification, budget: { used_micro, limit_micro }, readiness: { reason } };
  }
  if (!takesPayments(key)) return item;
  // The mode stays null until the required fields are filled; then the sandbox checkbox decides
  // between test and live. The webhook address takes its origin from the current request.
  return {
    ...item,
    mode: isComplete(key, connection) ? (values.sandbox ? 'test' : 'live') : null,
    webhook_url: `${new URL(call.req.url).origin}/api/v1/webhooks/${key}/${world.organization.id}`,
  };
}

function verifyCloud(world: World, key: Key): ConnectionTest {
  const connection = connectionOf(world, key);
  const checked_at = iso(Date.now());
  connection.verification = connection.wrong_secret
    ? { checked_at, outcome: 'failed', error_code: 'PROVIDER_AUTH' }
    : { checked_at, verified_at: checked_at, outcome: 'verified', models, models_total: models.length };
  // Storing again recalculates the provider's readiness, since the new list of models may lack the
  // chosen one.
  connect(world, key, connection);
  return lacksModel(connection)
    ? { status: 'model_unavailable', models, detail: 'Połączenie działa, ale wybranego modelu nie ma na koncie.' }
    : { status: 'connection_verified', models, detail: 'Połączenie działa. Pobrano listę modeli.' };
}

export function integrationPaths(api: Hono<Env>) {
  api.get('/settings/integrations', (call) => {
    allow(call, ...leaderRoles);
    return call.json({ items: keys.map((key) => shown(call, key)) } satisfies Items<AiProviderSetting>);
  });

  api.post('/settings/integrations/:key', async (call) => {
    const key = askedKey(call);
    const sent = await body(call);
    const world = call.get('world');
    // A fault refuses the request here, before connect runs, so the stored connection stays as it
    // was.
    const connection = saved(key, connectionOf(world, key), sent);
    connect(world, key, connection);
    const { enabled, values } = connection;
    audit(world, call.get('user'), 'business.integration_updated', '', {
      key,
      enabled,
      cloud_opt_in: values.cloud_opt_in,
    });
    return call.json({ ok: true });
  });

  api.post('/settings/integrations/:key/test', (call) => {
    const key = askedKey(call);
    const world = call.get('world');
    const connection = connectionOf(world, key);
    if (key === 'mirelo') refuse(409, 'ACCEPTANCE_REQUIRED', 'Właściciel platformy nie zatwierdził jeszcze kontraktu.');
    // Looks at the fields alone, so a disabled integration can be tested too.
    if (!isComplete(key, connection))
      refuse(409, 'INTEGRATION_NOT_CONFIGURED', 'Najpierw uzupełnij i zapisz konfigurację.');
    const answer: ConnectionTest = isCloud(key)
      ? verifyCloud(world, key)
      : { detail: 'Dostawca przyjął dane logowania. Niczego nie wysłano i nie pobrano żadnej opłaty.' };
    // Comes after verifyCloud so that a failed outcome is recorded before the request is refused.
    if (connection.wrong_secret) refuse(422, 'PROVIDER_AUTH', 'Dostawca odrzucił zapisany klucz.');
    return call.json(answer);
  });
}

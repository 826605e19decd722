/*
 * Shows and saves the platform's own settings for push, apns and smtp, and counts the
 * organizations that use a connection of their own. Each route starts from `providersFor`, which
 * picks the real or the sandbox record by the caller's account. A provider that was not saved yet
 * has no entry there, and reading falls back to `unset`.
 */
import type { DeliverySettings, SavedProvider } from '../../../src/panel/operator/delivery/api';
import type { Area } from '../../area';
import { allow, body, type Call, notFound, refuse } from '../../http';
import { platformState } from '../../world';
import { catalogue } from '../integrations/catalogue';
import { saved } from '../integrations/saving';
import { type Connection, connectionOf, marker, statusOf } from '../integrations/state';
import { organizationsOf } from '../platform-organizations/directory';

const keys = ['push', 'apns', 'smtp'] as const;
type Providers = Partial<Record<(typeof keys)[number], Connection>>;

/** What a sample operator account sets is kept apart. */
const deliveryOf = platformState<{ real: Providers; sandbox: Providers }>(() => ({ real: {}, sandbox: {} }));

/**
 * The role check happens inside the lookup, so a route that takes its providers from here has also
 * passed `allow`.
 */
const providersFor = (call: Call) =>
  deliveryOf(call.get('world'))[allow(call, 'platform').synthetic ? 'sandbox' : 'real'];

/**
 * One object stands in for every unsaved provider, so it must not be changed in place.
 */
const unset: Connection = { enabled: false, values: {} };

function settings(call: Call): DeliverySettings {
  const providers = providersFor(call);
  const world = call.get('world');
  const items = keys.map((key) => {
    const connection = providers[key] ?? unset;
    const { enabled, values } = connection;
    // Until a mailbox is saved, mail leaves through the server's own relay.
    const relay = key === 'smtp' && !providers.smtp;
    // Any saved smtp entry ends the relay, even one that is switched off, because the test is for
    // the entry and not for `enabled`.
    const state = relay
      ? { builtin: 'local_relay', enabled: true, status: 'configured_unverified' }
      : { enabled, status: statusOf(key, connection) };
    return { key, values, fields: catalogue[key], ...state };
  });
  // Own connections are counted among the worlds only, while the total also includes the customers
  // that `organizationsOf` adds.
  const usage = keys.map((key) => [
    key,
    {
      organizations_with_own: [...world.platform.worlds.values()].filter((one) => connectionOf(one, key).enabled)
        .length,
      organizations: organizationsOf(world).length,
    },
  ]);
  return { items, sandbox: !!call.get('user').synthetic, usage: Object.fromEntries(usage) };
}

export const area: Area = {
  seed(world) {
    // Smtp is left out, so the real settings start with the relay. The sandbox stays empty.
    deliveryOf(world).real = {
      push: {
        enabled: true,
        values: { project_id: 'orvano-przyklad', client_email: 'wysylka@orvano.example', private_key: marker },
      },
      apns: { enabled: true, values: { team_id: 'PRZYKLAD01', key_id: '', private_key: marker } },
    };
  },

  paths(api) {
    api.get('/platform/delivery', (call) => call.json(settings(call)));

    api.post('/platform/delivery/:key', async (call) => {
      const providers = providersFor(call);
      // Narrows the free text of the path to one of the known keys.
      const key = keys.find((known) => known === call.req.param('key')) ?? notFound();
      // The earlier connection goes in with the sent body, and the result replaces the whole
      // entry.
      const connection = saved(key, providers[key] ?? unset, await body(call));
      providers[key] = connection;
      return call.json({ status: statusOf(key, connection), enabled: connection.enabled } satisfies SavedProvider);
    });

    api.post('/platform/delivery/smtp/verify', (call) => {
      // No mail server is contacted. The answer rests on the `wrong_secret` mark of the saved
      // connection, and with nothing saved the relay is reported.
      const { smtp } = providersFor(call);
      if (smtp?.wrong_secret) refuse(422, 'SMTP_AUTH_FAILED', 'Serwer SMTP odrzucił logowanie.');
      return call.json({ local_relay: !smtp });
    });
  },
};

/*
 * Keeps each organization's connections and derives their status and readiness from the values,
 * the enabled flag and the last verification. connect is the way to store a change: it also copies
 * the results to the payment operators, invoicing and the AI providers, which would otherwise go
 * on showing the old state.
 */
import type { AiReadinessReason } from '../../../src/panel/insight/ai/providers';
import type { AiProviderVerification, IntegrationValues } from '../../../src/panel/organization/integrations/api';
import { addDays, warsawDay } from '../../clock';
import { organizationState, type World } from '../../world';
import { providersOf } from '../ai/state';
import { paymentServicesOf } from '../payments/state';
import { catalogue, isCloud, type Key } from './catalogue';

/**
 * Travels both ways: the list shows it for a stored secret, and a form that sends it back leaves
 * that secret alone.
 */
export const marker = '__configured__';

export interface Connection {
  enabled: boolean;
  /** Of a secret only the marker is kept: the sample server calls nobody. */
  values: IntegrationValues;
  /** Stands for a secret that the provider will turn down. */
  wrong_secret?: boolean;
  /**
   * Absent until a cloud test and dropped when a secret changes; only a successful test sets
   * verified_at and the models.
   */
  verification?: AiProviderVerification;
}

const connectionsOf = organizationState<Partial<Record<Key, Connection>>>(() => ({}));

/**
 * The fallback is a new object that is not stored, so changes to it last only once it is passed to
 * connect.
 */
export const connectionOf = (world: World, key: Key): Connection =>
  connectionsOf(world)[key] ?? { enabled: false, values: {} };

/** A cloud provider can be reached with its key alone. */
export function isComplete(key: Key, { values }: Connection): boolean {
  // Outside the cloud, each field but a checkbox needs a value: an unticked box is an answer, a
  // missing token is not.
  return isCloud(key) ? !!values.secret : catalogue[key].every(([name, , type]) => type === 'checkbox' || values[name]);
}

/**
 * Gives no verdict, so false, while no model is chosen or no list of models has been fetched.
 */
export function lacksModel({ values, verification }: Connection): boolean {
  return !!values.model && !!verification?.models && !verification.models.some(({ id }) => id === values.model);
}

export function statusOf(key: Key, connection: Connection): string {
  if (!connection.enabled) return 'disabled';
  if (!isComplete(key, connection)) return 'configuration_missing';
  if (lacksModel(connection)) return 'model_unavailable';
  return connection.verification?.verified_at ? 'connection_verified' : 'configured_unverified';
}

/**
 * Names the first obstacle in this order. Unlike statusOf, it reports a missing key before a
 * disabled connection.
 */
function readinessOf(connection: Connection): AiReadinessReason {
  const { secret, model, cloud_opt_in, monthly_limit, pricing_confirmed, pricing_checked_at } = connection.values;
  if (!secret) return 'key_missing';
  if (!connection.enabled) return 'disabled';
  if (!model) return 'model_missing';
  if (!cloud_opt_in) return 'consent_missing';
  if (!monthly_limit) return 'budget_missing';
  // Days are compared as text, which works for the year-month-day form. On 2026-03-10 the limit is
  // 2026-02-24: that day still passes, 2026-02-23 is stale, and so is an empty date.
  if (!pricing_confirmed || String(pricing_checked_at ?? '') < addDays(warsawDay(), -14)) return 'pricing_stale';
  return lacksModel(connection) ? 'model_unavailable' : 'ready';
}

/** Keeps a connection, and tells the areas that work with it. */
export function connect(world: World, key: Key, connection: Connection): void {
  connectionsOf(world)[key] = connection;
  const { values } = connection;
  const status = statusOf(key, connection);

  const services = paymentServicesOf(world);
  for (const operator of services.operators) if (operator.key === key) operator.status = status;
  if (key === 'fakturownia') {
    const account = { account: String(values.account), department_id: String(values.department_id) };
    // This is the best status fakturownia reaches, as only cloud providers get a verification; any
    // other one turns invoicing off.
    services.invoicing = status === 'configured_unverified' ? account : null;
  }
  for (const setup of providersOf(world).filter(({ provider }) => provider === key)) {
    setup.model = String(values.model ?? '');
    setup.reason = readinessOf(connection);
    // Turns the typed amount into whole millionths: '0.01' becomes 10000, and a missing limit
    // becomes 0.
    setup.limit_micro = Math.round(Number(values.monthly_limit ?? 0) * 1_000_000);
  }
}

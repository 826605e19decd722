/*
 * Sends the requests of the webhook screen and declares the shapes that they exchange. Loading and
 * creating are plain requests. Changing, rotating and deleting take the endpoint as it was loaded
 * and send its `version` as `expected_version`, together with a function that reads the present
 * state from the list. An endpoint put together by hand, or one from before another write, would
 * therefore carry the wrong version.
 */
import { apiChange, apiPath, apiQuestion, apiRequest, withQuery } from '../../../../core/api';
import type { Items, ServerRecord } from '../../../../core/records';

export interface WebhookEndpoint extends ServerRecord {
  url: string;
  description?: string | null;
  /** Anything but "active" is switched off. */
  status: string;
  disabled_reason?: string | null;
  events: string[];
  secret_hint: string;
  /** The old and the new secret both sign. */
  rotating_secret?: boolean;
  last_delivery?: { status: string; created_at: string } | null;
}

export interface WebhookDelivery {
  id: string;
  event: string;
  status: string;
  created_at: string;
  attempts: number;
  /** The receiver's HTTP status at the last attempt. */
  last_status?: number | null;
  last_error?: string | null;
  next_at?: string | null;
  data?: Record<string, unknown> | null;
}

export interface WebhookList {
  items: WebhookEndpoint[];
  limit: number;
  events: string[];
  /** The most for one delivery. */
  attempts: number;
  deliveries?: WebhookDelivery[] | null;
}

export interface EndpointTerms {
  url: string;
  events: string[];
  description: string;
}

export type DeliveryFilter = { endpoint_id: string; status: string };

export interface IssuedSecret {
  /** Shown once: a repeated rotation is answered without it. */
  secret?: string | null;
}

export function loadWebhooks(): Promise<WebhookList> {
  return apiRequest('/partner-webhooks');
}

export function loadDeliveries(filter: DeliveryFilter): Promise<Items<WebhookDelivery>> {
  return apiRequest(withQuery('/partner-webhooks/deliveries', filter));
}

export function createEndpoint(terms: EndpointTerms): Promise<IssuedSecret> {
  return apiRequest('/partner-webhooks', terms);
}

export function changeEndpoint(
  { id, version }: WebhookEndpoint,
  values: EndpointTerms | { active: boolean },
): Promise<unknown> {
  // The list tells the state as `status`, whereas a switch sends `active`. The derived field gives
  // both the same name: a status of `active` loads as `active: true`, anything else as `false`. An
  // endpoint that is no longer listed loads as undefined.
  const load = async () => {
    const endpoint = (await loadWebhooks()).items.find((one) => one.id === id);
    return endpoint && { ...endpoint, active: endpoint.status === 'active' };
  };
  return apiChange(apiPath`/partner-webhooks/${id}`, { expected_version: version, ...values }, load, {
    method: 'PATCH',
  });
}

/**
 * Carries neither a version nor a loader, unlike changing, rotating and deleting.
 */
export function sendSampleEvent({ id }: WebhookEndpoint): Promise<unknown> {
  return apiQuestion(apiPath`/partner-webhooks/${id}/test`, {});
}

export function rotateSigningSecret(
  { id, version, secret_hint }: WebhookEndpoint,
  grace_hours: number,
): Promise<IssuedSecret> {
  // The loaded list has no secret, only its hint, so a hint that differs from the one before the
  // rotation is taken as the sign that it went through. That is why `secret_hint` must come from
  // the endpoint as it was before the call. If the endpoint is gone from the list, `isReplaced` is
  // false.
  const load = async () => {
    const endpoint = (await loadWebhooks()).items.find((one) => one.id === id);
    return { isReplaced: !!endpoint && endpoint.secret_hint !== secret_hint, version: undefined };
  };
  const body = { expected_version: version, grace_hours };
  return apiChange(apiPath`/partner-webhooks/${id}/rotate-secret`, body, load, { leaves: { isReplaced: true } });
}

export function deleteEndpoint({ id, version }: WebhookEndpoint): Promise<unknown> {
  const body = { expected_version: version };
  return apiChange(apiPath`/partner-webhooks/${id}`, body, loadWebhooks, { method: 'DELETE', leaves: null });
}

import { randomBytes } from 'node:crypto';
import type { PartnerKey } from '../../../src/panel/organization/partner/keys/api';
import type { WebhookDelivery, WebhookEndpoint } from '../../../src/panel/organization/partner/webhooks/api';
import { organizationState } from '../../world';

export interface StoredEndpoint extends Omit<WebhookEndpoint, 'rotating_secret' | 'last_delivery'> {
  /** Until when the previous secret signs too. */
  both_sign_until?: number;
}

export type StoredDelivery = WebhookDelivery & { endpoint_id: string };

/** The newest first, as are the deliveries. */
export const keysOf = organizationState<PartnerKey[]>(() => []);
export const endpointsOf = organizationState<StoredEndpoint[]>(() => []);
export const deliveriesOf = organizationState<StoredDelivery[]>(() => []);

/** The secret goes to the caller; only its hint is kept. */
export function newSecret(prefix: 'orv_live_' | 'orv_hook_'): { secret: string; hint: string } {
  const secret = prefix + randomBytes(20).toString('hex');
  return { secret, hint: `${secret.slice(0, prefix.length + 4)}…${secret.slice(-4)}` };
}

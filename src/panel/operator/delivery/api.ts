import { apiPath, apiQuestion, apiRequest } from '../../../core/api';
import type { IntegrationSetting, IntegrationValues } from '../../organization';

export interface DeliveryProvider extends IntegrationSetting {
  /** "local_relay" while the platform's mail leaves through the server's own relay. */
  builtin?: string | null;
}

export interface ProviderUsage {
  organizations_with_own: number;
  organizations: number;
}

export interface DeliverySettings {
  items: DeliveryProvider[];
  /** The operator is a sample account, whose changes reach the sample organizations only. */
  sandbox?: boolean;
  usage?: Record<string, ProviderUsage> | null;
}

export type SavedProvider = Pick<DeliveryProvider, 'status' | 'enabled'>;

export function loadDelivery(): Promise<DeliverySettings> {
  return apiRequest('/platform/delivery');
}

export function saveProvider(key: string, form: IntegrationValues): Promise<SavedProvider> {
  return apiRequest(apiPath`/platform/delivery/${key}`, form);
}

export function verifySmtp(): Promise<{ local_relay?: boolean }> {
  return apiQuestion('/platform/delivery/smtp/verify', {});
}

import { apiPath, apiQuestion, apiRequest } from '../../../core/api';
import type { Items } from '../../../core/records';

export type IntegrationValues = Record<string, string | number | boolean | null | undefined>;

/** The type is an input's: "checkbox", "password", "number", "email"… */
export type FieldDescriptor = [name: string, label: string, type: string];

export interface AiModel {
  id: string;
  name?: string | null;
  /** Fit for writing texts. */
  suggested?: boolean;
}

export interface AiProviderVerification {
  /** The last check that succeeded, and the last one at all. */
  verified_at?: string | null;
  checked_at?: string | null;
  outcome?: string | null;
  error_code?: string | null;
  models?: AiModel[] | null;
  models_total?: number | null;
}

export interface IntegrationSetting {
  key: string;
  status: string;
  enabled: boolean;
  /** A stored secret stands here as `configuredSentinel`. */
  values?: IntegrationValues | null;
  fields?: FieldDescriptor[] | null;
  /** "live" moves real money. */
  mode?: string | null;
  webhook_url?: string | null;
}

export interface AiProviderSetting extends IntegrationSetting {
  verification?: AiProviderVerification | null;
  /** This month's, in millionths of a złoty. */
  budget?: { limit_micro?: number | null; used_micro?: number | null } | null;
  readiness?: { reason?: string | null } | null;
  /** What the platform's owner has approved of the private broker. */
  policy?: { contract_accepted?: boolean; host_allowed?: boolean } | null;
}

export interface ConnectionTest {
  status?: string | null;
  detail?: string | null;
  models?: AiModel[] | null;
}

export function loadIntegrations(): Promise<Items<IntegrationSetting>> {
  return apiRequest('/settings/integrations');
}

export function saveIntegration(key: string, values: IntegrationValues): Promise<unknown> {
  return apiRequest(apiPath`/settings/integrations/${key}`, values);
}

export function testIntegration(key: string): Promise<ConnectionTest> {
  return apiQuestion(apiPath`/settings/integrations/${key}/test`, {});
}

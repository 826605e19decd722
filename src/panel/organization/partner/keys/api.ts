import { apiPath, apiRequest } from '../../../../core/api';

export interface PartnerKey {
  id: string;
  name: string;
  status: string;
  /** Enough to recognise the key, never the key itself. */
  hint: string;
  scopes: string[];
  created_at: string;
  last_used_at?: string | null;
  /** Until when a key that is being rotated still works. */
  expires_at?: string | null;
  revoked_at?: string | null;
  version: number;
}

export interface PartnerKeyList {
  items: PartnerKey[];
  /** Its keys are the scopes on offer. */
  scopes?: Record<string, unknown> | null;
  limits: { requests_per_minute: number; active_keys: number; grace_hours: number };
}

export interface NewPartnerKey {
  name: string;
  scopes: string[];
  request_key: string;
}

export interface KeyRotation {
  expected_version: number;
  grace_hours: number;
}

/** A repeated creation is answered without the key. */
export interface IssuedKey {
  secret?: string | null;
}

export function loadPartnerKeys(): Promise<PartnerKeyList> {
  return apiRequest('/partner-keys');
}

export function submitNewPartnerKey(key: NewPartnerKey): Promise<IssuedKey> {
  return apiRequest('/partner-keys', key);
}

export function rotatePartnerKey({ id, version }: PartnerKey, grace_hours: number): Promise<IssuedKey> {
  return apiRequest(apiPath`/partner-keys/${id}/rotate`, {
    expected_version: version,
    grace_hours,
  } satisfies KeyRotation);
}

export function revokePartnerKey({ id, version }: PartnerKey): Promise<unknown> {
  return apiRequest(apiPath`/partner-keys/${id}/revoke`, { expected_version: version });
}

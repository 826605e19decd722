import { apiChange, apiPath, apiRequest } from '../../../../core/api';
import type { ServerRecord } from '../../../../core/records';

export interface PartnerKey extends ServerRecord {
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

/** A repeated creation or rotation is answered without the key. */
export interface IssuedKey {
  secret?: string | null;
}

export function loadPartnerKeys(): Promise<PartnerKeyList> {
  return apiRequest('/partner-keys');
}

export function submitNewPartnerKey(key: NewPartnerKey): Promise<IssuedKey> {
  return apiRequest('/partner-keys', key);
}

/** Another key of the same name takes its place. */
export function rotatePartnerKey({ id, name, version }: PartnerKey, grace_hours: number): Promise<IssuedKey> {
  const rotation: KeyRotation = { expected_version: version, grace_hours };
  const load = async () => {
    const active = (await loadPartnerKeys()).items.filter(({ status }) => status === 'active');
    const isReplaced = active.some((one) => one.name === name) && !active.some((one) => one.id === id);
    return { isReplaced, version: undefined };
  };
  return apiChange(apiPath`/partner-keys/${id}/rotate`, rotation, load, { leaves: { isReplaced: true } });
}

export function revokePartnerKey({ id, version }: PartnerKey): Promise<unknown> {
  const leaves = { status: 'revoked' };
  return apiChange(apiPath`/partner-keys/${id}/revoke`, { expected_version: version }, loadPartnerKeys, { leaves });
}

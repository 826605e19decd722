import { apiRequest } from '../../../core/api';

/** Null is "not set": the next level decides. */
export type FlagValue = boolean | null;

interface FlagOverride {
  tenant_id: string;
  tenant_name: string;
  slug: string;
  enabled: boolean;
  version: number;
}

export interface FeatureFlag {
  key: string;
  label: string;
  description: string;
  default_enabled: boolean;
  global: { enabled?: FlagValue; version: number };
  overrides: FlagOverride[];
  /** The last versions of the organizations that have no value now, by their ids. */
  versions?: Record<string, number> | null;
}

export interface FlagTenant {
  id: string;
  name: string;
  synthetic?: boolean;
}

export interface FlagList {
  items: FeatureFlag[];
  tenants: FlagTenant[];
  can_edit_global: boolean;
}

export interface FlagChange {
  flag: string;
  /** Null for the global value. */
  tenant_id: string | null;
  enabled: FlagValue;
  expected_version: number;
}

export function loadFlags(): Promise<FlagList> {
  return apiRequest('/platform-center/flags');
}

export function setFlag(change: FlagChange): Promise<{ changed: boolean }> {
  return apiRequest('/platform-center/flags', change, 'PUT');
}

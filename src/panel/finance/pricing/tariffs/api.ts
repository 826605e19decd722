import { apiChange, apiPath, apiRequest } from '../../../../core/api';
import type { ServerRecord } from '../../../../core/records';
import type { Editable, Named, Versioned } from '../records';

export type TariffKind = 'monthly' | 'per_occurrence' | 'season' | 'pass';

/** The price rule of one group, as it is written. */
export interface TariffTerms {
  name: string;
  group_id: string;
  kind: TariffKind;
  /** Grosze for one unit of the kind. */
  amount: number;
  entries: number | null;
  pass_product_id: string | null;
  starts: string | null;
  ends: string | null;
  prorate: boolean;
  /** Day of the month, 1 to 28. */
  due_day: number;
  installments: number;
  applies_to: 'all' | 'selected';
  participant_ids: string[];
  description: string;
  active: boolean;
}

export interface Tariff extends ServerRecord, TariffTerms {
  group_name?: string | null;
  group_missing?: boolean;
  enrolled?: number;
  covered?: number;
  charges?: unknown;
  /** `YYYY-MM`. */
  last_billed?: string | null;
  created_at?: string;
  updated_at?: string;
}

export interface TariffGroup extends Named {
  /** Grosze, charged once at enrollment. */
  price?: number | null;
  participants?: Named[] | null;
}

export interface TariffList extends Editable {
  items?: Tariff[] | null;
  groups?: TariffGroup[] | null;
  pass_products?: Named[] | null;
}

export function loadTariffs(): Promise<TariffList> {
  return apiRequest('/tariffs');
}

/** Changes the stored tariff, or without one creates a new one. */
export function saveTariff(terms: TariffTerms, stored?: Tariff): Promise<unknown> {
  if (!stored) return apiRequest('/tariffs', terms);
  const body: Versioned<TariffTerms> = { ...terms, expected_version: stored.version };
  return apiChange(apiPath`/tariffs/${stored.id}`, body, loadTariffs, { method: 'PATCH' });
}

/** Pauses or resumes. The server takes whole tariffs only, so whatever else it sent goes back unchanged. */
export function toggleTariffActive(tariff: Tariff): Promise<unknown> {
  const { id, version, group_name, group_missing, enrolled, covered, charges, last_billed, ...rest } = tariff;
  const { created_at, updated_at, ...terms } = rest;
  return saveTariff({ ...terms, active: !tariff.active }, tariff);
}

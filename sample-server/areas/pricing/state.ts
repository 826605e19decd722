import type { BillingBatch, BillingCharge } from '../../../src/panel/finance/pricing/billing/api';
import type { DiscountTerms } from '../../../src/panel/finance/pricing/discounts/api';
import type { TariffTerms } from '../../../src/panel/finance/pricing/tariffs/api';
import { organizationState } from '../../world';

interface Stored {
  id: string;
  version: number;
}

export type StoredTariff = TariffTerms & Stored;
export type StoredDiscount = DiscountTerms & Stored;

export interface Redemption {
  id: string;
  discount_id: string;
  participant_id: string;
  tariff_id: string | null;
  /** Whether a pending one has been used follows from the charges: see `codesOf`. */
  status: 'pending' | 'cancelled';
  created_at: string;
}

/** What one participant owes from one tariff for one period. */
export interface Line extends BillingCharge {
  participant_id: string;
  enrollment_id: string;
  tariff_id: string;
  /** See `StoredEnrollment`. */
  way: string;
  /** The tariffs that charged for the group side by side at the time: none pays for another's days. */
  beside: string[];
  /** The first and the last day that it covers. */
  from: string;
  until: string;
  period: string;
  period_start: string;
  period_end: string;
  gross: number;
  amount: number;
  installments: number;
  due: string;
  /** The child's place in its family in this month; the first pays in full. */
  rank: number;
  redemption_id?: string;
}

export interface StoredCharge extends Line {
  charge_id: string;
  /** Of the run that issued it. */
  month: string;
  status: 'issued' | 'waived' | 'void';
  /** Its one document, or its instalments. */
  invoice_ids: string[];
}

export interface StoredPlan {
  id: string;
  participant_id: string;
  name: string;
  total: number;
  /** The charge that it replaced, unless it came from a season's tariff. */
  source_id?: string;
  invoice_ids: string[];
}

export const tariffsOf = organizationState<StoredTariff[]>(() => []);
export const discountsOf = organizationState<StoredDiscount[]>(() => []);
export const chargesOf = organizationState<StoredCharge[]>(() => []);
/** These three have the newest first. */
export const redemptionsOf = organizationState<Redemption[]>(() => []);
export const plansOf = organizationState<StoredPlan[]>(() => []);
export const batchesOf = organizationState<BillingBatch[]>(() => []);

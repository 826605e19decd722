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
  status: 'pending' | 'used' | 'cancelled';
  created_at: string;
}

/** What one participant owes from one tariff for one period. */
export interface Line extends BillingCharge {
  participant_id: string;
  enrollment_id: string;
  tariff_id: string;
  period: string;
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

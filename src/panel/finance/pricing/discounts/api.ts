import { apiChange, apiPath, apiRequest } from '../../../../core/api';
import type { ServerRecord } from '../../../../core/records';
import type { Editable, Named, TariffChoice, Versioned } from '../records';

/** For brothers and sisters, a standing one, a code. */
export type DiscountKind = 'sibling' | 'rule' | 'coupon';

/** A discount as it is written; each kind has its own few of the optional values. */
export interface DiscountTerms {
  kind: DiscountKind;
  name: string;
  valid_from: string | null;
  valid_to: string | null;
  /** Empty: every tariff. */
  tariff_ids: string[] | null;
  active: boolean;
  second_percent?: number;
  /** Null: as for the second child. */
  third_percent?: number | null;
  value_kind?: 'percent' | 'amount';
  /** A percent, or grosze. */
  value?: number;
  /** Empty: everybody. */
  participant_ids?: string[] | null;
  code?: string;
  max_uses?: number | null;
  per_participant?: number | null;
}

export interface Discount extends ServerRecord, DiscountTerms {
  usage?: { used?: number; pending?: number } | null;
  created_at?: string;
  updated_at?: string;
}

/** One code given to one participant. */
export interface CouponRedemption {
  id: string;
  code: string;
  participant_name?: string | null;
  created_at?: string | null;
  /** `pending` until a run applies it, then `used`; anything else was withdrawn. */
  status: string;
}

export interface DiscountList extends Editable {
  items?: Discount[] | null;
  tariffs?: TariffChoice[] | null;
  redemptions?: CouponRedemption[] | null;
}

export interface CouponAssignment {
  code: string;
  participant_id: string;
  tariff_id: string | null;
}

export function loadDiscounts(): Promise<DiscountList> {
  return apiRequest('/discounts');
}

export function loadParticipants(): Promise<{ items?: Named[] | null }> {
  return apiRequest('/resources/participants');
}

/** Changes the stored discount, or without one creates a new one. */
export function saveDiscount(terms: DiscountTerms, stored?: Discount): Promise<unknown> {
  if (!stored) return apiRequest('/discounts', terms);
  const body: Versioned<DiscountTerms> = { ...terms, expected_version: stored.version };
  return apiChange(apiPath`/discounts/${stored.id}`, body, loadDiscounts, { method: 'PATCH' });
}

export function toggleDiscountActive(discount: Discount): Promise<unknown> {
  const { id, version, usage, created_at, updated_at, ...terms } = discount;
  return saveDiscount({ ...terms, active: !discount.active }, discount);
}

export function assignCoupon(assignment: CouponAssignment): Promise<unknown> {
  return apiRequest('/discounts/coupons/redeem', assignment);
}

export function withdrawRedemption({ id }: CouponRedemption): Promise<unknown> {
  return apiRequest(apiPath`/discounts/redemptions/${id}/cancel`, {});
}

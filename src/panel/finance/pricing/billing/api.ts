import { apiPath, apiRequest, withQuery } from '../../../../core/api';

/** Amounts are grosze. A count or an amount that is absent counts as 0. */

export interface ChargeDiscountLine {
  kind: string;
  /** Of the sibling discount: 2 for the second child. */
  rank?: number | null;
  code?: string | null;
  name?: string | null;
  percent?: number | null;
  amount?: number;
}

/** A line to issue, or one that was issued. */
export interface BillingCharge {
  key: string;
  participant_name?: string | null;
  group_name?: string | null;
  tariff_name?: string | null;
  kind?: string;
  /** "S:" and a season's key, or two other characters and `YYYY-MM`. */
  period?: string | null;
  period_start?: string | null;
  period_end?: string | null;
  /** Before discounts. */
  gross?: number;
  prorata?: { days?: number; total_days?: number; from?: string | null } | null;
  occurrences?: number | null;
  base_amount?: number | null;
  entries?: number | null;
  discounts?: ChargeDiscountLine[] | null;
  amount?: number;
  installments?: number | null;
  due?: string | null;
  /** Of a line to issue: `new`, or `waived` when nothing is left to pay. */
  state?: string;
}

export interface IssuedCharge extends BillingCharge {
  charge_id: string;
  /** `waived`, `void`, or anything else for a charge with a document. */
  status?: string;
  invoice_status?: string | null;
  paid?: number | null;
}

export type BillingSkipReason = 'joined_after' | 'no_classes' | 'outside_period' | 'group_missing';

export interface SkippedLine {
  key: string;
  participant_name?: string | null;
  tariff_name?: string | null;
  group_name?: string | null;
  reason: string;
}

export interface BillingTotals {
  amount?: number;
  gross?: number;
  discounts?: number;
  new_count?: number;
  participants?: number;
  waived_count?: number;
  discounted_count?: number;
  issued_amount?: number;
  issued_count?: number;
  /** The documents to pay that the issue creates. */
  invoices?: number;
}

export interface BillingPreview {
  month: string;
  tariff_ids?: string[] | null;
  preview_hash: string;
  can_commit?: boolean;
  rows?: BillingCharge[] | null;
  issued?: IssuedCharge[] | null;
  skipped?: SkippedLine[] | null;
  /** Tariffs that do not cover the month. */
  outside?: (Omit<SkippedLine, 'key' | 'participant_name'> & { tariff_id: string })[] | null;
  totals?: BillingTotals | null;
}

export interface BillingOrder extends Pick<BillingPreview, 'month' | 'tariff_ids' | 'preview_hash'> {
  request_key: string;
}

export interface BillingResult {
  /** The key was known: this is the earlier result, and nothing was issued again. */
  replayed?: boolean;
  charges?: number;
  invoices?: number;
  total?: number;
}

export interface BillingBatch {
  batch_id: string;
  month: string;
  created_at?: string | null;
  actor?: string | null;
  charges?: number;
  discounts?: number;
  total?: number;
}

export interface BillingHistory {
  batches?: BillingBatch[] | null;
}

/** Without tariffs: of all the active ones. */
export function previewBilling(month: string, tariff_ids: readonly string[]): Promise<BillingPreview> {
  return apiRequest(withQuery('/tariffs/billing/preview', { month, tariff_ids }));
}

/** Issues exactly this preview; refused with `PREVIEW_CHANGED` when it no longer holds. */
export function commitBilling(preview: BillingPreview, request_key: string): Promise<BillingResult> {
  const { month, tariff_ids, preview_hash } = preview;
  return apiRequest('/tariffs/billing/commit', { month, tariff_ids, preview_hash, request_key } satisfies BillingOrder);
}

export function loadBillingHistory(): Promise<BillingHistory> {
  return apiRequest('/tariffs/billing/history');
}

export function voidCharge({ charge_id }: IssuedCharge, reason: string): Promise<unknown> {
  return apiRequest(apiPath`/tariffs/charges/${charge_id}/void`, { reason });
}

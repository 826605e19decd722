/*
 * Reads the payment plans together with the unpaid charges that may be split, previews a split and
 * creates a plan from it. The same `Split` feeds the last two steps: the preview sends it as query
 * parameters, the creation as a request body with `expected_version` beside it. Nothing is
 * calculated here; items, sums and dates come from the server.
 */
import { apiRequest, withQuery } from '../../../../core/api';
import type { ServerRecord } from '../../../../core/records';
import type { Editable, Versioned } from '../records';

interface Installment {
  /** From 1. */
  seq: number;
  due?: string | null;
  amount: number;
}

/** Amounts in grosze. */
export interface InstallmentPlan {
  id: string;
  participant_name?: string | null;
  name?: string | null;
  description?: string | null;
  total: number;
  paid?: number | null;
  count: number;
  /** In force unless `cancelled`. */
  status?: string;
  next_due?: string | null;
  items?: (Installment & { name?: string | null; status?: string | null })[] | null;
}

/** An unpaid charge that may be split. */
export interface InstallmentCandidate extends ServerRecord {
  name?: string | null;
  participant_name?: string | null;
  description?: string | null;
  amount: number;
  due?: string | null;
}

export interface InstallmentList extends Editable {
  plans?: InstallmentPlan[] | null;
  candidates?: InstallmentCandidate[] | null;
}

/**
 * `useSchedule` joins these four fields into the key that tells whether a preview is current. A
 * field added here must join that key too, or a preview made for its old value would still count
 * as current.
 */
export interface Split {
  invoice_id: string;
  count: number;
  first_due: string;
  interval_months: number;
}

export interface InstallmentPreview {
  invoice_id: string;
  count: number;
  items?: Installment[] | null;
  /** Of the items. */
  sum: number;
  /** The charge's amount. */
  total: number;
}

export function loadInstallments(): Promise<InstallmentList> {
  return apiRequest('/installments');
}

/**
 * Picks the four fields by name, so a wider object, such as a `Versioned<Split>`, does not carry
 * its other fields into the query.
 */
export function previewSplit({ invoice_id, count, first_due, interval_months }: Split): Promise<InstallmentPreview> {
  return apiRequest(withQuery('/installments/preview', { invoice_id, count, first_due, interval_months }));
}

export function createPlan(split: Versioned<Split>): Promise<unknown> {
  return apiRequest('/installments', split);
}

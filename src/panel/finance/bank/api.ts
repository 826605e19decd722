/*
 * Describes the data of bank imports and holds the requests that read and change them. An upload
 * or a chosen import gives `ImportDetails`, whose transfers carry suggestions; a person's choices
 * go back as `SettlementItem`s. Writes on a transfer send the version that was loaded with it.
 * Many fields may be missing as well as null, so code that reads them has to allow for both.
 */
import { apiPath, apiRequest } from '../../../core/api';
import { toBase64 } from '../../../core/base64';
import type { ServerRecord } from '../../../core/records';
import { translate } from '../../../ui/translation';

/** Amounts are in grosze, days are `YYYY-MM-DD`. */
export interface Allocation {
  invoice_id: string;
  /**
   * Whole grosze, so 12050 stands for 120.50 zł. Sums are compared exactly, which fractions would
   * upset.
   */
  amount: number;
}

export interface MatchReason {
  code: string;
  value?: string | number | null;
}

export interface MatchCandidate {
  invoice_id: string;
  score?: number | null;
  reasons?: MatchReason[] | null;
  name?: string | null;
  participant?: string | null;
}

/**
 * `confident` and `review` can become a decision without a person's choice, and only `confident`
 * can be booked as unreviewed. The other two leave the transfer undecided until somebody chooses.
 */
export type MatchStatus = 'confident' | 'review' | 'ambiguous' | 'none';

export type MatchWarning =
  | 'possible_duplicate'
  | 'partial'
  | 'overpayment'
  | 'shared_invoice'
  | 'currency'
  | 'amount_common'
  | 'number_boundary';

/** What the server would do with a transfer, and why. */
export interface MatchSuggestion {
  /**
   * A missing status counts as no usable proposal, even when allocations are present.
   */
  status?: MatchStatus | null;
  /** Percent. */
  score?: number | null;
  reasons?: MatchReason[] | null;
  flags?: MatchWarning[] | null;
  /**
   * Their sum must equal the amount of the transfer before it can be booked: 9999 against 10000 is
   * held back.
   */
  allocations?: Allocation[] | null;
  candidates?: MatchCandidate[] | null;
}

/**
 * Only a pending transfer can have a decision; for the other two states a saved choice is passed
 * over.
 */
export type TransferStatus = 'pending' | 'settled' | 'ignored';

/** One incoming transfer of a statement. */
export interface BankTransaction extends ServerRecord {
  status: TransferStatus;
  booked_on?: string | null;
  amount: number;
  /**
   * A suggestion is turned into a decision only for `PLN`.
   */
  currency: string;
  counterparty?: string | null;
  counterparty_account?: string | null;
  title?: string | null;
  bank_reference?: string | null;
  personal_data_removed?: boolean;
  suggestion?: MatchSuggestion | null;
  /** What a settled transfer was booked against. */
  allocations?: (Allocation & { name?: string | null; participant?: string | null })[] | null;
  decided_by?: string | null;
  decided_at?: string | null;
  note?: string | null;
}

/** An invoice that may still receive money. */
export interface OpenInvoice {
  invoice_id: string;
  name?: string | null;
  participant?: string | null;
  description?: string | null;
  /**
   * The most an allocation may place here without consent. Placing 10000 on an invoice with 4000
   * outstanding needs `accept_overpayment`.
   */
  outstanding: number;
  due?: string | null;
}

/** What the server found in a file. */
export interface UploadSummary {
  format?: string | null;
  bank?: string | null;
  period_from?: string | null;
  period_to?: string | null;
  total?: number | null;
  incoming?: number | null;
  added?: number | null;
  duplicates?: number | null;
  skipped?: number | null;
}

/**
 * Repeats the figures of the upload and adds how far the work on its transfers has come.
 */
export interface BankImport extends UploadSummary {
  id: string;
  file_name: string;
  created_at?: string | null;
  user_name?: string | null;
  account?: string | null;
  pending?: number | null;
  pending_amount?: number | null;
  settled?: number | null;
  settled_amount?: number | null;
  ignored?: number | null;
}

export interface ImportList {
  items?: BankImport[] | null;
  pending?: number | null;
  pending_amount?: number | null;
  limits?: { file_bytes?: number | null } | null;
}

export interface ImportDetails {
  import?: BankImport | null;
  items?: BankTransaction[] | null;
  invoices?: OpenInvoice[] | null;
}

export interface Upload {
  file_name: string;
  content_base64: string;
}

/**
 * Being `ImportDetails` too, the answer can be handed on as the details of the import that it
 * opens.
 */
export interface UploadAnswer extends ImportDetails {
  summary?: UploadSummary | null;
  already_imported?: boolean;
}

/** What is to be done with one pending transfer. */
export interface SettlementDecision {
  allocations: Allocation[];
  /**
   * Covers all allocations of the decision at once, not a single invoice.
   */
  accept_overpayment: boolean;
}

export interface SettlementItem extends SettlementDecision {
  transaction_id: string;
  /**
   * The transfer's `version` as this page loaded it, which may be older than the one on the
   * server.
   */
  expected_version: number;
  /** False only for a confident suggestion that was taken as it came. */
  reviewed: boolean;
}

export interface SettlementAnswer {
  settled?: number | null;
  items?: { transaction_id: string; status?: string | null; message?: string | null }[] | null;
}

/**
 * Shares its path with the upload; here no body is given.
 */
export function loadImports(): Promise<ImportList> {
  return apiRequest('/payments/bank-imports');
}

export function loadImport(id: string): Promise<ImportDetails> {
  return apiRequest(apiPath`/payments/bank-imports/${id}`);
}

/** Sends the bytes as they are: the server finds the encoding. */
export async function uploadBankStatement(file: File): Promise<UploadAnswer> {
  const content_base64 = await toBase64(file, translate('Nie udało się wczytać pliku.'));
  // A longer file name is cut to its first 200 characters, which can cost it its extension.
  // `satisfies` checks the body against `Upload` without changing its type.
  return apiRequest('/payments/bank-imports', { file_name: file.name.slice(0, 200), content_base64 } satisfies Upload);
}

export function confirmBankTransactions(importId: string, items: SettlementItem[]): Promise<SettlementAnswer> {
  return apiRequest(apiPath`/payments/bank-imports/${importId}/confirm`, { items });
}

/**
 * Takes the whole transfer rather than an id, so that the id and version sent belong to the same
 * loaded record.
 */
export function ignoreBankTransaction({ id, version }: BankTransaction, note: string): Promise<unknown> {
  return apiRequest(apiPath`/payments/bank-transactions/${id}/ignore`, { expected_version: version, note });
}

export function restoreBankTransaction({ id, version }: BankTransaction): Promise<unknown> {
  return apiRequest(apiPath`/payments/bank-transactions/${id}/restore`, { expected_version: version });
}

import type { ServerRecord } from './record';

export type InvoiceStatus = 'unpaid' | 'partial' | 'paid' | 'cancelled';

/** A charge to be paid; amounts in grosze. */
export interface Invoice extends ServerRecord {
  /** The number of the charge. */
  name: string;
  participant_id: string;
  amount: number;
  paid_amount?: number;
  status: InvoiceStatus;
  /** `YYYY-MM-DD`. */
  due?: string | null;
  description?: string;
  created_at?: string;
  paid_at?: string | null;
}

/** What is still to be paid, in grosze. */
export function openAmount(invoice: Invoice): number {
  return invoice.status === 'paid' || invoice.status === 'cancelled'
    ? 0
    : Math.max(0, invoice.amount - (invoice.paid_amount ?? 0));
}

export function isOverdue(invoice: Invoice, today: string): boolean {
  return openAmount(invoice) > 0 && !!invoice.due && invoice.due < today;
}

/** What a family needs to pay one charge by bank transfer. */
export interface TransferDetails {
  recipient?: string | null;
  address?: string | null;
  /** Whether the organization has given its bank account. */
  configured?: boolean;
  /** As it is read. */
  bank_account?: string | null;
  /** As it is pasted. */
  bank_account_copy?: string | null;
  title?: string | null;
  /** Grosze. */
  amount_due?: number | null;
  currency?: string | null;
}

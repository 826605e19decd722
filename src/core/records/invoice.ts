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
  /** Only on the charge of an order in the club store. */
  store_seller_id?: string | null;
  created_at?: string;
  updated_at?: string | null;
  paid_at?: string | null;
}

export function paidAmount({ paid_amount }: Invoice): number {
  return Number(paid_amount) || 0;
}

/** What the payments lack of the amount, whatever the status. */
export function amountLeft(invoice: Invoice): number {
  return Math.max(0, invoice.amount - paidAmount(invoice));
}

export function isOpenInvoice(invoice: Invoice): boolean {
  return (invoice.status === 'unpaid' || invoice.status === 'partial') && amountLeft(invoice) > 0;
}

/** The day by which it is to be paid; "" without one that can be read. */
export function dueDay({ due }: Invoice): string {
  return due && /^\d{4}-\d\d-\d\d$/.test(due) ? due : '';
}

/** What is still to be paid, in grosze. */
export function openAmount(invoice: Invoice): number {
  return invoice.status === 'paid' || invoice.status === 'cancelled' ? 0 : amountLeft(invoice);
}

export function isOverdue(invoice: Invoice, today: string): boolean {
  const due = dueDay(invoice);
  return isOpenInvoice(invoice) && due !== '' && due < today;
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

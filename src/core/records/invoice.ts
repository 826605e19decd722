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

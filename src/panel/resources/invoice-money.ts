import { parseMoney } from '../../core/money';
import { amountLeft, type Invoice, type InvoiceStatus, openAmount, paidAmount } from '../../core/records';
import { entryOf } from '../../core/tables';
import type { StatusLook } from '../../ui';
import { text } from '../../ui/translation';
import type { InvoicePaymentRecord, InvoiceRecordKind, PaymentMethod } from './api';

const states = {
  cancelled: { label: text('Anulowana'), tone: 'pink' },
  paid: { label: text('Opłacona'), tone: 'green' },
  partial: { label: text('Częściowo opłacona'), tone: 'gold' },
  unpaid: { label: text('Do zapłaty'), tone: 'pink' },
} satisfies Record<InvoiceStatus, StatusLook>;

/** A charge in a state that is not known is still to be paid. */
export function invoiceLook(status: string): StatusLook {
  return entryOf<StatusLook>(states, status) ?? states.unpaid;
}

interface MoneyForm {
  title: string;
  note: string;
  /** What the amount starts with, and the most that it may be; grosze. */
  initial: (invoice: Invoice) => number;
  most?: (invoice: Invoice) => number;
  /** What the typed amount does that may not be meant. */
  hint?: (invoice: Invoice, amount: number | null) => string | false;
}

export const moneyForms: Record<InvoiceRecordKind, MoneyForm> = {
  payment: {
    title: text('Zaksięguj otrzymaną wpłatę'),
    note: text('Wprowadzaj wyłącznie wpłaty faktycznie otrzymane przez organizację.'),
    initial: openAmount,
    most: openAmount,
  },
  correct: {
    title: text('Korekta należności'),
    note: text('Korekta zachowuje poprzednią kwotę i powód w historii.'),
    initial: (invoice) => invoice.amount,
    hint: (invoice, amount) =>
      paidAmount(invoice) > 0
        ? text('To kwota należności. Błędną wpłatę cofa „Zarejestruj wykonany zwrot”.')
        : amount === 0 && text('Naliczenie z taryfy anuluje się w Cenniku, w „Już wystawione”.'),
  },
  refund: {
    title: text('Zarejestruj wykonany zwrot'),
    note: text('Rejestrujesz zwrot już wykonany poza systemem. Ta akcja nie zleca przelewu.'),
    initial: paidAmount,
    most: paidAmount,
    // Only the server knows whether a place or a pass was taken back, or goods returned: then the money is not owed again.
    hint: (invoice, amount) =>
      !!amount &&
      invoice.status !== 'cancelled' &&
      !invoice.store_seller_id &&
      amountLeft({ ...invoice, paid_amount: paidAmount(invoice) - amount }) > 0 &&
      text('Wróci do zapłaty, chyba że anulowano zapis, wycofano karnet albo zrobisz „Korektę”.'),
  },
};

/** Which of them an invoice takes now. */
export function recordKinds({ status, paid_amount = 0 }: Pick<Invoice, 'status' | 'paid_amount'>): InvoiceRecordKind[] {
  const kinds: InvoiceRecordKind[] = [];
  if (status !== 'paid' && status !== 'cancelled') kinds.push('payment');
  if (status !== 'cancelled') kinds.push('correct');
  if (paid_amount > 0) kinds.push('refund');
  return kinds;
}

export interface MoneyEntry {
  /** Złoty, as typed. */
  amount: string;
  method: PaymentMethod;
  reason: string;
}

export function moneyRecord(
  kind: InvoiceRecordKind,
  invoice: Invoice,
  entry: MoneyEntry,
): Omit<InvoicePaymentRecord, 'reference'> {
  return {
    amount: parseMoney(entry.amount) ?? 0,
    method: entry.method,
    reason: kind === 'payment' ? null : entry.reason,
    expected_version: invoice.version,
  };
}

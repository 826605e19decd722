import { typedGrosze } from '../../core/money';
import { type Invoice, openAmount } from '../../core/records';
import { text } from '../../ui/translation';

/** What the office writes down about the money of a charge. */
export type MoneyMode = 'payment' | 'correct' | 'refund';

interface MoneyForm {
  title: string;
  note: string;
  /** The last segment of the server's path. */
  operation: string;
  /** What the amount starts with, and the most that it may be; grosze. */
  initial: (invoice: Invoice) => number;
  most?: (invoice: Invoice) => number;
}

const paid = (invoice: Invoice) => invoice.paid_amount ?? 0;

export const moneyForms: Record<MoneyMode, MoneyForm> = {
  payment: {
    title: text('Zaksięguj otrzymaną wpłatę'),
    note: text('Wprowadzaj wyłącznie wpłaty faktycznie otrzymane przez organizację.'),
    operation: 'settle',
    initial: openAmount,
    most: openAmount,
  },
  correct: {
    title: text('Korekta należności'),
    note: text('Korekta zachowuje poprzednią kwotę i powód w historii.'),
    operation: 'correct',
    initial: (invoice) => invoice.amount,
  },
  refund: {
    title: text('Zarejestruj wykonany zwrot'),
    note: text('Rejestrujesz zwrot już wykonany poza systemem. Ta akcja nie zleca przelewu.'),
    operation: 'refund-record',
    initial: paid,
    most: paid,
  },
};

/** Which of them an invoice takes now. */
export function moneyModes({ status, paid_amount = 0 }: Pick<Invoice, 'status' | 'paid_amount'>): MoneyMode[] {
  const modes: MoneyMode[] = [];
  if (status !== 'paid' && status !== 'cancelled') modes.push('payment');
  if (status !== 'cancelled') modes.push('correct');
  if (paid_amount > 0) modes.push('refund');
  return modes;
}

interface MoneyEntry {
  /** Złoty, as a number field holds them. */
  amount: string;
  method: string;
  reason: string;
}

export function moneyBody(mode: MoneyMode, invoice: Invoice, entry: MoneyEntry, reference: string) {
  return {
    amount: typedGrosze(entry.amount),
    reference,
    method: entry.method,
    reason: mode === 'payment' ? null : entry.reason,
    expected_version: invoice.version,
  };
}

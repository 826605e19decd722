import { iso } from '../../clock';
import { change, refuse } from '../../http';
import { guardians } from '../../people';
import type { StoredInvoice, World } from '../../world';
import { notify } from '../notifications/notify';

export type MoneyEntry = Omit<NonNullable<StoredInvoice['entries']>[number], 'created_at'>;

type Effect = (invoice: StoredInvoice, amount: number, mayOverpay: boolean) => Partial<StoredInvoice>;

/** The status follows from what has been paid; a cancelled charge stays cancelled. */
function statusOf({ status, amount, paid_amount = 0 }: StoredInvoice): StoredInvoice['status'] {
  if (status === 'cancelled') return status;
  return paid_amount <= 0 ? 'unpaid' : paid_amount < amount ? 'partial' : 'paid';
}

/** What a record of money changes on the invoice; it refuses what cannot be. */
const effects: Record<MoneyEntry['kind'], Effect> = {
  settle(invoice, amount, mayOverpay) {
    const { status, paid_amount = 0 } = invoice;
    if (status === 'paid' || status === 'cancelled') refuse(409, 'INVOICE_CLOSED', 'Ta należność jest już zamknięta.');
    if (paid_amount + amount > invoice.amount && !mayOverpay) {
      refuse(422, 'AMOUNT_TOO_HIGH', 'Wpłata jest wyższa niż kwota, która pozostała do zapłaty.');
    }
    return { paid_amount: paid_amount + amount };
  },
  correct({ status }, amount) {
    if (status === 'cancelled') refuse(409, 'INVOICE_CLOSED', 'Anulowanej należności nie można skorygować.');
    return { amount };
  },
  'refund-record'({ paid_amount = 0 }, amount) {
    if (amount > paid_amount) refuse(422, 'AMOUNT_TOO_HIGH', 'Zwrot jest wyższy niż otrzymana wpłata.');
    return { paid_amount: paid_amount - amount };
  },
};

const messages: Record<MoneyEntry['kind'], string> = {
  settle: 'Wpłata została zaksięgowana.',
  correct: 'Kwota należności została skorygowana.',
  'refund-record': 'Zwrot został zarejestrowany.',
};

/** The one way in which money on a charge changes. Tells the family, and gives what it was told. */
export function book(world: World, invoice: StoredInvoice, entry: MoneyEntry, { mayOverpay = false } = {}): string {
  const created_at = iso(Date.now());
  const changed = { ...invoice, ...effects[entry.kind](invoice, entry.amount, mayOverpay) };
  const status = statusOf(changed);
  change(invoice, {
    ...changed,
    status,
    paid_at: status === 'paid' ? (invoice.paid_at ?? created_at) : null,
    updated_at: created_at,
    entries: [...(invoice.entries ?? []), { ...entry, amount_before: invoice.amount, created_at }],
  });
  notify(world, guardians(world, [invoice.participant_id]), {
    title: messages[entry.kind],
    body: invoice.description || invoice.name,
    category: 'payment',
    path: '/panel/platnosci',
  });
  return messages[entry.kind];
}

export function leftToPay({ status, amount, paid_amount = 0 }: StoredInvoice): number {
  return status === 'cancelled' ? 0 : Math.max(0, amount - paid_amount);
}

export function checkInvoiceVersion({ version }: StoredInvoice, expected: unknown): void {
  if (expected !== version) {
    refuse(409, 'VERSION_CONFLICT', 'Ta należność zmieniła się w międzyczasie. Odśwież dane i spróbuj ponownie.');
  }
}

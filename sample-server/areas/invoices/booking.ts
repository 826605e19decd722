import { randomUUID } from 'node:crypto';
import { iso } from '../../clock';
import { change, refuse } from '../../http';
import { guardians } from '../../people';
import type { StoredInvoice, World } from '../../world';
import { notify } from '../notifications/notify';
import { heldPaymentsOf } from './state';

export type MoneyEntry = Omit<NonNullable<StoredInvoice['entries']>[number], 'created_at'>;

/** The status follows from what has been paid; a cancelled charge stays cancelled. */
function statusOf({ status, amount, paid_amount = 0 }: StoredInvoice): StoredInvoice['status'] {
  if (status === 'cancelled') return status;
  return paid_amount >= amount ? 'paid' : paid_amount > 0 ? 'partial' : 'unpaid';
}

/** The one way in which a charge changes: its status follows the money, and it tells when it changed. */
export function amend(invoice: StoredInvoice, values: Partial<StoredInvoice>, at = iso(Date.now())): void {
  const status = statusOf({ ...invoice, ...values });
  const paid_at = status === 'paid' ? (invoice.paid_at ?? at) : null;
  change(invoice, { ...values, status, paid_at, updated_at: at });
}

/** Takes back what was not paid of a charge, and gives what was. */
export function takeBack(invoice: StoredInvoice): number {
  const { amount, paid_amount: paid = 0, credited_amount = 0 } = invoice;
  if (!paid) amend(invoice, { status: 'cancelled' });
  else if (paid < amount) amend(invoice, { amount: paid, credited_amount: credited_amount + amount - paid });
  return paid;
}

interface Terms {
  mayOverpay: boolean;
  /** How much of returned money is not owed again. */
  forgiven: number;
}

type Effect = (invoice: StoredInvoice, amount: number, terms: Terms) => Partial<StoredInvoice>;

/** What a record of money changes on the invoice; it refuses what cannot be. */
const effects: Record<MoneyEntry['kind'], Effect> = {
  settle(invoice, amount, { mayOverpay }) {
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
  'refund-record'({ amount: charged, paid_amount = 0, credited_amount = 0 }, amount, { forgiven }) {
    if (amount > paid_amount) refuse(422, 'AMOUNT_TOO_HIGH', 'Zwrot jest wyższy niż otrzymana wpłata.');
    const paid = paid_amount - amount;
    const left = Math.min(charged, Math.max(paid, charged - forgiven));
    if (!left) return { paid_amount: paid, status: 'cancelled' };
    return { paid_amount: paid, amount: left, credited_amount: credited_amount + charged - left };
  },
};

const messages: Record<MoneyEntry['kind'], string> = {
  settle: 'Wpłata została zaksięgowana.',
  correct: 'Kwota należności została skorygowana.',
  'refund-record': 'Zwrot został zarejestrowany.',
};

/** All that is returned for a place that was given up, and otherwise what was waiting to be returned. */
function forgivenBy(world: World, { participant_id, enrollment_id }: StoredInvoice, amount: number): number {
  const place = world.data.enrollments.find(({ id }) => id === enrollment_id);
  return place?.status === 'cancelled' ? amount : Math.min(amount, heldPaymentsOf(world)[participant_id] ?? 0);
}

/** The one way in which money on a charge is recorded. Tells the family, and gives what it was told. */
export function book(world: World, invoice: StoredInvoice, entry: MoneyEntry, terms: Partial<Terms> = {}): string {
  const { kind, amount } = entry;
  const { participant_id, entries = [], amount: amount_before } = invoice;
  const { mayOverpay = false, forgiven = forgivenBy(world, invoice, amount) } = terms;
  const created_at = iso(Date.now());
  amend(invoice, {
    ...effects[kind](invoice, amount, { mayOverpay, forgiven }),
    entries: [...entries, { ...entry, amount_before, created_at }],
  });
  const held = heldPaymentsOf(world);
  // A refund that was agreed by itself, as for returned goods, leaves what is held for something else.
  if (kind === 'refund-record' && terms.forgiven === undefined) {
    held[participant_id] = Math.max(0, (held[participant_id] ?? 0) - amount);
  }
  notify(world, guardians(world, [participant_id]), {
    title: messages[kind],
    body: invoice.description || invoice.name,
    category: 'payment',
    path: '/panel/platnosci',
  });
  return messages[kind];
}

/** Takes an edit in; another amount is a correction like any other. */
export function editCharge(world: World, invoice: StoredInvoice, values: Partial<StoredInvoice>): void {
  const { amount = invoice.amount, ...others } = values;
  if (amount === invoice.amount) {
    amend(invoice, others);
  } else {
    book(world, invoice, { reference: randomUUID(), kind: 'correct', amount, method: '', reason: null });
    Object.assign(invoice, others);
  }
}

export function leftToPay({ status, amount, paid_amount = 0 }: StoredInvoice): number {
  return status === 'cancelled' ? 0 : Math.max(0, amount - paid_amount);
}

export function checkInvoiceVersion({ version }: StoredInvoice, expected: unknown): void {
  if (expected !== version) {
    refuse(409, 'VERSION_CONFLICT', 'Ta należność zmieniła się w międzyczasie. Odśwież dane i spróbuj ponownie.');
  }
}

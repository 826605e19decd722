import { randomUUID } from 'node:crypto';
import { iso } from '../../clock';
import { change, refuse } from '../../http';
import { sumOf } from '../../lists';
import { guardians } from '../../people';
import type { StoredInvoice, World } from '../../world';
import { audit } from '../audit/state';
import { notify } from '../notifications/notify';
import { hasPaymentInProgress } from '../payments/state';

type Entry = NonNullable<StoredInvoice['entries']>[number];

export interface MoneyEntry extends Pick<Entry, 'reference' | 'kind' | 'amount' | 'method' | 'reason'> {
  /** Null for what a payment operator has confirmed. */
  actor: Parameters<typeof audit>[1];
}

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

/** Takes back what was not paid of a charge for something that was called off, and gives what was. */
export function takeBack(invoice: StoredInvoice): number {
  const { amount, paid_amount: paid = 0, credited_amount = 0 } = invoice;
  invoice.held_amount ??= 0;
  if (!paid) amend(invoice, { status: 'cancelled' });
  else if (paid < amount) amend(invoice, { amount: paid, credited_amount: credited_amount + amount - paid });
  return paid;
}

/** Owes less by this much, but never less than what has been paid. */
function forgive({ amount, paid_amount = 0, credited_amount = 0 }: StoredInvoice, forgiven: number) {
  const left = Math.min(amount, Math.max(paid_amount, amount - forgiven));
  return left ? { amount: left, credited_amount: credited_amount + amount - left } : { status: 'cancelled' as const };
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
  'refund-record'(invoice, amount, { forgiven }) {
    const paid_amount = (invoice.paid_amount ?? 0) - amount;
    if (paid_amount < 0) refuse(422, 'AMOUNT_TOO_HIGH', 'Zwrot jest wyższy niż otrzymana wpłata.');
    return { paid_amount, ...forgive({ ...invoice, paid_amount }, forgiven) };
  },
};

/** What the family is told of an entry, and what the log calls it: recorded by a person, or confirmed by an operator. */
const news: Record<MoneyEntry['kind'], [message: string, recorded: string, confirmed: string]> = {
  settle: ['Wpłata została zaksięgowana.', 'payment.recorded', 'payment.checkout_confirmed'],
  correct: ['Kwota należności została skorygowana.', 'payment.invoice_corrected', ''],
  'refund-record': ['Zwrot został zarejestrowany.', 'refund.recorded', 'refund.confirmed'],
};

/** Where money waits that a refund on this charge returns, this one first: wherever the same task decides. */
function waitingWith({ data }: World, invoice: StoredInvoice): StoredInvoice[] {
  const { held_task } = invoice;
  const together = held_task ? data.invoices.filter((one) => one.held_task === held_task) : [];
  return [...new Set([invoice, ...together])];
}

/** All that is returned for a place that was given up or for goods, and otherwise what was waiting to be returned. */
function forgivenBy(world: World, invoice: StoredInvoice, amount: number): number {
  const place = world.data.enrollments.find(({ id }) => id === invoice.enrollment_id);
  if (invoice.is_returned || place?.status === 'cancelled') return amount;
  const waiting = sumOf(waitingWith(world, invoice), ({ held_amount = 0 }) => held_amount);
  return Math.min(amount, waiting);
}

/** What has been returned waits no longer. */
function release(world: World, invoice: StoredInvoice, returned: number): void {
  let left = returned;
  for (const one of waitingWith(world, invoice)) {
    if (!one.held_amount) continue;
    const part = Math.min(left, one.held_amount);
    one.held_amount -= part;
    left -= part;
  }
}

/** The one way in which money on a charge is recorded. Tells the family, and gives what it was told. */
export function book(world: World, invoice: StoredInvoice, entry: MoneyEntry, terms: Partial<Terms> = {}): string {
  const { actor, ...written } = entry;
  const { kind, amount, method } = entry;
  const { id, participant_id, entries = [], amount: amount_before } = invoice;
  const { mayOverpay = false, forgiven = forgivenBy(world, invoice, amount) } = terms;
  const created_at = iso(Date.now());
  amend(invoice, {
    ...effects[kind](invoice, amount, { mayOverpay, forgiven }),
    entries: [...entries, { ...written, amount_before, actor_name: actor?.name, created_at }],
  });
  if (kind === 'refund-record') release(world, invoice, amount);
  const [message, recorded, confirmed] = news[kind];
  audit(world, actor, actor ? recorded : confirmed, id, { invoice: invoice.name, amount, method });
  notify(world, guardians(world, [participant_id]), {
    title: message,
    body: invoice.description || invoice.name,
    category: 'payment',
    path: '/panel/platnosci',
  });
  return message;
}

/** Goods come back: what the family gets for them from now on, or has got already, is not owed again. */
export function acceptReturn(invoice: StoredInvoice): void {
  const refunded = sumOf(invoice.entries ?? [], ({ kind, amount }) => (kind === 'refund-record' ? amount : 0));
  amend(invoice, { ...forgive(invoice, refunded), is_returned: true });
}

/**
 * Takes an edit in; another amount is a correction like any other. Once money has been booked, only a correction with its
 * reason changes the amount, and the charge stays with its child.
 */
export function editCharge(
  world: World,
  invoice: StoredInvoice,
  values: Partial<StoredInvoice>,
  actor: MoneyEntry['actor'],
): void {
  const { amount = invoice.amount, ...others } = values;
  const { participant_id = invoice.participant_id } = values;
  const { entries = [], paid_amount, carried_amount, status } = invoice;
  if (amount !== invoice.amount || participant_id !== invoice.participant_id) {
    if (status === 'cancelled') refuse(409, 'INVOICE_CLOSED', 'Anulowanej należności nie można już zmienić.');
    if (paid_amount || carried_amount || entries.some(({ kind }) => kind !== 'correct')) {
      refuse(409, 'INVOICE_SETTLED', 'Na tej należności zapisano już wpłatę. Kwotę zmienisz przez „Korektę”.');
    }
    if (hasPaymentInProgress(world, invoice.id)) {
      refuse(409, 'PAYMENT_IN_PROGRESS', 'Płatność tej należności została już rozpoczęta.');
    }
  }
  Object.assign(invoice, others);
  if (amount === invoice.amount) amend(invoice, {});
  else book(world, invoice, { reference: randomUUID(), kind: 'correct', amount, method: '', reason: null, actor });
}

export function leftToPay({ status, amount, paid_amount = 0 }: StoredInvoice): number {
  return status === 'cancelled' ? 0 : Math.max(0, amount - paid_amount);
}

export function checkInvoiceVersion({ version }: StoredInvoice, expected: unknown): void {
  if (expected !== version) {
    refuse(409, 'VERSION_CONFLICT', 'Ta należność zmieniła się w międzyczasie. Odśwież dane i spróbuj ponownie.');
  }
}

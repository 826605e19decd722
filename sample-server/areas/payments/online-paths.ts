/*
 * Plays an online payment operator for charges. A checkout creates an attempt or finds the earlier
 * one with the same reference, and the attempt then waits for confirmation. Middleware confirms
 * due attempts ahead of each later handler, while reconcile lets the office do it by hand. Both go
 * through confirm, which books the money or sets the attempt aside for review.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { ownerRoles, staffRoles } from '../../../src/core/session/roles';
import type { Checkout, CheckoutOrder, PaymentAttempt, PaymentOptions } from '../../../src/panel/finance/payments/api';
import { allow, body, type Call, type Env, refuse, type Sent } from '../../http';
import { find, textField } from '../../records';
import type { StoredInvoice, World } from '../../world';
import { askedInvoice } from '../invoices/access';
import { book, checkInvoiceVersion, leftToPay } from '../invoices/booking';
import { attemptsOf, hasPaymentInProgress, isInProgress, paymentServicesOf, type StoredAttempt } from './state';

/** In milliseconds. The played operator is as quick as can be: the next call finds the payment settled. */
const operatorDelay = 1;

/** Those for the charges that the caller works with. */
function attemptsFor(call: Call): StoredAttempt[] {
  const { world, reach } = call.var;
  const own = new Set(reach.data.invoices.map(({ id }) => id));
  return attemptsOf(world).filter(({ invoice_id }) => reach.isWhole || own.has(invoice_id));
}

const shown = ({ reference, confirms_at, ...attempt }: StoredAttempt): PaymentAttempt => attempt;

/** The operator has the money. What the charge no longer lacks is left for the office to sort out. */
function confirm(world: World, attempt: StoredAttempt): void {
  // An attempt fits when the charge still lacks at least its amount. If 4,000 of 10,000 was paid
  // in cash meanwhile, 6,000 is left, so an attempt for 10,000 goes to manual_review and nothing
  // is booked. A charge that no longer exists ends the same way.
  const { id, amount, invoice_id } = attempt;
  const invoice = world.data.invoices.find(({ id }) => id === invoice_id);
  const fits = invoice && amount <= leftToPay(invoice);
  const entry = { reference: id, kind: 'settle', amount, method: 'online', reason: null, actor: null } as const;
  if (fits) book(world, invoice, entry);
  // Clearing confirms_at keeps the middleware from confirming the attempt again.
  Object.assign(attempt, { state: fits ? 'settled' : 'manual_review', url: null, confirms_at: undefined });
}

function begin(world: World, invoice: StoredInvoice, sent: Sent<CheckoutOrder>, reference: string): StoredAttempt {
  const services = paymentServicesOf(world);
  const operator = services.operators.find(({ key }) => key === sent.provider);
  // These checks come before anything is stored, so a refused checkout leaves no attempt behind
  // and its reference can be used again.
  checkInvoiceVersion(invoice, sent.expected_version);
  if (!leftToPay(invoice)) refuse(409, 'INVOICE_CLOSED', 'Ta należność jest już zamknięta.');
  if (operator?.status !== 'configured_unverified') {
    refuse(409, 'INTEGRATION_NOT_CONFIGURED', 'Ten operator płatności nie jest jeszcze włączony.');
  }
  if (hasPaymentInProgress(world, invoice.id)) {
    refuse(409, 'PAYMENT_IN_PROGRESS', 'Płatność tej należności została już rozpoczęta.');
  }
  const id = randomUUID();
  // Only the confirmed outcome has a confirms_at, so a pending attempt stays open until somebody
  // reconciles it.
  const outcomes = {
    confirmed: { state: 'requesting', confirms_at: Date.now() + operatorDelay },
    pending: { state: 'pending', url: `https://sandbox.przelewy24.pl/trnRequest/${id}` },
    rejected: { state: 'failed' },
  } as const;
  const attempt: StoredAttempt = {
    id,
    invoice_id: invoice.id,
    provider: operator.key,
    amount: leftToPay(invoice),
    reference,
    ...outcomes[services.next_checkout ?? 'confirmed'],
  };
  // A prepared outcome serves one checkout; the one after that is confirmed as usual.
  services.next_checkout = undefined;
  // A failed attempt is stored as well, so repeating its reference repeats the rejection.
  attemptsOf(world).unshift(attempt);
  return attempt;
}

export function onlinePaymentPaths(api: Hono<Env>) {
  // No timer runs for a copy: what the operator has confirmed by now is booked before the next call is answered.
  api.use(async (call, next) => {
    const world = call.get('world');
    for (const attempt of attemptsOf(world)) {
      // Confirming edits attempts in place and never the list, so the loop can go on safely.
      // Attempts without a confirms_at are passed over.
      if (attempt.confirms_at && attempt.confirms_at <= Date.now()) confirm(world, attempt);
    }
    await next();
  });

  api.get('/invoices/:id/payment-options', (call) => {
    const world = call.get('world');
    const invoice = askedInvoice(call);
    return call.json({
      amount: leftToPay(invoice),
      items: paymentServicesOf(world).operators,
      attempts: attemptsOf(world)
        .filter(({ invoice_id }) => invoice_id === invoice.id)
        .map(shown),
    } satisfies PaymentOptions);
  });

  api.post('/invoices/:id/checkout', async (call) => {
    const world = call.get('world');
    const invoice = askedInvoice(call);
    const sent = await body<Sent<CheckoutOrder>>(call);
    const reference = textField(sent.reference, 'reference', 1, 80);
    // A repeated reference returns the attempt as it stands now, with no version check and no new
    // charge to the payer. A new try therefore needs a new reference.
    const { state, url } =
      attemptsOf(world).find((one) => one.invoice_id === invoice.id && one.reference === reference) ??
      begin(world, invoice, sent, reference);
    if (state === 'failed') refuse(422, 'PAYMENT_PROVIDER_REJECTED', 'Operator odrzucił płatność. Spróbuj ponownie.');
    return call.json({ state, url } satisfies Checkout);
  });

  api.get('/payments/attempts', (call) => {
    allow(call, ...staffRoles);
    return call.json({ items: attemptsFor(call).map(shown) });
  });

  api.post('/payments/attempts/:id/reconcile', (call) => {
    allow(call, ...ownerRoles, 'reception');
    const world = call.get('world');
    // The search covers just the caller's attempts, so one outside their reach is not found.
    const attempt = find(attemptsFor(call), call.req.param('id'));
    // An attempt still initiating is given up, one in progress is confirmed at once, and a
    // finished one is returned unchanged.
    if (attempt.state === 'initiating') attempt.state = 'expired';
    else if (isInProgress(attempt)) confirm(world, attempt);
    return call.json(shown(attempt));
  });

  /** For stories: the next checkout waits on the operator's page, or is rejected. */
  api.post('/sample/checkout', async (call) => {
    const { outcome } = await body(call);
    // Any outcome but 'rejected' prepares a pending payment.
    paymentServicesOf(call.get('world')).next_checkout = outcome === 'rejected' ? outcome : 'pending';
    return call.json({ message: 'Przygotowano.' });
  });
}

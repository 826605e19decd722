/*
 * Gives the sample organization payment attempts and fiscal documents in various states. It
 * switches on p24 and the invoicing account, then picks from charges that have an enrollment_id,
 * by their place in the list. Paid ones get settled attempts and issued documents, while
 * unsuccessful attempts go to families other than the sample parent's. Invoices must already be
 * seeded, as nothing is created without them.
 */
import type { FiscalDocumentState, PaymentAttemptState } from '../../../src/panel/finance/payments/api';
import { warsawDay } from '../../clock';
import { find } from '../../records';
import { accountOf } from '../../seed/accounts';
import { motherOf } from '../../seed/names';
import { seedId } from '../../seed/random';
import type { StoredInvoice, World } from '../../world';
import { leftToPay } from '../invoices/booking';
import { nextFiscalNumber } from './fiscal-paths';
import { attemptsOf, fiscalDocumentsOf, paymentServicesOf } from './state';

/**
 * Takes the last row of each full group: step 12 picks places 11, 23 and so on, and fewer than 12
 * rows give none.
 */
const everyNth = <Row>(rows: Row[], step: number) => rows.filter((_, place) => place % step === step - 1);

function addAttempt(world: World, invoice: StoredInvoice, state: PaymentAttemptState): void {
  const id = seedId('payment attempt', `${invoice.name} ${state}`);
  // A paid charge has nothing left to pay, so its full amount is used instead.
  const amount = leftToPay(invoice) || invoice.amount;
  attemptsOf(world).unshift({ id, invoice_id: invoice.id, provider: 'p24', state, amount, reference: id });
  // The existing entries are rewritten to look as if the money had come online, with no staff
  // member named.
  if (state === 'settled')
    for (const entry of invoice.entries ?? []) Object.assign(entry, { method: 'online', actor_name: undefined });
}

function addDocument(world: World, invoice: StoredInvoice, state: FiscalDocumentState): void {
  const name = motherOf(find(world.data.participants, invoice.participant_id));
  fiscalDocumentsOf(world).unshift({
    id: seedId('fiscal document', invoice.name),
    invoice_id: invoice.id,
    state,
    number: state === 'issued' ? nextFiscalNumber(world, warsawDay(invoice.created_at)) : null,
    buyer: {
      name,
      tax_no: '',
      street: 'ul. Polna 7',
      post_code: '90-001',
      city: 'Łódź',
      country: 'PL',
    },
    tax: 'zw',
  });
}

/** Some families pay online and some ask for invoices; the sample parent does both, and has nothing under way. */
export function seedPayments(world: World): void {
  const services = paymentServicesOf(world);
  for (const operator of services.operators) if (operator.key === 'p24') operator.status = 'configured_unverified';
  services.invoicing = { account: world.organization.slug, department_id: '1' };

  const family = accountOf(world, 'parent').participant_ids;
  const monthly = world.data.invoices.filter(({ enrollment_id }) => enrollment_id);
  const paid = monthly.filter(({ status }) => status === 'paid');
  const others = monthly.filter(({ participant_id }) => !family.includes(participant_id));

  const online = everyNth(paid, 12);
  // The last but one also gets an attempt for review, as if it had been paid twice. With fewer
  // than two there is none, and no invoice matches.
  const doubled = online.at(-2);
  for (const invoice of online) {
    addAttempt(world, invoice, 'settled');
    if (invoice === doubled) addAttempt(world, invoice, 'manual_review');
  }
  const unpaid = others.filter(({ status }) => status === 'unpaid');
  // One unpaid charge per state, as far as there are enough of them.
  for (const [place, state] of (['expired', 'failed', 'unknown'] as const).entries()) {
    if (unpaid[place]) addAttempt(world, unpaid[place], state);
  }

  // Of the last seven paid charges of other families, the first becomes rejected and the fifth
  // reserved. With fewer than five, the reserved one is left out.
  const unfinished = others.filter(({ status }) => status === 'paid').slice(-7);
  for (const [place, invoice] of paid.entries()) {
    // These two cases come first, so a charge that is also a ninth one is not issued by the last
    // rule. That rule covers the first child of the sample parent and places 0, 9, 18 and so on.
    if (invoice === unfinished[0]) addDocument(world, invoice, 'rejected');
    else if (invoice === unfinished[4]) addDocument(world, invoice, 'reserved');
    else if (invoice.participant_id === family[0] || place % 9 === 0) addDocument(world, invoice, 'issued');
  }
}

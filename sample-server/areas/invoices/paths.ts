/*
 * Books money on a charge and gives out its transfer details and documents. The three booking
 * routes are for staff and share one path: the body is read, `once` looks at the reference, and
 * `recordMoney` checks the version before `book` gets the entry. The other routes only read the
 * charge that `askedInvoice` finds.
 */
import type { Hono } from 'hono';
import type { TransferDetails } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { warsawDay } from '../../clock';
import { allow, body, type Call, type Env, notFound } from '../../http';
import { find, numberField, once, textField } from '../../records';
import { zloty } from '../../texts';
import { askedInvoice } from './access';
import { book, checkInvoiceVersion, leftToPay, type MoneyEntry } from './booking';
import { sendInvoicePdf } from './invoice-pdf';
import { payeeOf } from './state';

function recordMoney(call: Call, kind: MoneyEntry['kind'], sent: Record<string, unknown>) {
  const invoice = askedInvoice(call);
  checkInvoiceVersion(invoice, sent.expected_version);
  // A payment carries no reason, while a correction or refund needs one of 5 to 1000 characters.
  // Any method other than `cash` is recorded as a bank transfer.
  const message = book(call.get('world'), invoice, {
    reference: String(sent.reference),
    kind,
    amount: numberField(sent.amount, 'amount', 1, 100_000_000),
    reason: kind === 'settle' ? null : textField(sent.reason, 'reason', 5, 1000),
    method: sent.method === 'cash' ? 'cash' : 'bank_transfer',
    actor: call.get('user'),
  });
  return { message, invoice };
}

export function invoicePaths(api: Hono<Env>) {
  for (const kind of ['settle', 'correct', 'refund-record'] as const) {
    api.post(`/invoices/:id/${kind}`, async (call) => {
      allow(call, ...staffRoles);
      const sent = await body(call);
      // The version check runs inside `once`, so a repeated request gets its first answer although
      // its version is outdated by then.
      return call.json(once(call, sent.reference, () => recordMoney(call, kind, sent)));
    });
  }

  api.get('/invoices/:id/transfer', (call) => {
    const world = call.get('world');
    const invoice = askedInvoice(call);
    const { address, bank_account } = payeeOf(world);
    return call.json({
      recipient: world.organization.name,
      address,
      configured: !!bank_account,
      bank_account,
      bank_account_copy: bank_account.replaceAll(' ', ''),
      title: `${invoice.name} ${find(world.data.participants, invoice.participant_id).name}`,
      amount_due: leftToPay(invoice),
      currency: 'PLN',
    } satisfies TransferDetails);
  });

  api.get('/invoices/:id/pdf', (call) => {
    const invoice = askedInvoice(call);
    return sendInvoicePdf(call, invoice, `Zestawienie ${invoice.name}`, [
      `Wpłacono: ${zloty(invoice.paid_amount ?? 0)}`,
      `Termin płatności: ${invoice.due ?? 'bez terminu'}`,
    ]);
  });

  api.get('/invoices/:id/receipt', (call) => {
    const invoice = askedInvoice(call);
    const { name, paid_amount, entries = [] } = invoice;
    // Without money on the charge there is nothing to confirm, even if some was paid and went
    // back.
    if (!paid_amount) notFound();
    // A correction changes what is owed and moves no money, so it is left out. Payments less
    // refunds then match the total below.
    const moves = entries
      .filter(({ kind }) => kind !== 'correct')
      .map((one) => `${warsawDay(one.created_at)}: ${one.kind === 'settle' ? 'wpłata' : 'zwrot'} ${zloty(one.amount)}`);
    return sendInvoicePdf(call, invoice, `Potwierdzenie wpłat ${name}`, [...moves, `Razem: ${zloty(paid_amount)}`]);
  });
}

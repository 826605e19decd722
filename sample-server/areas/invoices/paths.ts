import type { Hono } from 'hono';
import type { TransferDetails } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { iso, warsawDay } from '../../clock';
import { allow, body, type Call, change, type Env, notFound, refuse } from '../../http';
import { makePdf } from '../../pdf';
import { guardians, isStaff, ownFamily } from '../../people';
import { find, numberField, once, textField } from '../../records';
import type { StoredInvoice } from '../../world';
import { notify } from '../notifications/notify';

/** Of no bank. */
const sampleBankAccount = '00 9999 0000 0000 0000 1234 5678';

/** The status follows from what has been paid; a cancelled charge stays cancelled. */
function statusOf({ status, amount, paid_amount = 0 }: StoredInvoice): StoredInvoice['status'] {
  if (status === 'cancelled') return status;
  return paid_amount <= 0 ? 'unpaid' : paid_amount < amount ? 'partial' : 'paid';
}

type Kind = 'settle' | 'correct' | 'refund-record';

/** What a record of money changes on the invoice; it refuses what cannot be. */
const effects: Record<Kind, (invoice: StoredInvoice, amount: number) => Partial<StoredInvoice>> = {
  settle(invoice, amount) {
    const { status, paid_amount = 0 } = invoice;
    if (status === 'paid' || status === 'cancelled') refuse(409, 'INVOICE_CLOSED', 'Ta należność jest już zamknięta.');
    if (paid_amount + amount > invoice.amount) {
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

const messages: Record<Kind, string> = {
  settle: 'Wpłata została zaksięgowana.',
  correct: 'Kwota należności została skorygowana.',
  'refund-record': 'Zwrot został zarejestrowany.',
};

function recordMoney(call: Call, kind: Kind, sent: Record<string, unknown>) {
  const world = call.get('world');
  const invoice = find(world.data.invoices, call.req.param('id'));
  if (sent.expected_version !== invoice.version) {
    refuse(409, 'VERSION_CONFLICT', 'Ta należność zmieniła się w międzyczasie. Odśwież dane i spróbuj ponownie.');
  }
  const amount = numberField(sent.amount, 'amount', 1, 100_000_000);
  const reason = kind === 'settle' ? null : textField(sent.reason, 'reason', 5, 1000);
  const method = sent.method === 'cash' ? 'cash' : 'bank_transfer';
  const created_at = iso(Date.now());
  const changed = { ...invoice, ...effects[kind](invoice, amount) };
  const status = statusOf(changed);
  change(invoice, {
    ...changed,
    status,
    paid_at: status === 'paid' ? (invoice.paid_at ?? created_at) : null,
    updated_at: created_at,
    entries: [
      ...(invoice.entries ?? []),
      { reference: String(sent.reference), kind, amount, method, reason, created_at },
    ],
  });
  notify(world, guardians(world, [invoice.participant_id]), {
    title: messages[kind],
    body: invoice.description || invoice.name,
    category: 'payment',
    path: '/panel/platnosci',
  });
  return { message: messages[kind], invoice };
}

const zloty = (grosze: number) => `${(grosze / 100).toFixed(2).replace('.', ',')} zł`;

export function invoicePaths(api: Hono<Env>) {
  for (const kind of Object.keys(effects) as Kind[]) {
    api.post(`/invoices/:id/${kind}`, async (call) => {
      allow(call, ...staffRoles);
      const sent = await body(call);
      return call.json(once(call, sent.reference, () => recordMoney(call, kind, sent)));
    });
  }

  api.get('/invoices/:id/transfer', (call) => {
    const { data, organization } = call.get('world');
    const { name, status, amount, paid_amount = 0, participant_id } = find(data.invoices, call.req.param('id'));
    if (!isStaff(call) && !ownFamily(call).includes(participant_id)) notFound();
    return call.json({
      recipient: organization.name,
      configured: true,
      bank_account: sampleBankAccount,
      bank_account_copy: sampleBankAccount.replaceAll(' ', ''),
      title: `${name} ${find(data.participants, participant_id).name}`,
      amount_due: status === 'cancelled' ? 0 : Math.max(0, amount - paid_amount),
      currency: 'PLN',
    } satisfies TransferDetails);
  });

  api.get('/invoices/:id/pdf', (call) => {
    const { data, organization } = call.get('world');
    const invoice = find(data.invoices, call.req.param('id'));
    if (!isStaff(call) && !ownFamily(call).includes(invoice.participant_id)) notFound();
    const { name, description, amount, paid_amount = 0, due, participant_id } = invoice;
    const pdf = makePdf([
      organization.name,
      `Zestawienie ${name}`,
      '',
      `Uczestnik: ${find(data.participants, participant_id).name}`,
      `Za co: ${description ?? ''}`,
      `Kwota: ${zloty(amount)}`,
      `Wpłacono: ${zloty(paid_amount)}`,
      `Termin płatności: ${due ?? 'bez terminu'}`,
      `Stan na dzień ${warsawDay()}`,
    ]);
    return call.body(pdf, 200, { 'Content-Type': 'application/pdf' });
  });
}

import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';
import { charge } from './charges';

afterEach(() => void vi.useRealTimers());

const steps: [string, number, object][] = [
  ['settle', 4_000, { status: 'partial', paid_amount: 4_000 }],
  ['settle', 6_001, { code: 'AMOUNT_TOO_HIGH' }],
  ['correct', 4_000, { status: 'paid', amount: 4_000 }],
  ['settle', 1, { code: 'INVOICE_CLOSED' }],
  ['refund-record', 5_000, { code: 'AMOUNT_TOO_HIGH' }],
  ['refund-record', 1_000, { status: 'partial', paid_amount: 3_000 }],
  ['correct', 9_000, { status: 'partial', amount: 9_000 }],
  ['refund-record', 3_000, { status: 'unpaid', paid_amount: 0 }],
  ['settle', 9_000, { status: 'paid', paid_amount: 9_000 }],
];

test('the status of a charge follows the money', async () => {
  const { world, reception, parent } = await smallClub();
  const invoice = charge(world, 'ala', 10_000, 'Taniec, marzec')!;
  const reason = 'Uzgodnione z rodzicem';
  for (const [kind, amount, expected] of steps) {
    const sent = { amount, reason, reference: crypto.randomUUID(), expected_version: invoice.version };
    const { answer } = await reception(`/invoices/${invoice.id}/${kind}`, sent);
    expect({ ...invoice, ...answer }, `${kind} ${amount}`).toMatchObject(expected);
  }

  const sent = { amount: 500, reason, reference: 'the same', expected_version: invoice.version };
  const refund = () => reception(`/invoices/${invoice.id}/refund-record`, sent);
  const [first, repeated] = [await refund(), await refund()];
  expect(repeated).toEqual(first);
  expect(invoice.paid_amount).toBe(8_500);
  expect((await reception(`/invoices/${invoice.id}/settle`, { ...sent, reference: 'late' })).answer.code).toBe(
    'VERSION_CONFLICT',
  );
  expect((await parent(`/invoices/${invoice.id}/settle`, sent)).status).toBe(403);
  expect((await parent(`/invoices/${invoice.id}/pdf`)).answer).toMatch(/^%PDF-/);
});

test('an edited amount is a correction: every view of a paid charge tells what is left of it', async () => {
  const { world, owner, parent } = await smallClub();
  const invoice = charge(world, 'ala', 10_000, 'Taniec, marzec')!;
  const sent = { amount: 10_000, reference: 'paid', expected_version: 1 };
  await owner(`/invoices/${invoice.id}/settle`, sent);
  const edit = async (values: object) =>
    (await owner(`/resources/invoices/${invoice.id}`, { version: invoice.version, ...values }, 'PATCH')).answer;

  expect(await edit({ due: '2026-03-30' })).toMatchObject({ version: 3, status: 'paid', due: '2026-03-30' });
  expect(await edit({ amount: 12_500, name: 'NAL/1' })).toMatchObject({ version: 4, status: 'partial', name: 'NAL/1' });
  expect((await parent('/bootstrap')).answer.invoices).toMatchObject([{ status: 'partial', paid_at: null }]);
  expect((await owner('/participants/ala/history')).answer.money).toMatchObject({
    balance: -2_500,
    outstanding: 2_500,
    invoices: [{ status: 'partial' }],
    ledger: [{ amount: -2_500 }, { amount: 10_000 }, { amount: -10_000 }],
  });
  expect((await owner('/reports/analytics?period=month')).answer.receivables_aging.outstanding).toBe(2_500);

  Object.assign(invoice, { status: 'cancelled' });
  expect((await edit({ amount: 1, name: 'Nie' })).code).toBe('INVOICE_CLOSED');
  expect(invoice.name).toBe('NAL/1');
  expect(await edit({ name: 'NAL/2' })).toMatchObject({ status: 'cancelled', name: 'NAL/2' });
});

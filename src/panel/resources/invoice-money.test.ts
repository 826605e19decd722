/*
 * Checks the rules for money on a charge: which records it takes, what each form starts with and
 * warns about, and how the typed entry becomes the record to send. The cases share one partly paid
 * charge and override its values where needed.
 */
import { expect, test } from 'vitest';
import type { Invoice, InvoiceStatus } from '../../core/records';
import type { InvoiceRecordKind } from './api';
import { invoiceLook, moneyForms, moneyRecord, recordKinds } from './invoice-money';

/**
 * 149,00 zł with 49,00 zł paid, which leaves 10000 grosze open.
 */
const invoice = { id: 'i', version: 4, amount: 14900, paid_amount: 4900, status: 'partial' } as Invoice;

// A missing paid amount counts as zero. A cancelled charge still takes a refund while money is
// held on it.
test.each<[InvoiceStatus, number | undefined, InvoiceRecordKind[]]>([
  ['unpaid', undefined, ['payment', 'correct']],
  ['partial', 4900, ['payment', 'correct', 'refund']],
  ['paid', 14900, ['correct', 'refund']],
  ['cancelled', 0, []],
  ['cancelled', 4900, ['refund']],
])('a charge that is %s with %s paid takes %j', (status, paid_amount, modes) => {
  expect(recordKinds({ status, paid_amount })).toEqual(modes);
});

test.each<[InvoiceRecordKind, number, number | undefined]>([
  ['payment', 10000, 10000],
  ['correct', 14900, undefined],
  ['refund', 4900, 4900],
])('a %s starts at %s grosze with the limit %s', (mode, initial, most) => {
  expect(moneyForms[mode].initial(invoice)).toBe(initial);
  expect(moneyForms[mode].most?.(invoice)).toBe(most);
});

const asksForRefund = /^To kwota należności/;
const asksForVoiding = /^Naliczenie z taryfy/;
const owedAgain = /^Wróci do zapłaty/;

// Taking 100 back from 14900 paid leaves 100 owed, so the hint appears; from 15000 paid it leaves
// exactly 14900, and nothing is owed.
test.each<[InvoiceRecordKind, number | null, Partial<Invoice>, RegExp | null]>([
  ['correct', 14900, {}, asksForRefund],
  ['correct', 0, {}, asksForRefund],
  ['correct', 0, { paid_amount: 0 }, asksForVoiding],
  ['correct', null, { paid_amount: 0 }, null],
  ['correct', 1, { paid_amount: undefined }, null],
  ['refund', 4900, {}, owedAgain],
  ['refund', null, {}, null],
  ['refund', 100, { paid_amount: 14900, status: 'paid' }, owedAgain],
  ['refund', 100, { paid_amount: 15000, status: 'paid' }, null],
  ['refund', 4900, { status: 'cancelled' }, null],
  ['refund', 4900, { store_seller_id: 'seller' }, null],
])('a %s of %s on %j has the hint %s', (kind, amount, values, expected) => {
  const hint = moneyForms[kind].hint?.({ ...invoice, ...values }, amount) || '';
  if (expected) expect(hint).toMatch(expected);
  else expect(hint).toBe('');
});

// Multiplying by 100 alone would not do: in floating point 4.35 * 100 falls just below 435, and
// cutting off the fraction would lose a grosz.
test.each([
  ['19.99', 1999],
  ['1.1', 110],
  ['4.35', 435],
  ['0,29', 29],
  ['1 490,00', 149000],
])('%s złoty are %s grosze', (amount, grosze) => {
  expect(moneyRecord('refund', invoice, { amount, method: 'cash', reason: 'Rezygnacja' })).toEqual({
    amount: grosze,
    method: 'cash',
    reason: 'Rezygnacja',
    expected_version: 4,
  });
});

// `constructor` and `toString` exist on every plain object, so a bare lookup would find an
// inherited function instead of falling back to `unpaid`.
test.each(['disputed', 'constructor', 'toString'])('a charge in the unknown state %s is to be paid', (status) => {
  expect(invoiceLook(status)).toEqual({ label: 'Do zapłaty', tone: 'pink' });
});

test('a payment has no reason', () => {
  expect(moneyRecord('payment', invoice, { amount: '1', method: 'cash', reason: '' }).reason).toBeNull();
});

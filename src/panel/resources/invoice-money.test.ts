import { expect, test } from 'vitest';
import type { Invoice, InvoiceStatus } from '../../core/records';
import { type MoneyMode, moneyBody, moneyForms, moneyModes } from './invoice-money';

const invoice = { id: 'i', version: 4, amount: 14900, paid_amount: 4900, status: 'partial' } as Invoice;

test.each<[InvoiceStatus, number | undefined, MoneyMode[]]>([
  ['unpaid', undefined, ['payment', 'correct']],
  ['partial', 4900, ['payment', 'correct', 'refund']],
  ['paid', 14900, ['correct', 'refund']],
  ['cancelled', 0, []],
  ['cancelled', 4900, ['refund']],
])('a charge that is %s with %s paid takes %j', (status, paid_amount, modes) => {
  expect(moneyModes({ status, paid_amount })).toEqual(modes);
});

test.each<[MoneyMode, number, number | undefined]>([
  ['payment', 10000, 10000],
  ['correct', 14900, undefined],
  ['refund', 4900, 4900],
])('a %s starts at %s grosze with the limit %s', (mode, initial, most) => {
  expect(moneyForms[mode].initial(invoice)).toBe(initial);
  expect(moneyForms[mode].most?.(invoice)).toBe(most);
});

test.each([
  ['19.99', 1999],
  ['1.1', 110],
  ['4.35', 435],
  ['1e2', 10000],
])('%s złoty are %s grosze', (amount, grosze) => {
  expect(moneyBody('refund', invoice, { amount, method: 'cash', reason: 'Rezygnacja' }, 'ref')).toEqual({
    amount: grosze,
    reference: 'ref',
    method: 'cash',
    reason: 'Rezygnacja',
    expected_version: 4,
  });
});

test('a payment has no reason', () => {
  expect(moneyBody('payment', invoice, { amount: '1', method: 'cash', reason: '' }, 'ref').reason).toBeNull();
});

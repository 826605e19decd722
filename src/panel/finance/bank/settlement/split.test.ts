/*
 * Pins down how a transfer is split by hand: reading typed amounts, giving the rest to a further
 * invoice, naming what is wrong with a split, and searching for invoices. Amounts are in grosze
 * throughout.
 */
import { expect, test } from 'vitest';
import { canAddRest, findInvoices, parseTransferAmount, restShare, retyped, shareOf, splitProblem } from './split';

// A dot is a decimal sign here, so "1.234,56" has two of them and is refused. "1,234" fails for
// its three decimals and the last row for its tenth digit.
test.each([
  ['149', 14_900],
  ['149,', 14_900],
  ['19.9 PLN', 1990],
  ['1\u00a0234,56 ZŁ', 123_456],
  ['0,01', 1],
  ['0,00', null],
  ['', null],
  ['-5', null],
  ['1.234,56', null],
  ['1,234', null],
  ['1234567890', null],
])('the amount "%s"', (typed, grosze) => expect(parseTransferAmount(typed)).toBe(grosze));

test('the rest goes to a further invoice as far as it has room', () => {
  const whole = shareOf({ invoice_id: 'a', amount: 30_000 });
  expect([canAddRest([whole], 30_000), splitProblem([whole], 30_000)]).toEqual([false, '']);
  const third = retyped(whole, '100');
  expect(canAddRest([third], 30_000)).toBe(true);
  // 200 zł are left but the invoice has room for 120, so 80 zł stay unassigned.
  const rest = restShare([third], 30_000, { invoice_id: 'b', outstanding: 12_000 });
  expect(splitProblem([third, rest], 30_000)).toBe('Do przypisania zostało 80,00\u00a0zł.');
  // An invoice with no room takes the whole rest instead of a share of 0, which could not be read
  // back as an amount.
  expect(restShare([third], 30_000, { invoice_id: 'b', outstanding: 0 }).typed).toBe('200,00');
  expect(splitProblem([whole, rest], 30_000)).toBe('Przypisano o 120,00\u00a0zł za dużo.');
  // The sum is right here, since what cannot be read counts as nothing.
  expect(splitProblem([whole, retyped(rest, 'sto')], 30_000)).toBe('Wpisz kwotę, np. 149,00.');
  expect(canAddRest(Array(10).fill(retyped(whole, '1')), 30_000)).toBe(false);
});

test('invoices are found from two letters on', () => {
  const invoices = Array.from({ length: 25 }, (_, n) => ({ invoice_id: `${n}`, participant: 'Łucja', outstanding: n }));
  expect(findInvoices(invoices, ' l ')).toBeNull();
  expect(findInvoices(invoices, 'lu')).toHaveLength(25);
  // "0,24" is matched against the outstanding 24 grosze.
  expect(findInvoices(invoices, '0,24')).toEqual([invoices[24]]);
});

// The order of words does not matter, and a part of the amount is enough: "149.00" is the end of
// 1149.00.
test.each([
  ['Żak Łucja', true],
  ['149.00', true],
  ['1 149,00 zł', true],
  ['1149', true],
  ['149.50', false],
  ['Żak Anna', false],
])('the search "%s" finds a charge of 1149 zł: %s', (search, isFound) => {
  const charge = { invoice_id: 'a', name: 'NAL/2026/1490', participant: 'Łucja Żak', outstanding: 114_900 };
  expect(findInvoices([charge], search)).toHaveLength(isFound ? 1 : 0);
});

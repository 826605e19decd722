/*
 * Checks how a transfer, the open invoices and a person's choice together decide whether it can be
 * booked. Each row of the table passes through `assess` and then `settlementItems`, so the state
 * shown and the item sent are tested as a pair. The last test covers the comparison of
 * allocations.
 */
import { expect, test } from 'vitest';
import type { BankTransaction, MatchSuggestion, SettlementDecision } from './api';
import { assess, indexInvoices, sameAllocations, settlementItems } from './decisions';

/**
 * A transfer of 10000 fits `a` exactly and overpays `b` by 6000. Any other id, such as `gone`,
 * counts as closed.
 */
const invoices = indexInvoices([
  { invoice_id: 'a', outstanding: 10_000 },
  { invoice_id: 'b', outstanding: 4000 },
]);
const to = (invoice_id: string, amount = 10_000) => ({ invoice_id, amount });
/**
 * Given fields override the defaults, so `transfer({})` is a confident suggestion that pays `a` in
 * full, while `null` leaves no suggestion at all.
 */
const transfer = (suggestion: MatchSuggestion | null, values: Partial<BankTransaction> = {}): BankTransaction => ({
  id: 't',
  version: 3,
  status: 'pending',
  amount: 10_000,
  currency: 'PLN',
  suggestion: suggestion && { status: 'confident', allocations: [to('a')], ...suggestion },
  ...values,
});
const saved = (invoice: string, accept_overpayment = false) => ({ allocations: [to(invoice)], accept_overpayment });

// `held` has a decision that cannot be booked; `undecided` has none.
test.each<[string, BankTransaction, SettlementDecision | undefined, string]>([
  ['a confident suggestion', transfer({}), undefined, 'sure'],
  ['the same, saved by a person', transfer({}), saved('a'), 'ready'],
  ['a suggestion to review', transfer({ status: 'review' }), undefined, 'ready'],
  ['an ambiguous one', transfer({ status: 'ambiguous' }), undefined, 'undecided'],
  ['one without allocations', transfer({ allocations: null }), undefined, 'undecided'],
  ['another currency', transfer({}, { currency: 'EUR' }), undefined, 'undecided'],
  ['a settled transfer', transfer({}, { status: 'settled' }), saved('a'), 'undecided'],
  ['a sum that is a grosz short', transfer({ allocations: [to('a', 9999)] }), undefined, 'held'],
  ['a closed invoice', transfer({ allocations: [to('gone')] }), undefined, 'held'],
  ['a suggested overpayment', transfer({ allocations: [to('b')] }), undefined, 'held'],
  ['a confirmed overpayment', transfer(null), saved('b', true), 'ready'],
])('%s', (_, given, decided, expected) => {
  const row = assess(given, invoices, decided);
  // `sure` is asked first because a sure row is ready as well.
  expect(row.sure ? 'sure' : row.ready ? 'ready' : row.decision ? 'held' : 'undecided').toBe(expected);
  // Only what is ready is ever sent, and only what is sure goes unreviewed.
  const reviewed = { sure: [false], ready: [true] }[expected] ?? [];
  // Held and undecided rows expect an empty list.
  expect(settlementItems([row]).map((item) => item.reviewed)).toEqual(reviewed);
});

test('allocations are the same in any order, but not with other amounts', () => {
  expect(sameAllocations([to('a', 1), to('b', 2)], [to('b', 2), to('a', 1)])).toBe(true);
  // Both lists add up to 3, so comparing sums alone would not tell them apart.
  expect(sameAllocations([to('a', 1), to('b', 2)], [to('a', 2), to('b', 1)])).toBe(false);
});

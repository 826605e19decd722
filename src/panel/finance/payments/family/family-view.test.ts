/*
 * Checks the pure functions behind the family's payments: sorting charges, monthly sums, date
 * texts, headings and the lines of a transfer. Most cases share one fixed day and one set of
 * charges, so changing a charge there shifts several expected results at once.
 */
import { expect, test } from 'vitest';
import type { Invoice } from '../../../../core/records';
import { byYear, familyHeading, fiscalIds, paymentsView, personSummary } from './family-view';
import { dueBadge, dueDateText, monthText } from './statement-texts';
import { transferLines } from './transfer-lines';

const today = '2026-03-10';
/**
 * By default a charge is unpaid, belongs to `ala`, amounts to 10_000 and has no due date; each
 * case overrides only what it is about.
 */
const charge = (id: string, values: Partial<Invoice> = {}): Invoice => ({
  id,
  version: 1,
  name: id,
  participant_id: 'ala',
  amount: 10_000,
  status: 'unpaid',
  ...values,
});
const ids = (invoices: Invoice[]) => invoices.map(({ id }) => id);

const invoices = [
  charge('undated'),
  charge('april', { due: '2026-04-01' }),
  charge('today', { due: today, participant_id: 'olek' }),
  charge('partial', { due: '2026-02-10', status: 'partial', paid_amount: 2_501, updated_at: '2026-02-11T10:00:00Z' }),
  charge('late paid', { due: '2025-12-10', status: 'paid', paid_amount: 10_000, updated_at: '2026-03-01T10:00:00Z' }),
  charge('cancelled', { due: '2026-01-10', status: 'cancelled' }),
  charge('nothing left', { paid_amount: 10_000 }),
];

test('charges are sorted into what is open, overdue and past', () => {
  const { open, overdue, history, paidThisYear } = paymentsView(invoices, today);
  // Open charges run from the earliest due date to the latest, with undated ones last. A charge
  // due today is open but not yet overdue. `partial` is both open and part of the history.
  expect(ids(open)).toEqual(['partial', 'today', 'april', 'undated']);
  expect(ids(overdue)).toEqual(['partial']);
  // Only the 2_501 paid on `partial` counts. `late paid` was updated in 2026 but was due in 2025,
  // and `nothing left` has no due date.
  expect(paidThisYear).toBe(2_501);
  expect(byYear(history).map(([year, rows]) => [year, ids(rows)])).toEqual([
    ['2025', ['late paid']],
    ['2026', ['partial', 'cancelled']],
    ['', ['nothing left']],
  ]);
  expect(ids(paymentsView(invoices, today, 'olek').open)).toEqual(['today']);
});

test("a person's month holds what is due by its end or has no day", () => {
  const summary = (id: string) => personSummary({ id, version: 1, name: id }, invoices, [], today);
  // Until the end of March `ala` owes 7_499 on `partial` (10_000 less 2_501) and 10_000 on
  // `undated`, together 17_499. `april` is left out of the month but still counts among the three
  // open charges.
  expect(summary('ala')).toMatchObject({ month: 17_499, open: 3, late: true, any: true });
  expect(summary('olek')).toMatchObject({ month: 10_000, open: 1, late: false });
  expect(summary('ewa')).toMatchObject({ month: 0, open: 0, any: false });
});

test('fiscal invoices are asked for the 200 newest plain ids', () => {
  // Times run from 1000 to 1249, so the newest 200 go from n249 down to n50. Compared as text, the
  // '9' of `a,b` would come before them all, so its absence shows that the id was turned away for
  // its comma.
  const paid = Array.from({ length: 250 }, (_, n) => charge(`n${n}`, { status: 'paid', updated_at: `${1000 + n}` }));
  const asked = fiscalIds([...paid, charge('a,b', { status: 'paid', updated_at: '9' }), charge('open')]);
  expect([asked.length, asked[0], asked.at(-1)]).toEqual([200, 'n249', 'n50']);
});

// The rows sit on the borders: yesterday is red, today to seven days ahead is amber, and eight
// days ahead is blue. A date in another format counts as no date.
test.each([
  ['2026-02-16', 'red', '22 dni po terminie'],
  ['2026-03-09', 'red', '1 dzień po terminie'],
  ['2026-03-10', 'amber', 'Termin mija dzisiaj'],
  ['2026-03-11', 'amber', 'Termin jutro'],
  ['2026-03-17', 'amber', 'Za 7 dni'],
  ['2026-03-18', 'blue', 'Za 8 dni'],
  ['10.03.2026', 'muted', 'Bez terminu'],
  [null, 'muted', 'Bez terminu'],
])('due %s is %s: %s', (due, tone, label) => {
  expect(dueBadge(charge('a', { due }), today)).toEqual({ tone, label, overdue: tone === 'red' });
});

test('a line says its month only where that is news, and when it is due, if it is', () => {
  const dates = ['2025-01-05', null].map((due) => dueDateText(charge('a', { due })));
  expect(dates).toEqual(['5 stycznia 2025', 'bez terminu']);
  // The second description already names the month, with a capital letter, so the month is not
  // repeated.
  const months = ['Balet', 'Balet, Marzec 2026'].map((description) =>
    monthText(charge('a', { due: today, description })),
  );
  expect(months).toEqual(['marzec 2026', '']);
});

test.each([
  [[7, 12], 'Twoje dzieci'],
  [[30], 'Uczestnik'],
  [[7, 30], 'Twoja rodzina'],
  [[null], 'Twoja rodzina'],
])('people aged %j are headed %s', (ages, heading) => {
  // A birthday on 1 January has already passed on whatever day the test runs, so the age comes out
  // exact. The real clock is read because `familyHeading` is given no day.
  const born = (age: number | null) => (age ? `${new Date().getFullYear() - age}-01-01` : undefined);
  expect(familyHeading(ages.map((age) => ({ id: 'a', version: 1, name: 'a', birth_date: born(age) })))).toBe(heading);
});

test.each([
  [{ configured: true, bank_account_copy: '001', title: 'NAL/1', amount_due: 990 }, ['001', 'NAL/1', '9,90']],
  [{ configured: false, bank_account_copy: '001', title: '', amount_due: 1_234_505 }, ['12345,05']],
  [{ title: 'NAL/1', amount_due: 0 }, ['NAL/1']],
  [{ amount_due: null }, []],
])('the transfer %j offers to copy %j', (details, copied) => {
  // Amounts are copied with a decimal comma and no thousands separator, so 1_234_505 becomes
  // 12345,05. A zero or unknown amount is not offered, nor is the account while `configured` is
  // false. Lines without `copy` drop out through the empty array.
  expect(transferLines(details).flatMap(({ copy }) => copy?.value ?? [])).toEqual(copied);
});

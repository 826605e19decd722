/*
 * Tests the reports through requests, on the seeded sample or on a small club made anew for a
 * test. The tests either compare one answer with those of other routes, or change the club's
 * records directly and expect figures that can be worked out by hand. Dates in the club lie around
 * 10 March 2026, when a class of 9:00 has ended and one of 16:00 has not begun. Amounts are in
 * grosze.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Enrollment, Invoice } from '../../../src/core/records';
import type { AnalyticsReport } from '../../../src/panel/insight/reports/report';
import { warsawInstant } from '../../clock';
import { sumOf } from '../../lists';
import { emailOf } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { type Send, signIn } from '../../testing';
import { book } from '../invoices/booking';
import { charge } from '../invoices/charges';

// Returns the real clock, so that a time faked in one test does not reach the next.
afterEach(() => void vi.useRealTimers());

const report = async (send: Send, query = 'period=month'): Promise<AnalyticsReport> =>
  (await send(`/reports/analytics?${query}`)).answer;

/** Ala has paid 100 zł for dance and got 10 back, and 30 of the 50 for a pass, due 31 days ago. */
async function clubWithMoney() {
  const club = await smallClub();
  const { world } = club;
  const entry = { reference: '', method: 'cash', reason: null, actor: null };
  // The enrollment ties this charge to a group. The pass below has none, so reports treat it as
  // unattributed.
  const dance = Object.assign(charge(world, 'ala', 10_000, 'Taniec')!, { enrollment_id: 'ala-dance' });
  const pass = Object.assign(charge(world, 'ala', 5000, 'Karnet')!, { due: '2026-02-07' });
  book(world, dance, { ...entry, kind: 'settle', amount: 10_000 });
  book(world, dance, { ...entry, kind: 'refund-record', amount: 1000 });
  book(world, pass, { ...entry, kind: 'settle', amount: 3000 });
  // A running period ends just before the present, so payments booked at the very instant of the
  // report would be missing from it.
  aheadBy(1);
  return club;
}

test("the sample's report agrees with its dashboard, its charges and itself", async () => {
  const owner = await signIn('owner');
  const { kpis, revenue_split, by_group, by_branch, revenue_by_month } = await report(owner);
  const trends = (await owner('/dashboard/trends')).answer;
  // Reports and dashboard reckon these figures on separate routes; a definition changed in one of
  // them alone fails here.
  expect(kpis).toMatchObject({
    revenue: { value: trends.kpis.revenue.value },
    active_participants: { value: trends.kpis.active_participants.value },
    outstanding: { overdue_count: trends.overdue.count, overdue_amount: trends.overdue.amount },
    waitlist: { value: trends.waitlist.total },
  });
  const charges: Invoice[] = (await owner('/bootstrap')).answer.invoices;
  // Reckoned again from the raw charges; an overpaid one counts as 0 and does not lessen the debts
  // of others.
  const owed = charges
    .filter(({ status }) => status !== 'cancelled')
    .map(({ amount, paid_amount }) => Math.max(0, amount - (paid_amount ?? 0)));
  expect(kpis?.outstanding?.value).toBe(sumOf(owed, (left) => left));
  // The last of the twelve months is the running one, which is also the period asked for.
  expect(revenue_by_month?.at(-1)?.amount).toBe(revenue_split?.total);
  // Either table, with the money of no group added, must make up the total, so no payment is lost
  // or counted twice.
  for (const rows of [by_group!, by_branch!]) {
    expect(sumOf(rows, ({ revenue }) => revenue!) + revenue_split!.unattributed).toBe(revenue_split?.total);
  }
}, 30_000);

test('money of no group is in the total of the organization, but not of a branch', async () => {
  const { owner } = await clubWithMoney();
  // Revenue is 10 000 less 1000 for dance and 3000 for the pass. The refund leaves 1000 to pay for
  // dance, and 2000 of the pass is still owed.
  expect(await report(owner)).toMatchObject({
    revenue_split: { total: 12_000, unattributed: 3000, excluded_from_total: false },
    receivables_aging: { not_due: { amount: 1000 }, d1_30: { count: 0 }, d31_60: { amount: 2000 }, outstanding: 3000 },
  });
  // The branch keeps the 9000 and the debt of 1000 from dance. The pass is told apart, because Ala
  // has a place in this branch.
  expect(await report(owner, 'period=month&branch_id=centre')).toMatchObject({
    revenue_split: { total: 9000, unattributed: 3000, excluded_from_total: true },
    receivables_aging: { outstanding: 1000 },
    completeness: { unattributed_receivables: 2000 },
  });
  // The payments were booked in March, so February has none.
  expect((await report(owner, 'period=last_month')).kpis?.revenue?.value).toBe(0);
  expect((await owner('/reports/analytics?period=month&branch_id=gone')).status).toBe(404);
});

test('costs and caveats follow the classes held, retention those who left', async () => {
  const { world, owner, addClass } = await smallClub();
  addClass('held', '2026-03-09', '16:00');
  addClass('cancelled', '2026-03-02', '16:00', { status: 'cancelled' });
  addClass('ahead', '2026-03-10', '16:00');
  Object.assign(world.data.enrollments[1]!, {
    status: 'cancelled',
    cancelled_at: warsawInstant('2026-03-05', '12:00'),
  });
  // One class of one hour was held: the cancelled one is left out and the other has not started.
  // The instructor costs 6000, the room without a rate 0, and with no revenue the margin is -6000.
  // Of three people at the start of the month two are left, hence 66.7.
  expect(await report(owner)).toMatchObject({
    kpis: { classes_held: { value: 1, hours: 1 }, cancellations: { value: 1 } },
    costs: { instructors: 6000, rooms: 0, margin: -6000, missing_instructor_rates: 0, missing_room_rates: 1 },
    completeness: { flags: { attendance: true, costs: true }, unmarked_path: '/panel/obecnosci?occurrence=held' },
    retention: { base: 3, retained: 2, churned: 1, rate: 66.7, previous_rate: 100 },
  });
});

test('a class waits for the marks of those who had a place on its day, and still have it', async () => {
  const { world, owner, addClass } = await smallClub();
  addClass('held', '2026-03-10', '09:00');
  const [ala, ewa] = world.data.enrollments as [Enrollment, Enrollment];
  // Asks the report and the dashboard together, as both must decide alike whether marks are
  // awaited.
  const waiting = async () => [
    (await report(owner)).completeness?.unmarked_classes,
    (await owner('/dashboard/trends')).answer.agenda.rows[0].state,
  ];
  expect(await waiting()).toEqual([1, 'to_mark']);
  // Ewa now gets her place after the day of the class, and Ala, who had one then, has lost it
  // since. Nobody is left to mark.
  ewa.created_at = warsawInstant('2026-03-11', '00:00');
  Object.assign(ala, { status: 'cancelled', cancelled_at: ewa.created_at });
  expect(await waiting()).toEqual([0, 'no_participants']);
});

test('neither a report nor a file holds what the person may not see', async () => {
  const { world, owner, reception, instructor } = await clubWithMoney();
  const file = (table: string) => reception(`/reports/analytics/export?period=month&dimension=${table}&lang=pl`);
  // `access` has a key named `revenue` itself, so it is set apart before the search for forbidden
  // keys.
  const { access, ...figures } = await report(reception);
  expect(JSON.stringify(figures)).not.toMatch(/"(revenue|revenue_by_month|cost|margin)":/);
  // A table with some money in it is still sent, without those columns; one made of money alone,
  // such as the months, is refused.
  expect((await file('instructors')).answer).not.toContain('(zł)');
  expect((await file('months')).status).toBe(403);
  expect((await instructor('/reports/export?kind=staff')).status).toBe(403);

  // Even an owner can be limited: this policy hides finance and leaves one group, chess, in which
  // Ala has no place.
  Object.assign(world.accounts.find(({ email }) => email === emailOf('owner'))!, {
    policies: {
      [world.organization.id]: {
        deny_read: ['finance'],
        deny_write: [],
        branch_ids: [],
        group_ids: ['chess'],
        version: 1,
      },
    },
  });
  expect(await report(owner)).toMatchObject({ access: { scoped: true }, by_group: [{ name: 'chess' }] });
  expect((await owner('/reports/export?kind=participants')).answer).not.toContain('"ala"');
  expect((await owner('/reports/export?kind=invoices')).status).toBe(403);
});

test('a file is written for its language, and a name is never a formula', async () => {
  const { world, owner } = await clubWithMoney();
  // The name begins like a formula and holds quotes, so it tries both the leading apostrophe and
  // the doubling of quotes.
  world.data.groups[0]!.name = '=1+"1"';
  const line = async (lang: string) =>
    (await owner(`/reports/analytics/export?period=month&dimension=groups&lang=${lang}`)).answer.split('\r\n')[1];
  // Polish files have semicolons and decimal commas, English ones commas and points. The 90,00 is
  // the 100 zł paid less the 10 returned.
  expect(await line('pl')).toBe(`"'=1+""1""";"Centrum";2;3;2;66,7;0;"";90,00;0,00`);
  expect(await line('en')).toBe(`"'=1+""1""","Centrum",2,3,2,66.7,0,"",90.00,0.00`);
});

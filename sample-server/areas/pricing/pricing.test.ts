/*
 * Drives the pricing routes, and once workOut directly, against a small club whose today is 10
 * March 2026. Most tests set up tariffs and discounts as the owner, look at a month's preview,
 * commit it and then check what a further preview still wants to charge. The commit sends back the
 * hash of the preview it was given, so the order of these calls matters. Amounts are in grosze.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { BillingCharge, BillingPreview } from '../../../src/panel/finance/pricing/billing/api';
import { days, monthStart, warsawDay, warsawInstant } from '../../clock';
import { sumOf } from '../../lists';
import { sampleWorld } from '../../seed';
import { aheadBy, smallClub } from '../../small-club';
import { allInvoices } from '../archive/state';
import { workOut } from './run';

// A clock that one test has moved must not carry over into the next.
afterEach(() => vi.useRealTimers());

/**
 * Opens the club with shortcuts that act as the owner and return the answer's body alone. The
 * default tariff is 15500 a month for the dance group, prorated and due on the 20th; a test passes
 * only what differs.
 */
async function pricingClub() {
  const club = await smallClub();
  const { owner } = club;
  const monthly = {
    name: 'Abonament',
    group_id: 'dance',
    kind: 'monthly',
    amount: 15_500,
    due_day: 20,
    installments: 1,
  };
  const preview = async (month = '2026-03'): Promise<BillingPreview> =>
    (await owner(`/tariffs/billing/preview?month=${month}`)).answer;
  return {
    ...club,
    preview,
    tariff: async (values = {}) => (await owner('/tariffs', { ...monthly, prorate: true, ...values })).answer,
    discount: async (values: object) => (await owner('/discounts', { name: 'Rabat', ...values })).answer,
    // Without a preview it takes a fresh one, so nothing can have changed in between. The key is
    // random for each call, which makes every commit a new request unless a test repeats a key on
    // purpose.
    commit: async (seen?: BillingPreview, request_key: string = crypto.randomUUID()) => {
      const { month, tariff_ids, preview_hash } = seen ?? (await preview());
      return (await owner('/tariffs/billing/commit', { month, tariff_ids, preview_hash, request_key })).answer;
    },
  };
}

/**
 * Keeps the order of the rows, so the expectations also check the sorting by name.
 */
const amounts = (rows: BillingCharge[] | null | undefined) =>
  rows?.map((row) => `${row.participant_name} ${row.amount}`);

test('each kind of tariff is charged by its own measure', async () => {
  const { world, addClass, tariff, preview } = await pricingClub();
  // Half past midnight in Warsaw is still 8 March in UTC, so this shows that the first day is
  // taken from the local date.
  Object.assign(world.data.enrollments[1]!, { created_at: warsawInstant('2026-03-09', '00:30') });
  addClass('before', '2026-03-02', '16:00');
  addClass('after', '2026-03-16', '16:00');
  // The cancelled class must not be charged: ala pays for two classes, 6000, and ewa, who joined
  // between them, for one, 3000.
  addClass('cancelled', '2026-03-23', '16:00', { status: 'cancelled' });
  await tariff();
  await tariff({ kind: 'per_occurrence', amount: 3000 });
  await tariff({ kind: 'pass', amount: 8000, entries: 4, applies_to: 'selected', participant_ids: ['ewa'] });
  // Starts after March, so the March run reports it as outside its period.
  await tariff({ kind: 'season', amount: 40_000, starts: '2026-04-01', ends: '2026-06-30' });
  // The chess group has no classes here, so this tariff is skipped with no_classes.
  await tariff({ kind: 'per_occurrence', group_id: 'chess' });

  const march = await preview();
  // From 9 to 31 March ewa has 23 of 31 days: 15500 * 23 / 31 = 11500. The pass is not prorated
  // and stays at 8000.
  expect(amounts(march.rows)).toEqual(['ala 6000', 'ala 15500', 'ewa 8000', 'ewa 3000', 'ewa 11500']);
  expect([...march.skipped!, ...march.outside!].map(({ reason }) => reason)).toEqual(['no_classes', 'outside_period']);
  const february = await preview('2026-02');
  // 20 February has gone by, so the due date moves to a week after today.
  expect(february.rows).toMatchObject([{ participant_name: 'ala', due: '2026-03-17' }]);
  expect(february.skipped).toContainEqual(expect.objectContaining({ participant_name: 'ewa', reason: 'joined_after' }));
});

test('discounts come in their order, never below zero, and a voided charge gives its code back', async () => {
  const { world, owner, tariff, discount, preview, commit } = await pricingClub();
  await tariff({ amount: 20_000 });
  await tariff({ group_id: 'chess', amount: 10_000 });
  await discount({ kind: 'rule', value_kind: 'amount', value: 1000, participant_ids: ['olek'] });
  await discount({ kind: 'rule', value_kind: 'percent', value: 50, participant_ids: ['olek'] });
  // Larger than the price, to show that the amount stops at 0.
  await discount({ kind: 'rule', value_kind: 'amount', value: 99_000, participant_ids: ['ewa'] });
  await discount({ kind: 'sibling', second_percent: 10 });
  await discount({ kind: 'coupon', value_kind: 'percent', value: 20, code: 'WIOSNA' });
  const { answer: given } = await owner('/discounts/coupons/redeem', { code: 'WIOSNA', participant_id: 'olek' });

  // For olek the sibling's 10 and the rule's 50 percent bring 10000 to 4500, the fixed 1000 leaves
  // 3500, and the code's 20 percent makes it 2800. The fixed amount comes after the percentages
  // although it was created first.
  expect(amounts((await preview()).rows)).toEqual(['ala 20000', 'ewa 0', 'olek 2800']);
  // The charge of 0 for ewa is waived and counts neither as a charge nor as an invoice.
  expect(await commit()).toEqual({ charges: 2, invoices: 2, total: 22_800, replayed: false });
  expect((await owner(`/discounts/redemptions/${given.id}/cancel`, {})).answer.code).toBe('CODE_USED');

  // Issued charges are sorted by name, and the one passed over is the waived charge of ewa.
  const [ala, , olek] = (await preview()).issued!;
  // Puts a payment on ala's invoice directly, which must keep her charge from being voided.
  Object.assign(world.data.invoices[0]!, { paid_amount: 100, status: 'partial' });
  const reason = { reason: 'Pomyłka' };
  expect((await owner(`/tariffs/charges/${ala!.charge_id}/void`, reason)).answer.code).toBe('CHARGE_PAID');
  await owner(`/tariffs/charges/${olek!.charge_id}/void`, reason);
  // The second invoice is olek's, as a waived charge raises none.
  expect(world.data.invoices[1]!.status).toBe('cancelled');
  // The same 2800 shows that the code applies again; without it olek would owe 3500.
  expect(amounts((await preview()).rows)).toEqual(['olek 2800']);
});

test('only the preview that was seen is issued, and no period twice', async () => {
  const { world, owner, reception, tariff, preview, commit } = await pricingClub();
  const season = await tariff({ kind: 'season', starts: '2026-03-01', ends: '2026-06-30', installments: 3 });
  const old = await preview();
  // Changes the amount after the first preview was taken, so its hash no longer fits.
  await owner(`/tariffs/${season.id}`, { ...season, amount: 10_000, expected_version: 1 }, 'PATCH');
  expect((await commit(old)).code).toBe('PREVIEW_CHANGED');

  const seen = await preview();
  expect((await reception('/tariffs/billing/commit', { ...seen, request_key: 'a' })).status).toBe(403);
  // Two places with three instalments each make six invoices.
  expect(await commit(seen, 'a')).toMatchObject({ replayed: false, invoices: 6 });
  // The same key returns the first result again and raises nothing, as the six invoices below
  // confirm.
  expect(await commit(seen, 'a')).toMatchObject({ replayed: true, total: 20_000 });
  // With a new key the old preview is refused, since the first commit has changed what is owed.
  expect((await commit(seen, 'b')).code).toBe('PREVIEW_CHANGED');
  // 10000 in three parts is 3333 each, and the odd grosz goes to the first.
  expect(world.data.invoices.map(({ amount }) => amount)).toEqual([3334, 3333, 3333, 3334, 3333, 3333]);
  // April lies within the season, but its one charge already covers it.
  expect((await preview('2026-04')).rows).toEqual([]);

  const moved = { ...season, starts: '2026-03-02' };
  // The earlier change of the amount has raised the version to 2, so version 1 is out of date.
  // With the right version the move is still refused, because charges have been issued.
  expect((await owner(`/tariffs/${season.id}`, { ...moved, expected_version: 1 }, 'PATCH')).status).toBe(409);
  const { answer } = await owner(`/tariffs/${season.id}`, { ...moved, expected_version: 2 }, 'PATCH');
  expect(answer.message).toMatch(/^Taryfa ma już wystawione/);
});

test('what somebody pays to join is no month of a subscription, be it as much', async () => {
  const { owner, tariff, preview, commit } = await pricingClub();
  const enrol = (participant_id: string) => owner('/enrollments', { participant_id, group_id: 'chess' });
  // Joins before there is any tariff, and ewa below after both exist; the two must owe the same.
  await enrol('jan');
  await tariff({ group_id: 'chess', kind: 'pass', amount: 2000, entries: 4 });
  await tariff({ group_id: 'chess', amount: 10_000 });
  await enrol('ewa');

  const march = await preview();
  // 22 of March's 31 days.
  const newcomers = ['ewa 7097', 'ewa 2000', 'jan 7097', 'jan 2000'];
  expect(amounts(march.rows)).toEqual([...newcomers, 'olek 10000', 'olek 2000']);
  // What was paid on joining must not show up as a charge for the month.
  expect(march.issued).toEqual([]);
  await commit(march);
  expect((await preview()).rows).toEqual([]);
  expect(amounts((await preview('2026-04')).rows)).toContain('jan 10000');
});

test('an enrollment fee does not pay for the first month', async () => {
  const { world, owner, tariff, preview } = await pricingClub();
  world.data.groups[1]!.price = 5000;
  await owner('/enrollments', { participant_id: 'jan', group_id: 'chess' });
  // Without proration a late start makes no difference, so jan owes the full month on top of the
  // entry fee.
  await tariff({ group_id: 'chess', amount: 18_000, prorate: false });
  expect(amounts((await preview()).rows)).toEqual(['jan 18000', 'olek 18000']);
});

test('a tariff beside a subscription is charged at once, one in its place from the next month', async () => {
  const { owner, tariff, preview, commit } = await pricingClub();
  const subscription = await tariff({ group_id: 'chess', amount: 10_000 });
  await commit();
  // Active together with the first tariff for the same group, so neither pays for the other's
  // days.
  await tariff({ group_id: 'chess', amount: 3000 });
  expect(amounts((await preview()).rows)).toEqual(['olek 3000']);
  await commit();

  // A paused tariff is no longer beside the others, so its March charge covers those days for the
  // tariff that replaces it. Only April brings the 12000, next to the 3000 that goes on.
  await owner(`/tariffs/${subscription.id}`, { ...subscription, active: false, expected_version: 1 }, 'PATCH');
  await tariff({ group_id: 'chess', amount: 12_000 });
  expect(amounts((await preview()).rows)).toEqual([]);
  expect(amounts((await preview('2026-04')).rows)).toEqual(['olek 12000', 'olek 3000']);
});

test('what is charged after a move for the days before it is simply owed', async () => {
  const { world, owner, tariff, commit } = await pricingClub();
  // With no price on the new group, the move itself adds nothing to the balance.
  Object.assign(world.data.groups[1]!, { price: 0 });
  await tariff();
  const { preview_hash } = (await owner('/enrollments/ala-dance/transfer-preview?group_id=chess')).answer;
  await owner('/enrollments/ala-dance/transfer', { group_id: 'chess', confirm: true, preview_hash });
  // Committed only after the move, so the run has to bill the days in the old group: 15500 * 9 /
  // 31 = 4500.
  await commit();
  // 9 of 31 days.
  const { money, enrollments } = (await owner('/participants/ala/history')).answer;
  expect(money).toMatchObject({ outstanding: 4500, held_total: 0 });
  expect(enrollments[0]).toMatchObject({ status: 'transferred' });
  expect(enrollments[0].settlement).toBeUndefined();
});

test('a month that was charged goes on with whoever moves, and ends with the new place for good', async () => {
  const { world, owner, tariff, preview, commit } = await pricingClub();
  // Free entry and spare room leave the monthly charge as the only money involved.
  for (const group of world.data.groups) Object.assign(group, { price: 0, capacity: 9 });
  for (const group_id of ['dance', 'chess']) await tariff({ group_id });
  await commit();
  const { preview_hash } = (await owner('/enrollments/ala-dance/transfer-preview?group_id=chess')).answer;
  await owner('/enrollments/ala-dance/transfer', { group_id: 'chess', confirm: true, preview_hash });
  // Searches again on each call, so it sees the invoice as it stands after the move and the
  // cancellation.
  const own = () => world.data.invoices.find(({ participant_id }) => participant_id === 'ala')!;
  expect(own()).toMatchObject({ amount: 15_500, status: 'unpaid' });

  aheadBy(days(5));
  // The place is taken from the invoice, which shows which enrollment the charge now belongs to.
  await owner(`/enrollments/${own().enrollment_id}/cancel`, {});
  expect(own().status).toBe('cancelled');
  // The cancelled month must not come back as a new line for either group.
  expect(amounts((await preview()).rows)).toEqual([]);
});

// Sharing a telephone is not enough to count as siblings; only the first pair gets 10 percent off
// the second child.
test.each([
  ['the same e-mail and telephone', { email: 'a@x.pl', phone: '1' }, { email: 'a@x.pl', phone: '1' }, 9000],
  ['the same telephone alone', { email: 'a@x.pl', phone: '1' }, { email: 'b@x.pl', phone: '1' }, 10_000],
])('the sibling discount with %s', async (_, first, second, amount) => {
  const { world, tariff, discount, preview } = await pricingClub();
  const [, , ewa, jan] = world.data.participants;
  Object.assign(ewa!, first);
  Object.assign(jan!, second);
  // Without an active place in the group jan would have no line to compare.
  world.data.enrollments.find(({ id }) => id === 'jan-dance')!.status = 'active';
  await tariff({ amount: 10_000, applies_to: 'selected', participant_ids: ['ewa', 'jan'] });
  await discount({ kind: 'sibling', second_percent: 10 });
  expect((await preview()).rows).toMatchObject([{ amount: 10_000 }, { amount }]);
});

test('whoever gives the place up unpaid and comes back owes the month again, and a correction counts', async () => {
  const { world, owner, tariff, preview, commit } = await pricingClub();
  Object.assign(world.data.groups[0]!, { price: 0, capacity: 9 });
  await tariff({ prorate: false });
  await commit();
  const [ala, ewa] = world.data.invoices;
  // Drops the unpaid charge with the place, so the days are open again should ala return.
  await owner(`/enrollments/${ala!.enrollment_id}/cancel`, { billing: 'cancel' });
  const correction = { amount: 10_000, reason: 'Choroba', reference: 'a', expected_version: ewa!.version };
  await owner(`/invoices/${ewa!.id}/correct`, correction);
  // Only ewa's charge is left, and it counts at the corrected 10000 rather than the 15500 first
  // issued.
  expect(await preview()).toMatchObject({ rows: [], totals: { issued_amount: 10_000, issued_count: 1 } });

  await owner('/enrollments', { participant_id: 'ala', group_id: 'dance' });
  // The tariff is not prorated, so coming back costs the whole month.
  expect(amounts((await preview()).rows)).toEqual(['ala 15500']);
});

test('discounts and codes keep their limits', async () => {
  const { owner, tariff, discount } = await pricingClub();
  const [own, other] = [await tariff(), await tariff()];
  // Two uses in all and one tariff only; the attempts below run into each limit in turn.
  const coupon = { kind: 'coupon', value: 10, code: 'RAZ', max_uses: 2, tariff_ids: [own.id] };
  const stored = await discount(coupon);
  // Ran out the day before today.
  await discount({ ...coupon, code: 'STARY', valid_to: '2026-03-09' });
  await discount({ kind: 'sibling', second_percent: 10 });
  const redeem = async (participant_id: string, values = {}) =>
    (await owner('/discounts/coupons/redeem', { code: 'RAZ', participant_id, ...values })).answer;
  const asRule = { ...stored, kind: 'rule', expected_version: 1 };

  // The calls are awaited one after another, and later answers depend on earlier ones: ala and ewa
  // take up the two uses, refused attempts take none, and olek finds the code used up.
  const answers = [
    await discount(coupon),
    await discount({ kind: 'sibling', second_percent: 5 }),
    (await owner(`/discounts/${stored.id}`, asRule, 'PATCH')).answer,
    await redeem('ala', { code: 'STARY' }),
    await redeem('ala', { tariff_id: other.id }),
    await redeem('ala'),
    await redeem('ala'),
    await redeem('ewa'),
    await redeem('olek'),
  ];
  // A refusal shows its message, and a redemption that went through its status.
  expect(answers.map(({ message, status }) => message ?? status)).toEqual([
    'Taki kod rabatowy już istnieje w organizacji',
    'Organizacja ma już aktywny rabat rodzeństwa. Zmień istniejącą regułę.',
    'Rodzaju rabatu nie można zmienić. Utwórz nowy rabat.',
    'Kod rabatowy stracił ważność',
    'Kod nie obejmuje wybranej taryfy',
    'pending',
    'Uczestnik wykorzystał już limit tego kodu',
    'pending',
    'Limit użyć tego kodu został wyczerpany',
  ]);
});

test('instalments replace a charge once and leave the balance as it was', async () => {
  const { world, owner, tariff, preview, commit } = await pricingClub();
  await tariff({ group_id: 'chess' });
  await commit();
  // Starting on the 31st tests the short month: April falls back to the 30th, and May returns to
  // the 31st because each date is counted from the first.
  const split = { invoice_id: world.data.invoices[0]!.id, count: 3, first_due: '2026-03-31', interval_months: 1 };
  expect((await owner('/installments', { ...split, expected_version: 1 })).status).toBe(201);
  expect((await owner('/installments', { ...split, expected_version: 1 })).status).toBe(409);
  // The source stays on record as cancelled, and the parts add up to it: 5168 + 5166 + 5166 =
  // 15500.
  expect(world.data.invoices.map(({ status, due, amount }) => `${status} ${due} ${amount}`)).toEqual([
    'cancelled 2026-03-20 15500',
    'unpaid 2026-03-31 5168',
    'unpaid 2026-04-30 5166',
    'unpaid 2026-05-31 5166',
  ]);
  // The source is cancelled and the parts belong to a plan, so none can be split again.
  expect((await owner('/installments')).answer.candidates).toEqual([]);
  // The charge now points at the three parts, so the month still counts as charged and unpaid.
  expect(await preview()).toMatchObject({ rows: [], issued: [{ invoice_status: 'unpaid', installments: 3 }] });
});

test.each(['2026-10-01', '2027-01-15', '2027-07-31'])('on %s no run repeats a standing charge of the sample', (day) => {
  const now = Date.parse(warsawInstant(day, '09:00'));
  const world = sampleWorld(now);
  for (const age of [0, 1, 2, 3]) {
    const first = monthStart(day, -age);
    // The sample's standing charges are recognised by their creation at midnight on the first of
    // the month.
    const standing = allInvoices(world).filter(({ created_at }) => created_at === warsawInstant(first, '00:00'));
    // An empty list of tariffs means all the active ones.
    const { lines, issued } = workOut(world, first.slice(0, 7), [], warsawDay(now));
    const monthly = ({ kind }: BillingCharge) => kind === 'monthly';
    const charged = new Set(standing.map(({ enrollment_id }) => enrollment_id));
    expect(lines.filter((line) => monthly(line) && charged.has(line.enrollment_id))).toEqual([]);
    // The charges found for the month must add up to the invoices; the oldest month is checked for
    // repeats only.
    if (age < 3)
      expect(sumOf(issued.filter(monthly), ({ amount }) => amount)).toBe(sumOf(standing, ({ amount }) => amount));
    // Makes sure that the run has lines at all, since the check for repeats would also pass on an
    // empty one.
    if (age === 0) expect(lines.length).toBeGreaterThan(5);
  }
});

/*
 * Fills a new world with pricing data: tariffs, discounts, coupon redemptions, and the charges and
 * batches of past runs. The order in seedPricing matters. The subscriptions are stored alone
 * first, recordMonth then turns the invoices that already exist into charges for them, and only
 * afterwards do the other tariffs and the discounts join the store. The invoices must therefore be
 * seeded before this runs. The early season charges need the season tariff, so they come near the
 * end, and the batches are sorted last.
 */
import type { Group } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, monthStart, warsawInstant } from '../../clock';
import { byName } from '../../lists';
import { members } from '../../people';
import { find } from '../../records';
import { accountOf } from '../../seed/accounts';
import { monthlyPrices } from '../../seed/families';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { allInvoices } from '../archive/state';
import { pay } from '../invoices/seed';
import { issue, recordBatch } from './issue';
import { monthEnd } from './plans';
import { workOut } from './run';
import {
  batchesOf,
  discountsOf,
  type Redemption,
  redemptionsOf,
  type StoredCharge,
  type StoredDiscount,
  type StoredTariff,
  tariffsOf,
} from './state';

/** How many months ago the club began to charge by tariffs. */
const since = 2;

/**
 * The given values are spread last, so they win over each default. The amount, in grosze, has no
 * default and the type demands it. The id is made from the name, so names should differ between
 * tariffs.
 */
function tariff(group: Group, name: string, values: Partial<StoredTariff> & { amount: number }): StoredTariff {
  return {
    id: seedId('tariff', name),
    version: 1,
    name,
    group_id: group.id,
    kind: 'monthly',
    entries: null,
    pass_product_id: null,
    starts: null,
    ends: null,
    prorate: true,
    due_day: 10,
    installments: 1,
    applies_to: 'all',
    participant_ids: [],
    description: '',
    active: true,
    ...values,
  };
}

function discount(kind: StoredDiscount['kind'], name: string, values: Partial<StoredDiscount>): StoredDiscount {
  const always = { valid_from: null, valid_to: null, tariff_ids: [], active: true };
  return { id: seedId('discount', name), version: 1, kind, name, ...always, ...values };
}

/** The standing monthly charges are those of a run, while there are only subscriptions. */
function recordMonth(world: World, firstDay: string): void {
  // '2026-03-01' gives the month '2026-03'.
  const month = firstDay.slice(0, 7);
  const created_at = warsawInstant(firstDay, '00:00');
  // Invoices are recognised by their exact moment of creation, midnight in Warsaw on the first
  // day. The strings are compared whole, so the code that seeds invoices must stamp the same
  // moment.
  const standing = allInvoices(world).filter((invoice) => invoice.created_at === created_at);
  const byPlace = new Map(standing.map((invoice) => [invoice.enrollment_id, invoice]));
  const charges = workOut(world, month, [], firstDay).lines.flatMap((line): StoredCharge[] => {
    // A line whose place has no invoice in this month gets an empty id, and the last step drops
    // it.
    const { id = '', amount = 0 } = byPlace.get(line.enrollment_id) ?? {};
    // These fields override those worked out for the line: the invoice's amount counts, for the
    // whole period and without proration, so the charge and its document agree.
    const whole = { from: line.period_start, until: line.period_end, prorata: null, gross: amount, amount };
    return id ? [{ ...line, ...whole, charge_id: id, month, status: 'issued', invoice_ids: [id] }] : [];
  });
  recordBatch(world, charges, { month, created_at, actor: accountOf(world, 'owner').name });
}

/** Three weeks ago a few players were charged for the season, and each has paid the first instalment. */
function issueEarly(world: World, season: StoredTariff, players: readonly string[], { today }: Seeding): void {
  // This may fall in the month before: with today 2026-03-10 the day is 2026-02-18, and the
  // charges belong to '2026-02'.
  const day = addDays(today, -20);
  const month = day.slice(0, 7);
  const lines = workOut(world, month, [season.id], day).lines.filter((line) => players.includes(line.participant_id));
  const issuing = { month, actor: accountOf(world, 'manager').name, created_at: warsawInstant(day, '14:10') };
  const paid_at = warsawInstant(addDays(day, 2), '10:00');
  for (const { invoice_ids } of issue(world, lines, issuing)) {
    // Only the first of the three instalments is paid, in full; the others stay as issued.
    const first = find(world.data.invoices, invoice_ids[0]);
    pay(first, first.amount, paid_at, 'bank_transfer');
  }
}

/**
 * Every group has its subscription, issued up to this month. The discounts and a few extra fees are newer than that
 * run: the extras wait to be issued for this month, and everything for the next.
 */
export function seedPricing(world: World, seeding: Seeding): void {
  const { today } = seeding;
  const { groups } = world.data;
  // The cast hides a missing group: the name must match a seeded one exactly, or reading its id
  // below throws.
  const group = (name: string) => groups.find((one) => one.name === name) as Group;
  const basketball = group('Koszykówka, młodzicy');
  const pottery = group('Ceramika');
  const drawing = group('Rysunek i malarstwo');
  const players = members(world, basketball.id);
  const potters = members(world, pottery.id);
  // Offsets count from the current month, and both ends are included. With today in March 2026,
  // months(-2, 9) runs from 2026-01-01 to 2026-12-31.
  const months = (from: number, to: number) => ({
    starts: monthStart(today, from),
    ends: monthEnd(monthStart(today, to)),
  });

  const prices = monthlyPrices(world);
  const subscriptions = groups.map((one) =>
    tariff(one, `Abonament: ${one.name}`, { amount: prices.get(one.id) ?? 0, ...months(-since, 9) }),
  );
  tariffsOf(world).push(...subscriptions.sort(byName));
  // Goes from the oldest month to the current one, three in all. It must stay above the other
  // tariffs, or workOut would be given a world that holds them too.
  for (let age = since; age >= 0; age--) recordMonth(world, monthStart(today, -age));

  const league = tariff(basketball, 'Liga międzyszkolna', {
    ...months(-since, 5),
    kind: 'season',
    amount: 48_000,
    installments: 3,
    description: 'Wpisowe, sędziowie i dojazdy na mecze.',
  });
  // These go in front of the subscriptions. The league has a name of its own because a discount
  // and the early charges below need its id.
  tariffsOf(world).unshift(
    league,
    tariff(pottery, 'Glina i wypał', { ...months(0, 9), kind: 'per_occurrence', amount: 1500 }),
    tariff(drawing, 'Otwarta pracownia', {
      kind: 'pass',
      amount: 12_000,
      entries: 6,
      ...months(0, 9),
      applies_to: 'selected',
      participant_ids: members(world, drawing.id).slice(0, 3),
    }),
    tariff(group('Gitara w małej grupie'), 'Wypożyczenie gitary', {
      amount: 3000,
      prorate: false,
      active: false,
      description: 'Wstrzymane, dopóki gitary nie wrócą od lutnika.',
    }),
    tariff(group('Judo, białe pasy'), 'Przygotowanie do egzaminu', { ...months(3, 5), kind: 'season', amount: 18_000 }),
  );

  // The same field holds a percentage here and grosze in the next helper, so amount(3000) is 30
  // zł. The const assertion keeps the literal kind, which the discount's type needs.
  const percent = (value: number) => ({ value_kind: 'percent', value }) as const;
  const amount = (value: number) => ({ value_kind: 'amount', value }) as const;
  const referral = discount('coupon', 'Za polecenie znajomych', {
    ...amount(3000),
    code: 'POLECAM30',
    max_uses: 40,
    per_participant: 2,
  });
  // The full scholarship goes to the third player, while issueEarly takes the first two, so nobody
  // is charged early for a season that is free to them.
  discountsOf(world).push(
    discount('sibling', 'Rabat rodzeństwa', { second_percent: 10, third_percent: 20 }),
    discount('rule', 'Stypendium sportowe', {
      ...percent(100),
      tariff_ids: [league.id],
      participant_ids: players.slice(2, 3),
    }),
    discount('rule', 'Karta Dużej Rodziny', { ...amount(1000), participant_ids: potters.slice(0, 2) }),
    referral,
    discount('coupon', 'Dzień otwarty', {
      ...percent(15),
      code: 'OTWARTE15',
      max_uses: null,
      per_participant: 1,
      valid_from: monthStart(today, -4),
      valid_to: monthEnd(monthStart(today, -3)),
      active: false,
    }),
  );
  // The newest comes first, as the list of redemptions requires. The last one is 24 days old, so
  // it precedes the early charge of the same player, made 20 days ago.
  const given: [string | undefined, number, Redemption['status']][] = [
    [potters[3], 2, 'pending'],
    [potters[4], 9, 'cancelled'],
    [players[0], 24, 'pending'],
  ];
  for (const [participant_id, daysAgo, status] of given) {
    if (!participant_id) continue;
    const created_at = warsawInstant(addDays(today, -daysAgo), '11:30');
    // The id depends on the number of days alone, so each row needs a different number.
    const id = seedId('redemption', daysAgo);
    redemptionsOf(world).push({ id, discount_id: referral.id, participant_id, tariff_id: null, status, created_at });
  }

  issueEarly(world, league, players.slice(0, 2), seeding);
  // The early batch may belong between two monthly ones: with today 2026-03-15 it dates from 23
  // February, after the batch of 1 February and before that of 1 March.
  batchesOf(world).sort((a, b) => String(b.created_at).localeCompare(String(a.created_at)));
}

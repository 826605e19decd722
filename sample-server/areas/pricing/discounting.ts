/*
 * Works out what lowers a charge: the child's place among siblings, standing discounts and
 * assigned codes. rankSiblings has to run before applyDiscounts, which reads the rank from each
 * line. Both change the lines they are given in place. Nothing is written to the redemptions: a
 * line carries the id of its code, and codesOf reports the code as used once a standing charge
 * bears that id.
 */
import type { ChargeDiscountLine } from '../../../src/panel/finance/pricing/billing/api';
import type { World } from '../../world';
import { standingCharges } from './days';
import { byId, groupBy } from './lookup';
import { discountsOf, type Line, redemptionsOf, type StoredDiscount } from './state';

export const reachesTariff = ({ tariff_ids }: StoredDiscount, tariffId: string) =>
  !tariff_ids?.length || tariff_ids.includes(tariffId);

/** The codes given to participants, the newest first. One is used while a charge stands that it has lowered. */
export function codesOf(world: World) {
  // Charges without a code or with cancelled invoices add false or undefined to the set, which
  // match no redemption.
  const used = new Set(standingCharges(world).map(({ is_cancelled, redemption_id }) => !is_cancelled && redemption_id));
  return redemptionsOf(world).map((one) => (used.has(one.id) ? { ...one, status: 'used' as const } : one));
}

/**
 * It is enough that the two periods share a day, ends included: a discount valid from 2025-03-31
 * still reaches the whole of March.
 */
const isValidIn = ({ valid_from, valid_to }: StoredDiscount, from: string, to: string) =>
  (!valid_from || valid_from <= to) && (!valid_to || valid_to >= from);

/** Each child's whole family: those whom one guardian's account looks after, and those with the same contact data. */
function familiesOf({ accounts, data }: World): Map<string, Set<string>> {
  // Members share one set, so links add up: if an account joins A with B and contact data joins B
  // with C, all three are one family.
  const families = new Map(data.participants.map(({ id }) => [id, new Set([id])]));
  const unite = (ids: readonly string[]) => {
    const family = new Set(ids.flatMap((id) => [...(families.get(id) ?? [])]));
    for (const id of family) families.set(id, family);
  };
  for (const { participant_ids } of accounts) unite(participant_ids);
  // Email and phone must both agree. Children with neither get an empty key, skipped below so that
  // they do not become one family.
  const contacts = groupBy(data.participants, ({ email, phone }) => `${email ?? ''} ${phone ?? ''}`.trim());
  for (const [contact, children] of contacts) if (contact) unite(children.map(({ id }) => id));
  return families;
}

/**
 * Gives each line its child's place in the family: whoever was charged earlier in the month keeps theirs, the others
 * follow by what they pay, the most first.
 */
export function rankSiblings(world: World, lines: readonly Line[], earlier: readonly Line[]): void {
  const families = familiesOf(world);
  const ranks = new Map<string, number>();
  // A kept rank is taken as it is; otherwise the lowest free one in the family is given. If a
  // sibling keeps 2, the next children get 1 and 3.
  const place = (child: string, kept?: number) => {
    const taken = [...(families.get(child) ?? [])].map((one) => ranks.get(one));
    let rank = kept ?? 1;
    while (!kept && taken.includes(rank)) rank++;
    ranks.set(child, rank);
  };
  for (const { participant_id, rank } of earlier) place(participant_id, rank);

  const fees = new Map<string, number>();
  // Children are compared by the sum of their lines: two of 150 and 160 come before a sibling's
  // single 300.
  for (const { participant_id, gross } of lines) fees.set(participant_id, (fees.get(participant_id) ?? 0) + gross);
  for (const [child] of [...fees].sort(([, a], [, b]) => b - a)) if (!ranks.has(child)) place(child);
  for (const line of lines) line.rank = ranks.get(line.participant_id) ?? 1;
}

/**
 * Lowers one line and notes by how much. At 15% a line of 15050 loses 2258 and keeps 12792. A
 * fixed 5000 takes only 3000 from a line of 3000, so no amount falls below 0.
 */
function takeOff(line: Line, { kind, name, code, value_kind, value = 0 }: StoredDiscount): void {
  const percent = value_kind === 'amount' ? null : value;
  const amount = Math.min(line.amount, percent ? Math.round((line.amount * percent) / 100) : value);
  if (!amount) return;
  const rank = kind === 'sibling' ? line.rank : null;
  line.discounts = [
    ...(line.discounts ?? []),
    { kind, name, code, rank, percent, amount } satisfies ChargeDiscountLine,
  ];
  line.amount -= amount;
}

/** Lowers ranked lines: for siblings, then the standing discounts (percents first), last a code that waits. */
export function applyDiscounts(world: World, lines: readonly Line[], today: string): void {
  const active = discountsOf(world).filter(({ active }) => active);
  const sibling = active.find(({ kind }) => kind === 'sibling');
  const rules = active
    .filter(({ kind }) => kind === 'rule')
    .sort((a, b) => Number(a.value_kind === 'amount') - Number(b.value_kind === 'amount'));
  // A coupon has to be valid on the day of the run, unlike the other discounts, which are held
  // against the line's own period.
  const coupons = byId(active.filter((one) => one.kind === 'coupon' && isValidIn(one, today, today)));
  const waiting = new Set(
    codesOf(world)
      .filter(({ status }) => status === 'pending')
      .reverse(),
  );

  for (const line of lines) {
    const { participant_id, tariff_id, rank } = line;
    const applies = (discount: StoredDiscount) =>
      reachesTariff(discount, tariff_id) &&
      isValidIn(discount, line.period_start, line.period_end) &&
      (!discount.participant_ids?.length || discount.participant_ids.includes(participant_id));
    if (sibling && rank > 1 && applies(sibling)) {
      // With 10 and 20 percent the second child gets 10, the third and later ones 20. Without a
      // third_percent they all get the second's.
      takeOff(line, { ...sibling, value: (rank > 2 && sibling.third_percent) || sibling.second_percent });
    }
    // Each rule works on what the former left: 10% and then 20% bring 10000 to 9000 and then 7200.
    for (const rule of rules.filter(applies)) takeOff(line, rule);

    // A line already at 0 uses up no code, which is left for another line.
    for (const redemption of line.amount ? waiting : []) {
      const coupon = coupons.get(redemption.discount_id);
      const isOwn = redemption.participant_id === participant_id && (redemption.tariff_id ?? tariff_id) === tariff_id;
      if (!isOwn || !coupon || !reachesTariff(coupon, tariff_id)) continue;
      takeOff(line, coupon);
      line.redemption_id = redemption.id;
      // Taken out so that the same code does not lower a second line of this run. The break keeps
      // it to one code a line.
      waiting.delete(redemption);
      break;
    }
  }
}

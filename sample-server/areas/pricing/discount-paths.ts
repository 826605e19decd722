/*
 * Serves discounts and the codes assigned from them: listing, creating, changing, redeeming and
 * cancelling. Terms pass through readTerms both for a new discount and for a change, so the same
 * rules hold for the two. Redeeming only records a pending assignment. Whether it is used is
 * worked out by codesOf from the charges that stand, and both the limits and the usage figures
 * build on that.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type {
  CouponAssignment,
  Discount,
  DiscountKind,
  DiscountList,
  DiscountTerms,
} from '../../../src/panel/finance/pricing/discounts/api';
import { iso, warsawDay } from '../../clock';
import { body, change, type Env, refuse, type Sent } from '../../http';
import { numberField, oneOf, textField } from '../../records';
import type { World } from '../../world';
import {
  canEdit,
  editorWorld,
  idsField,
  mostGrosze,
  participantIds,
  periodFields,
  readerWorld,
  reject,
} from './checks';
import { codesOf, reachesTariff } from './discounting';
import { byId } from './lookup';
import { discountsOf, type Redemption, redemptionsOf, type StoredDiscount, tariffsOf } from './state';

const kinds: DiscountKind[] = ['sibling', 'rule', 'coupon'];

const tariffIds = (world: World, value: unknown) =>
  idsField(value, tariffsOf(world), 'Taryfa nie należy do organizacji');

/**
 * Reads the terms that belong to one kind only: percents for siblings, a value with its
 * participants for a rule, a value with a code and limits for a coupon.
 */
function readOwnTerms(world: World, kind: DiscountKind, sent: Record<string, unknown>): Partial<DiscountTerms> {
  // Missing and null both mean "not set". A 0 does not: it goes on to the check for 1 and above.
  const optional = (field: string, most: number) =>
    sent[field] == null ? null : numberField(sent[field], field, 1, most);
  if (kind === 'sibling') {
    const second_percent = numberField(sent.second_percent, 'second_percent', 1, 100);
    return { second_percent, third_percent: optional('third_percent', 100) };
  }
  // Whatever is not "amount" counts as a percent, also when nothing was sent.
  const value_kind = sent.value_kind === 'amount' ? 'amount' : 'percent';
  const value = numberField(sent.value, 'value', 1, mostGrosze);
  // The bound above is meant for amounts, so percents need this second one.
  if (value_kind === 'percent' && value > 100) reject('Rabat procentowy może wynosić najwyżej 100%');
  if (kind === 'rule') return { value_kind, value, participant_ids: participantIds(world, sent.participant_ids) };
  return {
    value_kind,
    value,
    code: textField(sent.code, 'code', 3, 32).toUpperCase(),
    max_uses: optional('max_uses', 1_000_000),
    per_participant: optional('per_participant', 100) ?? 1,
  };
}

/**
 * Reads a full set of terms, also for a change: a field left out is not kept from the stored
 * discount. Without valid_to the end is open, without tariff_ids all tariffs are reached, and
 * without active the discount is active.
 */
function readTerms(world: World, sent: Record<string, unknown>, stored?: StoredDiscount): DiscountTerms {
  const kind = oneOf(kinds, sent.kind, 'kind');
  if (stored && stored.kind !== kind) reject('Rodzaju rabatu nie można zmienić. Utwórz nowy rabat.');
  const [valid_from, valid_to] = periodFields(sent, 'valid_from', 'valid_to');
  const terms = {
    kind,
    name: textField(sent.name, 'name', 2, 120),
    valid_from,
    valid_to,
    tariff_ids: tariffIds(world, sent.tariff_ids),
    active: sent.active !== false,
    ...readOwnTerms(world, kind, sent),
  };
  // The stored discount is left out by identity, so that saving it again does not clash with its
  // own code or sibling rule. Callers must therefore pass the very object from the list.
  const others = discountsOf(world).filter((other) => other !== stored && other.kind === kind);
  // Inactive coupons hold on to their codes too.
  if (kind === 'coupon' && others.some(({ code }) => code === terms.code)) {
    refuse(409, 'CODE_EXISTS', 'Taki kod rabatowy już istnieje w organizacji');
  }
  // applyDiscounts takes the first active sibling discount it finds, so a second one would have no
  // effect. Inactive ones may be kept beside it.
  if (kind === 'sibling' && terms.active && others.some(({ active }) => active)) {
    refuse(409, 'SIBLING_RULE_EXISTS', 'Organizacja ma już aktywny rabat rodzeństwa. Zmień istniejącą regułę.');
  }
  return terms;
}

/**
 * Pending and used codes both take up a place in the limits; cancelling one frees it.
 */
const usesOf = (codes: ReturnType<typeof codesOf>, { id }: StoredDiscount) =>
  codes.filter(({ discount_id, status }) => discount_id === id && status !== 'cancelled');

/**
 * Checks a coupon for one participant and builds the assignment without storing it. The code is
 * compared as sent with one stored in capitals, so it has to come in capitals.
 */
function redeem(world: World, sent: Sent<CouponAssignment>): Redemption {
  const coupon =
    discountsOf(world).find(({ kind, code, active }) => kind === 'coupon' && active && code === sent.code) ??
    refuse(404, 'NOT_FOUND', 'Nie znaleziono aktywnego kodu rabatowego');
  // Wrapped in a list so that the shared check refuses an unknown participant.
  const [participant_id = ''] = participantIds(world, [sent.participant_id]);
  // Null means that the code is not bound to one tariff and may lower any that the coupon reaches.
  const [tariff_id = null] = tariffIds(world, sent.tariff_id ? [sent.tariff_id] : []);
  const today = warsawDay();
  if (coupon.valid_from && today < coupon.valid_from) reject('Kod rabatowy nie jest jeszcze ważny');
  if (coupon.valid_to && today > coupon.valid_to) reject('Kod rabatowy stracił ważność');
  if (tariff_id && !reachesTariff(coupon, tariff_id)) reject('Kod nie obejmuje wybranej taryfy');
  const uses = usesOf(codesOf(world), coupon);
  // With max_uses 2, one used and one pending code already refuse a third. Null sets no limit,
  // whereas a missing per_participant below means one.
  if (uses.length >= (coupon.max_uses ?? Infinity)) reject('Limit użyć tego kodu został wyczerpany');
  if (uses.filter((use) => use.participant_id === participant_id).length >= (coupon.per_participant ?? 1)) {
    reject('Uczestnik wykorzystał już limit tego kodu');
  }
  const created_at = iso(Date.now());
  return { id: randomUUID(), discount_id: coupon.id, participant_id, tariff_id, status: 'pending', created_at };
}

function withUsage(codes: ReturnType<typeof codesOf>, discount: StoredDiscount): Discount {
  if (discount.kind !== 'coupon') return discount;
  const uses = usesOf(codes, discount);
  const used = uses.filter(({ status }) => status === 'used').length;
  // Cancelled codes are gone from uses, so what is not used is pending: 3 uses with 1 used leave
  // 2.
  return { ...discount, usage: { used, pending: uses.length - used } };
}

export function discountPaths(api: Hono<Env>) {
  api.get('/discounts', (call) => {
    const world = readerWorld(call);
    const people = byId(world.data.participants);
    const discounts = byId(discountsOf(world));
    // Worked out once for the whole list, since codesOf goes through all charges and redemptions.
    const codes = codesOf(world);
    const { has, isWhole } = call.get('reach');
    // Usage counts every participant's codes, as the limits do. Only the listed redemptions are
    // narrowed to the participants within the caller's reach.
    return call.json({
      items: discountsOf(world).map((discount) => withUsage(codes, discount)),
      tariffs: tariffsOf(world).map(({ id, name, active }) => ({ id, name, active })),
      redemptions: codes
        .filter(({ participant_id }) => has({ participant_id }))
        .map(({ id, status, created_at, discount_id, participant_id }) => ({
          id,
          status,
          created_at,
          code: discounts.get(discount_id)?.code ?? '',
          participant_name: people.get(participant_id)?.name,
        })),
      can_edit: isWhole && canEdit(call),
    } satisfies DiscountList);
  });

  api.post('/discounts', async (call) => {
    const world = editorWorld(call);
    // The terms are read before anything is stored, so a refusal leaves the list as it was.
    const discount = { ...readTerms(world, await body(call)), id: randomUUID(), version: 1 };
    discountsOf(world).push(discount);
    return call.json(discount satisfies Discount, 201);
  });

  api.patch('/discounts/:id', async (call) => {
    const world = editorWorld(call);
    const sent = await body(call);
    const discount =
      discountsOf(world).find(({ id }) => id === call.req.param('id')) ??
      refuse(404, 'NOT_FOUND', 'Nie znaleziono rabatu');
    // Whoever edits must send the version they saw, so that a change made meanwhile is not
    // overwritten unseen.
    if (sent.expected_version !== discount.version) {
      refuse(409, 'VERSION_CONFLICT', 'Rabat został zmieniony. Odśwież dane.');
    }
    return call.json(change(discount, readTerms(world, sent, discount)) satisfies Discount);
  });

  api.post('/discounts/coupons/redeem', async (call) => {
    const world = editorWorld(call);
    const redemption = redeem(world, await body(call));
    // Put in front because codesOf passes this order on, and applyDiscounts reverses it to spend
    // the oldest code first.
    redemptionsOf(world).unshift(redemption);
    return call.json(redemption, 201);
  });

  api.post('/discounts/redemptions/:id/cancel', (call) => {
    const redemption =
      codesOf(editorWorld(call)).find(({ id, status }) => id === call.req.param('id') && status !== 'cancelled') ??
      refuse(404, 'NOT_FOUND', 'Nie znaleziono przypisania kodu');
    // Must come before the change below: for a used code codesOf gives a copy, for others the
    // stored record itself. Only on the latter does the new status last.
    if (redemption.status === 'used') refuse(409, 'CODE_USED', 'Kod został już naliczony w należności');
    redemption.status = 'cancelled';
    return call.json(redemption);
  });
}

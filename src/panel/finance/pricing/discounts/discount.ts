import { joinFacts } from '../../../../core/facts';
import { type BootstrapData, dataIndex } from '../../../../core/records';
import { translate } from '../../../../ui/translation';
import type { Tariff } from '../tariffs/api';
import { formatReduction, formatShortDay } from '../wording';
import type { CouponRedemption, Discount } from './api';

/** At most one is active; while none is, the first stands for all. */
export function siblingDiscount(discounts: readonly Discount[]): Discount | undefined {
  const siblings = discounts.filter(({ kind }) => kind === 'sibling');
  return siblings.find(({ active }) => active) ?? siblings[0];
}

const mostSettled = 20;

/** All that wait for a run, then the first of the others. */
export function listedRedemptions(redemptions: readonly CouponRedemption[]): CouponRedemption[] {
  const settled = redemptions.filter(({ status }) => status !== 'pending');
  return [...redemptions.filter(({ status }) => status === 'pending'), ...settled.slice(0, mostSettled)];
}

export function valueText({ value_kind, value }: Discount): string {
  return value_kind === 'amount' ? formatReduction(value) : `−${value ?? 0}%`;
}

export function scopeText({ kind, tariff_ids, participant_ids, valid_from, valid_to }: Discount): string {
  return joinFacts(
    tariff_ids?.length ? translate('Taryfy: {0}', tariff_ids.length) : translate('Wszystkie taryfy'),
    kind === 'rule' &&
      (participant_ids?.length
        ? translate('Uczestnicy: {0}', participant_ids.length)
        : translate('Wszyscy uczestnicy')),
    valid_from || valid_to
      ? translate('Ważny: {0} – {1}', formatShortDay(valid_from), formatShortDay(valid_to))
      : translate('Bez limitu czasu'),
  );
}

const appliesIn = (month: string, { active, starts, ends }: Tariff) =>
  active && (!starts || starts.slice(0, 7) <= month) && (!ends || ends.slice(0, 7) >= month);

/**
 * The discounts for a tariff that has been replaced: their group now pays by another one of its kind, which they do not
 * name. Once that has been billed, it is meant so.
 */
export function leftBehind(
  discounts: readonly Discount[],
  tariffs: readonly Tariff[],
  month: string,
  data: BootstrapData,
): Discount[] {
  const { members } = dataIndex(data);
  return discounts.filter(({ kind, active, valid_to, tariff_ids, participant_ids }) => {
    const isMissing = (fresh: Tariff) => {
      if (fresh.last_billed || !appliesIn(month, fresh)) return false;
      const named = tariffs.filter(
        (one) => tariff_ids?.includes(one.id) && one.group_id === fresh.group_id && one.kind === fresh.kind,
      );
      const people = [...(members.get(fresh.group_id) ?? [])];
      return (
        named.length > 0 &&
        !named.some((one) => appliesIn(month, one)) &&
        people.some(({ id }) => !participant_ids?.length || participant_ids.includes(id))
      );
    };
    return active && kind !== 'coupon' && (!valid_to || valid_to >= month) && tariffs.some(isMissing);
  });
}

/** Why a code that was given to somebody may cover nothing any more, or "". */
export function whyNotApplied(coupon: Discount | undefined, today: string): string {
  if (coupon?.active === false) return translate('Wyłączony');
  return coupon?.valid_to && coupon.valid_to < today ? translate('Ważność zakończona') : '';
}

export function usageText({ usage, max_uses, per_participant }: Discount): string {
  return joinFacts(
    translate('Wykorzystane: {0} · oczekuje: {1}', usage?.used ?? 0, usage?.pending ?? 0),
    max_uses ? translate('limit: {0}', max_uses) : translate('bez limitu'),
    translate('na osobę: {0}', per_participant ?? 1),
  );
}

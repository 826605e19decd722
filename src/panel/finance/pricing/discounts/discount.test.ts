/*
 * Checks the rules for discounts without a server or a screen: which refusal a form gets, which
 * terms it sends, and how lists of discounts and redemptions are picked. The tables give only what
 * differs from a valid base, so each row shows the one thing that decides its result. The last
 * table sets an old and a new tariff side by side and asks whether a discount was left behind on
 * the old one.
 */
import { expect, test } from 'vitest';
import type { BootstrapData } from '../../../../core/records';
import type { Tariff } from '../tariffs/api';
import type { Discount, DiscountKind } from './api';
import { leftBehind, listedRedemptions, siblingDiscount } from './discount';
import { type DiscountForm, discountForm, discountRefusal, discountTerms } from './discount-form';

/**
 * The code is set for every kind, so the tests of the terms also prove that a sibling or standing
 * discount does not send it. `values` come last and override the rest.
 */
const form = (kind: DiscountKind, values: Partial<DiscountForm>): DiscountForm => ({
  ...discountForm(kind),
  name: 'Jesień',
  code: 'ab-12',
  ...values,
});

// The first two rows also have a percent of 0, which proves the order: the name is refused before
// the period, and the period before the value. The pattern `/^$/` stands for no refusal.
test.each<[DiscountKind, Partial<DiscountForm>, RegExp]>([
  ['rule', { name: ' a ', percent: '0' }, /^Podaj nazwę/],
  ['rule', { valid_from: '2026-02-02', valid_to: '2026-02-01', percent: '0' }, /^Data zakończenia/],
  ['rule', { percent: '101' }, /od 1 do 100/],
  ['rule', { percent: '1.5' }, /od 1 do 100/],
  ['sibling', { third: '0' }, /od 1 do 100/],
  ['rule', { value_kind: 'amount', amount: '0,00' }, /^Podaj kwotę/],
  ['coupon', { code: 'ab' }, /^Kod:/],
  ['coupon', { code: '-abc' }, /^Kod:/],
  ['coupon', { code: 'ząb' }, /^Kod:/],
  ['coupon', { max_uses: '0' }, /^Limit/],
  ['coupon', { max_uses: '2.5' }, /^Limit/],
  ['coupon', { percent: '100' }, /^$/],
  ['sibling', { code: '', percent: '' }, /^$/],
])('a %s with %o gets %s', (kind, values, refusal) => {
  expect(discountRefusal(form(kind, values))).toMatch(refusal);
});

test.each<[DiscountKind, Partial<DiscountForm>, object]>([
  ['sibling', { second: '010', third: ' ' }, { second_percent: 10, third_percent: null }],
  ['rule', { value_kind: 'amount', amount: '12,5' }, { value_kind: 'amount', value: 1250, participant_ids: [] }],
  [
    'coupon',
    { per_participant: '' },
    { value_kind: 'percent', value: 10, code: 'AB-12', max_uses: null, per_participant: 1 },
  ],
  [
    'coupon',
    { per_participant: '150', max_uses: '7' },
    { value_kind: 'percent', value: 10, code: 'AB-12', max_uses: 7, per_participant: 100 },
  ],
])('a %s with %o sends only its own values', (kind, values, own) => {
  // `toEqual` fails on an extra key that has a value, so a term belonging to another kind would be
  // noticed.
  const common = { kind, name: 'Jesień', valid_from: null, valid_to: null, tariff_ids: [], active: true };
  expect(discountTerms(form(kind, values))).toEqual({ ...common, ...own });
});

test('the active sibling discount is the one shown', () => {
  // The inactive one comes first, so that merely taking the first sibling discount would fail.
  const discounts = [false, true].map((active) => ({ kind: 'sibling', active }) as Discount);
  expect(siblingDiscount(discounts)).toBe(discounts[1]);
});

test('waiting codes come first, then twenty others', () => {
  // Ids 0 to 24 are used and 25 to 27 pending. The result has the 3 pending ones, then 0 to 19,
  // and leaves out 20 to 24.
  const all = Array.from({ length: 28 }, (_, id) => ({ id: `${id}`, code: 'A', status: id < 25 ? 'used' : 'pending' }));
  expect(listedRedemptions(all)).toEqual([...all.slice(25), ...all.slice(0, 20)]);
});

// After the name, each row has the changes to the old tariff, to the new tariff and to the
// discount, then whether it is to be reported. Empty objects keep the base case, which is
// reported; the rows with false each break one condition of `leftBehind`.
test.each<[string, Partial<Tariff>, Partial<Tariff>, Partial<Discount>, boolean]>([
  ['last season only', {}, {}, {}, true],
  ['the old price, which was paused', { ends: null, active: false }, {}, {}, true],
  ['both seasons', {}, {}, { tariff_ids: ['old', 'new'] }, false],
  ['a price that goes on beside the new one', { ends: null }, {}, {}, false],
  ['what is meant so, for the new one has been billed', {}, { last_billed: '2026-09' }, {}, false],
  ['something else', {}, { kind: 'pass' }, {}, false],
  ['another group', {}, { group_id: 'chess' }, {}, false],
  ['a child who has left', {}, {}, { participant_ids: ['ewa'] }, false],
  ['a time that is over', {}, {}, { valid_to: '2026-06-30' }, false],
  ['every tariff', {}, {}, { tariff_ids: [] }, false],
])('a discount is to be looked at when it names %s', (_, old, fresh, named, isMissing) => {
  const tariff = { group_id: 'dance', kind: 'monthly', active: true, last_billed: '' };
  // In 2026-09 only the new tariff applies: the old one ended in 2026-06, and months are compared
  // as text. The new one has an empty `last_billed`, without which it would not count as a fresh
  // replacement.
  const tariffs = [
    { ...tariff, id: 'old', ends: '2026-06-30', last_billed: '2026-06', ...old },
    { ...tariff, id: 'new', starts: '2026-09-01', ...fresh },
  ] as Tariff[];
  const discount = { kind: 'rule', active: true, tariff_ids: ['old'], participant_ids: ['ala'], ...named } as Discount;
  // Only "ala" is in the group, so a discount limited to "ewa" reaches nobody there.
  const data = {
    participants: [{ id: 'ala' }],
    enrollments: [{ participant_id: 'ala', group_id: 'dance', status: 'active' }],
  } as BootstrapData;
  expect(leftBehind([discount], tariffs, '2026-09', data)).toEqual(isMissing ? [discount] : []);
});

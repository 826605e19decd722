/*
 * Turns a discount into the texts of a form, and the form back into terms for the server. The
 * readers give 0 for what they cannot read; the refusals treat that 0 as an error, while
 * `discountTerms` would pass it on. So `discountRefusal` has to return "" before the terms are
 * built. Both sides use the same readers, so what was checked is what is sent.
 */
import { translate } from '../../../../ui/translation';
import { formatZlotyInput, parseZlotyAmount } from '../amount';
import { periodRefusal } from '../wording';
import type { Discount, DiscountKind, DiscountTerms } from './api';

/**
 * Every kind gets all the fields, whatever it uses, so the form has one shape; `discountTerms`
 * later picks those of the kind. Numbers are kept as text, with "" for no third percent and no
 * limit of uses.
 */
export function discountForm(kind: DiscountKind, discount: Partial<Discount> = {}) {
  // Only the field of the stored value kind is filled, so that 1250 grosze never turn up as 1250
  // percent.
  const isAmount = discount.value_kind === 'amount';
  return {
    kind,
    name: discount.name ?? (kind === 'sibling' ? translate('Rabat rodzeństwa') : ''),
    value_kind: discount.value_kind ?? 'percent',
    percent: isAmount ? '' : String(discount.value ?? 10),
    amount: isAmount ? formatZlotyInput(discount.value) : '',
    second: String(discount.second_percent ?? 10),
    third: String(discount.third_percent ?? ''),
    code: discount.code ?? '',
    max_uses: String(discount.max_uses ?? ''),
    per_participant: String(discount.per_participant ?? 1),
    valid_from: discount.valid_from ?? '',
    valid_to: discount.valid_to ?? '',
    tariff_ids: discount.tariff_ids ?? [],
    participant_ids: discount.participant_ids ?? [],
    active: discount.active ?? true,
  };
}

export type DiscountForm = ReturnType<typeof discountForm>;

/** 1 to 100; 0 for what is no percent. */
function readPercent(typed: string): number {
  // Digits only, so "1.5" and "-5" give 0, as does "101"; "010" reads as 10.
  return /^\d{1,3}$/.test(typed.trim()) && Number(typed) <= 100 ? Number(typed) : 0;
}

/** Of a standing discount or a code; 0 for what cannot be read. */
function readValue({ value_kind, percent, amount }: DiscountForm): number {
  // An unreadable amount and a zero one both end as 0; "12,5" becomes 1250 grosze.
  return value_kind === 'amount' ? (parseZlotyAmount(amount) ?? 0) : readPercent(percent);
}

/**
 * Used for the check and for sending alike: "ab-12" is tested and sent as "AB-12".
 */
const readCode = ({ code }: DiscountForm) => code.trim().toUpperCase();

function valueRefusal(form: DiscountForm): string {
  const noPercent = translate('Rabat procentowy wpisz jako liczbę od 1 do 100.');
  if (form.kind === 'sibling') {
    // A blank third percent is accepted, but a typed "0" is refused, because it reads as 0 just
    // like an error.
    return readPercent(form.second) && (!form.third.trim() || readPercent(form.third)) ? '' : noPercent;
  }
  if (readValue(form)) return '';
  return form.value_kind === 'amount' ? translate('Podaj kwotę rabatu większą od zera.') : noPercent;
}

function couponRefusal(form: DiscountForm): string {
  // One letter or digit, then 2 to 31 more characters: "AB" is too short, "-ABC" starts wrongly
  // and "ZĄB" has a letter outside A–Z.
  if (!/^[A-Z0-9][A-Z0-9_-]{2,31}$/.test(readCode(form))) return translate('Kod: 3–32 znaki, litery, cyfry, - lub _');
  const limit = Number(form.max_uses);
  // Blank is tested first, since `Number('')` is 0 and would be refused. `per_participant` is not
  // checked here, as `discountTerms` forces it into its range.
  const isLimit = !form.max_uses.trim() || (Number.isInteger(limit) && limit >= 1);
  return isLimit ? '' : translate('Limit użyć musi być liczbą całkowitą większą od zera.');
}

/** The first reason for which the form is not sent, or "". */
export function discountRefusal(form: DiscountForm): string {
  if (form.name.trim().length < 2) return translate('Podaj nazwę rabatu.');
  return (
    periodRefusal(form.valid_from, form.valid_to) ||
    valueRefusal(form) ||
    (form.kind === 'coupon' ? couponRefusal(form) : '')
  );
}

export function discountTerms(form: DiscountForm): DiscountTerms {
  const { kind, value_kind, tariff_ids, participant_ids, active } = form;
  const common = {
    kind,
    name: form.name.trim(),
    valid_from: form.valid_from || null,
    valid_to: form.valid_to || null,
    tariff_ids,
    active,
  };
  if (kind === 'sibling') {
    // A blank third percent reads as 0 and is sent as null, which means the same as for the second
    // child.
    return { ...common, second_percent: readPercent(form.second), third_percent: readPercent(form.third) || null };
  }
  const valued = { ...common, value_kind, value: readValue(form) };
  if (kind === 'rule') return { ...valued, participant_ids };
  // What is left is a coupon. A blank limit becomes 0 and then null, for no limit; per
  // participant, "150" is cut to 100 and "" becomes 1.
  return {
    ...valued,
    code: readCode(form),
    max_uses: Number(form.max_uses) || null,
    per_participant: Math.min(100, Math.max(1, Number(form.per_participant) || 1)),
  };
}

import { getIntlLocale } from '../ui/translation';

export type Figure = number | null | undefined;

/** What stands where a figure is not known. */
export const noFigure = '—';

/** Making a format costs far more than using it, and a report has hundreds of figures. */
const formats = new Map<string, Intl.NumberFormat>();

function format(value: Figure, options: Intl.NumberFormatOptions): string {
  if (typeof value !== 'number' || !Number.isFinite(value)) return noFigure;
  const key = getIntlLocale() + JSON.stringify(options);
  const known = formats.get(key) ?? new Intl.NumberFormat(getIntlLocale(), options);
  formats.set(key, known);
  return known.format(value);
}

export function formatNumber(value: Figure): string {
  return format(value, { maximumFractionDigits: 1 });
}

/** A telephone, tax or business number without what people part it with, or copy with it unseen. */
export function plainNumber(typed: string): string {
  return typed.replace(/[\s.()\p{Dash}\p{Cf}]/gu, '');
}

/** A recovery code written down without its hyphen gets it; a code of the authenticator has none. */
export function recoveryCode(typed: string): string {
  return typed.replace(/\s/g, '').replace(/^([\da-f]{6})([\da-f]{6})$/i, '$1-$2');
}

export function formatPercent(value: Figure): string {
  const number = formatNumber(value);
  return number === noFigure ? number : `${number}%`;
}

function formatZloty(grosze: Figure, options: Intl.NumberFormatOptions): string {
  const zloty = typeof grosze === 'number' ? grosze / 100 : grosze;
  return format(zloty, { style: 'currency', currency: 'PLN', minimumFractionDigits: 0, ...options });
}

/** Grosze rounded to whole złoty: 4826000 gives "48 260 zł". */
export function formatWholeMoney(grosze: Figure): string {
  return formatZloty(grosze, { maximumFractionDigits: 0 });
}

/** For an axis: 4826000 gives "48,3 tys. zł". */
export function formatCompactMoney(grosze: Figure): string {
  return formatZloty(grosze, { notation: 'compact', maximumFractionDigits: 1 });
}

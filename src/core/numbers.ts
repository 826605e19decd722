import { getIntlLocale } from '../ui/translation';
import { moneyInput } from './money';

export type Figure = number | null | undefined;

/** What stands where a figure is not known. */
export const noFigure = '—';

function format(value: Figure, options: Intl.NumberFormatOptions): string {
  if (typeof value !== 'number' || !Number.isFinite(value)) return noFigure;
  return new Intl.NumberFormat(getIntlLocale(), options).format(value);
}

export function formatNumber(value: Figure): string {
  return format(value, { maximumFractionDigits: 1 });
}

export function formatPercent(value: Figure): string {
  const number = formatNumber(value);
  return number === noFigure ? number : `${number}%`;
}

function formatZloty(grosze: Figure, options: Intl.NumberFormatOptions): string {
  const zloty = typeof grosze === 'number' ? Number(moneyInput(grosze)) : grosze;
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

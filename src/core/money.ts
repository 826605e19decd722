import { getIntlLocale } from '../ui/translation';

const formats = new Map<string, Intl.NumberFormat>();

function currencyFormat(locale: string): Intl.NumberFormat {
  let format = formats.get(locale);
  if (!format) {
    format = new Intl.NumberFormat(locale, { style: 'currency', currency: 'PLN' });
    formats.set(locale, format);
  }
  return format;
}

/** Whole grosze as złoty: 14900 gives "149,00 zł". */
export function formatMoney(grosze: number | null | undefined): string {
  const amount = Number(grosze);
  return currencyFormat(getIntlLocale()).format(Number.isFinite(amount) ? amount / 100 : 0);
}

/**
 * What stands in a `MoneyField` that asks for grosze. Nobody writes parts of a grosz: with a decimal sign it is złoty. A
 * number is an amount that nobody has typed over.
 */
export function readGrosze(value: unknown): number | null {
  if (typeof value === 'number') return value;
  const typed = String(value ?? '');
  const amount = parseMoney(typed);
  return amount === null || /[,.]/.test(typed) ? amount : amount / 100;
}

/** What stands below a field in grosze: "189" gives "= 1,89 zł". */
export function groszeHint(value: unknown): string {
  const grosze = readGrosze(value);
  return grosze === null ? '' : `= ${formatMoney(grosze)}`;
}

/** Typed złoty ("149", "149,9", "1 490.00") as whole grosze; anything else gives null. */
export function parseMoney(typed: string): number | null {
  const plain = typed.replace(/[\s\u00a0\u202f]/g, '').replace(',', '.');
  if (!/^-?\d+(\.\d{0,2})?$/.test(plain)) return null;
  return Math.round(Number(plain) * 100);
}

/** Grosze as somebody types them, for a `MoneyField` to begin with: 14900 gives "149,00", in English "149.00". */
export function moneyAsTyped(grosze: number): string {
  return (grosze / 100).toLocaleString(getIntlLocale(), { minimumFractionDigits: 2, useGrouping: false });
}

/** Grosze as a Polish bank writes and takes them, whatever language the page is in: 123450 gives "1234,50". */
export function moneyForBank(grosze: number): string {
  return (grosze / 100).toFixed(2).replace('.', ',');
}

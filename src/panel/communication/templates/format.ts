import type { Language } from '../../../ui/translation';

const intlLocale = (language: Language) => (language === 'en' ? 'en-GB' : 'pl-PL');

/** Names and titles go into a message on one line. */
export function cleanPlaceholderText(value: unknown): string {
  return String(value ?? '')
    .replace(/\s+/g, ' ')
    .trim();
}

/** Without the empty ones. */
export function joinCleaned(separator: string, ...parts: unknown[]): string {
  return parts.map(cleanPlaceholderText).filter(Boolean).join(separator);
}

/** The Warsaw day of an instant or a day key; a day key reads as midnight UTC, which in Warsaw is the same day. */
export function formatPlaceholderDate(
  value: string | null | undefined,
  language: Language,
  { weekday = true, year = false } = {},
): string {
  const time = Date.parse(value ?? '');
  if (Number.isNaN(time)) return '';
  return new Date(time).toLocaleDateString(intlLocale(language), {
    timeZone: 'Europe/Warsaw',
    weekday: weekday ? 'long' : undefined,
    day: 'numeric',
    month: 'long',
    year: year ? 'numeric' : undefined,
  });
}

/** "" for what is no amount of a currency: the writer is then asked for it. */
export function formatPlaceholderMoney(grosze: number, language: Language, currency = 'PLN'): string {
  if (!Number.isFinite(grosze) || !/^[a-z]{3}$/i.test(currency)) return '';
  return (grosze / 100).toLocaleString(intlLocale(language), { style: 'currency', currency });
}

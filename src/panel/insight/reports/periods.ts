/*
 * Holds the periods that a report can cover, remembers the chosen one on the device, and words the
 * comparison and the date range. The keys of `periods` are the single list that a stored choice is
 * checked against.
 */
import { deviceStorage } from '../../../core/storage';
import { entryOf } from '../../../core/tables';
import { formatDate, longDate } from '../../../core/time';
import { getIntlLocale, text, translate } from '../../../ui/translation';
import type { ReportPeriod, ReportPeriodKey } from './report';

export const periods = {
  month: { label: text('Ten miesiąc'), comparison: text('vs poprzedni miesiąc do tego dnia') },
  last_month: { label: text('Poprzedni miesiąc'), comparison: text('vs miesiąc wcześniej') },
  '90d': { label: text('90 dni'), comparison: text('vs poprzednie 90 dni') },
  season: { label: text('Sezon'), comparison: text('vs poprzedni sezon do tego dnia') },
  year: { label: text('Rok'), comparison: text('vs poprzedni rok do tego dnia') },
} satisfies Record<ReportPeriodKey, { label: string; comparison: string }>;

/**
 * Object.keys keeps the order in which `periods` is written; '90d' is no integer key, so it isn't
 * moved to the front.
 */
export const periodKeys = Object.keys(periods) as ReportPeriodKey[];

const storageKey = 'orva_reports_period';

export function storedPeriod(): ReportPeriodKey {
  // The stored text may be absent or a key that no longer exists, so it is looked up among the
  // known keys and otherwise gives way to 'month'.
  const stored = deviceStorage.get(storageKey);
  return periodKeys.find((key) => key === stored) ?? 'month';
}

export const storePeriod = (period: ReportPeriodKey) => deviceStorage.set(storageKey, period);

/** The report on the screen may be that of a period chosen earlier, so its own key comes first. */
export function comparisonText(period: ReportPeriod | null | undefined, chosen: ReportPeriodKey): string {
  return translate((entryOf(periods, period?.key) ?? periods[chosen]).comparison);
}

/** "1–14 października 2026". */
export function formatPeriodRange(from: string, to: string, end: 'inclusive' | 'exclusive'): string {
  const first = Date.parse(from);
  // An exclusive end is the first moment after the period. One millisecond less falls on its last
  // day: midnight on 1 October becomes 30 September.
  const last = Date.parse(to) - (end === 'exclusive' ? 1 : 0);
  try {
    // `formatRange` writes shared parts once, as in "1–30 września 2026". It throws on an invalid
    // date, and the fallback then formats the two ends separately.
    return new Intl.DateTimeFormat(getIntlLocale(), { ...longDate, timeZone: 'Europe/Warsaw' }).formatRange(
      first,
      last,
    );
  } catch {
    return `${formatDate(first, longDate)} – ${formatDate(last, longDate)}`;
  }
}

import { getIntlLocale } from '../../../ui/translation';
import type { KpiFigure } from '../trends/trend-words';
import type { BreakdownRow, Retention } from './report';

export const toOneDecimal = (value: number) => Math.round(value * 10) / 10;

/** The retention in the shape that a trend chip reads. */
export function retentionFigure({ rate: value, previous_rate: previous }: Retention): KpiFigure {
  if (typeof value !== 'number' || typeof previous !== 'number') return { value, previous, delta: null, trend: 'flat' };
  const trend = value > previous ? 'up' : value < previous ? 'down' : 'flat';
  return { value, previous, delta: toOneDecimal(value - previous), trend };
}

/** In percent of the earlier revenue; null when there was none. */
export function revenueChange({ revenue, revenue_prev }: BreakdownRow): number | null {
  if (typeof revenue !== 'number' || !revenue_prev) return null;
  return (100 * (revenue - revenue_prev)) / Math.abs(revenue_prev);
}

/** The fullest groups first, then those with the longest queue. */
export function byOccupancy(groups: readonly BreakdownRow[]): BreakdownRow[] {
  const { compare } = new Intl.Collator(getIntlLocale());
  return [...groups].sort(
    (a, b) =>
      (b.occupancy ?? -1) - (a.occupancy ?? -1) ||
      (b.waitlist ?? 0) - (a.waitlist ?? 0) ||
      compare(a.name ?? '', b.name ?? ''),
  );
}

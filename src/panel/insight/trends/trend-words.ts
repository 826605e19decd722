import { type Figure, formatNumber, noFigure } from '../../../core/numbers';
import { translate } from '../../../ui/translation';

export type Trend = 'up' | 'down' | 'flat';
export type KpiUnit = 'count' | 'money' | 'percent';

/** A key figure beside the same figure of an earlier time. Percents change by percentage points. */
export interface KpiFigure {
  value?: Figure;
  previous?: Figure;
  /** `value` less `previous`. */
  delta?: Figure;
  trend?: Trend;
  /** The relative change in percent. */
  change_pct?: Figure;
}

export interface TrendWords {
  /** Null when there is nothing to compare with. */
  trend: Trend | null;
  shown: string;
  /** For screen readers, in place of the drawn text. */
  spoken: string;
}

/** How a figure moved; nothing without a figure, a dash without one to compare it with. */
export function trendWords(
  figure: KpiFigure | null | undefined,
  { unit, comparison, money }: { unit: KpiUnit; comparison: string; money: (grosze: number) => string },
): TrendWords | null {
  if (typeof figure?.value !== 'number') return null;
  const { previous, delta, change_pct, trend = 'flat' } = figure;
  if (typeof previous !== 'number' || typeof delta !== 'number') {
    return { trend: null, shown: noFigure, spoken: translate('Brak danych do porównania') };
  }
  if (trend === 'flat') {
    return { trend, shown: translate('bez zmian'), spoken: `${translate('Bez zmian')} ${comparison}` };
  }
  const size = Math.abs(delta);
  const amount =
    unit === 'percent'
      ? translate('{0} pp', formatNumber(size))
      : typeof change_pct === 'number'
        ? `${formatNumber(Math.abs(change_pct))}%`
        : unit === 'money'
          ? money(size)
          : formatNumber(size);
  const isUp = trend === 'up';
  return {
    trend,
    shown: `${isUp ? '+' : '\u2212'}${amount}`,
    spoken: `${translate(isUp ? 'Wzrost o {0}' : 'Spadek o {0}', amount)} ${comparison}`,
  };
}

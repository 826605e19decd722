/*
 * Puts each chart into one translated sentence, which Chart uses as its label for screen readers.
 * Missing amounts and marks count as 0 through `total`.
 */
import { formatMoney } from '../../../../core/money';
import { formatPercent } from '../../../../core/numbers';
import { translate } from '../../../../ui/translation';
import { monthLabel } from '../../trends/series';
import type { AttendanceWeek, RevenueMonth } from '../report';
import { amountOf } from './geometry';

const total = (values: readonly unknown[]) => values.reduce<number>((sum, value) => sum + amountOf(value), 0);

/** The chart in a sentence, for screen readers. It needs at least one month. */
export function revenueSummary(months: readonly RevenueMonth[]): string {
  // The comparison is strict, so of equal months the first one stays.
  const best = months.reduce((best, month) => (amountOf(month.amount) > amountOf(best.amount) ? month : best));
  return translate(
    'Przychody w ostatnich 12 miesiącach: łącznie {0}; najwyższy miesiąc {1} ({2}).',
    formatMoney(total(months.map(({ amount }) => amount))),
    monthLabel(best),
    formatMoney(best.amount),
  );
}

/** The average is that of all marks, so a week of few classes weighs little. */
export function attendanceSummary(weeks: readonly AttendanceWeek[]): string {
  // Weeks without marks have no rate and must not pull the lowest value down to 0. The number of
  // weeks in the sentence still includes them.
  const rates = weeks.map(({ rate }) => rate).filter((rate) => typeof rate === 'number');
  if (rates.length === 0) return translate('Brak zapisanych obecności w tym czasie.');
  // At least 1, so that rates without any counted marks give an average of 0 rather than a
  // division by zero.
  const marked = Math.max(1, total(weeks.map(({ marked }) => marked)));
  return translate(
    'Frekwencja tygodniowa w {0} tygodniach: od {1} do {2}; średnio {3}.',
    weeks.length,
    formatPercent(Math.min(...rates)),
    formatPercent(Math.max(...rates)),
    formatPercent((100 * total(weeks.map(({ attended }) => attended))) / marked),
  );
}

/*
 * Turns the key of a period into two windows: the period itself and the earlier one that it is
 * compared with. Borders are Warsaw midnights, except where a running period and its comparison
 * end.
 */
import type { ReportPeriod } from '../../../src/panel/insight/reports/report';
import { addDays, iso, monthStart, warsawDay, warsawInstant } from '../../clock';
import { invalid } from '../../http';

/** `to` is exclusive. */
export interface Window {
  from: string;
  to: string;
}

export const midnight = (day: string) => warsawInstant(day, '00:00');

/**
 * An absent instant lies in no window.
 */
export const within = ({ from, to }: Window, instant: string | null | undefined) =>
  !!instant && instant >= from && instant < to;

/** A period that is still running is compared with as long a beginning of the one before it. */
function running(firstDay: string, firstDayBefore: string) {
  const from = midnight(firstDay);
  const compare_from = midnight(firstDayBefore);
  const now = Date.now();
  const asLong = Date.parse(compare_from) + now - Date.parse(from);
  // On 10 March at noon the comparison ends on 10 February at noon. On 31 March an equal length
  // would reach beyond February, so it stops where the period itself begins.
  return { from, to: iso(now), to_date: true, compare_from, compare_to: iso(Math.min(asLong, Date.parse(from))) };
}

export function periodOf(key = 'month'): ReportPeriod {
  const today = warsawDay();
  const year = Number(today.slice(0, 4));
  switch (key) {
    case 'month':
      return { key, ...running(monthStart(today), monthStart(today, -1)) };
    case 'last_month': {
      const ago = (count: number) => midnight(monthStart(today, -count));
      return { key, from: ago(1), to: ago(0), to_date: false, compare_from: ago(2), compare_to: ago(1) };
    }
    case '90d':
      // Today and the 89 days before it make 90; the comparison starts another 90 days earlier.
      return { key, ...running(addDays(today, -89), addDays(today, -179)) };
    case 'season': {
      // A season starts on 1 September: on 2026-03-10 `first` is 2025 and the label 2025/2026.
      const first = today >= `${year}-09-01` ? year : year - 1;
      return { key, label: `${first}/${first + 1}`, ...running(`${first}-09-01`, `${first - 1}-09-01`) };
    }
    case 'year':
      return { key, ...running(`${year}-01-01`, `${year - 1}-01-01`) };
    default:
      return invalid('period', 'Nieznany okres raportu.');
  }
}

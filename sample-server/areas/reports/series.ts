/*
 * Makes the two series over time: revenue by month and attendance by week. Rows go from the oldest
 * to the running month or week, even when the period ended earlier, and `in_period` marks those
 * that the period touches.
 */
import type { ClassOccurrence } from '../../../src/core/records';
import type { AttendanceWeek, RevenueMonth } from '../../../src/panel/insight/reports/report';
import { addDays, monthStart, overlap, warsawDay, weekday } from '../../clock';
import type { StoredInvoice } from '../../world';
import { revenueOf } from '../archive/figures';
import { daysBetween } from '../calendar/rules';
import type { MeasureClasses } from './measures';
import { midnight, type Window } from './periods';

/** The last twelve months. */
export function revenueByMonth(invoices: readonly StoredInvoice[], period: Window): RevenueMonth[] {
  const today = warsawDay();
  const monthAt = (count: number) => ({
    from: midnight(monthStart(today, count)),
    to: midnight(monthStart(today, count + 1)),
  });
  const revenue = ({ from, to }: Window) => revenueOf(invoices, from, to);
  // Counts from -11 to 0. In March 2026 the last row sets the March so far beside the whole of
  // March 2025, which is why it is marked `partial`.
  return Array.from({ length: 12 }, (_, index) => index - 11).map((count) => ({
    month: monthStart(today, count).slice(0, 7),
    start: monthAt(count).from,
    amount: revenue(monthAt(count)),
    previous_year: revenue(monthAt(count - 12)),
    partial: count === 0,
    in_period: overlap(monthAt(count), period),
  }));
}

/** The last twelve weeks, or as many as a longer period has. */
export function attendanceByWeek(
  classes: readonly ClassOccurrence[],
  measure: MeasureClasses,
  period: Window,
): AttendanceWeek[] {
  const today = warsawDay();
  const monday = addDays(today, -weekday(today));
  // On 2026-03-10 a season from 2025-09-01 began 189 days before this Monday: 27 weeks, and the
  // running one makes 28. A month gives fewer than 12, so 12 are shown.
  const length = Math.max(12, Math.ceil(daysBetween(warsawDay(period.from), monday) / 7) + 1);
  return Array.from({ length }, (_, index) => {
    // The last index gives an offset of 0, the running week.
    const week_start = addDays(monday, (index + 1 - length) * 7);
    const week = { from: midnight(week_start), to: midnight(addDays(week_start, 7)) };
    const { held, rate, marked, attended, unmarked } = measure(classes, week);
    return {
      week_start,
      start: week.from,
      rate,
      marked,
      attended,
      classes: held.length,
      unmarked: unmarked.length,
      partial: week_start === monday,
      in_period: overlap(week, period),
    };
  });
}

/*
 * Works out which days the planner shows around an anchor day, and words its heading. A day view
 * holds the anchor alone, a week view the week around it.
 */
import { daysBetween, formatDayKey, formatDayRange, mondayOf, weekOf } from '../../../core/time';
import { translate } from '../../../ui/translation';

export type PlannerView = 'day' | 'week';

export function shownDays(view: PlannerView, anchor: string): string[] {
  return view === 'day' ? [anchor] : weekOf(anchor);
}

/** How far the shown day or week is from today. */
export function relativePeriodLabel(view: PlannerView, anchor: string, today: string): string {
  if (view === 'day') {
    const near: Record<number, string> = { [-1]: translate('Wczoraj'), 0: translate('Dzisiaj'), 1: translate('Jutro') };
    // Two days away or more there is no fixed word, so the weekday is named.
    return near[daysBetween(today, anchor)] ?? formatDayKey(anchor, { weekday: 'long' });
  }
  // Measured between Mondays: from Sunday the 25th to Wednesday 4 November is 14 days, so 2 weeks.
  const weeks = Math.round(daysBetween(mondayOf(today), mondayOf(anchor)) / 7);
  const near: Record<number, string> = {
    [-1]: translate('Poprzedni tydzień'),
    0: translate('Ten tydzień'),
    1: translate('Następny tydzień'),
  };
  return near[weeks] ?? (weeks > 0 ? translate('Za {0} tyg.', weeks) : translate('{0} tyg. temu', -weeks));
}

/** The dates shown, written as the start of a sentence. */
export function periodTitle(days: readonly string[]): string {
  // Needs at least one day; a single one is both ends of the range.
  const range = formatDayRange(days[0] as string, days.at(-1) as string);
  return range.charAt(0).toUpperCase() + range.slice(1);
}

import {
  dayAndTime,
  deviceDateTimeInput,
  formatDate,
  formatDayKey,
  formatTime,
  longDate,
  warsawDayKey,
} from '../../../core/time';
import type { MatchSlot } from './records';

/** "2026-05-14 23:59". */
export const formatWarsawDateTime = (instant: string) => `${warsawDayKey(instant)} ${formatTime(instant)}`;

/** What a date-time field takes, on Warsaw's clock. */
export const toWarsawInputValue = (instant: string) => formatWarsawDateTime(instant).replace(' ', 'T');

export const formatTournamentDate = (day: string) => formatDayKey(day, longDate);

/** The day on the device's own calendar. */
export const todayIsoDate = () => deviceDateTimeInput(Date.now()).slice(0, 10);

/** "14 paź · 18:30–20:00"; an end after midnight has its own date. */
export function formatSlotTime({ starts, ends }: Pick<MatchSlot, 'starts' | 'ends'>): string {
  const end = warsawDayKey(starts) === warsawDayKey(ends) ? formatTime(ends) : formatDate(ends, dayAndTime);
  return `${formatDate(starts, { day: 'numeric', month: 'short' })} · ${formatTime(starts)}–${end}`;
}

export function formatPlanTime(instant: string): string {
  const two = '2-digit';
  return formatDate(instant, { year: 'numeric', month: two, day: two, hour: two, minute: two, hourCycle: 'h23' });
}

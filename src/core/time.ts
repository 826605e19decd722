import { useState } from 'preact/hooks';
import { getIntlLocale, text, translate } from '../ui/translation';
import { useVisibleInterval } from './hooks/page';

/**
 * The panel lives on Warsaw time whatever the device's own zone is. A day key is `YYYY-MM-DD`; day keys compare
 * as text, and a date without a time is handled at 12:00 UTC of that day.
 */
export type Instant = string | number | Date;

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

const formats = new Map<string, Intl.DateTimeFormat>();

function dateFormat(locale: string, options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
  const key = locale + JSON.stringify(options);
  let format = formats.get(key);
  if (!format) {
    format = new Intl.DateTimeFormat(locale, options);
    formats.set(key, format);
  }
  return format;
}

function toDate(instant: Instant | null | undefined): Date | null {
  if (instant === null || instant === undefined || instant === '') return null;
  const date = new Date(instant);
  return Number.isNaN(date.getTime()) ? null : date;
}

const wallClockFormat = new Intl.DateTimeFormat('en-CA', {
  timeZone: 'Europe/Warsaw',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
});

interface WallClock {
  day: string;
  min: number;
}

/** Minutes by which Warsaw is ahead of UTC, by UTC hour: a browser's zone arithmetic is slow for a long timetable. */
const offsets = new Map<number, number>();

function warsawOffset(time: number): number {
  const utcHour = Math.floor(time / hour);
  let offset = offsets.get(utcHour);
  if (offset === undefined) {
    const parts: Record<string, number> = {};
    for (const { type, value } of wallClockFormat.formatToParts(utcHour * hour)) parts[type] = Number(value);
    const { year = 0, month = 0, day = 0, hour: hours = 0, minute: minutes = 0 } = parts;
    offset = Date.UTC(year, month - 1, day, hours, minutes) / minute - utcHour * 60;
    offsets.set(utcHour, offset);
  }
  return offset;
}

/** The Warsaw day and the minutes since its midnight. */
export function warsawWallClock(instant: Instant): WallClock {
  const date = toDate(instant);
  if (!date) return { day: '', min: 0 };
  const local = date.getTime() + warsawOffset(date.getTime()) * minute;
  return {
    day: new Date(local).toISOString().slice(0, 10),
    min: Math.floor((((local % day) + day) % day) / minute),
  };
}

export function warsawDayKey(instant: Instant | null | undefined): string {
  const date = toDate(instant);
  return date ? warsawWallClock(date).day : '';
}

export function warsawToday(now: number = Date.now()): string {
  return warsawDayKey(now);
}

const dayNoon = (dayKey: string) => `${dayKey}T12:00:00Z`;
const noonTime = (dayKey: string) => Date.parse(dayNoon(dayKey));

export function addDays(dayKey: string, count: number): string {
  const time = noonTime(dayKey) + count * day;
  return Number.isNaN(time) ? '' : new Date(time).toISOString().slice(0, 10);
}

/** Monday 0 to Sunday 6. */
export function weekdayIndex(dayKey: string): number {
  return (new Date(noonTime(dayKey)).getUTCDay() + 6) % 7;
}

export function mondayOf(dayKey: string): string {
  return addDays(dayKey, -weekdayIndex(dayKey));
}

/** The seven days around a day, from Monday on. */
export function weekOf(dayKey: string): string[] {
  const monday = mondayOf(dayKey);
  return Array.from({ length: 7 }, (_, index) => addDays(monday, index));
}

/** The heads of a week's columns, in Polish. */
export const weekdays = [text('Pn'), text('Wt'), text('Śr'), text('Cz'), text('Pt'), text('Sb'), text('Nd')] as const;

export function daysBetween(from: string, to: string): number {
  return Math.round((noonTime(to) - noonTime(from)) / day);
}

/**
 * A Warsaw wall time as an instant. An hour that comes twice in autumn gives the second, winter-time one; an hour
 * skipped in spring gives the instant one hour earlier on the clock. An unreadable day gives "".
 */
export function warsawWallTimeToUtc(dayKey: string, minutes: number): string {
  const target = Date.parse(`${dayKey}T00:00:00Z`) + minutes * minute;
  let estimate = target - hour;
  for (let round = 0; round < 3; round++) {
    const clock = warsawWallClock(estimate);
    estimate += target - (Date.parse(`${clock.day}T00:00:00Z`) + clock.min * minute);
  }
  return Number.isNaN(estimate) ? '' : new Date(estimate).toISOString();
}

/**
 * The first moment of a Warsaw day in milliseconds. Comparing starts with it spares a long timetable the reckoning of
 * every class's day.
 */
export function startOfDay(dayKey: string): number {
  return Date.parse(warsawWallTimeToUtc(dayKey, 0));
}

export function minutesToClock(minutes: number): string {
  const two = (n: number) => String(n).padStart(2, '0');
  return `${two(Math.floor(minutes / 60))}:${two(minutes % 60)}`;
}

/** "czwartek, 15 października". */
export const longDay = { weekday: 'long', day: 'numeric', month: 'long' } as const;
/** "15 paź, 17:30". */
export const dayAndTime = { day: 'numeric', month: 'short', hour: '2-digit', minute: '2-digit' } as const;
/** "czw., 15 paź". */
export const shortDay = { weekday: 'short', day: 'numeric', month: 'short' } as const;
/** "15 paź 2026". */
export const shortDate = { day: 'numeric', month: 'short', year: 'numeric' } as const;
/** "15 października 2026". */
export const longDate = { day: 'numeric', month: 'long', year: 'numeric' } as const;

/** Day and month of an instant in Warsaw; given options replace that pair wholly. */
export function formatDate(
  instant: Instant | null | undefined,
  options: Intl.DateTimeFormatOptions = { day: 'numeric', month: 'long' },
): string {
  const date = toDate(instant);
  return date ? dateFormat(getIntlLocale(), { timeZone: 'Europe/Warsaw', ...options }).format(date) : '';
}

export function formatLongDate(instant: Instant | null | undefined): string {
  return formatDate(instant, longDate);
}

/** Hour and minute in Warsaw, which both languages write alike. */
export function formatTime(instant: Instant | null | undefined): string {
  return toDate(instant) ? minutesToClock(warsawWallClock(instant as Instant).min) : '';
}

/** "17:30" or "17:30–18:15" in Warsaw, which a family abroad is told: its own clock shows another time. */
export function formatHours(start: Instant | null | undefined, end?: Instant): string {
  const hours = end ? `${formatTime(start)}–${formatTime(end)}` : formatTime(start);
  return start && deviceZoneAbroad(start) ? translate('{0} (czas polski)', hours) : hours;
}

/** "15 paź 2026, 17:30" in Warsaw, or with the date as the options say; "" without an instant. */
export function formatStamp(
  instant: Instant | null | undefined,
  options: Intl.DateTimeFormatOptions = shortDate,
): string {
  return toDate(instant) ? `${formatDate(instant, options)}, ${formatTime(instant)}` : '';
}

/** "15 października · 17:30" in Warsaw, or with the date as the options say; "" without an instant. */
export function formatTerm(instant: Instant | null | undefined, options?: Intl.DateTimeFormatOptions): string {
  return toDate(instant) ? `${formatDate(instant, options)} · ${formatTime(instant)}` : '';
}

/** Day and month, and the year unless it is this one; given options replace them wholly. */
export function formatDayKey(dayKey: string, options?: Intl.DateTimeFormatOptions): string {
  const isThisYear = () => dayKey.slice(0, 4) === warsawToday().slice(0, 4);
  return formatDate(dayNoon(dayKey), options ?? (isThisYear() ? undefined : longDate));
}

/** Of days or of instants; without a last one it is the first day alone. */
export function formatDayRange(start: string, end: string | null | undefined): string {
  const from = warsawDayKey(start);
  const to = warsawDayKey(end) || from;
  if (from === to) return formatDayKey(from, { ...longDay, year: 'numeric' });
  const last = formatDayKey(to, longDate);
  if (from.slice(0, 7) === to.slice(0, 7)) return `${formatDayKey(from, { day: 'numeric' })}–${last}`;
  const first = from.slice(0, 4) === to.slice(0, 4) ? formatDate(dayNoon(from)) : formatDayKey(from, longDate);
  return `${first} – ${last}`;
}

export function relativeDayWord(dayKey: string, today: string): string {
  if (dayKey === today) return translate('Dziś');
  if (dayKey === addDays(today, -1)) return translate('Wczoraj');
  if (dayKey === addDays(today, 1)) return translate('Jutro');
  return '';
}

/** Date and time on the device's own clock. */
export function formatDeviceDateTime(instant: Instant | null | undefined): string {
  return formatDate(instant, { dateStyle: 'medium', timeStyle: 'short', timeZone: undefined });
}

/** A stored instant as the value of a date-time field, which shows and reads the device's own wall clock. */
export function deviceDateTimeInput(instant: Instant | null | undefined): string {
  const date = toDate(instant);
  if (!date) return '';
  return new Date(date.getTime() - date.getTimezoneOffset() * minute).toISOString().slice(0, 16);
}

/** What was entered in a date-time field, as an instant; "" for an empty or unreadable value. */
export function deviceDateTimeToUtc(value: string): string {
  return toDate(value)?.toISOString() ?? '';
}

/** The name of the device's zone where its clock differs from Warsaw's at that moment, else "". */
export function deviceZoneAbroad(instant: Instant = Date.now()): string {
  const isWarsawTime = deviceDateTimeInput(instant) === `${warsawDayKey(instant)}T${formatTime(instant)}`;
  return isWarsawTime ? '' : Intl.DateTimeFormat().resolvedOptions().timeZone;
}

/** The present moment, read again at every interval while somebody looks, and as soon as they look again. */
export function useNow(interval = minute): number {
  const [now, setNow] = useState(Date.now);
  useVisibleInterval(() => setNow(Date.now()), interval);
  return now;
}

/** The sample organization lives on Warsaw time. A day is written `YYYY-MM-DD`, a time of day `HH:MM`. */
const clockFormat = new Intl.DateTimeFormat('en-CA', {
  timeZone: 'Europe/Warsaw',
  year: 'numeric',
  month: '2-digit',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
});

export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => count * 3_600_000;
export const days = (count: number) => count * 86_400_000;

export function iso(time: number): string {
  return new Date(time).toISOString();
}

/** The Warsaw day and time of an instant. */
export function warsawClock(instant: number | string): { day: string; time: string } {
  const parts: Record<string, string> = {};
  for (const { type, value } of clockFormat.formatToParts(new Date(instant))) parts[type] = value;
  return { day: `${parts.year}-${parts.month}-${parts.day}`, time: `${parts.hour}:${parts.minute}` };
}

export const warsawDay = (instant: number | string = Date.now()) => warsawClock(instant).day;

/** The difference between Warsaw's clock and UTC from a moment on, for a day: clocks change at 01:00 UTC. */
const offsets = new Map<number, number>();

/** The instant of a Warsaw wall time. Of an hour that comes twice it is the second one, in winter time. */
export function warsawInstant(day: string, time: string): string {
  const wall = Date.parse(`${day}T${time}:00Z`);
  const inWinter = wall - hours(1);
  const since = Math.floor((inWinter - hours(1)) / days(1)) * days(1) + hours(1);
  let offset = offsets.get(since);
  if (offset === undefined) {
    const shown = warsawClock(since);
    offset = Date.parse(`${shown.day}T${shown.time}:00Z`) - since;
    offsets.set(since, offset);
  }
  return iso(wall - offset);
}

export function addDays(day: string, count: number): string {
  return iso(Date.parse(`${day}T12:00:00Z`) + days(count)).slice(0, 10);
}

/** The first day of the month that lies some months from a day's. */
export function monthStart(day: string, count = 0): string {
  return iso(Date.UTC(Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1 + count)).slice(0, 10);
}

/** Monday 0 to Sunday 6. */
export function weekday(day: string): number {
  return (new Date(`${day}T12:00:00Z`).getUTCDay() + 6) % 7;
}

/**
 * About so many hours ago, but between 08:00 and 21:00: for what people have written. The order of events is kept, and
 * none lies in the future.
 */
export function daytimeAgo(now: number, count: number): number {
  const daytime = hours(13);
  const morning = (day: string) => Date.parse(warsawInstant(day, '08:00'));
  const today = warsawDay(now);
  const sinceMorning = Math.min(Math.max(now - morning(today), 0), daytime) - (count / 24) * daytime - 1;
  const shift = Math.floor(sinceMorning / daytime);
  return Math.floor(morning(addDays(today, shift)) + sinceMorning - shift * daytime);
}

/** Whether two spans share any time; one that ends as the other begins does not. */
export const overlap = <Time extends number | string>(a: { from: Time; to: Time }, b: { from: Time; to: Time }) =>
  a.from < b.to && b.from < a.to;

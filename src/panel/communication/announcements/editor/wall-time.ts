import { formatTime, type Instant, warsawDayKey, warsawWallTimeToUtc } from '../../../../core/time';

/** An instant as the value of a date-and-time field that shows Warsaw's clock. */
export function toWarsawWallTime(instant: Instant | null | undefined): string {
  const day = warsawDayKey(instant);
  return day && `${day}T${formatTime(instant)}`;
}

/** Null for anything that is no day and time, such as the 30th of February. */
export function fromWarsawWallTime(value: string): string | null {
  if (!/^\d{4}-\d\d-\d\dT\d\d:\d\d$/.test(value)) return null;
  const asUtc = new Date(`${value}:00Z`);
  if (!asUtc.toJSON()?.startsWith(value)) return null;
  return warsawWallTimeToUtc(value.slice(0, 10), asUtc.getUTCHours() * 60 + asUtc.getUTCMinutes()) || null;
}

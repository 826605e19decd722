import { attendanceProgress, type BootstrapData, type ClassOccurrence, occurrencePhase } from '../../../core/records';
import { addDays, startOfDay, warsawToday } from '../../../core/time';

/** Of classes in order of their start, the one to open when none is named; "" when there is none to open. */
export function pickDefaultOccurrence(
  classes: readonly ClassOccurrence[],
  now: number,
  needsAttention: (occurrence: ClassOccurrence) => boolean = () => false,
): string {
  const midnight = startOfDay(warsawToday(now));
  const held = classes.filter(({ status }) => status !== 'cancelled');
  const isUnfinished = (one: ClassOccurrence) =>
    Date.parse(one.start) >= midnight && occurrencePhase(one, now) === 'past' && needsAttention(one);
  const chosen =
    held.find((one) => occurrencePhase(one, now) === 'live') ??
    held.findLast(isUnfinished) ??
    held.find(({ start }) => Date.parse(start) > now) ??
    held.at(-1);
  return chosen?.id ?? '';
}

const mostChips = 14;

/** The classes of the last week up to today's last one, which one reaches without a search. */
export function recentClasses(classes: readonly ClassOccurrence[], selected: string, today: string): ClassOccurrence[] {
  const from = startOfDay(addDays(today, -6));
  const to = startOfDay(addDays(today, 1));
  const isRecent = ({ start, status }: ClassOccurrence) =>
    status !== 'cancelled' && Date.parse(start) >= from && Date.parse(start) < to;
  return classes.filter((one) => one.id === selected || isRecent(one)).slice(-mostChips);
}

/** All classes by day: today's, the coming ones, and the earlier ones from the newest back. */
export function classesByDay(classes: readonly ClassOccurrence[], today: string) {
  const from = startOfDay(today);
  const to = startOfDay(addDays(today, 1));
  const day = { today: [] as ClassOccurrence[], later: [] as ClassOccurrence[], earlier: [] as ClassOccurrence[] };
  for (const one of classes) {
    const start = Date.parse(one.start);
    day[start < from ? 'earlier' : start < to ? 'today' : 'later'].push(one);
  }
  day.earlier.reverse();
  return day;
}

/** Whether a class that has begun waits for marks; nothing to say of any other. */
export function classProgress(
  data: BootstrapData,
  occurrence: ClassOccurrence,
  now: number,
): 'complete' | 'open' | undefined {
  if (occurrence.status === 'cancelled' || Date.parse(occurrence.start) > now) return undefined;
  const { total, complete } = attendanceProgress(data, occurrence);
  if (!total) return undefined;
  return complete ? 'complete' : 'open';
}

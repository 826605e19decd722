import { appointmentOccurrences, type BootstrapData, type ClassOccurrence } from '../../../core/records';
import { addDays, startOfDay } from '../../../core/time';

/** A class or a booked appointment with its times read once. */
interface Entry {
  occurrence: ClassOccurrence;
  start: number;
  end: number;
}

const timetables = new WeakMap<BootstrapData, Entry[]>();

/** Everything with readable times, by start; read once per data set. */
export function timetable(data: BootstrapData): readonly Entry[] {
  let entries = timetables.get(data);
  if (!entries) {
    entries = [...(data.occurrences ?? []), ...appointmentOccurrences(data)]
      .map((occurrence) => ({ occurrence, start: Date.parse(occurrence.start), end: Date.parse(occurrence.end) }))
      .filter(({ start, end }) => !Number.isNaN(start) && !Number.isNaN(end))
      .sort((a, b) => a.start - b.start);
    timetables.set(data, entries);
  }
  return entries;
}

/** The positions of the entries that start on the days from first to last. */
export function entriesOfDays(entries: readonly Entry[], first: string, last: string): [from: number, to: number] {
  return [firstFrom(entries, startOfDay(first)), firstFrom(entries, startOfDay(addDays(last, 1)))];
}

/** The position of the first entry that starts at or after a time. */
function firstFrom(entries: readonly Entry[], time: number): number {
  let low = 0;
  let high = entries.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((entries[middle] as Entry).start < time) low = middle + 1;
    else high = middle;
  }
  return low;
}

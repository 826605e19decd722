import { type BootstrapData, type ClassOccurrence, compareByStart } from '../../../core/records';
import { addDays, startOfDay } from '../../../core/time';

/** The classes that start from the first to the last of these Warsaw days, by start. */
export function classesOfDays({ occurrences = [] }: BootstrapData, first: string, last: string): ClassOccurrence[] {
  const from = startOfDay(first);
  const to = startOfDay(addDays(last, 1));
  return occurrences
    .filter(({ start }) => {
      const time = Date.parse(start);
      return time >= from && time < to;
    })
    .sort(compareByStart);
}

import { formatDate, formatDayKey, formatHours, longDate, longDay } from '../../../core/time';
import { translate } from '../../../ui/translation';

type Written = string | null | undefined;

/** Deadlines come as days or as instants; the day that is written first counts. */
export const deadlineDay = (value: Written) => value?.slice(0, 10) ?? '';

export const formatDeadline = (value: Written) => formatDayKey(deadlineDay(value), longDate);

export function engagementClassStart(start: Written): string {
  const day = formatDate(start, longDay);
  return day && translate('{0}, godz. {1}', day, formatHours(start));
}

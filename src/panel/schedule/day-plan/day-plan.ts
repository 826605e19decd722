import { withQuery } from '../../../core/api';
import {
  type BootstrapData,
  type ClassOccurrence,
  type OccurrenceStatus,
  occurrencePhase,
  visibleOccurrences,
} from '../../../core/records';
import type { SessionUser } from '../../../core/session';
import { addDays, formatDayKey, longDay, relativeDayWord, warsawDayKey, warsawToday } from '../../../core/time';
import { polishForm, translate } from '../../../ui/translation';
import { classProgress } from '../attendance/classes';

export interface DayPlan {
  today: string;
  /** All the instructor's classes, by start. */
  mine: ClassOccurrence[];
  /** Today's, cancelled ones included. */
  todays: ClassOccurrence[];
  /** Today's without the cancelled ones. */
  active: ClassOccurrence[];
  live?: ClassOccurrence;
  next?: ClassOccurrence;
  /** Begun today, with somebody not marked yet. */
  toComplete: ClassOccurrence[];
  /** The class whose attendance list is wanted now. */
  focus?: ClassOccurrence;
  /** The first planned ones from tomorrow on. */
  upcoming: ClassOccurrence[];
  /** From today to the same weekday of the next week, without the cancelled ones. */
  comingWeek: ClassOccurrence[];
}

export function dayPlan(data: BootstrapData, user: SessionUser, now: number): DayPlan {
  const today = warsawToday(now);
  const lastDay = addDays(today, 7);
  const mine = visibleOccurrences(data, user);
  const classes = (wanted: (day: string, status: OccurrenceStatus) => boolean) =>
    mine.filter(({ start, status }) => wanted(warsawDayKey(start), status));

  const todays = classes((day) => day === today);
  const active = todays.filter(({ status }) => status !== 'cancelled');
  const live = active.find((one) => occurrencePhase(one, now) === 'live');
  const next = active.find((one) => occurrencePhase(one, now) === 'future');
  const toComplete = active.filter((one) => classProgress(data, one, now) === 'open');
  return {
    today,
    mine,
    todays,
    active,
    live,
    next,
    toComplete,
    focus: live ?? toComplete[0] ?? next,
    upcoming: classes((day, status) => day > today && status === 'scheduled').slice(0, 12),
    comingWeek: classes((day, status) => day >= today && day <= lastDay && status !== 'cancelled'),
  };
}

/** Classes in order of start, day by day. */
export function groupByDay(classes: readonly ClassOccurrence[]): { day: string; classes: ClassOccurrence[] }[] {
  const days: { day: string; classes: ClassOccurrence[] }[] = [];
  for (const one of classes) {
    const day = warsawDayKey(one.start);
    const last = days.at(-1);
    if (last?.day === day) last.classes.push(one);
    else days.push({ day, classes: [one] });
  }
  return days;
}

export function attendanceLink(occurrenceId: string): string {
  return withQuery('/panel/obecnosci', { occurrence: occurrenceId });
}

export function todayCountSentence(count: number): string {
  if (count <= 0) return translate('Nie masz dziś zaplanowanych zajęć');
  return translate(
    polishForm(
      count,
      'Masz dziś 1 zaplanowane zajęcia',
      'Masz dziś {0} zaplanowane zajęcia',
      'Masz dziś {0} zaplanowanych zajęć',
    ),
    count,
  );
}

/** "Jutro, czwartek, 15 października". */
export function dayLabel(day: string, today: string): string {
  return [relativeDayWord(day, today), formatDayKey(day, longDay)].filter(Boolean).join(', ');
}

/*
 * Picks the topics, lesson plans and attendance notes for the notes tab out of the loaded data and
 * the day plan. Each list is cut to a few entries only after filtering and sorting.
 */
import {
  type AttendanceMark,
  type BootstrapData,
  type ClassOccurrence,
  compareByStart,
  type LessonPlan,
  newestFirst,
} from '../../../core/records';
import type { DayPlan } from './day-plan';

interface AttendanceNote {
  occurrence: ClassOccurrence;
  mark: AttendanceMark;
}

interface ClassNotes {
  /** Classes of the coming week that have a topic. */
  topics: ClassOccurrence[];
  plans: LessonPlan[];
  notes: AttendanceNote[];
}

/**
 * In milliseconds, so the limit falls at the same time of day as `now`, not at midnight.
 */
const twoWeeks = 14 * 24 * 3_600_000;

/** What an instructor should have read before the next classes. */
export function classNotes(data: BootstrapData, { mine, comingWeek }: DayPlan, now: number): ClassNotes {
  const groups = new Set(comingWeek.map(({ group_id }) => group_id));
  // Sorted before filtering, so both the groups' own plans and the full list used in their place
  // start with the newest.
  const plans = newestFirst(data.lesson_plans);
  const ownPlans = plans.filter(({ group_id }) => groups.has(group_id));
  // Keyed by id to find the class of a mark. There is no upper limit, so notes on classes still to
  // come count too.
  const recent = new Map(mine.filter(({ start }) => Date.parse(start) >= now - twoWeeks).map((one) => [one.id, one]));
  return {
    topics: comingWeek.filter(({ topic }) => topic?.trim()).slice(0, 6),
    plans: (ownPlans.length ? ownPlans : plans).slice(0, 4),
    notes: (data.attendance ?? [])
      .flatMap((mark) => {
        // A blank note or a class outside the map gives undefined, and flatMap then drops the
        // mark.
        const occurrence = mark.note?.trim() ? recent.get(mark.occurrence_id) : undefined;
        return occurrence ? [{ occurrence, mark }] : [];
      })
      .sort((a, b) => compareByStart(b.occurrence, a.occurrence))
      .slice(0, 6),
  };
}

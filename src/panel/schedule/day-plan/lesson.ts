import {
  type ClassOccurrence,
  compareByStart,
  type LearningSession,
  type LessonPlan,
  occurrencePhase,
} from '../../../core/records';

/** Of today's classes in order of start, the one that its instructor leads or leads next. */
export function defaultClass(classes: readonly ClassOccurrence[], now: number): ClassOccurrence | undefined {
  return (
    classes.find((one) => occurrencePhase(one, now) === 'live') ??
    classes.find(({ end }) => Date.parse(end) > now) ??
    classes.at(-1)
  );
}

/** The group's last class before this one. */
export function previousClass(
  classes: readonly ClassOccurrence[] = [],
  { group_id, start }: ClassOccurrence,
): ClassOccurrence | undefined {
  const isBefore = (one: ClassOccurrence) => Date.parse(one.start) < Date.parse(start);
  return classes
    .filter((one) => one.group_id === group_id && one.status !== 'cancelled' && isBefore(one))
    .sort(compareByStart)
    .at(-1);
}

const hour = 3_600_000;

/** Lessons start from one hour before their class until twelve hours after it; later only their summary is written. */
export function startWindow({ start, end }: Pick<ClassOccurrence, 'start' | 'end'>, now: number) {
  if (now < Date.parse(start) - hour) return 'early';
  return now > Date.parse(end) + 12 * hour ? 'late' : 'open';
}

/** The plan that a lesson was started with, else the chosen one, else the newest. */
export function currentPlan(plans: readonly LessonPlan[], session: LearningSession | undefined, chosen: string) {
  return plans.find(({ id }) => id === (session?.lesson_id || chosen)) ?? plans[0];
}

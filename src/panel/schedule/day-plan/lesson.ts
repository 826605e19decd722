import {
  type ClassOccurrence,
  type Exercise,
  type LearningSession,
  type LessonPlan,
  type LocalizedText,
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

export function exerciseIds(plan: LessonPlan | undefined): string[] {
  return (plan?.stages ?? []).flatMap(({ exercises = [] }) => exercises.map(({ id }) => id));
}

/** What to bring for the exercises, each thing once. */
export function equipmentOf(ids: readonly string[], exercises: ReadonlyMap<string, Exercise>): LocalizedText[] {
  const things = new Map<string, LocalizedText>();
  for (const thing of ids.flatMap((id) => exercises.get(id)?.equipment ?? [])) {
    const key = (thing.pl || thing.en || '').toLocaleLowerCase('pl');
    if (!things.has(key)) things.set(key, thing);
  }
  return [...things.values()];
}

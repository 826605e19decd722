import type { LessonPlan } from '../../core/records';

export function newestFirst(plans: readonly LessonPlan[] = []): LessonPlan[] {
  const written = ({ updated_at }: LessonPlan) => updated_at ?? '';
  return [...plans].sort((a, b) => (written(a) < written(b) ? 1 : written(a) > written(b) ? -1 : 0));
}

/** The beginning of what a plan is about. */
export function planSummary({ objective, body }: Pick<LessonPlan, 'objective' | 'body'>, longest = 200): string {
  const summary = objective?.trim() || (body ?? '').trim();
  return summary.length > longest ? `${summary.slice(0, longest)}…` : summary;
}

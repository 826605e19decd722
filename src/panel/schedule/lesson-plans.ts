import type { LessonPlan } from '../../core/records';

/** The beginning of what a plan is about. */
export function planSummary({ objective, body }: Pick<LessonPlan, 'objective' | 'body'>, longest = 200): string {
  const summary = objective?.trim() || (body ?? '').trim();
  return summary.length > longest ? `${summary.slice(0, longest)}…` : summary;
}

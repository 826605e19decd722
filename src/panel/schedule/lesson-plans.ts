import { beginningOf } from '../../core/facts';
import type { LessonPlan } from '../../core/records';

/** The beginning of what a plan is about. */
export function planSummary({ objective, body }: Pick<LessonPlan, 'objective' | 'body'>, longest = 200): string {
  return beginningOf(objective?.trim() || (body ?? '').trim(), longest);
}

/*
 * Sorts a copy of the plans by `updated_at`, latest first, undated ones last.
 */
import type { LessonPlan } from './lesson';

export function newestFirst(plans: readonly LessonPlan[] = []): LessonPlan[] {
  const written = ({ updated_at }: LessonPlan) => updated_at ?? '';
  return [...plans].sort((a, b) => (written(a) < written(b) ? 1 : written(a) > written(b) ? -1 : 0));
}

import { useRef } from 'preact/hooks';
import { isAnswerLost } from '../../../core/api';
import type { LessonPlan } from '../../../core/records';
import { type LessonDraft, saveLessonPlan } from '../api';

/**
 * Saves the editor's plan. A creation whose answer was lost may have happened, and the server answers its repeat with
 * the plan as it was first sent: what was typed since then follows as a change.
 */
export function usePlanSaving(): (draft: LessonDraft) => Promise<LessonPlan> {
  const unanswered = useRef<LessonDraft | null>(null);
  return async (draft) => {
    try {
      const saved = await saveLessonPlan(draft);
      const isOutdated = unanswered.current && unanswered.current !== draft;
      return isOutdated ? await saveLessonPlan({ ...draft, id: saved.id, version: saved.version }) : saved;
    } catch (error) {
      if (!draft.id && isAnswerLost(error)) unanswered.current ??= draft;
      throw error;
    }
  };
}

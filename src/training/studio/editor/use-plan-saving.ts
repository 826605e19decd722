import { useRef } from 'preact/hooks';
import { isAnswerLost } from '../../../core/api';
import { useRequestKey } from '../../../core/hooks';
import type { LessonPlan } from '../../../core/records';
import { type LessonDraft, saveLessonPlan } from '../api';

/**
 * Saves the editor's plan. A creation whose answer was lost may have happened, and the server answers its repeat with
 * the plan as it was first sent: what was typed since then follows as a change. No change moves a plan to another
 * group, so for another group it is created anew.
 */
export function usePlanSaving(): (draft: LessonDraft) => Promise<LessonPlan> {
  const unanswered = useRef<LessonDraft | null>(null);
  const groupKey = useRequestKey();
  return async (typed) => {
    const isRegrouped = unanswered.current && unanswered.current.group_id !== typed.group_id;
    const draft = isRegrouped ? { ...typed, request_key: groupKey.current(typed.group_id) } : typed;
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

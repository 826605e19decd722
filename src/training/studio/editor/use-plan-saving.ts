import { isHeld, useCreation, useOwnChanges } from '../../../core/hooks';
import type { LessonPlan } from '../../../core/records';
import { type LessonDraft, loadLessonPlans, saveLessonPlan } from '../api';

const storedPlan = async (wanted: string | undefined) => (await loadLessonPlans()).find(({ id }) => id === wanted);

/** What the editor decides, without what the server adds. */
function contentOf(draft: LessonDraft) {
  const { name, body, objective, minutes, stages, family_summary, homework, due, materials } = draft;
  return { name, body, objective, minutes, stages, family_summary, homework, due, materials };
}

/** Saves the editor's plan, also when an earlier try was carried out without an answer. */
export function usePlanSaving(opened: LessonDraft): (draft: LessonDraft) => Promise<LessonPlan> {
  const change = useOwnChanges(opened, () => storedPlan(opened.id));
  const create = useCreation({
    // No change moves a plan to another group.
    ownerOf: ({ group_id }: LessonDraft) => group_id,
    create: saveLessonPlan,
    async update(draft, created) {
      const stored = (await storedPlan(created.id)) ?? created;
      const { id, version } = stored;
      return isHeld(contentOf(draft), stored) ? stored : saveLessonPlan({ ...draft, id, version });
    },
  });
  return (draft) =>
    draft.id ? change(contentOf(draft), (version) => saveLessonPlan({ ...draft, version })) : create(draft);
}

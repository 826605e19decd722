/*
 * Gives an editor one function that saves either kind of draft. A draft with an id goes through
 * the own-changes hook, one without through the creation hook, which can update a goal that was
 * already created.
 */
import { isHeld, useCreation, useOwnChanges } from '../../../core/hooks';
import type { DevelopmentGoal } from '../../../core/records';
import { changeGoal, createGoal, type GoalDraft, loadGoal, type NewGoal } from './api';

const storedGoal = async (id: string) => (await loadGoal(id)).skill;

/** What the editor decides. With steps the server derives the level. */
function contentOf(goal: Omit<DevelopmentGoal, 'id' | 'version'>) {
  const { name, description, level, approved, category, target_date, group_id, milestones } = goal;
  const written = { name, description, approved, category, target_date, group_id, milestones };
  return milestones?.length ? written : { ...written, level };
}

/** Saves the editor's goal, also when an earlier try was carried out without an answer. */
export function useGoalSaving(opened: GoalDraft): (goal: GoalDraft) => Promise<unknown> {
  // Empty for a new goal, whose saves take the creation path and do not use this id.
  const id = 'id' in opened ? opened.id : '';
  const change = useOwnChanges('id' in opened ? opened : undefined, () => storedGoal(id));
  const create = useCreation<NewGoal, { id: string }>({
    ownerOf: ({ participant_id }) => participant_id,
    create: createGoal,
    // The request key is taken off, so only the goal's own fields are compared and written.
    update: async ({ request_key, ...goal }, created) => {
      const stored = await storedGoal(created.id);
      // Nothing is sent when the stored goal already holds the content. Otherwise the stored id
      // and version are kept under the draft's fields.
      if (!isHeld(contentOf(goal), stored)) await changeGoal({ ...stored, ...goal });
      return created;
    },
  });
  return (goal) =>
    'id' in goal ? change(contentOf(goal), (version) => changeGoal({ ...goal, version })) : create(goal);
}

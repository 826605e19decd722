/*
 * Holds the requests for goals and the shapes that they send and receive. Creating and changing
 * share contentOf, which narrows a goal to the fields that an editor may decide. Both also hand
 * over a way to load the stored goal, so that a write can be compared with what the server holds.
 */
import { apiChange, apiCreation, apiPath, apiRequest } from '../../../core/api';
import type { DevelopmentGoal } from '../../../core/records';

export interface GoalList {
  items?: DevelopmentGoal[] | null;
}

/** A goal as one of its versions had it. */
export interface GoalEvent extends Pick<DevelopmentGoal, 'version' | 'name' | 'level' | 'description' | 'approved'> {
  recorded_at: string;
}

/** A guardian has read this version. */
export interface GoalReceipt {
  version: number;
}

export interface DevelopmentGoalDetail {
  skill: DevelopmentGoal;
  receipts?: GoalReceipt[] | null;
  events?: GoalEvent[] | null;
}

/**
 * A new goal has no id or version yet and carries a request key in their place.
 */
export type NewGoal = Omit<DevelopmentGoal, 'id' | 'version'> & { request_key: string };

/**
 * The two are told apart by whether there is an id, so a new goal must not be given an empty one.
 */
export type GoalDraft = NewGoal | DevelopmentGoal;

export function loadGoals(): Promise<GoalList> {
  return apiRequest('/progress');
}

export function loadGoal(id: string): Promise<DevelopmentGoalDetail> {
  return apiRequest(apiPath`/progress/${id}`);
}

/** What the editor decides. With steps the server derives the level. */
export function contentOf(goal: Omit<DevelopmentGoal, 'id' | 'version'>) {
  // The participant is left out on purpose of the content, which is why creating names it
  // separately as lasting.
  const { name, description, level, approved, category, target_date, group_id, milestones } = goal;
  const written = { name, description, approved, category, target_date, group_id, milestones };
  // With two steps the level is absent from the result; with null or an empty list it is included,
  // even when it is 0.
  return milestones?.length ? written : { ...written, level };
}

export function createGoal(goal: NewGoal): Promise<unknown> {
  // Takes the request key off, so that it does not end up among the fields written over a stored
  // goal.
  const { request_key, ...content } = goal;
  return apiCreation('/progress', goal, {
    lasting: ['participant_id'],
    contentOf,
    load: async (_, isMine) =>
      (await loadGoals()).items?.find((one) => one.participant_id === content.participant_id && isMine(one)),
    // The stored goal comes first, so its id and version survive while the draft's fields replace
    // the rest.
    change: (stored: DevelopmentGoal) => changeGoal({ ...stored, ...content }),
  });
}

export function changeGoal(goal: DevelopmentGoal): Promise<unknown> {
  const leaves = contentOf(goal);
  // Unwraps the detail, because the goal itself is what the change is compared with.
  const load = async () => (await loadGoal(goal.id)).skill;
  return apiChange(apiPath`/progress/${goal.id}`, goal, load, { method: 'PATCH', leaves });
}

export function acknowledgeGoal({ id, version }: DevelopmentGoal): Promise<unknown> {
  // Sends the version that was on the screen, so the confirmation is tied to that text and not to
  // a later one.
  return apiRequest(apiPath`/progress/${id}/acknowledge`, { version } satisfies GoalReceipt);
}

/**
 * Spells out the /api/v1 prefix, unlike the request paths above, as it is given to a download
 * button and not to apiRequest.
 */
export const achievementPath = ({ id }: DevelopmentGoal) => apiPath`/api/v1/progress/${id}/achievement.pdf`;

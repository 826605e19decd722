import { apiPath, apiRequest } from '../../../core/api';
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

export type NewGoal = Omit<DevelopmentGoal, 'id' | 'version'> & { request_key: string };

export type GoalDraft = NewGoal | DevelopmentGoal;

export function loadGoals(): Promise<GoalList> {
  return apiRequest('/progress');
}

export function loadGoal(id: string): Promise<DevelopmentGoalDetail> {
  return apiRequest(apiPath`/progress/${id}`);
}

export function createGoal(goal: NewGoal): Promise<{ id: string }> {
  return apiRequest('/progress', goal);
}

export function changeGoal(goal: DevelopmentGoal): Promise<unknown> {
  return apiRequest(apiPath`/progress/${goal.id}`, goal, 'PATCH');
}

export function acknowledgeGoal({ id, version }: DevelopmentGoal): Promise<unknown> {
  return apiRequest(apiPath`/progress/${id}/acknowledge`, { version } satisfies GoalReceipt);
}

export const achievementPath = ({ id }: DevelopmentGoal) => apiPath`/api/v1/progress/${id}/achievement.pdf`;

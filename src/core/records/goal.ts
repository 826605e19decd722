import type { ServerRecord } from './record';

export interface GoalMilestone {
  /** Made by the client when the step is added. */
  id: string;
  name: string;
  done: boolean;
}

/** A skill or achievement that a participant works towards. */
export interface DevelopmentGoal extends ServerRecord {
  name: string;
  participant_id: string;
  /** The instructor's observation. */
  description?: string | null;
  /** 0 to 100. With steps the server derives it from them. */
  level: number;
  /** Shared with the guardians. */
  approved: boolean;
  /** The area of development, as its Polish word. */
  category?: string | null;
  /** `YYYY-MM-DD`. */
  target_date?: string | null;
  group_id?: string | null;
  milestones?: GoalMilestone[] | null;
  updated_at?: string | null;
}

import type { DevelopmentGoal } from '../../../src/core/records';
import type { GoalEvent, GoalReceipt } from '../../../src/panel/families/goals/api';
import { iso } from '../../clock';
import { organizationState, type World } from '../../world';

interface GoalHistory {
  /** The newest first. */
  events: GoalEvent[];
  receipts: (GoalReceipt & { user_id: string })[];
}

/** By goal; the goals themselves are the shared data's `skills`. */
const historiesOf = organizationState<Record<string, GoalHistory>>(() => ({}));

export function historyOf(world: World, { id }: DevelopmentGoal): GoalHistory {
  const histories = historiesOf(world);
  histories[id] ??= { events: [], receipts: [] };
  return histories[id];
}

/** Completes a save: steps decide the level, and the version enters the history. */
export function recordVersion(world: World, goal: DevelopmentGoal, time: number): void {
  const steps = goal.milestones ?? [];
  if (steps.length) goal.level = Math.round((steps.filter(({ done }) => done).length / steps.length) * 100);
  goal.updated_at = iso(time);
  const { version, name, level, description, approved } = goal;
  historyOf(world, goal).events.unshift({ version, name, level, description, approved, recorded_at: iso(time) });
}

import type { Branch, Closure } from '../../../core/records';
import { weekdayIndex } from '../../../core/time';
import { closureLabel, closuresOnDay } from '../closures';
import type { PlannerBlock } from './blocks';
import { type BlockPlace, layoutDayBlocks } from './layout';

/** One day of the grid. */
export interface PlannerDay {
  day: string;
  /** The visible ones, in their order, and where each of them stands. */
  blocks: PlannerBlock[];
  places: Map<string, BlockPlace>;
  /** How many of them stand side by side at most; at least one has room. */
  lanes: number;
  closures: Closure[];
  closureLabels: string;
  /** Everything that is shown has this day off, not only some other branch. */
  isClosed: boolean;
  isToday: boolean;
  isPast: boolean;
  isWeekend: boolean;
}

interface DayContext {
  blocks: readonly PlannerBlock[];
  closures: readonly Closure[];
  branches: readonly Branch[] | undefined;
  /** The branch that the filter shows, or "". */
  branch: string;
  today: string;
}

export function plannerDays(days: readonly string[], context: DayContext): PlannerDay[] {
  const { today, branch, branches } = context;
  return days.map((day) => {
    const blocks = context.blocks.filter((block) => block.day === day);
    const places = new Map<string, BlockPlace>();
    layoutDayBlocks(blocks, places);
    const closures = closuresOnDay(context.closures, day);
    return {
      day,
      blocks,
      places,
      lanes: Math.max(1, ...[...places.values()].map(({ columns }) => columns)),
      closures,
      closureLabels: closures.map((closure) => closureLabel(closure, branches)).join(', '),
      isClosed: closures.some(({ branch_id }) => !branch_id || branch_id === branch),
      isToday: day === today,
      isPast: day < today,
      isWeekend: weekdayIndex(day) > 4,
    };
  });
}

export function dayClass(base: string, { isToday, isPast, isWeekend, isClosed }: PlannerDay, drop: DropState): string {
  return [base, isToday && 'today', isPast && 'past', isWeekend && 'weekend', isClosed && 'closed', drop]
    .filter(Boolean)
    .join(' ');
}

/** How a day answers the block that is dragged over it. */
export type DropState = '' | 'drop' | 'blocked';

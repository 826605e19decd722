import { joinFacts } from '../../../core/facts';
import { groupsOf } from '../../../core/grouping';
import type { BootstrapData, Closure, SemesterCopyPlan } from '../../../core/records';
import { addDays, formatDayKey, shortDay, warsawDayKey, weekdayIndex } from '../../../core/time';
import { branchName, closuresOnDay } from '../closures';

/**
 * The new days that lack their weekday's classes only because the copied day was off: last year's holidays fall on
 * working days. Where a single branch was closed, the day says which.
 */
export function daysWithout(
  { items, source, target, weeks }: SemesterCopyPlan,
  closures: readonly Closure[],
  { rooms = [], branches = [] }: BootstrapData,
): string[] {
  const branchOf = new Map(rooms.map(({ name, branch_id }) => [name, branch_id]));
  const terms = items.map(({ name, start, room_name }) => {
    const day = warsawDayKey(start);
    return { name, day, weekday: weekdayIndex(day), branch: branchOf.get(room_name) };
  });
  const classes = groupsOf(terms, ({ name, weekday, branch }) => JSON.stringify([name, weekday, branch]))
    .map(([, held]) => ({ ...held[0]!, days: new Set(held.map(({ day }) => day)) }))
    // What is held once is missing nowhere.
    .filter(({ days }) => days.size > 1);

  const found = new Set<string>();
  for (let day = source.from; day <= source.to; day = addDays(day, 1)) {
    const next = addDays(day, weeks * 7);
    const [before, now] = [closuresOnDay(closures, day), closuresOnDay(closures, next)];
    if (before.length === 0 || next > target.to) continue;
    for (const { weekday, branch, days } of classes) {
      const concerns = ({ branch_id }: Closure) => !branch_id || branch_id === branch;
      const off = weekday === weekdayIndex(next) && !days.has(next) && !now.some(concerns) && before.find(concerns);
      if (off) found.add(joinFacts(formatDayKey(next, shortDay), off.branch_id && branchName(off.branch_id, branches)));
    }
  }
  return [...found];
}

import type { Group } from '../../../src/core/records';
import { iso } from '../../clock';
import { change } from '../../http';
import type { World } from '../../world';
import { hasStarted, Timetable } from '../calendar/rules';
import { leaderChangesOf } from './state';

/**
 * A group's new instructor gets the coming classes that the former one, or nobody, had. Whoever stands in stays, and so
 * does a class at which the new person is busy. Gives what is to be said of it, if there are coming classes.
 */
export function handOver(world: World, group: Group, former: string | null): string | undefined {
  const instructor_id = group.instructor_id || null;
  leaderChangesOf(world).push({ group_id: group.id, former, at: iso(Date.now()) });
  const coming = world.data.occurrences.filter(
    (one) => one.group_id === group.id && one.status === 'scheduled' && !hasStarted(one),
  );
  const free = coming.filter((one) => !one.instructor_id || one.instructor_id === former);
  const timetable = new Timetable(
    world,
    free.map(({ id }) => id),
  );
  const taken = free.filter(({ start, end }) => {
    const meeting = { start, end, instructor_id };
    if (timetable.obstacle(meeting)) return false;
    timetable.add(meeting);
    return true;
  });
  for (const one of taken) change(one, { instructor_id });
  if (coming.length === 0) return undefined;
  const counts = `${taken.length}, bez zmian: ${coming.length - taken.length}`;
  return `Zmiany zostały zapisane. Nadchodzące zajęcia z nowym prowadzącym: ${counts}.`;
}

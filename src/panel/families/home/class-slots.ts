import {
  type BootstrapData,
  type ClassOccurrence,
  compareByStart,
  dataIndex,
  type Group,
  type Participant,
  type Room,
} from '../../../core/records';
import { warsawDayKey, weekOf } from '../../../core/time';

/** A class that some of the family's children attend. */
export interface ClassSlot {
  occurrence: ClassOccurrence;
  group?: Group;
  /** Where this class takes place, which may differ from the group's usual room. */
  room?: Room;
  kids: Participant[];
  /** Those of them who have a place in the group. Whoever only makes up for a missed class can report no absence. */
  members: Participant[];
}

/** The family's classes by start; those of one child alone when it is given. */
export function classSlots(data: BootstrapData, childId: string): ClassSlot[] {
  const { participants, groups, rooms, members, attendance } = dataIndex(data);
  return (data.occurrences ?? [])
    .flatMap((occurrence) => {
      const { id, group_id, room_id } = occurrence;
      const own = members.get(group_id);
      const marks = attendance.get(id);
      const guests = [...participants.values()].filter((kid) => marks?.get(kid.id)?.status === 'makeup');
      const kids = [...new Set([...(own?.keys() ?? []), ...guests])].filter((kid) => !childId || kid.id === childId);
      return kids.length
        ? [
            {
              occurrence,
              group: groups.get(group_id),
              room: rooms.get(room_id ?? ''),
              kids,
              members: kids.filter((kid) => own?.has(kid)),
            },
          ]
        : [];
    })
    .sort((a, b) => compareByStart(a.occurrence, b.occurrence));
}

interface FamilyPlan {
  /** Whether `main` shows today, over or cancelled classes included. */
  isToday: boolean;
  main: ClassSlot[];
  /** What follows today's classes. */
  next: ClassSlot[];
}

/** Today's classes and a few that follow, or the next ones when today is free. */
export function familyPlan(slots: readonly ClassSlot[], today: string): FamilyPlan {
  const todays = slots.filter(({ occurrence }) => warsawDayKey(occurrence.start) === today);
  const upcoming = slots.filter(
    ({ occurrence }) => warsawDayKey(occurrence.start) > today && occurrence.status !== 'completed',
  );
  return todays.length
    ? { isToday: true, main: todays, next: upcoming.slice(0, 3) }
    : { isToday: false, main: upcoming.slice(0, 5), next: [] };
}

/** How many classes this week brings, those already held included. */
export function weekCount(slots: readonly ClassSlot[], today: string): number {
  const week = weekOf(today);
  return slots.filter(
    ({ occurrence: { start, status } }) => status !== 'cancelled' && week.includes(warsawDayKey(start)),
  ).length;
}

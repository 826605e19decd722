import type { AttendanceMark } from './attendance';
import type { BootstrapData } from './bootstrap';
import type { Group } from './group';
import type { ClassOccurrence } from './occurrence';
import type { Participant } from './participant';
import type { Branch, Room } from './place';
import type { StaffProfile } from './staff-profile';

/** The shared data set prepared for look-ups. */
export interface DataIndex {
  participants: Map<string, Participant>;
  groups: Map<string, Group>;
  rooms: Map<string, Room>;
  branches: Map<string, Branch>;
  /** By the linked account's id, under which classes name their instructor. */
  staffByUser: Map<string, StaffProfile>;
  /** Participants with an active place, by group, in the order of the data. */
  members: Map<string, Participant[]>;
  /** By class, then by participant; of several marks the last counts. */
  attendance: Map<string, Map<string, AttendanceMark>>;
}

const indexes = new WeakMap<BootstrapData, DataIndex>();

const byId = <T extends { id: string }>(rows: T[] | undefined) => new Map((rows ?? []).map((row) => [row.id, row]));

/** The index of a data set, built once for all screens that ask. */
export function dataIndex(data: BootstrapData): DataIndex {
  let index = indexes.get(data);
  if (!index) {
    index = buildIndex(data);
    indexes.set(data, index);
  }
  return index;
}

function buildIndex(data: BootstrapData): DataIndex {
  const active = new Map<string, Set<string>>();
  for (const { participant_id, group_id, status } of data.enrollments ?? []) {
    if (status !== 'active') continue;
    const groups = active.get(participant_id);
    if (groups) groups.add(group_id);
    else active.set(participant_id, new Set([group_id]));
  }
  const members = new Map<string, Participant[]>();
  for (const participant of data.participants ?? []) {
    for (const group of active.get(participant.id) ?? []) {
      const list = members.get(group);
      if (list) list.push(participant);
      else members.set(group, [participant]);
    }
  }
  const attendance = new Map<string, Map<string, AttendanceMark>>();
  for (const mark of data.attendance ?? []) {
    let marks = attendance.get(mark.occurrence_id);
    if (!marks) attendance.set(mark.occurrence_id, (marks = new Map()));
    marks.set(mark.participant_id, mark);
  }
  return {
    participants: byId(data.participants),
    groups: byId(data.groups),
    rooms: byId(data.rooms),
    branches: byId(data.branches),
    staffByUser: new Map(
      (data.staff ?? []).flatMap((person) => (person.user_id ? [[person.user_id, person] as const] : [])),
    ),
    members,
    attendance,
  };
}

/** How many members of the class's group have a mark. */
export function attendanceProgress(
  data: BootstrapData,
  occurrence: Pick<ClassOccurrence, 'id' | 'group_id'>,
): { total: number; marked: number; complete: boolean } {
  const index = dataIndex(data);
  const members = index.members.get(occurrence.group_id) ?? [];
  const marks = index.attendance.get(occurrence.id);
  const marked = marks ? members.filter((member) => marks.has(member.id)).length : 0;
  return { total: members.length, marked, complete: members.length > 0 && marked >= members.length };
}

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
  /** By the linked account's id, under which classes name their instructor. Of several records the first counts. */
  staffByUser: Map<string, StaffProfile>;
  /** Participants with an active place, by group, in the order of the data. */
  members: Map<string, Participant[]>;
  /** By class, then by participant; of several marks the last counts. */
  attendance: Map<string, Map<string, AttendanceMark>>;
}

const byId = <T extends { id: string }>(rows: T[] | undefined) => new Map((rows ?? []).map((row) => [row.id, row]));

const builders: { [Part in keyof DataIndex]: (data: BootstrapData) => DataIndex[Part] } = {
  participants: (data) => byId(data.participants),
  groups: (data) => byId(data.groups),
  rooms: (data) => byId(data.rooms),
  branches: (data) => byId(data.branches),
  staffByUser: (data) =>
    new Map((data.staff ?? []).flatMap((one) => (one.user_id ? [[one.user_id, one] as const] : [])).reverse()),
  members: membersByGroup,
  attendance: attendanceByClass,
};

const indexes = new WeakMap<BootstrapData, DataIndex>();

/** The index of a data set for all screens that ask. Each part is built when it is first read. */
export function dataIndex(data: BootstrapData): DataIndex {
  let index = indexes.get(data);
  if (!index) {
    index = {} as DataIndex;
    for (const [part, build] of Object.entries(builders)) {
      const get = () => {
        const value = build(data);
        Object.defineProperty(index, part, { value });
        return value;
      };
      Object.defineProperty(index, part, { get, configurable: true });
    }
    indexes.set(data, index);
  }
  return index;
}

function membersByGroup(data: BootstrapData): Map<string, Participant[]> {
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
  return members;
}

function attendanceByClass(data: BootstrapData): Map<string, Map<string, AttendanceMark>> {
  const attendance = new Map<string, Map<string, AttendanceMark>>();
  for (const mark of data.attendance ?? []) {
    let marks = attendance.get(mark.occurrence_id);
    if (!marks) attendance.set(mark.occurrence_id, (marks = new Map()));
    marks.set(mark.participant_id, mark);
  }
  return attendance;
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

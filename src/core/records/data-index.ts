import { warsawWallClock } from '../time';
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
  /** Participants with an active place, by group, each with the times of this place and of those that they had before. */
  members: Map<string, Map<Participant, { from: number; until: number }[]>>;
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

function membersByGroup(data: BootstrapData): DataIndex['members'] {
  const { participants } = dataIndex(data);
  const members: DataIndex['members'] = new Map();
  for (const { participant_id, group_id, status, created_at } of data.enrollments ?? []) {
    const participant = participants.get(participant_id);
    if (!participant || status !== 'active') continue;
    const places = [{ from: Date.parse(created_at ?? ''), until: Number.POSITIVE_INFINITY }];
    const group = members.get(group_id);
    if (group) group.set(participant, places);
    else members.set(group_id, new Map([[participant, places]]));
  }
  for (const { participant_id, group_id, status, created_at, cancelled_at } of data.enrollments ?? []) {
    if (status === 'active' || !created_at || !cancelled_at) continue;
    const places = members.get(group_id)?.get(participants.get(participant_id)!);
    places?.push({ from: Date.parse(created_at), until: Date.parse(cancelled_at) });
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

/** Whom a class's list expects: who has a place and had one between its start and midnight, or was marked there. */
export function classMembers(data: BootstrapData, { id, group_id, start, end }: ClassOccurrence): Participant[] {
  const { members, attendance } = dataIndex(data);
  const begins = Date.parse(start);
  const midnight = Date.parse(end) + (24 * 60 - warsawWallClock(end).min) * 60_000;
  // Where the data do not tell a time, the place counts.
  const wasHeld = ({ from, until }: { from: number; until: number }) => !(from >= midnight || until <= begins);
  return [...(members.get(group_id) ?? [])]
    .filter(([member, places]) => places.some(wasHeld) || attendance.get(id)?.has(member.id))
    .map(([member]) => member);
}

/** Who makes up for a missed class here, without a place in the group. */
export function classGuests(data: BootstrapData, { id, group_id }: Pick<ClassOccurrence, 'id' | 'group_id'>) {
  const { members, attendance, participants } = dataIndex(data);
  return [...(attendance.get(id)?.values() ?? [])].flatMap(({ status, participant_id }) => {
    const guest = status === 'makeup' ? participants.get(participant_id) : undefined;
    return guest && !members.get(group_id)?.has(guest) ? [guest] : [];
  });
}

/** How many of the expected have a mark. */
export function attendanceProgress(data: BootstrapData, occurrence: ClassOccurrence) {
  const members = classMembers(data, occurrence);
  const marks = dataIndex(data).attendance.get(occurrence.id);
  const marked = members.filter(({ id }) => marks?.has(id)).length;
  return { total: members.length, marked, complete: members.length > 0 && marked >= members.length };
}

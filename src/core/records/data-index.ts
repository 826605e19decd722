import { warsawWallClock } from '../time';
import type { AttendanceMark } from './attendance';
import type { BootstrapData } from './bootstrap';
import type { Group } from './group';
import type { ClassOccurrence } from './occurrence';
import type { Participant } from './participant';
import type { Branch, Room } from './place';
import type { StaffProfile } from './staff-profile';

/** Two instants. Where the data do not tell a time, it is NaN. */
interface Place {
  from: number;
  until: number;
}

/** The shared data set prepared for look-ups. */
export interface DataIndex {
  participants: Map<string, Participant>;
  groups: Map<string, Group>;
  rooms: Map<string, Room>;
  branches: Map<string, Branch>;
  /** By the linked account's id, under which classes name their instructor. Of several records the first counts. */
  staffByUser: Map<string, StaffProfile>;
  /** Participants with an active place, by group. */
  members: Map<string, Set<Participant>>;
  /** When places were held, by group and participant: the active ones, and those that have ended. */
  places: Map<string, Map<string, Place[]>>;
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
  places: placesByGroup,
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
  for (const { participant_id, group_id, status } of data.enrollments ?? []) {
    const participant = participants.get(participant_id);
    if (!participant || status !== 'active') continue;
    const group = members.get(group_id);
    if (group) group.add(participant);
    else members.set(group_id, new Set([participant]));
  }
  return members;
}

function placesByGroup(data: BootstrapData): DataIndex['places'] {
  const places: DataIndex['places'] = new Map();
  for (const { participant_id, group_id, status, created_at, cancelled_at } of data.enrollments ?? []) {
    const isActive = status === 'active';
    if (!isActive && !(created_at && cancelled_at)) continue;
    const until = isActive ? Number.POSITIVE_INFINITY : Date.parse(cancelled_at ?? '');
    const group = places.get(group_id) ?? new Map<string, Place[]>();
    places.set(group_id, group);
    group.set(participant_id, [...(group.get(participant_id) ?? []), { from: Date.parse(created_at ?? ''), until }]);
  }
  return places;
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

const week = 7 * 24 * 3_600_000;

/**
 * Whom a class's list expects: who has a place and had one between its start and midnight, or was marked there. The desk may
 * enter a new group's children days after they first met: where nobody had a place yet, all who got one within `grace`.
 */
export function classMembers(
  data: BootstrapData,
  { id, group_id, start, end }: ClassOccurrence,
  grace = week,
): Participant[] {
  const { members, places, attendance } = dataIndex(data);
  const group = members.get(group_id) ?? new Set();
  const held = places.get(group_id);
  const marks = attendance.get(id) ?? new Map<string, AttendanceMark>();
  const begins = Date.parse(start);
  const midnight = Date.parse(end) + (24 * 60 - warsawWallClock(end).min) * 60_000;
  // Where the data do not tell a time, the place counts.
  const isHeld = (own: Place[] | undefined, before: number) =>
    !!own?.some(({ from, until }) => !(from >= before || until <= begins));
  const hadMembers =
    [...(held?.values() ?? [])].some((own) => isHeld(own, midnight)) ||
    [...marks.values()].some((mark) => mark.status !== 'makeup' && !held?.has(mark.participant_id));
  const latest = hadMembers ? midnight : midnight + grace;
  return [...group].filter((member) => isHeld(held?.get(member.id), latest) || marks.has(member.id));
}

/** Who makes up for a missed class here, without a place in the group. */
export function classGuests(data: BootstrapData, { id, group_id }: Pick<ClassOccurrence, 'id' | 'group_id'>) {
  const { members, attendance, participants } = dataIndex(data);
  return [...(attendance.get(id)?.values() ?? [])].flatMap(({ status, participant_id }) => {
    const guest = status === 'makeup' ? participants.get(participant_id) : undefined;
    return guest && !members.get(group_id)?.has(guest) ? [guest] : [];
  });
}

/**
 * Who comes to these groups as a guest: a word to the groups reaches none of them. It may be of a class that is cancelled,
 * so that counts, or of an illness at one that was held: a guest counts for a week more, unless `after` names a moment.
 */
export function comingGuests(
  data: BootstrapData,
  groupIds: readonly string[],
  after = Date.now() - week,
): Participant[] {
  const { members } = dataIndex(data);
  const coming = (data.occurrences ?? []).filter(
    ({ group_id, end }) => groupIds.includes(group_id) && Date.parse(end) > after,
  );
  const guests = new Set(coming.flatMap((one) => classGuests(data, one)));
  return [...guests].filter((guest) => !groupIds.some((id) => members.get(id)?.has(guest)));
}

/** How many of the expected have a mark. */
export function attendanceProgress(data: BootstrapData, occurrence: ClassOccurrence) {
  const members = classMembers(data, occurrence);
  const marks = dataIndex(data).attendance.get(occurrence.id);
  const marked = members.filter(({ id }) => marks?.has(id)).length;
  return { total: members.length, marked, complete: members.length > 0 && marked >= members.length };
}

import { knownPlaceText } from '../../../core/class-place';
import { nameKey } from '../../../core/namesakes';
import {
  appointmentOccurrences,
  type BootstrapData,
  classGuests,
  dataIndex,
  type FamilyClass,
} from '../../../core/records';
import { warsawDayKey } from '../../../core/time';
import type { IconName, Tone } from '../../../ui';
import { categoryIcon, categoryTone } from '../../families';

export interface Child {
  id: string;
  name: string;
}

/**
 * The classes with one record for each child, and with places that can be told apart. Every organization keeps a record
 * of its own: the same name in another one is the same child. The calendar may name a room alone; the shared data know
 * which one it is, and that an online class needs none.
 */
export function familyClasses(items: readonly FamilyClass[], shared: BootstrapData): FamilyClass[] {
  const known = new Map<string, { tenant: string; child: Child }>();
  const planned = new Map(
    [...(shared.occurrences ?? []), ...appointmentOccurrences(shared)].map((one) => [one.id, one]),
  );
  const { groups, rooms } = dataIndex(shared);
  const placeName = ({ id, room_id, room_name = '' }: FamilyClass) => {
    const own = planned.get(id);
    const room = rooms.get(room_id ?? own?.room_id ?? '');
    return knownPlaceText(
      groups.get(own?.group_id ?? ''),
      room?.name === room_name ? room : { id: '', name: room_name },
    );
  };
  const sameChild = (tenant: string, child: Child) => {
    // In one club the surname was typed first.
    const name = nameKey(child.name).split(' ').sort().join(' ');
    const first = known.get(name);
    if (!first && name && child.id) known.set(name, { tenant, child });
    return first && first.tenant !== tenant ? first.child : child;
  };
  return items.map((item) => ({
    ...item,
    room_name: placeName(item),
    participants: (item.participants ?? []).map((child) => sameChild(item.tenant_id, child)),
  }));
}

/** Who only makes up for a missed class here: the start page takes no report of their absence. */
export function guestsOf({ id }: FamilyClass, shared: BootstrapData): Child[] {
  const own = shared.occurrences?.find((one) => one.id === id);
  return own ? classGuests(shared, own) : [];
}

/** The family's children in order of their first class. */
export function childrenOf(items: readonly FamilyClass[]): Child[] {
  const children = new Map<string, Child>();
  for (const child of items.flatMap(({ participants }) => participants ?? [])) {
    if (child.id && !children.has(child.id)) children.set(child.id, child);
  }
  return [...children.values()];
}

export const classesOfChild = (items: readonly FamilyClass[], childId: string) =>
  items.filter(({ participants }) => participants?.some(({ id }) => id === childId));

export const classesOnDay = (items: readonly FamilyClass[], day: string) =>
  items.filter(({ start }) => warsawDayKey(start) === day);

/** The first class after a day that is not cancelled. */
export const nearestAfter = (items: readonly FamilyClass[], day: string) =>
  items.find(({ start, status }) => status !== 'cancelled' && warsawDayKey(start) > day);

/** Classes of several organizations may share an id. */
export const classKey = ({ tenant_id, id }: FamilyClass) => `${tenant_id}:${id}`;

export function classLook({ individual, category }: FamilyClass): { icon: IconName; tone: Tone } {
  if (individual) return { icon: 'UserRound', tone: 'purple' };
  return { icon: categoryIcon(category), tone: categoryTone(category) };
}

export interface ScheduleOverlap {
  first: FamilyClass;
  second: FamilyClass;
  /** One child is expected in both. */
  same: boolean;
}

/** Classes still to come, or running, that meet at the same time. */
export function findScheduleOverlaps(items: readonly FamilyClass[], now = Date.now()): ScheduleOverlap[] {
  const open = items
    .filter(({ status }) => status !== 'cancelled')
    .map((item) => ({ item, start: Date.parse(item.start), end: Date.parse(item.end) }))
    .filter(({ end }) => end > now)
    .sort((a, b) => a.start - b.start);
  const overlaps: ScheduleOverlap[] = [];
  for (const [index, first] of open.entries()) {
    for (const second of open.slice(index + 1)) {
      if (second.start >= first.end) break;
      if (first.start >= second.end) continue;
      const ids = new Set(first.item.participants?.map(({ id }) => id));
      overlaps.push({
        first: first.item,
        second: second.item,
        same: !!second.item.participants?.some(({ id }) => ids.has(id)),
      });
    }
  }
  return overlaps;
}

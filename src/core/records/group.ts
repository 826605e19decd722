import type { BootstrapData } from './bootstrap';
import { countActive } from './enrollment';
import type { ServerRecord } from './record';

type DeliveryMode = 'stationary' | 'online' | 'hybrid';

/** The stock photographs, by theme. */
export type PhotoKey = 'hero' | 'sport' | 'education' | 'music' | 'dance' | 'robotics' | 'art' | 'camp' | 'swimming';

export interface Program extends ServerRecord {
  name: string;
  category: string;
  category_id?: string | null;
  description?: string;
  age_min: number;
  /** 99 or more: no upper limit. */
  age_max: number;
  level?: string;
}

/** What it offers is told as that of a program. */
export interface Group extends Program {
  /** The instructor's user id, not the id of a staff record. */
  instructor_id?: string | null;
  room_id?: string | null;
  capacity: number;
  /** Grosze for one enrollment. */
  price: number;
  image?: PhotoKey;
  delivery?: DeliveryMode;
  online_url?: string;
  has_online?: boolean;
  published?: boolean;
  created_at?: string;
}

/** Whether its classes can be joined from home. */
export function offersOnline(group: Pick<Group, 'has_online' | 'online_url'> | undefined): boolean {
  return !!(group?.has_online || group?.online_url);
}

/** With which group something new begins: the first that still meets, or in a break the first with members. */
export function firstGoingOn<Row extends { id: string }>(
  groups: readonly Row[],
  { occurrences = [], enrollments }: BootstrapData,
  now = Date.now(),
): Row | undefined {
  const coming = occurrences.filter(({ status, end }) => status !== 'cancelled' && Date.parse(end) > now);
  const meeting = new Set(coming.map(({ group_id }) => group_id));
  const members = countActive(enrollments, 'group_id');
  return groups.find(({ id }) => meeting.has(id)) ?? groups.find(({ id }) => members.has(id)) ?? groups[0];
}

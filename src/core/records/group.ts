import type { BootstrapData } from './bootstrap';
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

/** With which group something new begins: the first that still meets, not one of years ago. In a break, one with members. */
export function firstGoingOn<Row extends { id: string }>(
  groups: readonly Row[],
  { occurrences = [], enrollments = [] }: BootstrapData,
  now = Date.now(),
): Row | undefined {
  const coming = occurrences.filter(({ status, end }) => status !== 'cancelled' && Date.parse(end) > now);
  const places = enrollments.filter(({ status }) => status === 'active');
  const among = (rows: readonly { group_id: string }[]) => {
    const ids = new Set(rows.map(({ group_id }) => group_id));
    return groups.find(({ id }) => ids.has(id));
  };
  return among(coming) ?? among(places) ?? groups[0];
}

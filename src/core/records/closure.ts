import type { ServerRecord } from './record';

export type ClosureKind = 'holiday' | 'break' | 'closed' | 'other';

/** A day or a range of days off, of one branch or of the whole organization. */
export interface Closure extends ServerRecord {
  name: string;
  kind: ClosureKind;
  start_day: string;
  /** Inclusive. */
  end_day: string;
  /** Null closes the whole organization. */
  branch_id: string | null;
  note: string;
  archived: boolean;
  can_edit: boolean;
}

export interface ClosureList {
  items: Closure[];
  /** False when the person may manage days off of some branches only. */
  can_organization: boolean;
}

export interface PublicHoliday {
  day: string;
  name: string;
  /** Already in the calendar. */
  exists: boolean;
}

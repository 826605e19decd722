/*
 * Describes two bulk changes of the timetable: a prepared move of classes with the result of
 * applying it, and a plan that copies a semester's classes from one span of dates to another.
 */
import type { ServerRecord } from './record';

/** A move of classes that the server has prepared and that waits to be applied. */
export interface ScheduleChangePreview extends ServerRecord {
  items: {
    id: string;
    name: string;
    before: { start: string };
    next: { start: string };
    closure?: { name: string } | null;
  }[];
  warnings: unknown[];
}

export interface ScheduleChangeResult {
  change_id: string;
  count: number;
  message?: string;
}

export type CopySkipReason =
  'closure' | 'conflict' | 'leave' | 'capacity' | 'exists' | 'past' | 'after_end' | 'dst' | 'reference';

export interface SemesterCopyPlan extends ServerRecord {
  /**
   * Only `closure`, `conflict` and `exists` have a figure here; an item left out as, say, 'leave'
   * or 'dst' shows only by its `reason` in `skipped`.
   */
  counts: { planned: number; closure: number; conflict: number; exists: number };
  items: { source_id: string; name: string; start: string; room_name: string; group_name: string }[];
  skipped: { source_id: string; name: string; start: string; reason: CopySkipReason; detail?: string }[];
  source: { from: string; to: string };
  target: { from: string; to: string };
  weeks: number;
}

import { type BootstrapData, dataIndex } from '../../../core/records';
import { warsawWallTimeToUtc } from '../../../core/time';
import type { PlannerFilters } from './filters';

/** A stretch of one day, in minutes. */
export interface DaySpan {
  start: number;
  end: number;
}

const hour = 60;
const quarter = 15;

/** A new class when nobody points at a time: today at the next full hour, otherwise in the afternoon. */
export function defaultSpan(isToday: boolean, minute: number): DaySpan {
  const start = isToday && minute < 22 * hour ? Math.ceil((minute + 1) / hour) * hour : 16 * hour;
  return { start, end: start + hour };
}

/** The quarter of an hour at a height of the grid, given as a fraction of it. */
export function quarterAt(fraction: number, { start, end }: DaySpan): number {
  const minute = Math.floor((start + fraction * (end - start)) / quarter) * quarter;
  return Math.min(Math.max(minute, start), end - quarter);
}

/** What is drawn from one quarter to another, both included; an hour while the pointer has not left the first. */
export function drawnSpan(pressed: number, reached: number): DaySpan {
  if (pressed === reached) return { start: pressed, end: pressed + hour };
  return { start: Math.min(pressed, reached), end: Math.max(pressed, reached) + quarter };
}

/** The values of a new class at this time, with what the filters say about it. */
export function newClass(data: BootstrapData, day: string, { start, end }: DaySpan, filters: PlannerFilters) {
  const group = dataIndex(data).groups.get(filters.group);
  return {
    start: warsawWallTimeToUtc(day, start),
    end: warsawWallTimeToUtc(day, Math.min(end, 24 * hour)),
    ...(group && {
      group_id: group.id,
      name: group.name,
      room_id: group.room_id,
      instructor_id: group.instructor_id,
    }),
    ...(filters.room && { room_id: filters.room }),
    ...(filters.instructor && { instructor_id: filters.instructor }),
  };
}

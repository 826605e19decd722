import type { BootstrapData, ClassOccurrence } from '../../../core/records';
import { warsawWallTimeToUtc } from '../../../core/time';
import { buildPlannerBlocks, type PlannerColorMode } from './blocks';

const minutesOf = (clock: string) => Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3));

/** A class on a Warsaw day, written as '10:00-11:30'. */
export function classAt(day: string, time: string, more: Partial<ClassOccurrence> = {}): ClassOccurrence {
  const [start, end] = time.split('-').map((clock) => warsawWallTimeToUtc(day, minutesOf(clock))) as [string, string];
  return { id: `${day} ${time}`, group_id: '', name: time, start, end, status: 'scheduled', version: 1, ...more };
}

/** The blocks of a week that begins on Monday, 12 October 2026, seen the day before. */
export function blocksOf(
  occurrences: ClassOccurrence[],
  data: BootstrapData = {},
  { colorMode = 'category' as PlannerColorMode, editable = true, now = '2026-10-11T10:00:00Z' } = {},
) {
  const range = ['2026-10-12', '2026-10-18'] as const;
  return buildPlannerBlocks({ ...data, occurrences }, { range, colorMode, editable, now: Date.parse(now) });
}

import { type BootstrapData, type ClassOccurrence, countActive, dataIndex } from '../../../core/records';
import { addDays, warsawDayKey, weekOf } from '../../../core/time';
import { categoryTone } from '../../families';
import { classesOfDays } from './classes';

export interface WeekDay {
  day: string;
  classes: ClassOccurrence[];
  isToday: boolean;
  isPast: boolean;
}

interface WeekPlan {
  monday: string;
  sunday: string;
  days: WeekDay[];
  /** The classes that take place. */
  held: number;
}

/** The classes of one week; `offset` counts the weeks from the present one. */
export function weekPlan(data: BootstrapData, offset: number, now = Date.now()): WeekPlan {
  const today = warsawDayKey(now);
  const week = weekOf(addDays(today, 7 * offset));
  const [monday, sunday] = [week[0] as string, week[6] as string];
  const classes = classesOfDays(data, monday, sunday);
  const byDay = new Map<string, ClassOccurrence[]>();
  for (const occurrence of classes) {
    const day = warsawDayKey(occurrence.start);
    const known = byDay.get(day);
    if (known) known.push(occurrence);
    else byDay.set(day, [occurrence]);
  }
  const days = week.map((day) => ({
    day,
    classes: byDay.get(day) ?? [],
    isToday: day === today,
    isPast: offset === 0 && day < today,
  }));
  return { monday, sunday, days, held: classes.filter(({ status }) => status !== 'cancelled').length };
}

/** How many groups meet, and which share of their places is taken, in percent. Null without groups. */
export function groupOccupancy(data: BootstrapData): { active: number; occupancy: number | null } | null {
  if (!data.groups?.length) return null;
  const taken = countActive(data.enrollments, 'group_id');
  let seats = 0;
  let filled = 0;
  for (const { id, capacity } of data.groups) {
    const places = taken.has(id) ? Math.max(0, Number(capacity) || 0) : 0;
    seats += places;
    filled += Math.min(places, taken.get(id) ?? 0);
  }
  const active = data.groups.filter(({ id }) => taken.has(id)).length;
  return { active, occupancy: seats ? Math.round((filled / seats) * 100) : null };
}

/** The tone of a class: that of its group's category. */
export function classTone(data: BootstrapData, groupId: string | undefined) {
  return categoryTone(dataIndex(data).groups.get(groupId ?? '')?.category);
}

import { distinctName } from '../../../core/namesakes';
import {
  appointmentOccurrences,
  type BootstrapData,
  type ClassOccurrence,
  compareByStart,
  dataIndex,
  type FamilyClass,
} from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { addDays, mondayOf, startOfDay, warsawDayKey, weekOf } from '../../../core/time';
import { categoryTones, type Tone } from '../../../ui';
import type { CalendarView } from '../ViewSwitch';

/** A class with what only the family's calendar knows about it. */
type ListedClass = ClassOccurrence & Partial<Pick<FamilyClass, 'organization' | 'participants'>>;

export interface CalendarItem {
  /** A family's classes come from several organizations, whose ids may meet. */
  key: string;
  occurrence: ListedClass;
  category: string;
  tone: Tone;
  room: string;
}

export interface CalendarFilters {
  /** User id; empty for everybody. */
  instructor: string;
  room: string;
}

const firstOfMonth = (day: string) => `${day.slice(0, 7)}-01`;
const sixWeeks = 42;

/** The days of the grid; the day view has that day alone. */
export function visibleDays(view: CalendarView, day: string): string[] {
  if (view === 'day') return [day];
  if (view === 'week') return weekOf(day);
  const first = mondayOf(firstOfMonth(day));
  return Array.from({ length: sixWeeks }, (_, index) => addDays(first, index));
}

/** The day that "previous" (-1) or "next" (1) leads to. */
export function stepDay(view: CalendarView, day: string, step: 1 | -1): string {
  if (view === 'day') return addDays(day, step);
  if (view === 'week') return addDays(day, 7 * step);
  const first = firstOfMonth(day);
  return firstOfMonth(addDays(first, step === 1 ? 31 : -1));
}

/** Classes and booked appointments by their Warsaw day, each day in order of start. */
export function itemsByDay(
  data: BootstrapData,
  days: readonly string[],
  { instructor, room }: CalendarFilters,
): Map<string, CalendarItem[]> {
  const from = startOfDay(days[0] ?? '');
  const to = startOfDay(addDays(days.at(-1) ?? '', 1));
  const shown = [...(data.occurrences ?? []), ...appointmentOccurrences(data)].filter((occurrence) => {
    const start = Date.parse(occurrence.start);
    return (
      start >= from &&
      start < to &&
      (!instructor || occurrence.instructor_id === instructor) &&
      (!room || occurrence.room_id === room)
    );
  });

  const byDay = new Map<string, CalendarItem[]>();
  for (const occurrence of shown.sort(compareByStart)) {
    const day = warsawDayKey(occurrence.start);
    const items = byDay.get(day);
    const item = calendarItem(data, occurrence);
    if (items) items.push(item);
    else byDay.set(day, [item]);
  }
  return byDay;
}

function calendarItem(data: BootstrapData, occurrence: ListedClass): CalendarItem {
  const { groups, rooms } = dataIndex(data);
  const { tenant_id = '', id, individual, group_id, room_id } = occurrence;
  const category = individual ? 'Indywidualne' : (groups.get(group_id)?.category ?? occurrence.category ?? '');
  return {
    key: `${tenant_id}:${id}`,
    occurrence,
    category,
    tone: entryOf(categoryTones, category) ?? 'purple',
    room: occurrence.room_name ?? distinctName(rooms.get(room_id ?? '')),
  };
}

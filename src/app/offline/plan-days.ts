/*
 * Turns a stored snapshot into days with classes ready to draw. Names are looked up by id, texts
 * are translated, and each class goes to the Warsaw day on which it starts. Nothing is sorted:
 * days and classes keep the order of the snapshot's occurrences.
 */
import type { OfflineSnapshot } from '../../core/device';
import { addDays, formatDate, formatTime, longDay, warsawDayKey } from '../../core/time';
import { translate } from '../../ui/translation';

export interface PlanClass {
  id: string;
  time: string;
  name: string;
  place: string;
  cancelled: boolean;
  roster: string[];
  topic: string;
  /**
   * The first lesson plan found for the group, or null.
   */
  plan: { name: string; body: string } | null;
}

export interface PlanDay {
  day: string;
  label: string;
  items: PlanClass[];
}

const hour = 3_600_000;

/** The kept classes by Warsaw day, from the ones that ended within the last hour on. */
export function groupSnapshotByDay(snapshot: OfflineSnapshot, now: number): PlanDay[] {
  const groupNames = new Map(snapshot.groups.map(({ id, name }) => [id, name]));
  const roomNames = new Map(snapshot.rooms.map(({ id, name }) => [id, name]));
  const days = new Map<string, PlanDay>();
  for (const occurrence of snapshot.occurrences) {
    // A class without an end is judged by its start. At 11:00, one that ended at 09:59 is skipped,
    // and one that ended at exactly 10:00 stays.
    if (Date.parse(occurrence.end || occurrence.start) < now - hour) continue;
    const day = warsawDayKey(occurrence.start);
    const group = days.get(day) ?? { day, label: dayLabel(day, occurrence.start, now), items: [] };
    days.set(day, group);
    group.items.push({
      id: occurrence.id,
      time: formatTime(occurrence.start),
      name: occurrence.name || groupNames.get(occurrence.group_id) || translate('Zajęcia'),
      place: roomNames.get(occurrence.room_id) ?? '',
      cancelled: occurrence.status === 'cancelled',
      roster: [occurrence.group_id, occurrence.id].flatMap((list) => snapshot.rosters[list] ?? []),
      topic: occurrence.topic,
      plan: snapshot.lesson_plans.find(({ group_id }) => group_id === occurrence.group_id) ?? null,
    });
  }
  return [...days.values()];
}

/**
 * Compares day keys rather than hours, so a class at 00:30 is "tomorrow" even when it is 23:30
 * now.
 */
function dayLabel(day: string, start: string, now: number): string {
  const today = warsawDayKey(now);
  if (day === today) return translate('Dzisiaj');
  if (day === addDays(today, 1)) return translate('Jutro');
  return formatDate(start, longDay);
}

/*
 * Picks the classes to remind of and computes when, touching neither device nor clock: `now` comes
 * from the caller. Ids are positions in the sorted plan counted from 1000, so a class can carry
 * another id in the next plan, and the old one has to be cancelled first.
 */
import type { ClassOccurrence } from '../records';
import { leadTimes } from './reminder-settings';

/** The system's notification identifiers that belong to class reminders. */
const firstReminderId = 1000;
const mostReminders = 60;

export function isReminderId(id: number): boolean {
  return id >= firstReminderId && id < firstReminderId + mostReminders;
}

export interface PlannedReminder {
  id: number;
  occurrence_id: string;
  name: string;
  start: string;
  at: Date;
}

/** The reminders of the earliest coming classes, as many as the phone may hold. */
export function planClassReminders(occurrences: ClassOccurrence[], leadTime: number, now: number): PlannedReminder[] {
  if (!leadTime || !leadTimes.some((known) => known === leadTime)) return [];
  const seen = new Set<string>();
  const due: { occurrence: ClassOccurrence; start: number; at: number }[] = [];
  for (const occurrence of occurrences) {
    const start = Date.parse(occurrence.start);
    // A class without an end gets one a millisecond after its start, which passes the check `end >
    // start`; an unreadable start still fails it.
    const end = occurrence.end ? Date.parse(occurrence.end) : start + 1;
    const at = start - leadTime * 60_000;
    if (!occurrence.id || seen.has(occurrence.id) || occurrence.status !== 'scheduled') continue;
    // An unreadable time compares as false.
    if (!occurrence.name?.trim() || !(end > start) || !(at > now)) continue;
    // Noted only after all checks, so a rejected record does not block a later valid one with the
    // same id.
    seen.add(occurrence.id);
    due.push({ occurrence, start, at });
  }
  return due
    .sort((a, b) => a.start - b.start)
    .slice(0, mostReminders)
    .map(({ occurrence, at }, index) => ({
      id: firstReminderId + index,
      occurrence_id: occurrence.id,
      name: occurrence.name.trim().slice(0, 120),
      start: occurrence.start,
      at: new Date(at),
    }));
}

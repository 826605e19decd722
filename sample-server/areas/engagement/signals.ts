/*
 * Works out from attendance which participants have been staying away from a group. visitsOf
 * collects the marks, observation judges them, and signalsOf joins the result with what the office
 * has done, stored under the same signalKey. Signals themselves are not stored: followUp and
 * addContactTask write just the office's part, and the next call of signalsOf shows it.
 */
import { randomUUID } from 'node:crypto';
import type { AttendanceMark } from '../../../src/core/records';
import type { AttendanceSignal, SignalSubject } from '../../../src/panel/families/engagement/signals/api';
import { addDays, days, iso, warsawDay } from '../../clock';
import { find } from '../../records';
import type { World } from '../../world';
import { type FollowUp, followUpsOf } from './state';

type Signal = AttendanceSignal & { last_absence_at: string };

interface Visit {
  start: string;
  mark: AttendanceMark;
}

export const signalKey = ({ participant_id, group_id }: SignalSubject) => `${participant_id}:${group_id}`;
/**
 * An excused absence counts like any other; every other status counts as presence.
 */
const wasAway = ({ mark }: Visit) => mark.status === 'absent' || mark.status === 'excused';

/** The marks of the classes that are over, by the key of a signal, the latest first. */
export function visitsOf({ data }: World, now = Date.now()): Map<string, Visit[]> {
  // Times are compared as text here and below, which is right as long as all have the same ISO
  // form.
  const until = iso(now);
  const held = new Map(
    data.occurrences.filter(({ status, end }) => status !== 'cancelled' && end < until).map((one) => [one.id, one]),
  );
  const visits = new Map<string, Visit[]>();
  for (const mark of data.attendance) {
    const occurrence = held.get(mark.occurrence_id);
    if (!occurrence) continue;
    const key = signalKey({ participant_id: mark.participant_id, group_id: occurrence.group_id });
    visits.set(key, [...(visits.get(key) ?? []), { start: occurrence.start, mark }]);
  }
  for (const own of visits.values()) own.sort((a, b) => b.start.localeCompare(a.start));
  return visits;
}

/** What is worth a signal in one participant's visits, or "". */
function observation(visits: readonly Visit[], since: string): string {
  // The index of the latest presence equals the number of absences since: away, away, here gives
  // 2. Without any presence it is -1, and all visits count.
  const lastPresence = visits.findIndex((visit) => !wasAway(visit));
  const inARow = lastPresence < 0 ? visits.length : lastPresence;
  if (inARow >= 3) return `Kolejne nieobecności na zajęciach: ${inARow}.`;
  const recent = visits.filter(({ start }) => start >= since);
  const attended = recent.filter((visit) => !wasAway(visit)).length;
  // Fewer than four visits in 30 days say too little, and attending half is enough: 2 of 4 gives
  // no signal, 1 of 4 gives 25%. The run of three above has no such time limit.
  if (recent.length < 4 || attended * 2 >= recent.length) return '';
  return `Frekwencja w ostatnich 30 dniach: ${Math.round((100 * attended) / recent.length)}% (${attended} z ${recent.length} zajęć).`;
}

/** All signals, the latest absence first. */
export function signalsOf(world: World, now = Date.now()): Signal[] {
  const visits = visitsOf(world, now);
  const since = iso(now - days(30));
  const signals = world.data.enrollments.flatMap(({ participant_id, group_id, status }): Signal[] => {
    const key = signalKey({ participant_id, group_id });
    // A place that is not active has no visits here, so its signal disappears even if the absences
    // remain.
    const own = status === 'active' ? (visits.get(key) ?? []) : [];
    const message = observation(own, since);
    const last_absence_at = own.find(wasAway)?.start;
    if (!message || !last_absence_at) return [];
    const { handled, task_id = null } = followUpsOf(world)[key] ?? {};
    // The absence that was handled does not reopen the signal; it takes one with a later start.
    const reopened = !!handled && last_absence_at > handled.last_absence_at;
    return [
      {
        key,
        participant_id,
        participant_name: find(world.data.participants, participant_id).name,
        group_id,
        group_name: find(world.data.groups, group_id).name,
        status: handled && !reopened ? 'handled' : 'open',
        reopened,
        message,
        last_absence_at,
        handled_by_name: handled?.by_name ?? null,
        handled_note: handled?.note ?? null,
        task_id,
      },
    ];
  });
  return signals.sort((a, b) => b.last_absence_at.localeCompare(a.last_absence_at));
}

export function followUp(world: World, { key }: Signal, values: FollowUp): void {
  // Merged, so that a new task keeps the handling already noted, and the other way round.
  followUpsOf(world)[key] = { ...followUpsOf(world)[key], ...values };
}

export function addContactTask(
  world: World,
  signal: Signal,
  note: string,
  assignee_id: string | null,
  id: string = randomUUID(),
): void {
  world.data.tasks.push({
    id,
    version: 1,
    name: `Kontakt z rodziną: ${signal.participant_name}`,
    description: `${signal.group_name}. ${signal.message} ${note}`.trim(),
    due: addDays(warsawDay(), 3),
    status: 'todo',
    priority: 'normal',
    assignee_id,
    source_path: '/panel/zaangazowanie',
  });
  // Without this id on the signal, the next request could not tell that a task exists.
  followUp(world, signal, { task_id: id });
}

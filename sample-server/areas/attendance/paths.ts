/*
 * Takes attendance lists from staff and absence reports from families, and writes both straight
 * into the world's data. A list is first turned into checked writes and then saved, with version
 * numbers guarding against two people editing at once. A report passes its checks in turn, then
 * stores the absence, gives a credit and notifies the office and the class's leader. The exported
 * findMark and giveCredit let other areas keep to the same rules for marks and credits.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { AttendanceStatus, AttendanceWrite, ClassOccurrence } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { days, iso } from '../../clock';
import { allow, body, change, type Env, invalid, refuse } from '../../http';
import { classOf, members, participantOf } from '../../people';
import { find, textField } from '../../records';
import type { World } from '../../world';
import { audit } from '../audit/state';
import { hasStarted, when } from '../calendar/rules';
import { notify, officeOf } from '../notifications/notify';

/**
 * Types are gone at run time, so this list is what a sent status is checked against.
 */
const statuses: readonly AttendanceStatus[] = ['present', 'absent', 'late', 'excused', 'makeup'];

/** Whether somebody has a place in a class's group, or had one: a list may come later. Guests have a mark already. */
const comesTo = (world: World, { group_id }: ClassOccurrence, participantId: string) =>
  world.data.enrollments.some(
    (place) => place.group_id === group_id && place.participant_id === participantId && place.status !== 'waitlist',
  );

/**
 * Undefined means that the participant has no mark for the class yet, which a save treats as
 * version 0.
 */
export const findMark = (world: World, occurrenceId: string, participantId: string) =>
  world.data.attendance.find((mark) => mark.occurrence_id === occurrenceId && mark.participant_id === participantId);

/** Gives a participant one credit for a missed or cancelled class; false when there is one already. */
export function giveCredit(world: World, participantId: string, occurrenceId: string): boolean {
  // The status of an existing credit does not matter: one that was used or has expired still
  // blocks a second for the same class.
  const { credits } = world.data;
  if (credits.some((c) => c.participant_id === participantId && c.source_occurrence_id === occurrenceId)) return false;
  credits.push({
    id: randomUUID(),
    version: 1,
    participant_id: participantId,
    source_occurrence_id: occurrenceId,
    status: 'available',
    expires: iso(Date.now() + days(30)),
  });
  return true;
}

export function attendancePaths(api: Hono<Env>) {
  api.post('/attendance', async (call) => {
    const { occurrence_id, items = [] } = await body<Partial<AttendanceWrite>>(call);
    const world = call.get('world');
    const occurrence = classOf(call, occurrence_id);
    // Everything is checked before anything is written: a list is saved whole or not at all.
    const writes = items.map(({ participant_id, status, version = 0, note = '' }) => {
      // Both invalid and refuse have to end the request here; if they returned, the code would go
      // on to build a write from refused input.
      if (!statuses.includes(status)) invalid('status', 'Wybierz status obecności.');
      const mark = findMark(world, occurrence.id, participant_id);
      // Somebody who has a mark can have it corrected without a place in the group; a first mark
      // needs one.
      if (!mark && !comesTo(world, occurrence, participant_id)) {
        refuse(409, 'NOT_ENROLLED', 'Ta osoba nie jest zapisana na te zajęcia.');
      }
      // Example: two people open a list with a mark at version 1. The first save raises it to 2,
      // so the second, still sending 1, is refused instead of overwriting it. No mark counts as 0,
      // which also catches a mark made since the list was opened.
      if ((mark?.version ?? 0) !== version) {
        refuse(409, 'VERSION_CONFLICT', 'Ktoś w międzyczasie zmienił tę listę. Odśwież dane i spróbuj ponownie.');
      }
      // The note may be empty and is limited to 1000 characters. Checking it here, before the
      // second pass, keeps a bad note from leaving half a list saved.
      return { participant_id, mark, values: { status, note: textField(note, 'note', 0, 1000) } };
    });
    const saved = writes.map(({ participant_id, mark, values }) => {
      if (mark) return change(mark, values);
      const created = { id: randomUUID(), version: 1, occurrence_id: occurrence.id, participant_id, ...values };
      world.data.attendance.push(created);
      return created;
    });
    // The log gets the class's name and the number of marks, not who was absent or what the notes
    // say.
    const detail = { class: occurrence.name, marks: saved.length };
    audit(world, call.get('user'), 'attendance.recorded', occurrence.id, detail);
    return call.json({ items: saved });
  });

  api.post('/absences', async (call) => {
    // Parents may call this too, so participantOf has to turn down a child who is not theirs.
    allow(call, ...staffRoles, 'parent');
    const sent = await body(call);
    const world = call.get('world');
    const { absences, occurrences } = world.data;
    const participant = participantOf(call, sent.participant_id);
    const occurrence = find(occurrences, sent.occurrence_id);
    const reason = textField(sent.reason, 'reason', 2, 500);
    if (!members(world, occurrence.group_id).includes(participant.id)) {
      refuse(409, 'NOT_ENROLLED', 'Ta osoba nie jest zapisana na te zajęcia.');
    }
    // A cancelled class gets the same answer as one that has begun.
    if (occurrence.status !== 'scheduled' || hasStarted(occurrence)) {
      refuse(409, 'ABSENCE_TOO_LATE', 'Nieobecność można zgłosić tylko przed rozpoczęciem zajęć.');
    }
    // Stops a repeated report before it stores a second row and notifies everybody again.
    if (absences.some((a) => a.participant_id === participant.id && a.occurrence_id === occurrence.id)) {
      refuse(409, 'ABSENCE_REPORTED', 'Ta nieobecność jest już zgłoszona.');
    }
    const report = {
      id: randomUUID(),
      participant_id: participant.id,
      occurrence_id: occurrence.id,
      reason,
      status: 'reported' as const,
      created_at: iso(Date.now()),
    };
    absences.push(report);
    // The result is ignored on purpose: the report stands even when a credit for this class exists
    // already.
    giveCredit(world, participant.id, occurrence.id);
    // A class may have no instructor; then the office alone is told.
    const leader = occurrence.instructor_id ? [occurrence.instructor_id] : [];
    // Without the reason, which is not for the instructor.
    const office = officeOf(world, { area: 'schedule', group_id: occurrence.group_id }, call.get('user').id);
    notify(world, [...office, ...leader], {
      title: 'Zgłoszona nieobecność',
      body: `${participant.name}: ${occurrence.name}, ${when(occurrence.start)}.`,
      category: 'absence',
      path: `/panel/obecnosci?occurrence=${occurrence.id}`,
    });
    return call.json(report);
  });
}

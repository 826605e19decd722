/*
 * Builds the class part of a participant's history: attendance, reported absences, make-ups and
 * credits. Marks and classes are joined by occurrence id, and a mark whose class cannot be found
 * drops out. Rates and counts take in only classes that have started, while make-ups are picked
 * from all marks so that booked ones show too.
 */
import type { AttendanceStatus } from '../../../src/core/records';
import type { ParticipantHistory } from '../../../src/panel/families/profile/history';
import { days, iso } from '../../clock';
import type { World } from '../../world';
import { allClasses, allMarks } from '../archive/state';

interface Marked {
  /**
   * Missing where a class has no mark, as may happen with a reported absence.
   */
  attendance_status?: AttendanceStatus;
}

const came = ({ attendance_status: status }: Marked) =>
  status === 'present' || status === 'late' || status === 'makeup';
/**
 * A whole percentage: 2 of 3 gives 67. Null instead of 0 keeps "nothing marked yet" apart from
 * "never came".
 */
const rateOf = (marks: Marked[]) =>
  marks.length ? Math.round((100 * marks.filter(came).length) / marks.length) : null;
const newestFirst = (a: { start: string }, b: { start: string }) => b.start.localeCompare(a.start);

/** A participant's attendance over the year, with what was missed and made up. */
export function classesOf(world: World, participantId: string) {
  const { data } = world;
  const now = iso(Date.now());
  const isOwn = ({ participant_id }: { participant_id: string }) => participant_id === participantId;
  const classes = new Map(allClasses(world).map((occurrence) => [occurrence.id, occurrence]));
  // Holds one mark for a class; if there were two, the later in the list would win.
  const marks = new Map(
    allMarks(world)
      .filter(isOwn)
      .map((mark) => [mark.occurrence_id, mark]),
  );
  // Read from `data.attendance` alone, so a mark that is not in there is shown without a note.
  const notes = new Map(data.attendance.filter(isOwn).map(({ occurrence_id, note }) => [occurrence_id, note]));

  /** None for a class that is gone. */
  const classOf = (occurrence_id: string) => {
    const occurrence = classes.get(occurrence_id);
    if (!occurrence) return [];
    const { name, start, group_id } = occurrence;
    const group_name = data.groups.find(({ id }) => id === group_id)?.name;
    return [{ occurrence_id, name, start, group_name, attendance_status: marks.get(occurrence_id)?.status }];
  };

  // Expiry is worked out on reading: an available credit past its time is shown as expired, but
  // the stored status stays.
  const credits = data.credits.filter(isOwn).map(({ id, status, expires, source_occurrence_id }) => ({
    id,
    status: status === 'available' && expires < now ? ('expired' as const) : status,
    expires,
    source_occurrence_id,
    source_name: classes.get(source_occurrence_id)?.name,
  }));
  const marked = [...marks.keys()].flatMap(classOf).sort(newestFirst);
  // A booked make-up class has its mark before it takes place.
  const held = marked.filter(({ start }) => start <= now);
  // A status that does not occur has no key, rather than a 0.
  const counts: Partial<Record<AttendanceStatus, number>> = {};
  for (const { attendance_status: status } of held) if (status) counts[status] = (counts[status] ?? 0) + 1;

  // The recent rate covers the latest 10 classes, though 12 are listed. Make-ups reach back 60
  // days and have no upper limit, which lets future ones in.
  return {
    attendance: {
      rate: rateOf(held),
      marked: held.length,
      attended: held.filter(came).length,
      recent_rate: rateOf(held.slice(0, 10)),
      counts,
      recent: held.slice(0, 12).map((one) => ({ ...one, note: notes.get(one.occurrence_id) })),
    },
    absences: data.absences
      .filter((report) => isOwn(report) && report.status === 'reported')
      .flatMap(({ id, occurrence_id, reason, created_at }) => {
        const credit = credits.find(({ source_occurrence_id }) => source_occurrence_id === occurrence_id);
        return classOf(occurrence_id).map((missed) => ({ ...missed, id, reason, reported_at: created_at, credit }));
      })
      .sort(newestFirst),
    makeups: marked
      .filter(({ attendance_status, start }) => attendance_status === 'makeup' && start > iso(Date.now() - days(60)))
      .map((one) => ({ ...one, id: one.occurrence_id })),
    credits,
  } satisfies Partial<ParticipantHistory>;
}

import {
  type AbsenceReport,
  type AttendanceStatus,
  attendanceStatusLabels,
  type BootstrapData,
  type ClassOccurrence,
  compareByStart,
  type MakeupCredit,
} from '../../../core/records';
import { entryOf } from '../../../core/tables';
import { formatDate } from '../../../core/time';
import type { Tone } from '../../../ui';
import { translate } from '../../../ui/translation';

export interface ReportedAbsence {
  report: AbsenceReport;
  occurrence: ClassOccurrence;
  /** The right to make up for the class, once the server has given one. */
  credit: MakeupCredit | undefined;
}

/** A participant's reported absences by the start of their classes. */
export function childAbsences(data: BootstrapData, participantId: string): ReportedAbsence[] {
  const classes = new Map((data.occurrences ?? []).map((one) => [one.id, one]));
  return (data.absences ?? [])
    .flatMap((report) => {
      const occurrence = classes.get(report.occurrence_id);
      if (report.participant_id !== participantId || !occurrence) return [];
      const credit = data.credits?.find(
        ({ participant_id, source_occurrence_id }) =>
          participant_id === participantId && source_occurrence_id === occurrence.id,
      );
      return { report, occurrence, credit };
    })
    .sort((a, b) => compareByStart(a.occurrence, b.occurrence));
}

export const isAhead = ({ start }: Pick<ClassOccurrence, 'start'>, now: number) => Date.parse(start) > now;

/** The classes for which an absence can still be reported. */
export function reportableOccurrences(data: BootstrapData, participantId: string, now: number): ClassOccurrence[] {
  const groups = new Set(
    (data.enrollments ?? [])
      .filter(({ participant_id, status }) => participant_id === participantId && status === 'active')
      .map(({ group_id }) => group_id),
  );
  const reported = new Set(childAbsences(data, participantId).map(({ occurrence }) => occurrence.id));
  return (data.occurrences ?? [])
    .filter(
      (one) => one.status === 'scheduled' && isAhead(one, now) && groups.has(one.group_id) && !reported.has(one.id),
    )
    .sort(compareByStart);
}

const listedFor = 30 * 86_400_000;

/** What the dialog lists: coming classes first, then those of the last thirty days from the newest back. */
export function listedAbsences(absences: readonly ReportedAbsence[], now: number): ReportedAbsence[] {
  const ahead = absences.filter(({ occurrence }) => isAhead(occurrence, now));
  const past = absences.filter(
    ({ occurrence }) => !isAhead(occurrence, now) && now - Date.parse(occurrence.start) <= listedFor,
  );
  return [...ahead, ...past.reverse()];
}

const absenceAttendancePills = {
  present: [attendanceStatusLabels.present, 'green'],
  late: [attendanceStatusLabels.late, 'amber'],
  absent: [attendanceStatusLabels.absent, 'pink'],
  excused: [attendanceStatusLabels.excused, 'blue'],
  makeup: [attendanceStatusLabels.makeup, 'purple'],
} satisfies Record<AttendanceStatus, [string, Tone]>;

/** What became of a reported absence: how the child was marked, once the class is over. */
export function absencePill(data: BootstrapData, { report, occurrence }: ReportedAbsence, now: number): [string, Tone] {
  if (isAhead(occurrence, now)) return [translate('Zgłoszono'), 'blue'];
  const status = data.attendance?.findLast(
    ({ participant_id, occurrence_id }) => participant_id === report.participant_id && occurrence_id === occurrence.id,
  )?.status;
  const [label, tone] = entryOf<[string, Tone]>(absenceAttendancePills, status) ?? ['Zgłoszono', 'gold'];
  return [translate(label), tone];
}

export function makeupCreditLabel(credit: MakeupCredit | undefined, now: number): string {
  if (!credit) return '';
  if (credit.status === 'used') return translate('Kredyt na odrobienie wykorzystany');
  if (credit.status !== 'available' || Date.parse(credit.expires) < now) {
    return translate('Kredyt na odrobienie wygasł');
  }
  // Without a date there is nothing to say yet.
  return credit.expires ? translate('Kredyt na odrobienie ważny do {0}', formatDate(credit.expires)) : '';
}

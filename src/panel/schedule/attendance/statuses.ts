import { type AttendanceStatus, attendanceStatusLabels } from '../../../core/records';
import type { IconName } from '../../../ui';
import { text, translate } from '../../../ui/translation';

interface StatusInfo {
  label: string;
  /** For several people. */
  group: string;
  hint: string;
  icon: IconName;
}

/** In the order in which the list shows them everywhere. The tone is the class `tone-<status>`. */
export const attendanceStatusInfo = {
  present: {
    label: attendanceStatusLabels.present,
    group: text('Obecni'),
    hint: text('Uczestnik jest na zajęciach'),
    icon: 'Check',
  },
  absent: {
    label: attendanceStatusLabels.absent,
    group: text('Nieobecni'),
    hint: text('Uczestnik nie przyszedł na zajęcia'),
    icon: 'UserX',
  },
  late: {
    label: attendanceStatusLabels.late,
    group: text('Spóźnieni'),
    hint: text('Dotarł po rozpoczęciu zajęć'),
    icon: 'Timer',
  },
  excused: {
    label: attendanceStatusLabels.excused,
    group: text('Usprawiedliwieni'),
    hint: text('Nieobecność zgłoszona lub usprawiedliwiona'),
    icon: 'BadgeCheck',
  },
  makeup: {
    label: attendanceStatusLabels.makeup,
    group: text('Odrabiają'),
    hint: text('Odrabia zajęcia z innego terminu'),
    icon: 'Repeat',
  },
} satisfies Record<AttendanceStatus, StatusInfo>;

export const attendanceStatuses = Object.keys(attendanceStatusInfo) as AttendanceStatus[];

/** Anything else that a record may hold counts as no status. */
export function isAttendanceStatus(value: unknown): value is AttendanceStatus {
  return typeof value === 'string' && Object.hasOwn(attendanceStatusInfo, value);
}

export function attendanceStatusLabel(status: unknown): string {
  return translate(isAttendanceStatus(status) ? attendanceStatusInfo[status].label : 'Nie oznaczono');
}

const cycle: readonly AttendanceStatus[] = ['present', 'absent', 'late', 'excused'];

/** Where a tap leads. Making up a class is rare, so it is chosen by name and never met by tapping. */
export function attendanceTapCycle(status: AttendanceStatus | undefined): AttendanceStatus {
  const next = status ? cycle.indexOf(status) + 1 : 0;
  return cycle[next % cycle.length] as AttendanceStatus;
}

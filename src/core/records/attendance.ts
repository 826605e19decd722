import { text } from '../../ui/translation';

export type AttendanceStatus = 'present' | 'absent' | 'late' | 'excused' | 'makeup';

export const attendanceStatusLabels = {
  present: text('Obecny'),
  absent: text('Nieobecny'),
  late: text('Spóźniony'),
  excused: text('Usprawiedliwiony'),
  makeup: text('Odrabia'),
} satisfies Record<AttendanceStatus, string>;

/** One participant's attendance at one class. */
export interface AttendanceMark {
  id?: string;
  occurrence_id: string;
  participant_id: string;
  status: AttendanceStatus;
  note?: string;
  version: number;
  /** This device has made it, and the server has taken it. */
  own?: boolean;
  /** The saved note that stood there when this device's was written. */
  noteBefore?: string;
}

/** The body of a write of attendance, which the phone also keeps and sends later unchanged. */
export interface AttendanceWrite {
  occurrence_id: string;
  items: {
    participant_id: string;
    status: AttendanceStatus;
    /** Left out where no mark exists yet: the server then creates it. */
    version?: number;
    note: string;
  }[];
}

/** The server's answer to such a write, or the phone's when it has kept it. */
export interface SaveResult {
  status?: 'queued_offline';
  message?: string;
}

/** A guardian's report that a child will miss a class. */
export interface AbsenceReport {
  id: string;
  participant_id: string;
  occurrence_id: string;
  reason?: string;
  status: 'reported' | 'withdrawn';
  created_at: string;
}

export interface CheckinCode {
  /** What the QR code holds. */
  token: string;
  /** Eight digits that may be typed instead. */
  code: string;
  issued_at: string;
  expires_at: string;
  /** Seconds until a new code should be fetched. */
  refresh_in: number;
  period?: number;
  participant: { id: string; name: string };
}

export interface CheckinAnswer {
  participant?: { id: string; name: string } | null;
  status: AttendanceStatus;
  already: boolean;
  changed_from?: AttendanceStatus | null;
}

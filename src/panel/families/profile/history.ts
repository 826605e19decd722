import type { AttendanceStatus, Enrollment, MakeupCredit } from '../../../core/records';
import type { UserRole } from '../../../core/session';
import type { GuardianLink, MediaConsent } from '../family-safety';

/** What the server may leave out or send as null. */
type Optional<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

/** One participant's whole story in the organization, as far as the viewer may see it. Money is in grosze. */
export interface ParticipantHistory {
  participant: { id: string; name: string } & Optional<{
    birth_date: string;
    created_at: string;
    email: string;
    phone: string;
    notes: string;
  }>;
  viewer: {
    role: UserRole;
    /** May transfer, cancel and settle enrollments. */
    manage: boolean;
    /** May see contact data and notes. */
    contact: boolean;
  };
  summary: {
    active_enrollments: number;
    attendance_rate?: number | null;
    /** None when documents are not shown to this viewer. */
    missing_documents?: number | null;
    /** Cancelled enrollments whose charge is still unsettled. */
    settlements: number;
    upcoming_absences: number;
  };
  guardians?: GuardianLink[] | null;
  enrollments?: ProfileEnrollment[] | null;
  offers?: { id: string; group_name: string; expires: string }[] | null;
  waitlist?: WaitlistEntry[] | null;
  absences?: ProfileAbsence[] | null;
  makeups?: (ProfileClass & { id: string })[] | null;
  credits?: (ProfileCredit & { id: string; source_name?: string | null })[] | null;
  /** None when the viewer may not see money. */
  money?: ProfileMoney | null;
  attendance?: ProfileAttendance | null;
  consents?: Partial<MediaConsent> | null;
  /** None when documents are not shown to this viewer. */
  documents?: ProfileDocument[] | null;
}

export type ProfileEnrollment = Omit<Enrollment, 'version' | 'price'> &
  Optional<{
    price: number;
    /** Empty when the group no longer exists. */
    group_name: string;
    instructor_name: string;
    level: string;
    /** Stands while an ended enrollment has a charge that still needs settling. */
    settlement: { reversed: number };
  }>;

interface WaitlistEntry {
  group_id: string;
  group_name: string;
  position: number;
  created_at?: string | null;
}

/** A class, with the mark that the participant got there. */
export type ProfileClass = { name: string; start: string } & Optional<{
  group_name: string;
  attendance_status: string;
}>;

export type ProfileCredit = Pick<MakeupCredit, 'status' | 'expires'>;

type ProfileAbsence = ProfileClass & { id: string; reported_at: string } & Optional<{
    reason: string;
    credit: ProfileCredit;
  }>;

export interface ProfileMoney {
  /** Below zero an amount owed, above it an overpayment. */
  balance: number;
  outstanding: number;
  overdue: number;
  paid_total: number;
  /** Paid for cancelled enrollments, and waiting for a decision on refund or credit. */
  held_total: number;
  invoices?: ProfileInvoice[] | null;
  ledger?: LedgerEntry[] | null;
}

export type ProfileInvoice = { id: string; name: string; amount: number; status: string } & Optional<{
  group_name: string;
  description: string;
  due: string;
  paid: number;
  overdue: boolean;
  /** An earlier payment that was counted toward it in a transfer. */
  carried_amount: number;
  /** The unpaid part that was cancelled. */
  credited_amount: number;
}>;

/** One movement of money: charges are negative, payments and corrections positive. */
export type LedgerEntry = { id: string; kind: string; amount: number; created_at: string } & Optional<{
  invoice_name: string;
  actor_name: string;
  reference: string;
}>;

export type ProfileAttendance = Optional<{
  /** Whole percent. */
  rate: number;
  marked: number;
  attended: number;
  /** Over the last ten marked classes. */
  recent_rate: number;
  counts: Partial<Record<AttendanceStatus, number>>;
  recent: (ProfileClass & { occurrence_id: string; note?: string | null })[];
}>;

export type ProfileDocument = { id: string; name: string; version: number } & Optional<{
  required: boolean;
  current_accepted: boolean;
  accepted_at: string;
  accepted_by: { version: number; name: string }[];
}>;

import type {
  AbsenceReport,
  Appointments,
  AttendanceMark,
  BootstrapData,
  Closure,
  LearningSession,
  Pass,
  PassProduct,
  SeatOffer,
  StaffAvailability,
  StaffingRequest,
} from '../src/core/records';
import type { SessionUser } from '../src/core/session/user';

export interface Account extends SessionUser {
  /** Asked for a second factor at every sign-in. */
  mfa?: boolean;
  /** The participants that a parent looks after. */
  participant_ids: string[];
}

export interface Notice {
  id: string;
  user_id: string;
  title: string;
  body: string;
  category: string;
  path: string | null;
  created_at: string;
  read: boolean;
}

/**
 * Everything one browser sees: its own copy of the sample organization, which it may change as it likes. Each area adds
 * what it needs to remember here.
 */
export interface World {
  /** All records of the organization, before any role's view of them. */
  data: Required<Omit<BootstrapData, 'acceptances' | 'appointments' | 'absences' | 'attendance' | 'availability'>> & {
    attendance: AttendanceMark[];
    absences: AbsenceReport[];
    availability: StaffAvailability[];
    appointments: Appointments;
  };
  /** Accepted document versions, by user id. */
  acceptances: Record<string, { document_id: string; document_version: number }[]>;
  accounts: Account[];
  /** Session tokens (the cookie of a browser, the bearer token of a phone) and whose they are. */
  sessions: Record<string, string>;
  modules: { enabled: string[]; version: number };
  notices: Notice[];
  closures: Closure[];
  learningSessions: LearningSession[];
  passes: Pass[];
  passProducts: PassProduct[];
  seatOffers: SeatOffer[];
  staffing: StaffingRequest[];
  /** Approved settlements as `YYYY-MM:staff id`. */
  payrollApproved: string[];
  /** What areas prepare and later apply, and results kept under request keys. */
  prepared: Record<string, unknown>;
  results: Record<string, unknown>;
}

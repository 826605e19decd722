import type {
  Appointments,
  BootstrapData,
  Closure,
  DocumentAcceptance,
  Invoice,
  LearningSession,
  Pass,
  PassProduct,
  SeatOffer,
  ServerRecord,
  StaffingRequest,
} from '../src/core/records';
import type { SessionUser, UserRole } from '../src/core/session';

export interface Account extends SessionUser {
  /** Asked for a second factor at every sign-in. */
  mfa?: boolean;
  /** The participants that a parent looks after. */
  participant_ids: string[];
  /** Set once the person has chosen an own password; until then the sample accounts' common one holds. */
  password?: string;
  recovery_codes?: string[];
  aliases: { alias: string; active: boolean; version: number }[];
  failed_attempts: number;
  locked_until: string | null;
}

export interface Session {
  id: string;
  user_id: string;
  /** The organization that the person works in. */
  tenant_id: string;
  csrf: string;
  agent: string;
  created_at: string;
}

interface SecurityEvent {
  user_id: string;
  action: string;
  created_at: string;
  by_you: boolean;
}

interface Invitation {
  token: string;
  email: string;
  role: UserRole;
  participant_id?: string;
  expires: string;
}

/** A message in somebody's inbox; made with `notify`. */
export interface Notice {
  id: string;
  user_id: string;
  title: string;
  body: string;
  category: string;
  /** The place in the panel that it leads to; null once that is gone. */
  path: string | null;
  urgent: boolean;
  created_at: string;
  read_at: string | null;
}

/** Trouble that a test has arranged for coming calls. */
export interface Trouble {
  /** The path below /api/v1 without its query; a final * stands for anything. */
  path: string;
  method?: string;
  /** Without a status the call is answered as usual, only late. */
  status?: number;
  code?: string;
  message?: string;
  fields?: unknown;
  headers?: Record<string, string>;
  /** Milliseconds. */
  delay?: number;
  /** How many calls it meets; 1 unless given. */
  times: number;
}

/** A charge with what only the server knows of it. */
export interface StoredInvoice extends Invoice {
  enrollment_id?: string | null;
  /** The pass or the booking of an appointment that it pays for. */
  pays_for?: string;
  updated_at?: string;
  /** Payments, corrections and refunds, by the reference that their sender gave them. */
  entries?: {
    reference: string;
    kind: 'settle' | 'correct' | 'refund-record';
    amount: number;
    method: string;
    reason: string | null;
    created_at: string;
  }[];
}

export interface Preferences {
  email: boolean;
  push: boolean;
  sms: boolean;
  matrix: Record<string, Record<string, boolean>>;
  quiet_start: number;
  quiet_end: number;
  urgent_bypass: boolean;
  language: 'pl' | 'en';
  language_set: boolean;
  version: number;
}

interface PlatformNotice extends ServerRecord {
  title: string;
  body: string;
  severity: 'info' | 'warning' | 'critical';
  visible_to: string;
}

export interface StoredAnnouncement extends ServerRecord {
  title: string;
  body: string;
  pinned: boolean;
  urgent: boolean;
  published_at: string;
  expires_at: string | null;
  author_id: string;
  /** Null for everybody in the organization. */
  group_ids: string[] | null;
  read_by: string[];
}

type Lists = Required<Omit<BootstrapData, 'acceptances' | 'appointments' | 'invoices'>>;

/**
 * Everything one browser sees: its own copy of the sample organization, which it may change as it likes. Each area adds
 * what it needs to remember here, and its first content in `seed/`.
 */
export interface World {
  organization: { id: string; name: string; slug: string };
  /** All records of the organization, before any role's view of them. */
  data: Lists & { invoices: StoredInvoice[]; appointments: Appointments };
  /** Accepted document versions, by user id. */
  acceptances: Record<string, DocumentAcceptance[]>;
  accounts: Account[];
  /** By token: the cookie of a browser or the bearer token of a phone. */
  sessions: Record<string, Session>;
  securityEvents: SecurityEvent[];
  /** Links for a new password, by token. */
  resets: Record<string, { user_id: string; until: number }>;
  invitations: Invitation[];
  /** E-mails that the platform would have sent. */
  mail: { to: string; subject: string; link: string }[];
  troubles: Trouble[];
  modules: { enabled: string[]; version: number };
  notices: Notice[];
  /** By user id; who never changed them has the usual ones. */
  preferences: Record<string, Preferences>;
  /** Phones registered for push, by device token. */
  devices: Record<string, { user_id: string; tenant_id: string; platform: string }>;
  announcements: StoredAnnouncement[];
  /** By user id. */
  unreadMessages: Record<string, number>;
  /** What the platform's operator tells everybody at the top of the panel. */
  platformNotices: PlatformNotice[];
  eventBookings: { id: string; event_id: string; participant_id: string; invoice_id: string | null }[];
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

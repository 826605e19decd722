import type { Figure } from '../../../core/numbers';
import type { PhotoKey } from '../../../core/records';
import type { KpiFigure } from '../trends/trend-words';

/** What the dashboard shows, from the server or computed here. Amounts in grosze; `path` opens a place of the panel. */
export interface DashboardData {
  /** Only the figures of this moment, without their history. */
  degraded?: boolean;
  access?: { revenue?: boolean } | null;
  kpis: {
    active_participants?: KpiFigure | null;
    /** Null for those who may not see it. */
    revenue?: (KpiFigure & AllTime) | null;
    classes_today?: KpiFigure | null;
    attendance_rate?: (KpiFigure & AllTime) | null;
  };
  /** Oldest first. */
  weeks?: DashboardWeek[] | null;
  months?: DashboardMonth[] | null;
  /** Null for those who may not see payments. The counts are whole, the rows may be fewer. */
  overdue: { count?: number; amount?: number; rows: OverdueRow[] } | null;
  staffing: { count?: number; rows: StaffingRow[] };
  waitlist: { total?: number; rows: WaitlistRow[] };
  branches: { total?: number; rows: BranchRow[] };
  agenda: { total?: number; rows: AgendaRow[] };
}

interface AllTime {
  /** Over all time, not the present month or weeks. */
  alltime?: boolean;
}

export interface DashboardWeek {
  start: string;
  /** Not over yet. */
  partial: boolean;
  active_participants: Figure;
  classes_held: Figure;
  attendance_rate: Figure;
}

interface DashboardMonth {
  start: string;
  partial: boolean;
  revenue: Figure;
}

export interface OverdueRow {
  invoice_id: string;
  number: string;
  participant_id: string;
  participant_name: string | null;
  group_name: string | null;
  amount: number;
  days_overdue: number;
  path?: string;
}

/** How a class is written in the lists of the dashboard. */
export interface ClassFacts {
  occurrence_id: string;
  name: string;
  start: string;
  group_name: string | null;
  room_name: string | null;
  branch_name: string | null;
  instructor_name: string | null;
  path?: string;
}

export type StaffingReason = 'missing' | 'inactive' | 'leave' | 'substitution_requested';

export interface StaffingRow extends ClassFacts {
  reason: StaffingReason;
}

export interface WaitlistRow {
  group_id: string;
  group_name: string;
  waiting: number;
  free: number;
  path?: string;
}

export interface BranchRow {
  branch_id: string;
  name: string;
  address: string;
  city: string;
  photo: PhotoKey | null;
  active_participants: number | null;
  path?: string;
}

export type AgendaState =
  'marked' | 'partial' | 'to_mark' | 'in_progress' | 'upcoming' | 'cancelled' | 'no_participants';

export interface AgendaRow extends ClassFacts {
  end: string;
  enrolled: number;
  attended: number;
  state: AgendaState;
}

/** The figures that the panel's frame loads beside the shared data. Empty until they have come. */
export interface DashboardStats {
  active_participants?: Figure;
  /** Booked payments over all time, in grosze. */
  revenue?: Figure;
  /** Classes of today. */
  today?: Figure;
  /** Attendance over all time, in percent. */
  attendance?: Figure;
  health?: OperationalHealth | null;
}

/** How well the work of the organization is in hand, with texts by the server. */
export interface OperationalHealth {
  /** 0 to 100. */
  score: number;
  label: string;
  signals?: HealthSignal[] | null;
}

export interface HealthSignal {
  key: string;
  level: 'high' | 'medium' | 'low';
  title: string;
  text: string;
  path?: string;
}

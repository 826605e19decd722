import type { Figure } from '../../../core/numbers';
import type { KpiFigure } from '../trends/trend-words';

export type ReportPeriodKey = 'month' | 'last_month' | '90d' | 'season' | 'year';
export type AgingBucket = 'not_due' | 'd1_30' | 'd31_60' | 'd61_90' | 'd90_plus';
export type ReportDimension = 'groups' | 'branches' | 'programs' | 'categories' | 'instructors' | 'rooms';

/** Parts that the person may not see are absent or null. */
type Optional<Parts> = { [Name in keyof Parts]?: Parts[Name] | null };
type Figures<Name extends string> = Partial<Record<Name, Figure>>;

/** All figures of a period. Amounts are grosze, percents 0 to 100; a `path` is followed only inside the panel. */
export interface AnalyticsReport extends Optional<ReportParts> {
  access: ReportAccess;
  period?: ReportPeriod | null;
  generated_at?: string | null;
  /** The organization has nothing to report yet. */
  empty?: boolean;
}

interface ReportParts {
  /** Those that the person may filter by. */
  branches: { id: string; name: string }[];
  kpis: ReportKpis;
  completeness: Completeness;
  revenue_split: RevenueSplit;
  receivables_aging: ReceivablesAging;
  retention: Retention;
  costs: Costs;
  revenue_by_month: RevenueMonth[];
  attendance_by_week: AttendanceWeek[];
  by_group: BreakdownRow[];
  by_branch: BreakdownRow[];
  by_program: BreakdownRow[];
  by_category: BreakdownRow[];
  by_instructor: BreakdownRow[];
  by_room: BreakdownRow[];
}

export interface ReportAccess {
  revenue?: boolean;
  receivables?: boolean;
  schedule?: boolean;
  costs?: boolean;
  participants?: boolean;
  /** Only the branches and groups assigned to the person. */
  scoped?: boolean;
}

export interface ReportPeriod {
  key: ReportPeriodKey;
  /** The season's name. */
  label?: string | null;
  from: string;
  /** Exclusive, unless `to_date`. */
  to: string;
  to_date?: boolean;
  compare_from: string;
  /** Exclusive. */
  compare_to: string;
}

export type ReportKpis = Optional<{
  revenue: KpiFigure;
  attendance_rate: KpiFigure & Figures<'attended' | 'marked'>;
  classes_held: KpiFigure & Figures<'hours'>;
  occupancy: KpiFigure & Figures<'free' | 'enrolled' | 'capacity'>;
  new_enrollments: KpiFigure;
  new_participants: KpiFigure;
  cancellations: KpiFigure;
  active_participants: KpiFigure;
  outstanding: KpiFigure & Figures<'overdue_count' | 'overdue_amount'>;
  /** `groups`: those with a queue. */
  waitlist: KpiFigure & Figures<'groups'>;
}>;

export interface Completeness
  extends Figures<'unmarked_classes' | 'unknown_cancellations' | 'unattributed_receivables'> {
  /** Which figures are approximate. */
  flags?: Optional<Record<'attendance' | 'revenue_split' | 'retention' | 'costs', boolean>> | null;
  unmarked_path?: string | null;
}

export interface RevenueSplit {
  /** Payments that belong to no group. */
  unattributed: number;
  /** They are left out of the revenue shown, as for one branch. */
  excluded_from_total: boolean;
  total: number;
}

export interface ReceivablesAging extends Optional<Record<AgingBucket, { count: number; amount: number }>> {
  outstanding: number;
  overdue_amount: number;
  path?: string | null;
}

/** `base`: the participants who were active when the period began. */
export interface Retention extends Figures<'rate' | 'previous_rate' | 'base' | 'retained' | 'churned' | 'unknown_end'> {
  approximate?: boolean;
}

export type Costs = Figures<
  'total' | 'instructors' | 'rooms' | 'margin' | 'missing_instructor_rates' | 'missing_room_rates'
>;

/** A month or a week; a series begins with the oldest. */
interface ChartItem {
  start: string;
  /** Still running. */
  partial?: boolean;
  in_period?: boolean;
}

/** `amount`: payments less refunds; `previous_year`: those of the same month a year earlier. */
export interface RevenueMonth extends ChartItem, Figures<'amount' | 'previous_year'> {
  month: string;
}

/** Without a `rate` when nothing was marked; `unmarked`: classes without marks. */
export interface AttendanceWeek extends ChartItem, Figures<'rate' | 'marked' | 'attended' | 'classes' | 'unmarked'> {
  week_start: string;
}

export type BreakdownFigure =
  | 'enrolled'
  | 'capacity'
  | 'occupancy'
  | 'waitlist'
  | 'classes'
  | 'attendance_rate'
  | 'hours'
  | 'unmarked'
  | 'groups'
  | 'participants'
  | 'revenue'
  | 'revenue_prev'
  | 'cost';

export interface BreakdownRow extends Figures<BreakdownFigure> {
  id: string | null;
  /** Null for the things that have none, such as classes without a room. */
  name: string | null;
  path?: string | null;
  /** No hourly rate is on record. */
  rate_missing?: boolean;
  branch_name?: string | null;
  instructor_name?: string | null;
}

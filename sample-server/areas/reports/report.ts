/*
 * Builds the analytics report from a scope and a period. Each area that the person may see gives a
 * section with its own tiles, tables and caveats, and the others are not computed at all.
 * `reportOf` then joins the sections, and reckons costs last because they are read from the joined
 * breakdown and revenue. Where the archive does not reach back far enough, the earlier window is
 * null and the figures go without a comparison.
 */
import type {
  AnalyticsReport,
  BreakdownRow,
  ReportKpis,
  ReportPeriod,
} from '../../../src/panel/insight/reports/report';
import { addDays, iso, warsawDay } from '../../clock';
import { sumOf } from '../../lists';
import type { World } from '../../world';
import { compared, revenueOf } from '../archive/figures';
import { archiveOf } from '../archive/state';
import { breakdownOf } from './breakdown';
import { agingOf, classMeasure, flowsOf, seatsOf } from './measures';
import { midnight, type Window } from './periods';
import { countedInvoices, type Scope } from './scope';
import { attendanceByWeek, revenueByMonth } from './series';

/** Some of the figures: what they add to the report, to its tiles and to its caveats. */
type Section = Partial<Omit<AnalyticsReport, 'kpis'>> & { kpis: ReportKpis };

/** The sample's past ends somewhere, and a time that it holds only in part is nothing to compare with. */
function earlierWindow(world: World, { compare_from: from, compare_to: to }: ReportPeriod): Window | null {
  const [oldest] = archiveOf(world)
    .classes.map(({ start }) => start)
    .sort();
  // Allows a week without classes at the beginning. For a window from 1 September, an oldest class
  // on 8 September still permits the comparison, and one on 10 September does not. With no classes
  // at all the window is kept.
  return oldest && midnight(addDays(warsawDay(oldest), -7)) > from ? null : { from, to };
}

function revenueSection(scope: Scope, period: Window, earlier: Window | null): Section {
  const invoices = countedInvoices(scope);
  const total = revenueOf(invoices, period.from, period.to);
  // In a narrowed scope `unattributed` stands beside the total; otherwise the total already
  // contains it, and adding the two would count that money twice.
  return {
    kpis: { revenue: compared(total, earlier && revenueOf(invoices, earlier.from, earlier.to)) },
    revenue_by_month: revenueByMonth(invoices, period),
    revenue_split: {
      total,
      unattributed: revenueOf(scope.unattributed, period.from, period.to),
      excluded_from_total: scope.isNarrowed,
    },
  };
}

function receivablesSection(scope: Scope): Section {
  const { aging, overdueCount } = agingOf(countedInvoices(scope));
  const { outstanding: value, overdue_amount } = aging;
  // The unattributed debts are named just for a narrowed scope, since elsewhere `outstanding`
  // includes them.
  return {
    kpis: { outstanding: { value, overdue_count: overdueCount, overdue_amount } },
    receivables_aging: aging,
    completeness: { unattributed_receivables: scope.isNarrowed ? agingOf(scope.unattributed).aging.outstanding : 0 },
  };
}

function scheduleSection(scope: Scope, period: Window, earlier: Window | null): Section {
  // One measure serves the tiles, the breakdown and the weeks, so the marks are counted once and
  // the figures share one present moment.
  const measure = classMeasure(scope.world);
  const { held, hours, rate, marked, attended, unmarked } = measure(scope.classes, period);
  const before = earlier && measure(scope.classes, earlier);
  const { occupancy, enrolled, capacity, waitlist, queues } = seatsOf(scope);
  const breakdown = breakdownOf(scope, measure, period, earlier);
  // Floored for each group: 12 people in 10 places do not use up the 3 free places of another
  // group, so `free` may be more than `capacity` less `enrolled`.
  const free = sumOf(breakdown.by_group, (row) => Math.max(0, (row.capacity ?? 0) - (row.enrolled ?? 0)));
  // Takes the last unmarked class that is the same object as one in the current occurrences. If
  // there is none, the report has no link to the marks.
  const open = unmarked.findLast((one) => scope.world.data.occurrences.includes(one));
  return {
    ...breakdown,
    kpis: {
      attendance_rate: { ...compared(rate, before?.rate ?? null), attended, marked },
      classes_held: { ...compared(held.length, before?.held.length ?? null), hours },
      occupancy: { value: occupancy, enrolled, capacity, free },
      waitlist: { value: waitlist, groups: queues },
    },
    attendance_by_week: attendanceByWeek(scope.classes, measure, period),
    completeness: {
      unmarked_classes: unmarked.length,
      unmarked_path: open && `/panel/obecnosci?occurrence=${open.id}`,
    },
  };
}

function participantsSection({ enrollments }: Scope, period: Window, earlier: Window | null): Section {
  const flows = flowsOf(enrollments, period);
  const before = earlier && flowsOf(enrollments, earlier);
  // Without an earlier window the previous value is null, not 0, so that it cannot pass for a real
  // count.
  const change = (name: keyof typeof flows) => compared(flows[name], before?.[name] ?? null);
  const { base, retained, retention: rate } = flows;
  return {
    kpis: {
      new_enrollments: change('begun'),
      new_participants: change('newcomers'),
      cancellations: change('cancelled'),
      active_participants: change('active'),
    },
    // Every place that was held here has the date of its end, so the retention is never approximate.
    retention: { rate, previous_rate: before?.retention, base, retained, churned: base - retained },
  };
}

function costsOf({ by_instructor, by_room, revenue_split }: Omit<Section, 'kpis'>) {
  const cost = (rows: BreakdownRow[] | null | undefined) => sumOf(rows ?? [], ({ cost }) => cost ?? 0);
  const missing = (rows: BreakdownRow[] | null | undefined) => (rows ?? []).filter((row) => row.rate_missing).length;
  // Rows without a cost add 0, which makes the total too low when rates are missing; the counts of
  // missing rates tell of it.
  const total = cost(by_instructor) + cost(by_room);
  return {
    total,
    instructors: cost(by_instructor),
    rooms: cost(by_room),
    margin: revenue_split && revenue_split.total - total,
    missing_instructor_rates: missing(by_instructor),
    missing_room_rates: missing(by_room),
  };
}

/** Holds nothing that the person may not see. */
export function reportOf(scope: Scope, period: ReportPeriod): AnalyticsReport {
  const { world, access, branches } = scope;
  const earlier = earlierWindow(world, period);
  // A denied right leaves `false` in the list before its section function is called, and the
  // filter removes it.
  const sections = [
    access.revenue && revenueSection(scope, period, earlier),
    access.receivables && receivablesSection(scope),
    access.schedule && scheduleSection(scope, period, earlier),
    access.participants && participantsSection(scope, period, earlier),
  ].filter((section) => !!section);
  const parts: Section = Object.assign({}, ...sections);
  // Receivables and schedule both write `completeness`, and a plain join of the sections keeps
  // just the later one, so the caveats are joined on their own.
  const caveats: Section['completeness'] = Object.assign({}, ...sections.map(({ completeness }) => completeness));
  const costs = access.costs ? costsOf(parts) : null;
  const flags = {
    attendance: !!caveats?.unmarked_classes,
    revenue_split: !!parts.revenue_split?.unattributed,
    costs: !!(costs?.missing_instructor_rates || costs?.missing_room_rates),
  };
  // The spread must stay first: the joined `kpis` and `completeness` below replace those that the
  // last section left in `parts`.
  return {
    ...parts,
    access,
    period,
    branches,
    generated_at: iso(Date.now()),
    empty: world.data.groups.length + world.data.invoices.length === 0,
    kpis: Object.assign({}, ...sections.map(({ kpis }) => kpis)),
    completeness: { ...caveats, flags },
    costs,
  };
}

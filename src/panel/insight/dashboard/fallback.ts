/*
 * Builds a whole `DashboardData` from the shared data and the figures the frame has loaded,
 * without asking the server. `dashboardFallback` first settles what the user may see, then takes
 * the key figures from the stats and has one helper build each list. The helpers look records up
 * through `dataIndex`, and those that depend on time get the same `now`, so the lists agree on
 * what today is. Where rows are cut, counts and totals are taken from the full list.
 */
import { withQuery } from '../../../core/api';
import {
  type AttendanceStatus,
  type BootstrapData,
  type ClassOccurrence,
  classMembers,
  compareByStart,
  countActive,
  dataIndex,
  isOverdue,
  leaveCheck,
  openAmount,
} from '../../../core/records';
import { canRead, type SessionUser } from '../../../core/session';
import { daysBetween, warsawDayKey } from '../../../core/time';
import { classesOfDays } from './classes';
import type { AgendaState, ClassFacts, DashboardData, DashboardStats, StaffingReason } from './dashboard-data';

/** What of the dashboard the panel can work out by itself while the server's own figures are out of reach. */
export function dashboardFallback(
  data: BootstrapData,
  stats: DashboardStats,
  user: SessionUser,
  now = Date.now(),
): DashboardData {
  const seesPayments = canRead(user, 'finance');
  // The reception can still get the overdue list; only the revenue figure is withheld from it.
  const seesRevenue = seesPayments && user.role !== 'reception';
  return {
    degraded: true,
    access: { revenue: seesRevenue },
    kpis: {
      active_participants: { value: stats.active_participants ?? null },
      revenue: seesRevenue ? { value: stats.revenue ?? null, alltime: true } : null,
      classes_today: { value: stats.today ?? null },
      attendance_rate: { value: stats.attendance ?? null, alltime: true },
    },
    overdue: seesPayments ? overduePayments(data, now) : null,
    staffing: staffingGaps(data, now),
    waitlist: waitlists(data),
    branches: branches(data),
    agenda: agenda(data, now),
  };
}

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/**
 * Names a debtor's group after the first active enrollment whose group is known. The rows are
 * sorted before they are cut, so the five that remain are the oldest debts, with the larger first
 * among equals.
 */
function overduePayments(data: BootstrapData, now: number) {
  const { participants, groups } = dataIndex(data);
  const today = warsawDayKey(now);
  const groupNames = new Map<string, string>();
  for (const { participant_id, group_id, status } of data.enrollments ?? []) {
    const name = status === 'active' && !groupNames.has(participant_id) && groups.get(group_id)?.name;
    if (name) groupNames.set(participant_id, name);
  }
  const rows = (data.invoices ?? [])
    .filter((invoice) => isOverdue(invoice, today))
    .map((invoice) => ({
      invoice_id: invoice.id,
      number: invoice.name,
      participant_id: invoice.participant_id,
      participant_name: participants.get(invoice.participant_id)?.name ?? null,
      group_name: groupNames.get(invoice.participant_id) ?? null,
      amount: openAmount(invoice),
      days_overdue: Math.max(1, daysBetween(invoice.due ?? today, today)),
      path: '/panel/platnosci',
    }))
    .sort((a, b) => b.days_overdue - a.days_overdue || b.amount - a.amount);
  // Count and amount cover all overdue invoices, not just the five rows handed on.
  return { count: rows.length, amount: sum(rows.map(({ amount }) => amount)), rows: rows.slice(0, 5) };
}

const gapWindow = 14 * 86_400_000;

/** Every class of the next 14 days that lacks somebody to lead it. */
export function staffingGaps(data: BootstrapData, now: number) {
  const isLeaderAway = leaveCheck(data);
  const reasonOf = (occurrence: ClassOccurrence): StaffingReason | null => {
    if (!occurrence.instructor_id) return 'missing';
    return isLeaderAway(occurrence) ? 'leave' : null;
  };
  const rows = (data.occurrences ?? [])
    .flatMap((occurrence) => {
      const wait = Date.parse(occurrence.start) - now;
      // The window leaves out `now` itself and takes in the last millisecond of the 14 days. A
      // start that cannot be parsed gives NaN, fails the comparisons and drops the class.
      const reason = occurrence.status === 'scheduled' && wait > 0 && wait <= gapWindow && reasonOf(occurrence);
      // `start` is lifted beside the occurrence so that `compareByStart` can sort these wrappers.
      return reason ? [{ occurrence, start: occurrence.start, reason }] : [];
    })
    .sort(compareByStart);
  return {
    count: rows.length,
    rows: rows.map(({ occurrence, reason }) => ({
      ...classFacts(data, occurrence),
      reason,
      path: withQuery('/panel/obsada', { occurrence: occurrence.id }),
    })),
  };
}

/**
 * The branch is reached through the room. What cannot be found becomes null, so one broken
 * reference does not cost the whole row.
 */
function classFacts(data: BootstrapData, occurrence: ClassOccurrence): ClassFacts {
  const { groups, rooms, branches, staffByUser } = dataIndex(data);
  const { id, name, start, group_id, room_id, instructor_id } = occurrence;
  const room = rooms.get(room_id ?? '');
  return {
    occurrence_id: id,
    name,
    start,
    group_name: groups.get(group_id)?.name ?? null,
    room_name: room?.name ?? null,
    branch_name: branches.get(room?.branch_id ?? '')?.name ?? null,
    instructor_name: staffByUser.get(instructor_id ?? '')?.name ?? null,
  };
}

function waitlists(data: BootstrapData) {
  const { groups } = dataIndex(data);
  const taken = countActive(data.enrollments, 'group_id');
  const waiting = new Map<string, number>();
  for (const { group_id } of data.waitlist ?? []) waiting.set(group_id, (waiting.get(group_id) ?? 0) + 1);
  const rows = [...waiting]
    .flatMap(([id, waiting]) => {
      const group = groups.get(id);
      if (!group) return [];
      // A group with more active places than capacity must not show a negative number: capacity 1
      // with 2 taken gives 0.
      const free = Math.max(0, group.capacity - (taken.get(id) ?? 0));
      return [{ group_id: id, group_name: group.name, waiting, free, path: '/panel/grupy' }];
    })
    .sort((a, b) => b.waiting - a.waiting);
  return { total: sum(rows.map(({ waiting }) => waiting)), rows: rows.slice(0, 5) };
}

function branches(data: BootstrapData) {
  const { groups, rooms } = dataIndex(data);
  // Sets of participants, so that somebody in two groups of one branch is counted once.
  const people = new Map<string, Set<string>>();
  for (const { participant_id, group_id, status } of data.enrollments ?? []) {
    // The way from a place to its branch goes by the group and its room; if a step is missing, the
    // place counts for no branch.
    const branch = status === 'active' && rooms.get(groups.get(group_id)?.room_id ?? '')?.branch_id;
    if (!branch) continue;
    const known = people.get(branch);
    if (known) known.add(participant_id);
    else people.set(branch, new Set([participant_id]));
  }
  const rows = (data.branches ?? [])
    .map(({ id, name, address, city }) => ({
      branch_id: id,
      name,
      address,
      city,
      photo: null,
      active_participants: people.get(id)?.size ?? 0,
      path: '/panel/placowki',
    }))
    .sort((a, b) => b.active_participants - a.active_participants);
  return { total: rows.length, rows: rows.slice(0, 6) };
}

/**
 * `absent` and `excused` are marks as well, but do not count as people who attended.
 */
const attending: readonly AttendanceStatus[] = ['present', 'late', 'makeup'];

function agenda(data: BootstrapData, now: number) {
  const { attendance } = dataIndex(data);
  const today = warsawDayKey(now);
  const classes = classesOfDays(data, today, today);
  // Cut to 30 before the mapping, so facts and marks are worked out only for the rows shown, while
  // the total still counts the whole day.
  const rows = classes.slice(0, 30).map((occurrence) => {
    const marks = [...(attendance.get(occurrence.id)?.values() ?? [])];
    const enrolled = classMembers(data, occurrence).length;
    return {
      ...classFacts(data, occurrence),
      end: occurrence.end,
      enrolled,
      attended: marks.filter(({ status }) => attending.includes(status)).length,
      state: agendaState(occurrence, now, enrolled, marks.length),
      path: withQuery('/panel/obecnosci', { occurrence: occurrence.id }),
    };
  });
  return { total: classes.length, rows };
}

/**
 * The order of the checks decides. Cancelled goes before any look at the clock, and only a class
 * that is over is judged by its marks: with 3 enrolled, 2 marks give `partial`, 3 give `marked`
 * and none gives `to_mark`.
 */
function agendaState(
  { status, start, end }: ClassOccurrence,
  now: number,
  enrolled: number,
  marked: number,
): AgendaState {
  if (status === 'cancelled') return 'cancelled';
  if (Date.parse(start) > now) return 'upcoming';
  if (Date.parse(end) > now) return 'in_progress';
  // Marks without anybody enrolled still end as `marked`, since 1 < 0 is false.
  if (marked) return marked < enrolled ? 'partial' : 'marked';
  return enrolled ? 'to_mark' : 'no_participants';
}

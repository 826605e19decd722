/*
 * Works out the figures of the staff dashboard from classes, enrollments, attendance and invoices.
 * Each call builds one Figures object, which fixes the time and narrows the rows to what the
 * caller may reach; the functions below it turn that into lists and totals. The short route gives
 * a few numbers and a health score, the trends route gives series, comparisons and the top rows of
 * each list. Money is passed on only as far as moneyRights allows. Times are compared as ISO
 * strings, so they must share one format.
 */
import type { Hono } from 'hono';
import type { ClassOccurrence, StaffingRequest } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import { addDays, days, iso, monthStart, warsawDay, warsawInstant, weekday } from '../../clock';
import { allow, type Call, type Env } from '../../http';
import { sumOf } from '../../lists';
import { expected, members, wasHeld } from '../../people';
import type { StoredInvoice, World } from '../../world';
import { compared, countsAsThere, moneyRights, percent, revenueOf, talliesByClass } from '../archive/figures';
import { allClasses, allInvoices } from '../archive/state';
import { daysBetween } from '../calendar/rules';
import { staffingRequestsOf } from '../staffing/state';

/** What the figures share, as far as the caller works with it. */
class Figures {
  /**
   * The whole organization, whereas data holds just the rows within the caller's reach. Use data
   * for anything listed by name.
   */
  readonly world: World;
  readonly data: World['data'];
  /**
   * Read once, so that all figures of one answer refer to the same moment.
   */
  readonly now = Date.now();
  readonly today = warsawDay();
  private readonly everyClass: ClassOccurrence[];
  private readonly everyInvoice: StoredInvoice[];
  private readonly tallies: ReturnType<typeof talliesByClass>;
  private readonly byId: Map<string, { name: string; branch_id?: string }>;
  private readonly instructors: Map<string | null | undefined, string>;

  constructor(call: Call) {
    const { world, reach } = call.var;
    const { rooms, branches, groups, participants, staff } = reach.data;
    this.world = world;
    this.data = reach.data;
    // Comes from the archive area rather than from data, as the figures reach back over months.
    this.everyClass = allClasses(world).filter(reach.has);
    this.everyInvoice = allInvoices(world).filter(reach.has);
    this.tallies = talliesByClass(world);
    this.byId = new Map([...rooms, ...branches, ...groups, ...participants].map((row) => [row.id, row]));
    // An owner may lead classes without a staff record.
    this.instructors = new Map(world.accounts.map(({ id, name }) => [id, name]));
    // Runs after the accounts are in the map, so the name in the staff record replaces the account
    // name of the same person.
    for (const { user_id, name } of staff) if (user_id) this.instructors.set(user_id, name);
  }

  name(id: string | null | undefined): string | null {
    return (id && this.byId.get(id)?.name) || null;
  }

  /** How a class is written in the lists of the dashboard. */
  classRow({ id, name, start, end, group_id, room_id, instructor_id }: ClassOccurrence) {
    return {
      occurrence_id: id,
      name,
      start,
      end,
      group_name: this.name(group_id),
      room_name: this.name(room_id),
      branch_name: this.name(room_id && this.byId.get(room_id)?.branch_id),
      instructor_name: this.instructors.get(instructor_id) ?? null,
    };
  }

  /**
   * Counts people, not enrollments: someone in three groups at that moment counts once.
   */
  activeParticipants(at = iso(this.now)): number {
    const active = this.data.enrollments.filter((enrollment) => wasHeld(enrollment, at));
    return new Set(active.map(({ participant_id }) => participant_id)).size;
  }

  /**
   * The start is included and the end is not, so a class on the border of two weeks falls into one
   * of them. Cancelled classes are left out.
   */
  classes(from: string, to: string): ClassOccurrence[] {
    return this.everyClass.filter(({ start, status }) => start >= from && start < to && status !== 'cancelled');
  }

  /**
   * Goes from midnight to midnight in Warsaw by date, not by adding 24 hours, because a day on
   * which the clocks change has 23 or 25.
   */
  classesOn(day: string): number {
    return this.classes(warsawInstant(day, '00:00'), warsawInstant(addDays(day, 1), '00:00')).length;
  }

  /** The share of marks of a time that say the person was there, in percent. */
  attendanceRate(from: string, to: string): number | null {
    // Classes without a tally drop out here instead of counting as empty.
    const tallies = this.classes(from, to).flatMap(({ id }) => this.tallies.get(id) ?? []);
    // Marks are summed before dividing, so large classes weigh more: 1 of 1 and 5 of 9 give 6 of
    // 10, which is 60 percent, not the mean of the two rates.
    const marked = sumOf(tallies, ({ marked }) => marked);
    return percent(
      sumOf(tallies, ({ there }) => there),
      marked,
    );
  }

  /** Money received less money returned. */
  revenue(from: string, to: string): number {
    return revenueOf(this.everyInvoice, from, to);
  }
}

function overdue(figures: Figures) {
  const { data, today } = figures;
  // An invoice due today is not late yet, and one without a due date never is. Partly paid ones
  // stay in with what remains: 10,000 less 4,000 paid shows 6,000.
  const rows = data.invoices
    .filter(({ status, due }) => status !== 'cancelled' && status !== 'paid' && due && due < today)
    .map((invoice) => ({
      invoice_id: invoice.id,
      number: invoice.name,
      participant_id: invoice.participant_id,
      participant_name: figures.name(invoice.participant_id),
      group_name: figures.name(data.enrollments.find(({ id }) => id === invoice.enrollment_id)?.group_id),
      amount: invoice.amount - (invoice.paid_amount ?? 0),
      days_overdue: daysBetween(String(invoice.due), today),
      path: '/panel/platnosci',
    }))
    .filter(({ amount }) => amount > 0)
    .sort((a, b) => b.days_overdue - a.days_overdue || b.amount - a.amount);
  // The count and the sum cover all late invoices; only the rows are cut to five.
  return { count: rows.length, amount: sumOf(rows, ({ amount }) => amount), rows: rows.slice(0, 5) };
}

function staffingGaps(figures: Figures) {
  const { world, now } = figures;
  const leaves = world.data.availability.filter(({ status }) => status === 'leave');
  // The first reason that fits wins: no instructor, then leave, then an open request for a
  // substitute. Null means the class is covered.
  const reasonFor = ({ id, instructor_id, start, end }: ClassOccurrence) => {
    if (!instructor_id) return 'missing';
    // Two spans overlap when each starts before the other ends. A leave that ends exactly when the
    // class starts does not count.
    if (leaves.some((leave) => leave.staff_id === instructor_id && leave.start < end && leave.end > start))
      return 'leave';
    const isAsked = ({ occurrence, status }: StaffingRequest) =>
      occurrence?.id === id && ['open', 'offered', 'accepted'].includes(status);
    return staffingRequestsOf(world).some(isAsked) ? 'substitution_requested' : null;
  };
  // Classes with no reason become an empty array, which flatMap removes, so filtering and mapping
  // take one pass.
  const rows = figures.classes(iso(now), iso(now + days(14))).flatMap((occurrence) => {
    const reason = reasonFor(occurrence);
    return reason
      ? {
          ...figures.classRow(occurrence),
          reason,
          path: `/panel/obsada?occurrence=${encodeURIComponent(occurrence.id)}`,
        }
      : [];
  });
  return { count: rows.length, rows: rows.slice(0, 5) };
}

function waitlists({ data }: Figures) {
  const rows = data.groups
    .map(({ id, name, capacity }) => {
      const own = data.enrollments.filter(({ group_id }) => group_id === id);
      // Stops at zero when a group holds more people than places: a capacity of 10 with 12 active
      // gives 0, not -2.
      const free = Math.max(0, capacity - own.filter(({ status }) => status === 'active').length);
      const waiting = own.filter(({ status }) => status === 'waitlist').length;
      return { group_id: id, group_name: name, waiting, free, path: '/panel/grupy' };
    })
    .filter(({ waiting }) => waiting > 0)
    .sort((a, b) => b.waiting - a.waiting);
  return { total: sumOf(rows, ({ waiting }) => waiting), rows: rows.slice(0, 5) };
}

function branches({ world, data }: Figures) {
  const rows = data.branches
    .map(({ id, name, address, city }) => {
      const rooms = data.rooms.filter(({ branch_id }) => branch_id === id).map((room) => room.id);
      // A group has no branch of its own here; it belongs to the branch of its room, and a group
      // without a room counts nowhere.
      const groups = data.groups.filter(({ room_id }) => room_id && rooms.includes(room_id));
      // The set counts a person once per branch, even in several of its groups.
      const people = new Set(groups.flatMap((group) => members(world, group.id)));
      const photo = groups[0]?.image ?? null;
      return { branch_id: id, name, address, city, photo, active_participants: people.size, path: '/panel/placowki' };
    })
    .sort((a, b) => b.active_participants - a.active_participants);
  return { total: data.branches.length, rows: rows.slice(0, 6) };
}

function agenda(figures: Figures) {
  const { world, data, today, now } = figures;
  const from = warsawInstant(today, '00:00');
  const to = warsawInstant(addDays(today, 1), '00:00');
  // Reads the occurrences directly rather than through classes, because cancelled classes must
  // stay on the day's list with their own state.
  const rows = data.occurrences
    .filter(({ start }) => start >= from && start < to)
    .sort((a, b) => a.start.localeCompare(b.start))
    .map((occurrence) => {
      const { id, start, end, status } = occurrence;
      const marks = data.attendance.filter(({ occurrence_id }) => occurrence_id === id);
      const enrolled = expected(world, occurrence).length;
      // The order of the tests matters: cancelled first, then the clock, and marks only once the
      // class has ended. With 8 expected, no marks give to_mark, 5 give partial and 8 give marked.
      // With neither marks nor people expected it is no_participants, so nobody is asked to fill
      // in an empty list.
      const state =
        status === 'cancelled'
          ? 'cancelled'
          : Date.parse(start) > now
            ? 'upcoming'
            : Date.parse(end) > now
              ? 'in_progress'
              : marks.length
                ? marks.length < enrolled
                  ? 'partial'
                  : 'marked'
                : enrolled
                  ? 'to_mark'
                  : 'no_participants';
      return {
        ...figures.classRow(occurrence),
        enrolled,
        attended: marks.filter((mark) => countsAsThere(mark.status)).length,
        state,
        path: `/panel/obecnosci?occurrence=${encodeURIComponent(id)}`,
      };
    });
  return { total: rows.length, rows: rows.slice(0, 30) };
}

function trends(call: Call) {
  const figures = new Figures(call);
  const { now, today } = figures;
  const sees = moneyRights(call);
  const ago = (count: number) => iso(now - days(count));
  const midnight = (day: string) => warsawInstant(day, '00:00');

  const monday = addDays(today, -weekday(today));
  const weeks = Array.from({ length: 12 }, (_, index) => {
    // Index 11 is the current week and index 0 the one 11 weeks earlier.
    const start = midnight(addDays(monday, (index - 11) * 7));
    // Takes the earlier of the next week's start and the present moment; sorting works because
    // both are ISO strings. Past weeks end at their own border, the current one ends now.
    const end = [midnight(addDays(monday, (index - 10) * 7)), iso(now)].sort()[0] as string;
    return {
      start,
      partial: index === 11,
      active_participants: figures.activeParticipants(end),
      classes_held: figures.classes(start, end).length,
      attendance_rate: figures.attendanceRate(start, end),
    };
  });
  const monthsAgo = (count: number) => midnight(monthStart(today, -count));
  // Runs from five months back to the current month. For the last entry monthsAgo(-1) is the start
  // of next month, which closes the range.
  const months = Array.from({ length: 6 }, (_, index) => ({
    start: monthsAgo(5 - index),
    partial: index === 5,
    revenue: figures.revenue(monthsAgo(5 - index), monthsAgo(4 - index)),
  }));
  // Adds the time passed in this month to the start of the last one. At noon on 10 February 9.5
  // days have passed, so the revenue is compared with that up to noon on 10 January, not with a
  // full month.
  const sameTimeLastMonth = iso(Date.parse(monthsAgo(1)) + now - Date.parse(monthsAgo(0)));

  // Null stands for a figure the caller may not see, which differs from a zero. The list of months
  // turns empty instead.
  return {
    access: { revenue: sees.revenue },
    kpis: {
      active_participants: compared(figures.activeParticipants(), figures.activeParticipants(ago(28))),
      revenue: sees.revenue
        ? compared(figures.revenue(monthsAgo(0), iso(now)), figures.revenue(monthsAgo(1), sameTimeLastMonth))
        : null,
      classes_today: compared(figures.classesOn(today), figures.classesOn(addDays(today, -7))),
      attendance_rate: compared(figures.attendanceRate(ago(28), iso(now)), figures.attendanceRate(ago(56), ago(28))),
    },
    weeks,
    months: sees.revenue ? months : [],
    overdue: sees.payments ? overdue(figures) : null,
    staffing: staffingGaps(figures),
    waitlist: waitlists(figures),
    branches: branches(figures),
    agenda: agenda(figures),
  };
}

/** How well the work is in hand: every open matter takes some points. */
function health(figures: Figures, seesPayments: boolean) {
  // Looks at the rows of the agenda, so it covers the first 30 classes of the day at most.
  const unmarked = agenda(figures).rows.filter(({ state }) => state === 'to_mark' || state === 'partial').length;
  const gaps = staffingGaps(figures).count;
  // Without the right to payments the count is zero, which drops the signal and leaves the score
  // untouched by late invoices.
  const late = seesPayments ? overdue(figures).count : 0;
  const signals = [
    {
      key: 'staffing',
      level: 'high',
      count: gaps,
      cost: 5,
      title: 'Zajęcia czekające na prowadzącego',
      text: `W najbliższych 14 dniach: ${gaps}.`,
      path: '/panel/obsada',
    },
    {
      key: 'attendance',
      level: 'medium',
      count: unmarked,
      cost: 4,
      title: 'Listy obecności do uzupełnienia',
      text: `Z dzisiejszych zajęć: ${unmarked}.`,
      path: '/panel/obecnosci',
    },
    {
      key: 'payments',
      level: 'medium',
      count: late,
      cost: 1,
      title: 'Należności po terminie',
      text: `Do wyjaśnienia: ${late}.`,
      path: '/panel/platnosci',
    },
  ].filter(({ count }) => count > 0);
  // Each signal takes at most 15 points, so one bad area cannot sink the score alone. Two gaps
  // cost 10, five unmarked lists cost 15 instead of 20 and three late invoices cost 3, which
  // leaves 72 and the middle label.
  const score = Math.max(0, 100 - sumOf(signals, ({ count, cost }) => Math.min(15, count * cost)));
  const label =
    score >= 85 ? 'Wszystko pod kontrolą' : score >= 65 ? 'Kilka spraw do domknięcia' : 'Pilne sprawy czekają';
  // The count and the cost serve the score alone and are stripped; the count still shows in the
  // text.
  return { score, label, signals: signals.map(({ count, cost, ...signal }) => signal) };
}

export function dashboardPaths(api: Hono<Env>) {
  api.get('/dashboard', (call) => {
    const { role } = call.get('user');
    // Other roles get an empty object here, not a refusal as in the trends route.
    if (!staffRoles.includes(role)) return call.json({});
    const figures = new Figures(call);
    const sees = moneyRights(call);
    // As strings these enclose ISO times with a four-digit year from 0000 to 8999, so the range
    // takes in all records.
    const ever = ['0', '9'] as const;
    return call.json({
      active_participants: figures.activeParticipants(),
      revenue: sees.revenue ? figures.revenue(...ever) : null,
      today: figures.classesOn(figures.today),
      attendance: figures.attendanceRate(...ever),
      health: health(figures, sees.payments),
    });
  });

  api.get('/dashboard/trends', (call) => {
    allow(call, ...staffRoles);
    return call.json(trends(call));
  });
}

/*
 * Turns classes, enrollments, groups and invoices into the figures of a report: attendance,
 * occupancy, the flow of people and unpaid debts. The functions filter plain arrays and then count
 * or sum them. Classes are measured in two steps: the outer call counts the marks and fixes the
 * present moment, and the function that it returns can then be asked about different classes and
 * windows. Times are compared as ISO strings, so they must all be written in the same form.
 */
import type { ClassOccurrence, Enrollment } from '../../../src/core/records';
import type { AgingBucket, ReceivablesAging } from '../../../src/panel/insight/reports/report';
import { hours, iso, warsawDay } from '../../clock';
import { sumOf } from '../../lists';
import { expected, wasHeld } from '../../people';
import type { StoredInvoice, World } from '../../world';
import { percent, talliesByClass } from '../archive/figures';
import { daysBetween } from '../calendar/rules';
import { leftToPay } from '../invoices/booking';
import { type Window, within } from './periods';
import type { Share } from './scope';

export type MeasureClasses = ReturnType<typeof classMeasure>;

/** Counts the marks once, and then tells how any classes went within any time. */
export function classMeasure(world: World) {
  const tallies = talliesByClass(world);
  // Taken once, so that the windows measured by one returned function share the same present.
  const now = iso(Date.now());
  return (classes: readonly ClassOccurrence[], window: Window) => {
    // A class is held from its start on, even if it still runs; one that starts exactly now is not
    // yet held.
    const held = classes.filter(({ start }) => within(window, start) && start < now);
    // A class without marks adds nothing here, so it does not lower the rate; it may appear in
    // `unmarked` instead, once it has ended.
    const marks = held.flatMap(({ id }) => tallies.get(id) ?? []);
    const marked = sumOf(marks, ({ marked }) => marked);
    const attended = sumOf(marks, ({ there }) => there);
    return {
      held,
      hours: sumOf(held, ({ start, end }) => Date.parse(end) - Date.parse(start)) / hours(1),
      marked,
      attended,
      rate: percent(attended, marked),
      unmarked: held.filter((one) => one.end <= now && !tallies.has(one.id) && expected(world, one).length),
    };
  };
}

/** As they are taken now. */
export function seatsOf({ groups, enrollments }: Share) {
  const waiting = enrollments.filter(({ status }) => status === 'waitlist');
  const active = enrollments.filter(({ status }) => status === 'active');
  const capacity = sumOf(groups, ({ capacity }) => capacity);
  // Places and people differ: someone active in two groups is two in `enrolled` and one in
  // `participants`. Five entries waiting for two groups give a `waitlist` of 5 and `queues` of 2.
  return {
    enrolled: active.length,
    capacity,
    occupancy: percent(active.length, capacity),
    waitlist: waiting.length,
    queues: new Set(waiting.map(({ group_id }) => group_id)).size,
    participants: new Set(active.map(({ participant_id }) => participant_id)).size,
  };
}

/** Who came, stayed and left within a time. A move to another group is none of these. */
export function flowsOf(enrollments: readonly Enrollment[], window: Window) {
  const people = (places: readonly Enrollment[]) => new Set(places.map(({ participant_id }) => participant_id));
  const activeAt = (instant: string) => people(enrollments.filter((place) => wasHeld(place, instant)));
  const atStart = activeAt(window.from);
  const atEnd = activeAt(window.to);
  const taken = enrollments.filter(({ status, cancelled_at }) => status === 'active' || cancelled_at);
  // Keys of a person and the group moved to. If Ala goes from dance to chess, her new place in
  // chess matches such a key and is not counted as begun.
  const moves = new Set(taken.map((place) => `${place.participant_id} ${place.transferred_to?.id}`));
  const begun = taken.filter(
    (place) => within(window, place.created_at) && !moves.has(`${place.participant_id} ${place.group_id}`),
  );
  // A missing creation time becomes a value that sorts before the window, so its person is already
  // known and no newcomer.
  const known = people(taken.filter(({ created_at = '' }) => created_at < window.from));
  // Compares the two ends alone: whoever left and came back in between is retained.
  const retained = [...atStart].filter((id) => atEnd.has(id)).length;
  return {
    active: atEnd.size,
    begun: begun.length,
    newcomers: [...people(begun)].filter((id) => !known.has(id)).length,
    cancelled: taken.filter(({ status, cancelled_at }) => status === 'cancelled' && within(window, cancelled_at))
      .length,
    base: atStart.size,
    retained,
    retention: percent(retained, atStart.size),
  };
}

export function agingOf(invoices: readonly StoredInvoice[]) {
  const today = warsawDay();
  // A debt without a due date is 0 days late, thus not due. One due on 2026-02-07 is 31 days late
  // on 2026-03-10 and falls in `d31_60`.
  const debts = invoices
    .filter((invoice) => leftToPay(invoice) > 0)
    .map((invoice) => ({ amount: leftToPay(invoice), late: invoice.due ? daysBetween(invoice.due, today) : 0 }));
  // Both ends are included, and lateness is in whole days, so 30 and 31 land in neighbouring
  // buckets with no gap.
  const lateBy = (least: number, most = Infinity) => {
    const own = debts.filter(({ late }) => late >= least && late <= most);
    return { count: own.length, amount: sumOf(own, ({ amount }) => amount) };
  };
  const buckets = {
    not_due: lateBy(-Infinity, 0),
    d1_30: lateBy(1, 30),
    d31_60: lateBy(31, 60),
    d61_90: lateBy(61, 90),
    d90_plus: lateBy(91),
  } satisfies Record<AgingBucket, unknown>;
  const overdue = lateBy(1);
  const aging: ReceivablesAging = {
    ...buckets,
    outstanding: buckets.not_due.amount + overdue.amount,
    overdue_amount: overdue.amount,
    path: '/panel/platnosci',
  };
  return { aging, overdueCount: overdue.count };
}

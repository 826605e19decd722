import type { Hono } from 'hono';
import type { ClassOccurrence, PayrollRow, StaffProfile } from '../../../src/core/records';
import { managerRoles } from '../../../src/core/session/roles';
import type { PayApproval } from '../../../src/panel/schedule/payroll/api';
import { monthStart, warsawDay, warsawInstant } from '../../clock';
import { allow, body, type Env, invalid, refuse, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { find } from '../../records';
import type { World } from '../../world';
import { talliesByClass } from '../archive/figures';
import { allClasses } from '../archive/state';
import { approvedPayOf, formerRatesOf } from './state';

/** The classes of a month that were not cancelled, and which of all classes have attendance. */
function workOf(world: World, month: string) {
  const [from, to] = [0, 1].map((count) => warsawInstant(monthStart(`${month}-01`, count), '00:00')) as [
    string,
    string,
  ];
  return {
    rates: formerRatesOf(world),
    lastDay: warsawDay(Date.parse(to) - 1),
    approved: approvedPayOf(world)[month] ?? [],
    classes: allClasses(world).filter(({ status, start }) => status !== 'cancelled' && start >= from && start < to),
    tallies: talliesByClass(world),
  };
}

/**
 * What somebody is paid for a month: as it was approved, or else by the length of the classes planned and of those with
 * attendance, each at the rate of its day.
 */
function payrollRow(work: ReturnType<typeof workOf>, person: StaffProfile): PayrollRow {
  const { approved, classes, tallies, rates, lastDay } = work;
  const settled = approved.find(({ staff_id }) => staff_id === person.id);
  if (settled) return settled;
  const led = classes.filter(({ instructor_id }) => instructor_id === person.user_id);
  const recorded = led.filter(({ id }) => tallies.has(id));
  const hoursOf = ({ start, end }: ClassOccurrence) => (Date.parse(end) - Date.parse(start)) / 3_600_000;
  const rateOn = (day: string) => (rates[person.id]?.find(({ before }) => day < before) ?? person).hourly_rate ?? 0;
  const payFor = (one: ClassOccurrence) => hoursOf(one) * rateOn(warsawDay(one.start));
  return {
    staff_id: person.id,
    name: person.name,
    hourly_rate: rateOn(lastDay),
    planned_hours: sumOf(led, hoursOf),
    recorded_hours: sumOf(recorded, hoursOf),
    planned_amount: Math.round(sumOf(led, payFor)),
    recorded_amount: Math.round(sumOf(recorded, payFor)),
    approved: false,
  };
}

function monthField(value: unknown): string {
  return typeof value === 'string' && /^\d{4}-(0[1-9]|1[0-2])$/.test(value)
    ? value
    : invalid('month', 'Wybierz miesiąc.');
}

export function payrollPaths(api: Hono<Env>) {
  api.get('/payroll', (call) => {
    const user = allow(call, ...managerRoles, 'instructor');
    const world = call.get('world');
    const work = workOf(world, monthField(call.req.query('month')));
    const seen = world.data.staff.filter(
      ({ user_id }) => user_id && (user.role !== 'instructor' || user_id === user.id),
    );
    const rows = seen.map((person) => payrollRow(work, person));
    // What was approved for somebody who has left the staff since still stands.
    const former = work.approved.filter(({ staff_id }) => !world.data.staff.some(({ id }) => id === staff_id));
    return call.json({ items: user.role === 'instructor' ? rows : [...rows, ...former] });
  });

  api.post('/payroll/approve', async (call) => {
    allow(call, ...managerRoles);
    const sent = await body<Sent<PayApproval>>(call);
    const world = call.get('world');
    const month = monthField(sent.month);
    if (warsawDay() < monthStart(`${month}-01`, 1)) {
      // What is approved stays as it is, so the classes to come would never be paid.
      refuse(409, 'MONTH_OPEN', 'Rozliczenie możesz zatwierdzić dopiero po zakończeniu miesiąca.');
    }
    const person = find(world.data.staff, sent.staff_id);
    const row = payrollRow(workOf(world, month), person);
    if (!row.approved) {
      row.approved = true;
      approvedPayOf(world)[month] = [...(approvedPayOf(world)[month] ?? []), row];
    }
    return call.json(row);
  });
}

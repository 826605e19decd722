import type { Enrollment } from '../../../src/core/records';
import { addDays, monthStart, warsawDay } from '../../clock';
import type { World } from '../../world';
import { allClasses, allInvoices } from '../archive/state';
import { byId, groupBy } from './lookup';
import { jointStatus, monthEnd } from './plans';
import { chargesOf } from './state';

const never = '9999-12-31';
const earlier = (a: string, b: string) => (a < b ? a : b);
const later = (a: string, b: string) => (a < b ? b : a);

/** The day of leaving belongs to the next group. */
const spanOf = ({ created_at, cancelled_at }: Enrollment) => ({
  first: created_at ? warsawDay(created_at) : '',
  last: cancelled_at ? addDays(warsawDay(cancelled_at), -1) : never,
});

/** The days on which a group meets, in their order. */
export type ClassDays = (groupId: string) => string[];

export function classDaysOf(world: World): ClassDays {
  const classes = groupBy(
    allClasses(world).filter(({ status }) => status !== 'cancelled'),
    ({ group_id }) => group_id,
  );
  const known = new Map<string, string[]>();
  return (groupId) => {
    const days = known.get(groupId) ?? (classes.get(groupId) ?? []).map(({ start }) => warsawDay(start)).sort();
    known.set(groupId, days);
    return days;
  };
}

/**
 * Every place that is or was held, the earliest first. A renewed one begins in the month in which its group first meets
 * after the old one has ended: by being given up, or with the month of its group's last class.
 */
export function heldPlaces({ data }: World, classDays: ClassDays) {
  const held = data.enrollments.filter(({ status, cancelled_at }) => status === 'active' || cancelled_at);
  const places = byId(held.map((place) => ({ ...place, ...spanOf(place) })));
  for (const place of places.values()) {
    const old = places.get(place.renews ?? '');
    if (!old) continue;
    const lastClass = classDays(old.group_id).at(-1);
    const ended = earlier(old.last, lastClass ? monthEnd(lastClass) : never);
    const meets = classDays(place.group_id).find((day) => day > ended);
    place.first = meets ? later(place.first, later(monthStart(meets), addDays(ended, 1))) : never;
    if (place.first <= place.last) old.last = ended;
  }
  return [...places.values()].sort((a, b) => a.first.localeCompare(b.first));
}

/**
 * The charges that were not voided. One of which something was taken back when the child left covers the days until then.
 */
export function standingCharges(world: World) {
  const invoices = byId(allInvoices(world));
  const places = byId(world.data.enrollments);
  return chargesOf(world)
    .filter(({ status }) => status !== 'void')
    .map((charge) => {
      const documents = charge.invoice_ids.flatMap((id) => invoices.get(id) ?? []);
      const is_cancelled = documents.length > 0 && jointStatus(documents) === 'cancelled';
      const reduced = documents.find(({ status, credited_amount }) => status === 'cancelled' || credited_amount);
      const place = places.get(reduced?.enrollment_id ?? '');
      return { ...charge, is_cancelled, until: place ? earlier(charge.until, spanOf(place).last) : charge.until };
    });
}

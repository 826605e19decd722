import { monthStart, warsawInstant } from '../../clock';
import { sumOf } from '../../lists';
import type { StoredInvoice, World } from '../../world';
import { allInvoices } from '../archive/state';
import { rankSiblings } from './discounting';
import { byId, groupBy } from './lookup';
import { appliesIn, covers, plainLine } from './run';
import { chargesOf, type StoredCharge, tariffsOf } from './state';

/**
 * Charges that came from no run become those of the groups' subscriptions for a month, so that no run repeats them.
 * Whoever got the place for another price than the subscription's has paid a fee of its own, and owes the month too.
 */
export function adopt(world: World, month: string, invoices: readonly StoredInvoice[]): StoredCharge[] {
  const { enrollments, participants, groups } = world.data;
  const places = byId(enrollments);
  const names = byId([...participants, ...groups]);
  const subscriptions = tariffsOf(world).filter(
    (tariff) => tariff.kind === 'monthly' && tariff.active && appliesIn(tariff, month),
  );
  const charged = new Set(chargesOf(world).flatMap(({ key, status }) => (status === 'void' ? [] : key)));
  const charges = [...groupBy(invoices, (one) => one.enrollment_id ?? '')].flatMap(([id, own]): StoredCharge[] => {
    const place = places.get(id);
    const subscription =
      place &&
      subscriptions.find(
        (one) => one.group_id === place.group_id && one.amount === place.price && covers(one, place.participant_id),
      );
    const line = subscription && plainLine(subscription, place, month);
    if (!line || charged.has(line.key)) return [];
    const amount = sumOf(own, (invoice) => invoice.amount);
    return [
      {
        ...line,
        gross: amount,
        amount,
        installments: own.length,
        participant_name: names.get(place.participant_id)?.name,
        group_name: names.get(place.group_id)?.name,
        charge_id: own[0]?.id ?? '',
        month,
        status: 'issued',
        invoice_ids: own.map((invoice) => invoice.id),
      },
    ];
  });
  rankSiblings(world, charges, []);
  return charges;
}

/** Whoever gets a place at the subscription's price has paid for the month at once. */
export function adoptEntries(world: World, month: string): void {
  const [from, to] = [0, 1].map((count) => warsawInstant(monthStart(`${month}-01`, count), '00:00')) as [
    string,
    string,
  ];
  const known = new Set(chargesOf(world).flatMap(({ invoice_ids }) => invoice_ids));
  const entries = allInvoices(world).filter(
    ({ id, enrollment_id, status, created_at = '' }) =>
      enrollment_id && status !== 'cancelled' && created_at >= from && created_at < to && !known.has(id),
  );
  chargesOf(world).push(...adopt(world, month, entries));
}

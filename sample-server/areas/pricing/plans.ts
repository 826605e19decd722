import { randomUUID } from 'node:crypto';
import { addDays, monthStart } from '../../clock';
import { sumOf } from '../../lists';
import type { StoredInvoice, World } from '../../world';
import { charge } from '../invoices/charges';
import { plansOf, type StoredPlan } from './state';

/** In grosze. */
export const leastInstallment = 100;

export const monthEnd = (day: string) => addDays(monthStart(day, 1), -1);

/** The same day of a later month, or that month's last. */
export function addMonths(day: string, count: number): string {
  const first = monthStart(day, count);
  return addDays(first, Math.min(Number(day.slice(8)), Number(monthEnd(first).slice(8))) - 1);
}

/** Equal parts; the grosze that are left over go to the first. */
export function scheduleOf(total: number, count: number, firstDue: string, interval = 1) {
  const part = Math.floor(total / count);
  return Array.from({ length: count }, (_, index) => ({
    seq: index + 1,
    due: addMonths(firstDue, index * interval),
    amount: index ? part : total - part * (count - 1),
  }));
}

/** Raises a charge for each instalment and keeps them together as a plan. */
export function openPlan(
  world: World,
  terms: Omit<StoredPlan, 'id' | 'invoice_ids'>,
  schedule: ReturnType<typeof scheduleOf>,
  values: Partial<StoredInvoice>,
): StoredPlan {
  const invoice_ids = schedule.flatMap(({ seq, due, amount }) => {
    const what = `${terms.name}, rata ${seq}/${schedule.length}`;
    return charge(world, terms.participant_id, amount, what, { ...values, due })?.id ?? [];
  });
  const plan = { ...terms, id: randomUUID(), invoice_ids };
  plansOf(world).unshift(plan);
  return plan;
}

export const paidOn = (invoices: readonly StoredInvoice[]) => sumOf(invoices, ({ paid_amount = 0 }) => paid_amount);

/** The status of several documents that stand for one charge. */
export function jointStatus(invoices: readonly StoredInvoice[]): StoredInvoice['status'] {
  const standing = invoices.filter(({ status }) => status !== 'cancelled');
  if (standing.length === 0) return 'cancelled';
  if (standing.every(({ status }) => status === 'paid')) return 'paid';
  return paidOn(standing) ? 'partial' : 'unpaid';
}

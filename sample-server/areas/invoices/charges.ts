import { randomUUID } from 'node:crypto';
import { addDays, iso, warsawDay } from '../../clock';
import { change } from '../../http';
import { find } from '../../records';
import type { StoredInvoice, World } from '../../world';
import { allInvoices } from '../archive/state';

/** Charges are numbered anew in each year. */
export const chargeName = (day: string, number: number) => `NAL/${day.slice(0, 4)}/${String(number).padStart(4, '0')}`;

/** A family with several children reads at once whose charge it is. */
export const chargeDescription = (participantName: string, what: string) => `${participantName} · ${what}`;

/** Raises a charge to be paid within a week; null when there is nothing to pay. */
export function charge(
  world: World,
  participantId: string,
  amount: number,
  description: string,
  values: Partial<StoredInvoice> = {},
): StoredInvoice | null {
  if (!amount) return null;
  const now = values.created_at ?? iso(Date.now());
  const { invoices, participants } = world.data;
  const today = warsawDay(now);
  const thisYear = allInvoices(world).filter(({ name }) => name.startsWith(`NAL/${today.slice(0, 4)}/`));
  const invoice: StoredInvoice = {
    id: randomUUID(),
    version: 1,
    name: chargeName(today, thisYear.length + 1),
    participant_id: participantId,
    amount,
    paid_amount: 0,
    status: 'unpaid',
    due: addDays(today, 7),
    description: chargeDescription(find(participants, participantId).name, description),
    created_at: now,
    ...values,
  };
  invoices.push(invoice);
  return invoice;
}

/** Withdraws what was never paid; money already received becomes a task for the reception. */
export function withdrawCharge(world: World, paysFor: string, why: string): void {
  const invoice = world.data.invoices.find(({ pays_for, status }) => pays_for === paysFor && status !== 'cancelled');
  if (!invoice) return;
  if (!invoice.paid_amount) {
    change(invoice, { status: 'cancelled' });
    return;
  }
  world.data.tasks.push({
    id: randomUUID(),
    version: 1,
    name: `Rozlicz wpłatę: ${invoice.name}`,
    description: why,
    due: addDays(warsawDay(), 3),
    status: 'todo',
    priority: 'high',
  });
}

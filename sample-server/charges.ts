import { randomUUID } from 'node:crypto';
import { addDays, iso, warsawDay } from './clock';
import { change } from './http';
import type { StoredInvoice, World } from './world';

/** Raises a charge to be paid within a week; null when there is nothing to pay. */
export function charge(
  world: World,
  participantId: string,
  amount: number,
  description: string,
  values: Partial<StoredInvoice> = {},
): StoredInvoice | null {
  if (!amount) return null;
  const { invoices } = world.data;
  const today = warsawDay();
  const invoice: StoredInvoice = {
    id: randomUUID(),
    version: 1,
    name: `NAL/${today.slice(0, 4)}/${String(invoices.length + 1).padStart(4, '0')}`,
    participant_id: participantId,
    amount,
    paid_amount: 0,
    status: 'unpaid',
    due: addDays(today, 7),
    description,
    created_at: iso(Date.now()),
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

import { randomUUID } from 'node:crypto';
import { addDays, iso, warsawDay } from '../../clock';
import { find } from '../../records';
import type { StoredInvoice, World } from '../../world';
import { allInvoices } from '../archive/state';
import { askOffice } from '../work/state';
import { takeBack } from './booking';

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

function askAboutPayment(world: World, participantId: string, why: string): void {
  const { name } = find(world.data.participants, participantId);
  askOffice(world, `Zdecyduj o wpłacie: ${name}`, `${why} Wpłata czeka na zwrot albo zaliczenie.`);
}

/**
 * Leaves the decision about money received for places that were given up to the reception. It waits on the charges where
 * it was paid: the newest ones, and those of the place from which the rest was carried over.
 */
export function holdPayment(world: World, participantId: string, amount: number, why: string): void {
  if (!amount) return;
  let left = amount;
  for (const invoice of world.data.invoices.toReversed()) {
    const { participant_id, paid_amount = 0, held_amount } = invoice;
    if (participant_id !== participantId || held_amount === undefined) continue;
    const part = Math.min(left, paid_amount - held_amount);
    invoice.held_amount = held_amount + part;
    left -= part;
  }
  askAboutPayment(world, participantId, why);
}

/** Withdraws what was not paid for something that was called off, and leaves what was paid to the reception. */
export function withdrawCharge(world: World, paysFor: string, why: string): void {
  const invoice = world.data.invoices.find(({ pays_for, status }) => pays_for === paysFor && status !== 'cancelled');
  if (!invoice) return;
  invoice.held_amount = takeBack(invoice);
  if (invoice.held_amount) askAboutPayment(world, invoice.participant_id, why);
}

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

/** Nothing becomes due in the past, but within a week. */
export const dueFrom = (today: string, due?: string | null) => (due && due >= today ? due : addDays(today, 7));

/** Raises a charge; null when there is nothing to pay. */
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
  const names = allInvoices(world).map(({ name }) => name);
  let number = names.filter((name) => name.startsWith(`NAL/${today.slice(0, 4)}/`)).length + 1;
  // The office may have numbered some by hand.
  while (names.includes(chargeName(today, number))) number++;
  const invoice: StoredInvoice = {
    id: randomUUID(),
    version: 1,
    name: chargeName(today, number),
    participant_id: participantId,
    amount,
    paid_amount: 0,
    status: 'unpaid',
    description: chargeDescription(find(participants, participantId).name, description),
    created_at: now,
    ...values,
    due: dueFrom(today, values.due),
  };
  invoices.push(invoice);
  return invoice;
}

/** Leaves the decision about a payment to the reception, and gives its task. */
function askAboutPayment(world: World, participantId: string, why: string): string {
  const { name } = find(world.data.participants, participantId);
  return askOffice(world, `Zdecyduj o wpłacie: ${name}`, `${why} Wpłata czeka na zwrot albo zaliczenie.`).id;
}

/**
 * Ends what is still owed for a place, and leaves some of the money received to the reception. That waits where it was
 * paid: on the newest charges, and on those of the place from which the rest was carried over.
 */
export function settleCharges(world: World, charges: StoredInvoice[], held: number): void {
  for (const invoice of charges) takeBack(invoice);
  const participant_id = charges[0]?.participant_id;
  if (!participant_id || !held) return;
  const held_task = askAboutPayment(world, participant_id, 'Zapis został zakończony.');
  let left = held;
  for (const invoice of world.data.invoices.toReversed()) {
    const { paid_amount = 0, held_amount = paid_amount } = invoice;
    if (invoice.participant_id !== participant_id || held_amount === paid_amount) continue;
    const part = Math.min(left, paid_amount - held_amount);
    Object.assign(invoice, { held_amount: held_amount + part, held_task });
    left -= part;
  }
}

/** Withdraws what was not paid for something that was called off, and leaves what was paid to the reception. */
export function withdrawCharge(world: World, paysFor: string, why: string): void {
  const invoice = world.data.invoices.find(({ pays_for, status }) => pays_for === paysFor && status !== 'cancelled');
  if (!invoice) return;
  invoice.held_amount = takeBack(invoice);
  if (invoice.held_amount) invoice.held_task = askAboutPayment(world, invoice.participant_id, why);
}

import type { Enrollment } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, iso, monthStart, warsawInstant } from '../../clock';
import { wasHeld } from '../../people';
import { accountOf, sampleAccounts } from '../../seed/accounts';
import { monthlyPrices } from '../../seed/families';
import { type Chance, seedId } from '../../seed/random';
import type { StoredInvoice, World } from '../../world';
import { archiveOf } from '../archive/state';
import { amend } from './booking';
import { chargeDescription, chargeName } from './charges';
import { payeeOf } from './state';

const months = 'styczeń luty marzec kwiecień maj czerwiec lipiec sierpień wrzesień październik listopad grudzień'.split(
  ' ',
);

type Fate = 'paid' | 'unpaid' | 'partial' | 'cancelled';

/** What becomes of the few charges that are not simply paid, by the age of their month. Older debts were settled. */
const exceptions: Fate[][] = [
  ['unpaid', 'partial', 'unpaid', 'unpaid', 'cancelled', 'unpaid'],
  ['unpaid', 'partial', 'cancelled', 'unpaid'],
  ['unpaid'],
];
/** The exceptions come round once in this many charges, some places apart. */
const round = 130;
const apart = 19;

function fateOf(age: number, index: number): Fate {
  const place = (index % round) - 8 - age * 3;
  return (place % apart === 0 && exceptions[age]?.[place / apart]) || 'paid';
}

/** Each family has its habit: most pay before the tenth, one in twenty some days late. */
const paymentDelay = (index: number, chance: Chance) =>
  (index % 20 === 8 ? 10 + (index % 7) : index % 8) + chance.between(0, 1);

const usualMethod = (chance: Chance) => (chance.hits(0.8) ? 'bank_transfer' : 'cash');

const clerk = sampleAccounts.find(([name]) => name === 'reception')?.[1];

/** Records a payment of some time ago, of which nobody is told any more. */
export function pay(invoice: StoredInvoice, amount: number, at: string, method: string): void {
  const reference = `wpłata ${invoice.name}`;
  const actor_name = method === 'online' ? undefined : clerk;
  const entries = [{ reference, kind: 'settle' as const, amount, method, reason: null, actor_name, created_at: at }];
  amend(invoice, { paid_amount: amount, entries }, at);
}

/** In July and August families pay half. */
const isSummer = (month: number) => month === 7 || month === 8;
/** What a person pays once, when a season begins in September. */
const seasonFee = 4500;

/**
 * A charge for every place on the first of each month, for two years. The shared data hold this month's, the last
 * one's, whatever is still open, and the whole history of the sample parent.
 */
export function seedInvoices(world: World, { now, today, chance, isLarge }: Seeding): void {
  const { data } = world;
  const archive = archiveOf(world).invoices;
  const names = new Map([...data.groups, ...data.participants].map(({ id, name }) => [id, name]));
  const family = accountOf(world, 'parent').participant_ids;
  // The account is of no bank.
  Object.assign(payeeOf(world), {
    address: 'ul. Latawcowa 12, 90-001 Łódź',
    bank_account: '00 9999 0000 0000 0000 1234 5678',
  });
  const prices = monthlyPrices(world);
  let number = 0;
  const bill = ({ id, participant_id }: Enrollment, day: string, amount: number, what: string): StoredInvoice => {
    const name = chargeName(day, ++number);
    const created_at = warsawInstant(day, '00:00');
    return {
      id: seedId('invoice', name),
      version: 1,
      name,
      participant_id,
      enrollment_id: id,
      amount,
      paid_amount: 0,
      status: 'unpaid',
      due: addDays(day, 9),
      description: chargeDescription(names.get(participant_id) ?? '', what),
      created_at,
      updated_at: created_at,
      paid_at: null,
    };
  };

  for (let age = isLarge ? 13 : 25; age >= 0; age--) {
    const day = monthStart(today, -age);
    const [year = 0, month = 0] = day.split('-').map(Number);
    if (month === 1) number = 0;
    const first = warsawInstant(day, '00:00');
    const held = [...data.enrollments.entries()].filter(([, place]) => wasHeld(place, first));
    for (const [index, place] of held) {
      const { participant_id, group_id } = place;
      const price = prices.get(group_id) ?? 0;
      const amount = isSummer(month) ? price / 2 : price;
      const invoice = bill(place, day, amount, `${names.get(group_id)}, ${months[month - 1]} ${year}`);
      const fate = fateOf(age, index);
      const paidAt = warsawInstant(addDays(day, paymentDelay(index, chance)), '10:00');
      if (!age && family.includes(participant_id) && index % 2) {
        // The sample parent always has each child's second group to pay for, and some days left to do it.
        invoice.due = [addDays(day, 9), addDays(today, 4)].sort()[1];
      } else if (fate === 'cancelled') {
        Object.assign(invoice, { version: 2, status: fate });
      } else if (fate !== 'unpaid' && paidAt < iso(now)) {
        pay(invoice, fate === 'paid' ? amount : Math.round(amount / 200) * 100, paidAt, usualMethod(chance));
      }
      const isArchived = age > 1 && invoice.status === 'paid' && !family.includes(participant_id);
      (isArchived ? archive : data.invoices).push(invoice);
    }
    if (month !== 9 || !age) continue;

    // The sample parent's few charges are easier to follow without it.
    const people = new Map(held.map(([, place]) => [place.participant_id, place]));
    for (const id of family) people.delete(id);
    for (const [index, place] of [...people.values()].entries()) {
      const invoice = bill(place, addDays(day, 14), seasonFee, `wpisowe na sezon ${year}/${year + 1}`);
      pay(invoice, seasonFee, warsawInstant(addDays(day, 15 + (index % 9)), '10:00'), usualMethod(chance));
      archive.push(invoice);
    }
  }
}

/*
 * Fills a sample organization with three pass products and six sold passes, one for each state.
 * The dates are offsets from today, which keeps the states true whenever the seed runs. The passes
 * are built in full first, then stored, and the unpaid one gets a charge through the invoices
 * area.
 */
import type { Pass } from '../../../src/core/records';
import type { Seeding } from '../../area';
import { addDays, iso, warsawInstant } from '../../clock';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { charge } from '../invoices/charges';
import { passesOf, passProductsOf } from './state';

/** Offers of passes, and passes in every state. */
export function seedPasses(world: World, { now, today }: Seeding): void {
  const { data } = world;
  // Name, price in grosze, visits, days of validity and longest lesson in minutes: the first costs
  // 360 zł.
  const products: [string, number, number, number, number][] = [
    ['Karnet 4 wejścia', 36000, 4, 30, 60],
    ['Karnet 8 wejść', 68000, 8, 60, 60],
    ['Korepetycje, pakiet letni', 50000, 5, 45, 90],
  ];
  // The third product stays unpublished, so staff see it and parents do not.
  const offered = products.map(([name, price, visits, valid_days, max_minutes], index) => ({
    id: seedId('pass product', index),
    version: 1,
    name,
    price,
    visits,
    valid_days,
    max_minutes,
    max_slot_price: 12000,
    published: index < 2,
  }));

  const people = data.participants;
  // Participant, first day from today, entries left, paid, and whether the staff took it back.
  const passes: [person: number, starts: number, remaining: number, funded: boolean, state: Pass['state']][] = [
    [0, -10, 3, true, 'active'],
    [1, 0, 4, false, 'awaiting_payment'],
    [6, 5, 4, true, 'scheduled'],
    [9, -45, 1, true, 'expired'],
    [12, -12, 0, true, 'exhausted'],
    [15, -6, 4, true, 'revoked'],
  ];
  const slotName = 'Lekcja indywidualna';
  const sold = passes.map(([person, starts, remaining, funded, state], index) => {
    // The remainder wraps round when there are few participants: with 10 of them, number 15
    // becomes 5. At least one participant must exist.
    const participant = people[person % people.length]!;
    return {
      id: seedId('pass', index),
      version: 1,
      participant_id: participant.id,
      participant_name: participant.name,
      name: products[0]![0],
      state,
      visits: 4,
      remaining,
      starts: addDays(today, starts),
      expires: addDays(today, starts + 29),
      max_minutes: 60,
      max_slot_price: 12000,
      funded,
      entries: Array.from({ length: 4 - remaining }, (_, visit) => {
        // Used entries fall on every second day from the fourth day of the pass. The exhausted
        // one, begun 12 days ago, has visits 9, 7, 5 and 3 days back.
        const start = warsawInstant(addDays(today, starts + 3 + visit * 2), '14:00');
        const id = seedId('pass entry', `${index} ${visit}`);
        return { id, kind: 'booking' as const, amount: -1, name: slotName, start, created_at: start };
      }),
    };
  });

  passProductsOf(world).push(...offered);
  passesOf(world).push(...sold);

  for (const { id, participant_id, name, funded } of sold) {
    const values = { id: seedId('pass invoice', id), pays_for: id, created_at: iso(now) };
    // Paid passes get no invoice, so passToday falls back on their stored funded flag.
    if (!funded) charge(world, participant_id, products[0]![1], name, values);
  }
}

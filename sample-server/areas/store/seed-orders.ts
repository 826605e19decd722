/*
 * Fills the sample store with past orders by driving the store's own order, invoice, stock and
 * settlement functions instead of writing finished records. For each sale seedOrders lets addOrder
 * create the order, carryOut bring it to its status and settle shape its settlement, and then
 * turns a complaint into a return. That order counts, as settle looks for a settlement only once
 * the invoice has been paid. Sellers and products must be in place beforehand, because the lines
 * name them only by derived ids.
 */
import type { StoreCartLine, StoreOrderState, StoreReturnState } from '../../../src/panel/store/records';
import type { Seeding } from '../../area';
import { daytimeAgo, iso } from '../../clock';
import { guardians } from '../../people';
import { accountOf } from '../../seed/accounts';
import { motherOf } from '../../seed/names';
import { seedId } from '../../seed/random';
import type { World } from '../../world';
import { pay } from '../invoices/seed';
import { addOrder, enterState, invoiceOf, stagesOf } from './orders';
import { moveStock } from './products';
import { countRefund } from './settlements';
import { type Order, returnsOf, type Settlement, settlementsOf } from './state';

/**
 * The ids are rebuilt from the same text that seedStore uses, so a key renamed in one place breaks
 * the link. The variant is the product's first: 'shirt' gives 'shirt 0', size 128 at 8900.
 */
export const seededLine = (product: string, quantity = 1, personalization = ''): StoreCartLine => ({
  product_id: seedId('product', product),
  variant_id: seedId('variant', `${product} 0`),
  quantity,
  personalization,
});

interface Sale {
  /** Hours ago. */
  ago: number;
  status: StoreOrderState;
  lines: StoreCartLine[];
  /**
   * Gives the order an address. The sale of 96 hours ago has one but no tracking, as it stops
   * before the shipped stage.
   */
  shipped?: boolean;
  /** The sample parent's. */
  own?: boolean;
  /**
   * A sale without it has its settlement marked as split and verified.
   */
  split?: Settlement['dispatch_state'];
  /**
   * The amount is in grosze. It takes effect only on an order that has a settlement.
   */
  refund?: [amount: number, state: 'settled' | 'pending'];
  complaint?: [StoreReturnState, reason: string];
}

/** The oldest first. Seeded notifications tell of the shirt that is ready and of the one ordered 61 hours ago. */
const sales: Sale[] = [
  { ago: 980, status: 'completed', lines: [seededLine('hoodie')], shipped: true, own: true },
  {
    ago: 900,
    status: 'completed',
    lines: [seededLine('bag', 2)],
    refund: [3900, 'settled'],
    complaint: ['closed', 'W jednym z worków urwał się sznurek.'],
  },
  {
    ago: 760,
    status: 'completed',
    lines: [seededLine('shorts'), seededLine('cap')],
    own: true,
    complaint: ['approved', 'Spodenki i czapka są za małe, nie były noszone.'],
  },
  { ago: 600, status: 'expired', lines: [seededLine('shirt')] },
  {
    ago: 480,
    status: 'completed',
    lines: [seededLine('hoodie', 2)],
    refund: [14900, 'pending'],
    complaint: ['received', 'Jedna bluza ma rozpruty szew przy kieszeni.'],
  },
  { ago: 410, status: 'cancelled', lines: [seededLine('bottle', 3)] },
  {
    ago: 330,
    status: 'completed',
    lines: [seededLine('shirt'), seededLine('bottle')],
    complaint: ['requested', 'Bidon przecieka przy ustniku. Proszę o wymianę.'],
  },
  { ago: 260, status: 'completed', lines: [seededLine('bag')] },
  { ago: 170, status: 'shipped', lines: [seededLine('hoodie')], shipped: true, split: 'dispatch_unknown' },
  { ago: 118, status: 'ready', lines: [seededLine('shirt', 1, 'ZUZA 7')], own: true },
  { ago: 96, status: 'preparing', lines: [seededLine('shirt'), seededLine('shorts')], shipped: true },
  { ago: 61, status: 'paid', lines: [seededLine('shirt')] },
  { ago: 40, status: 'paid', lines: [seededLine('hoodie')], split: 'awaiting_dispatch' },
  { ago: 20, status: 'awaiting_payment', lines: [seededLine('shorts'), seededLine('bottle')] },
];

/** Takes a new order through its stages, a day for each. */
function carryOut(world: World, order: Order, { ago, status }: Sale, now: number): void {
  const invoice = invoiceOf(world, order);
  if (status === 'awaiting_payment' || !invoice) return;
  const stages = stagesOf(order);
  // Endings that are no stage of the order, such as expired, are entered directly and without a
  // payment.
  if (!stages.includes(status)) {
    // What the order gives back to the stock, it must have taken first.
    moveStock(world, order.items, -1);
    // Hours count back from now, so taking off 264 puts the end 11 days after the order: 600
    // becomes 336. Another ending comes one day after it, so 410 becomes 386.
    enterState(world, order, status, iso(daytimeAgo(now, ago - (status === 'expired' ? 264 : 24))));
    return;
  }
  pay(invoice, order.total, order.created_at, 'online');
  // The slice includes the status itself. The first stage falls at the time of the order and each
  // next one 24 hours later, so index 2 of a sale with `ago` 118 gets 118 - 48 = 70.
  for (const [day, stage] of stages.slice(0, stages.indexOf(status) + 1).entries()) {
    // Set before the stage is entered, so that enterState already sees them. Adding `ago`, which
    // differs from sale to sale, keeps the numbers distinct.
    if (stage === 'shipped') Object.assign(order, { carrier: 'Kurier Wicher', tracking: `KW${6_200_418_000 + ago}` });
    enterState(world, order, stage, iso(daytimeAgo(now, ago - day * 24)));
  }
}

function settle(world: World, order: Order, { split, refund }: Sale): void {
  const settlement = settlementsOf(world).find(({ order_id }) => order_id === order.id);
  if (!settlement) return;
  Object.assign(settlement, split ? { dispatch_state: split } : { dispatch_state: null, state: 'split_verified' });
  if (!refund) return;
  const [amount, state] = refund;
  settlement.refunds.push({ id: seedId('store refund', order.id), amount, state });
  // A pending refund stays out of the sums, because confirmRefund counts it later and would
  // otherwise count it twice.
  if (state === 'settled') countRefund(settlement, amount);
}

export function seedOrders(world: World, { now, chance, isLarge }: Seeding): void {
  const family = accountOf(world, 'parent').participant_ids;
  const attending = new Set(
    world.data.enrollments.filter(({ status }) => status === 'active').map((one) => one.participant_id),
  );
  const own = world.data.participants.filter(({ id }) => id === family[0]);
  // Leaving out the whole family means that the sample parent's children have no orders but those
  // marked `own`.
  const others = world.data.participants.filter(({ id }) => attending.has(id) && !family.includes(id));
  // The extra orders run from 2200 hours ago to 2200 - 299 * 4 = 1004, still older than the first
  // sale at 980, so the joined list stays oldest first.
  const earlier = Array.from({ length: isLarge ? 300 : 0 }, (_, place): Sale => {
    return { ago: 2200 - place * 4, status: 'completed', lines: [seededLine(chance.of(['shirt', 'hoodie', 'bag']))] };
  });

  // Settlements and returns are put at the front of their lists, so going from the oldest leaves
  // the newest first. The place also makes the ids: a sale inserted in the middle changes those of
  // all later ones.
  for (const [place, sale] of [...earlier, ...sales].entries()) {
    const buyer = chance.of(sale.own ? own : others);
    const address = {
      name: motherOf(buyer),
      street: 'ul. Polna 7',
      post_code: '90-001',
      city: 'Łódź',
      phone: '600 000 214',
    };
    const order = addOrder(world, {
      id: seedId('order', place),
      invoice_id: seedId('order invoice', place),
      participant_id: buyer.id,
      user_id: guardians(world, [buyer.id])[0] ?? null,
      lines: sale.lines,
      address: sale.shipped ? address : undefined,
      created_at: iso(daytimeAgo(now, sale.ago)),
    });
    carryOut(world, order, sale, now);
    settle(world, order, sale);
    if (!sale.complaint) continue;
    const [status, reason] = sale.complaint;
    const name = `Zwrot · ${order.name}`;
    returnsOf(world).unshift({ id: seedId('return', place), version: 1, order_id: order.id, name, reason, status });
  }
}

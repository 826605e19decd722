import { find } from '../../records';
import type { World } from '../../world';
import { type Order, type Settlement, sellersOf, settlementsOf } from './state';

/** The commission is taken from the products, never from the delivery. Stripe splits a payment by itself. */
export function openSettlement(world: World, order: Order, date: string): void {
  const { id, legal_name, provider, commission_bps } = find(sellersOf(world), order.seller_id);
  const fee = Math.round(((order.total - (order.shipping ?? 0)) * commission_bps) / 10_000);
  settlementsOf(world).unshift({
    order_id: order.id,
    order_name: order.name,
    seller_id: id,
    seller_name: legal_name,
    provider,
    date,
    gross: order.total,
    net: order.total - fee,
    fee,
    refunded: 0,
    fee_refunded: 0,
    state: 'paid',
    dispatch_state: provider === 'p24' ? 'awaiting_dispatch' : null,
    refund_state: 'none',
    refunds: [],
  });
}

/** A confirmed refund is borne by the seller and the commission in proportion. */
export function countRefund(settlement: Settlement, amount: number): void {
  const { gross, fee } = settlement;
  const refunded = settlement.refunded + amount;
  const fee_refunded = Math.round((fee * refunded) / gross);
  Object.assign(settlement, {
    refunded,
    fee_refunded,
    net: gross - refunded - (fee - fee_refunded),
    refund_state: refunded < gross ? 'partial' : 'refunded',
  });
}

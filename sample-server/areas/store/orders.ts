import { randomUUID } from 'node:crypto';
import type { DeliveryAddress, StoreCartLine, StoreOrderItem, StoreOrderState } from '../../../src/panel/store/records';
import { days, iso, warsawDay } from '../../clock';
import { type Call, change } from '../../http';
import { isStaff } from '../../people';
import type { World } from '../../world';
import { charge, withdrawCharge } from '../invoices/charges';
import { goodsOf, moveStock, sellerOf } from './products';
import { openSettlement } from './settlements';
import { type Order, ordersOf, type Seller, settingsOf } from './state';

/** A transfer made on the last day to pay takes up to two working days to arrive, and there may be a weekend between. */
const reservedFor = days(7 + 4);

/** A child's parents may live apart: neither learns where the other one's order goes. */
export function visibleOrders(call: Call): Order[] {
  const { id } = call.get('user');
  const { world, reach } = call.var;
  return ordersOf(world).filter((order) => order.user_id === id || (isStaff(call) && reach.has(order)));
}

/** Who accepts an order's terms accepts the seller's, or the organization's own. */
export const termsOf = (world: World, seller: Seller | undefined) => seller?.terms || settingsOf(world).terms;

/** Null where nothing is shipped. */
export function shippingPrice(world: World, seller: Seller | undefined): number | null {
  const settings = settingsOf(world);
  return (seller ? seller.shipping_price : settings.shipping_enabled ? settings.shipping_price : null) ?? null;
}

function orderItem(world: World, line: StoreCartLine): StoreOrderItem {
  const { product, details, variant } = goodsOf(world, line);
  return {
    ...line,
    name: product.name,
    size: variant?.size,
    color: variant?.color,
    unit_price: (variant ?? product).price,
    personalization: details?.personalized ? line.personalization : '',
  };
}

interface Purchase extends Pick<Order, 'participant_id' | 'user_id'> {
  /** All of one seller. */
  lines: StoreCartLine[];
  /** None for what is collected in person. */
  address?: DeliveryAddress;
  note?: string;
  id?: string;
  invoice_id?: string;
  created_at?: string;
}

/** Writes an order down and raises its charge. */
export function addOrder(world: World, purchase: Purchase): Order {
  const {
    participant_id,
    user_id,
    lines,
    address,
    note = '',
    id = randomUUID(),
    created_at = iso(Date.now()),
  } = purchase;
  const seller = sellerOf(world, lines[0]?.product_id ?? '');
  const items = lines.map((line) => orderItem(world, line));
  const shipping = (address && shippingPrice(world, seller)) ?? 0;
  const total = items.reduce((sum, item) => sum + item.quantity * item.unit_price, shipping);
  const name = `ZAM/${warsawDay(created_at).slice(0, 4)}/${String(ordersOf(world).length + 1).padStart(4, '0')}`;
  const invoice = charge(world, participant_id, total, `Sklep: ${name}`, {
    id: purchase.invoice_id ?? randomUUID(),
    pays_for: id,
    store_seller_id: seller?.id,
    created_at,
  });
  const order: Order = {
    id,
    version: 1,
    name,
    created_at,
    status: 'awaiting_payment',
    participant_id,
    user_id,
    items,
    note,
    delivery: address ? 'shipping' : 'pickup',
    address,
    shipping,
    total,
    invoice_id: invoice?.id,
    seller_id: seller?.id ?? null,
    seller_name: seller?.legal_name,
    seller_identity: seller && { contact_email: seller.contact_email },
    pickup_address: (seller ?? settingsOf(world)).pickup_address,
    history: [{ state: 'awaiting_payment', at: created_at }],
  };
  ordersOf(world).unshift(order);
  return order;
}

export function enterState(world: World, order: Order, state: StoreOrderState, at = iso(Date.now())): void {
  change(order, { status: state, history: [...order.history, { state, at }] });
  if (state === 'paid' && order.seller_id) openSettlement(world, order, at);
  if (state === 'cancelled' || state === 'expired') {
    moveStock(world, order.items, 1);
    withdrawCharge(world, order.id, `Zamówienie ${order.name} nie zostanie zrealizowane.`);
  }
}

export const invoiceOf = (world: World, order: Order) => world.data.invoices.find(({ id }) => id === order.invoice_id);

/** An order that waits follows its charge, and lapses when nobody pays. */
export function catchUpOrders(world: World): void {
  for (const order of ordersOf(world).filter(({ status }) => status === 'awaiting_payment')) {
    const invoice = invoiceOf(world, order);
    const lapses = Date.parse(order.created_at) + reservedFor;
    if (invoice?.status === 'paid') enterState(world, order, 'paid', invoice.paid_at ?? undefined);
    else if (invoice?.status === 'cancelled') enterState(world, order, 'cancelled');
    else if (lapses < Date.now()) enterState(world, order, 'expired', iso(lapses));
  }
}

/** Every stage of a paid order, in turn. */
export function stagesOf({ delivery }: Order): StoreOrderState[] {
  return ['paid', 'preparing', delivery === 'shipping' ? 'shipped' : 'ready', 'completed'];
}

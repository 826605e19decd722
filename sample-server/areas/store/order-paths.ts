/*
 * Takes orders and returns from the request through their stages. Placing an order runs every
 * check first, then writes the order with its charge, takes the goods from stock, empties the cart
 * and tells the office. Later steps find the order among those visible to the caller and move it
 * with enterState, which also gives stock back and withdraws the charge on cancellation. Returns
 * keep their own state and touch the invoice on approval and the stock on receipt.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import { staffRoles } from '../../../src/core/session/roles';
import type {
  CartOrder,
  ReturnDecision,
  ReturnList,
  ReturnRequest,
  Transition,
  Versioned,
} from '../../../src/panel/store/api';
import type {
  DeliveryAddress,
  StoreCartLine,
  StoreOrder,
  StoreOrderState,
  StoreReturnState,
} from '../../../src/panel/store/records';
import { allow, body, type Call, change, checkVersion, type Env, refuse, refuseValue, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { guardians, isStaff, participantOf } from '../../people';
import { find, once, textField } from '../../records';
import type { World } from '../../world';
import { acceptReturn } from '../invoices/booking';
import { notify, officeOf } from '../notifications/notify';
import { hasPaymentInProgress } from '../payments/state';
import { addOrder, enterState, invoiceOf, shippingPrice, stagesOf, termsOf, visibleOrders } from './orders';
import { goodsOf, moveStock, readLines, sellerOf } from './products';
import { cartsOf, isReady, type Order, ordersOf, type Return, returnsOf } from './state';

/**
 * The moves allowed from each state. None leads back, so each state is entered at most once per
 * request; the invoice and stock effects of a decision depend on that.
 */
const decisions: Record<StoreReturnState, StoreReturnState[]> = {
  requested: ['approved', 'rejected'],
  approved: ['received'],
  received: ['closed'],
  rejected: [],
  closed: [],
};

/** The stages of which the family is told. */
const news: Partial<Record<StoreOrderState, string>> = {
  ready: 'Zamówienie gotowe do odbioru',
  shipped: 'Zamówienie zostało wysłane',
};

/**
 * Searching only the visible orders makes another person's order look the same as one that does
 * not exist.
 */
const askedOrder = (call: Call) => find(visibleOrders(call), call.req.param('id'));

function checkGoods(world: World, lines: StoreCartLine[]): void {
  for (const line of lines) {
    // Looked up before goodsOf, so that a withdrawn product is answered with PRODUCT_UNAVAILABLE.
    // A product without details is sold as it is; one with details needs an active variant.
    const isListed = world.data.products.some(({ id, published }) => id === line.product_id && published);
    const goods = isListed ? goodsOf(world, line) : undefined;
    if (!goods || (goods.details && !goods.variant?.active)) {
      refuse(409, 'PRODUCT_UNAVAILABLE', 'Jednego z produktów nie ma już w ofercie. Usuń go z koszyka.');
    }
    // The same variant may stand in several lines, for example with different personalization.
    // With 5 in stock, two lines of 3 would each pass alone, but their sum of 6 is refused.
    const alike = lines.filter((one) => one.product_id === line.product_id && one.variant_id === line.variant_id);
    if (sumOf(alike, ({ quantity }) => quantity) > (goods.variant ?? goods.product).stock) {
      refuse(409, 'OUT_OF_STOCK', 'W magazynie nie ma tylu sztuk. Zmniejsz ilość w koszyku.');
    }
  }
}

function readAddress(sent: unknown): DeliveryAddress {
  // An empty part falls through to refuseValue, which names the exact field that the form has to
  // mark.
  const part = (name: keyof DeliveryAddress) =>
    textField((sent as Sent<DeliveryAddress> | undefined)?.[name], name, 0, 150) ||
    refuseValue(name, 'Uzupełnij adres dostawy i telefon.');
  return {
    name: part('name'),
    street: part('street'),
    post_code: part('post_code'),
    city: part('city'),
    phone: part('phone'),
  };
}

function placeOrder(call: Call, sent: Sent<CartOrder>): Order {
  const world = call.get('world');
  const participant = participantOf(call, sent.participant_id);
  const lines = readLines(sent.items);
  if (lines.length === 0) refuseValue('items', 'Koszyk jest pusty.');
  if (sent.terms !== true) refuseValue('terms', 'Zaakceptuj warunki sprzedawcy.');
  checkGoods(world, lines);
  // sellerOf returns the stored seller object itself, so the Set merges lines of one seller.
  // Undefined stands for the organization's own goods and counts as a seller too: a cart with both
  // kinds leaves one entry in others and is refused.
  const [seller, ...others] = new Set(lines.map(({ product_id }) => sellerOf(world, product_id)));
  if (others.length) refuse(409, 'MIXED_SELLERS', 'Produkty różnych sprzedawców zamów osobno.');
  if (seller && !isReady(seller)) refuse(409, 'SELLER_NOT_READY', 'Ten sprzedawca nie przyjmuje teraz zamówień.');
  if (!termsOf(world, seller)) refuse(409, 'TERMS_MISSING', 'Sprzedawca nie podał jeszcze warunków sprzedaży.');
  // The buyer accepted the terms as they were shown, so a seller changed since then must be looked
  // at again.
  if (seller) checkVersion(seller, sent.seller_terms_version);
  const isShipped = sent.delivery === 'shipping';
  if (isShipped && shippingPrice(world, seller) === null)
    refuseValue('delivery', 'Ten sprzedawca nie oferuje wysyłki.');

  // The address and note are read while the argument is being built, so a refusal there comes
  // before any order or charge exists. An order placed by staff has no user_id; the family then
  // sees the charge rather than the order.
  const order = addOrder(world, {
    participant_id: participant.id,
    user_id: isStaff(call) ? null : call.get('user').id,
    lines,
    address: isShipped ? readAddress(sent.address) : undefined,
    note: textField(sent.note, 'note', 0, 500),
  });
  // Goods are held from the moment of ordering, not of payment. With 5 in stock, an order for 2
  // leaves 3, and enterState puts the 2 back if the order is cancelled or expires.
  moveStock(world, lines, -1);
  const cart = cartsOf(world)[call.get('user').id];
  if (cart) change(cart, { items: [] });
  notify(world, officeOf(world, { area: 'store', participant_id: participant.id }, call.get('user').id), {
    title: 'Nowe zamówienie',
    body: `${participant.name}: ${order.name}`,
    category: 'store',
    path: `/panel/sklep?zamowienie=${order.id}`,
  });
  return order;
}

function requestReturn(call: Call, order: Order, reason: string): Return {
  const world = call.get('world');
  // The stages start at paid, so orders awaiting payment, cancelled or expired are refused.
  if (!stagesOf(order).includes(order.status)) refuse(409, 'ORDER_STATE', 'Zwrot dotyczy tylko opłaconego zamówienia.');
  // A rejected request does not block a new one; a closed one does.
  if (returnsOf(world).some(({ order_id, status }) => order_id === order.id && status !== 'rejected')) {
    refuse(409, 'RETURN_EXISTS', 'Do tego zamówienia zgłoszono już zwrot lub reklamację.');
  }
  const request: Return = {
    id: randomUUID(),
    version: 1,
    order_id: order.id,
    name: `Zwrot · ${order.name}`,
    reason,
    status: 'requested',
  };
  returnsOf(world).unshift(request);
  notify(world, officeOf(world, { area: 'store', participant_id: order.participant_id }, call.get('user').id), {
    title: 'Nowy zwrot lub reklamacja',
    body: `${find(world.data.participants, order.participant_id).name}: ${order.name}`,
    category: 'store',
    path: `/panel/sklep?zamowienie=${order.id}`,
  });
  return request;
}

export function orderPaths(api: Hono<Env>) {
  api.post('/orders', async (call) => {
    allow(call, ...staffRoles, 'parent');
    const sent = await body<Sent<CartOrder>>(call);
    return call.json(once(call, sent.reference, () => placeOrder(call, sent)) satisfies StoreOrder);
  });

  api.post('/orders/:id/cancel', (call) => {
    allow(call, ...staffRoles, 'parent');
    const world = call.get('world');
    const order = askedOrder(call);
    if (order.status !== 'awaiting_payment') refuse(409, 'ORDER_STATE', 'Anulować można tylko nieopłacone zamówienie.');
    // Cancelling withdraws the charge, which must not happen while a payment for it is under way.
    if (hasPaymentInProgress(world, order.invoice_id ?? '')) {
      refuse(409, 'PAYMENT_IN_PROGRESS', 'Płatność tej należności została już rozpoczęta.');
    }
    enterState(world, order, 'cancelled');
    return call.json(order);
  });

  api.post('/store/orders/:id/transition', async (call) => {
    allow(call, ...staffRoles);
    const world = call.get('world');
    const sent = await body<Sent<Versioned<Transition>>>(call);
    const order = askedOrder(call);
    checkVersion(order, sent.expected_version);
    const stages = stagesOf(order);
    // Without the includes test, an unpaid order would have index -1, and -1 + 1 would pick paid,
    // letting staff skip the payment. From completed, index 3, there is no next stage, so the move
    // is refused.
    const next = stages.includes(order.status) ? stages[stages.indexOf(order.status) + 1] : undefined;
    if (!next || sent.state !== next) refuse(409, 'ORDER_STATE', 'Zamówienie nie może przejść do tego etapu.');
    // The parcel's data are required and stored before the stage changes; a missing carrier or
    // tracking number leaves the order where it was.
    if (next === 'shipped') {
      const carrier = textField(sent.carrier, 'carrier', 1, 80);
      Object.assign(order, { carrier, tracking: textField(sent.tracking, 'tracking', 1, 100) });
    }
    enterState(world, order, next);
    const title = news[next];
    if (title) {
      // What the office has ordered for a child, the family finds by its charge.
      const [readers, path] = order.user_id
        ? [[order.user_id], `/panel/sklep?zamowienie=${order.id}`]
        : [guardians(world, [order.participant_id]), '/panel/platnosci'];
      notify(world, readers, { title, body: order.name, category: 'store', path });
    }
    return call.json(order);
  });

  api.post('/store/orders/:id/return', async (call) => {
    allow(call, ...staffRoles, 'parent');
    const sent = await body<Sent<ReturnRequest>>(call);
    const order = askedOrder(call);
    const reason = textField(sent.reason, 'reason', 5, 2000);
    return call.json(once(call, sent.reference, () => requestReturn(call, order, reason)));
  });

  api.get('/store/returns', (call) => {
    allow(call, ...staffRoles, 'parent');
    // Returns carry no reader of their own, so their visibility follows that of their orders.
    const orders = new Set(visibleOrders(call).map(({ id }) => id));
    const items = returnsOf(call.get('world')).filter(({ order_id }) => orders.has(order_id));
    return call.json({ items } satisfies ReturnList);
  });

  api.post('/store/returns/:id/decision', async (call) => {
    allow(call, ...staffRoles);
    const world = call.get('world');
    const sent = await body<Sent<Versioned<ReturnDecision>>>(call);
    const request = find(returnsOf(world), call.req.param('id'));
    checkVersion(request, sent.expected_version);
    const status = decisions[request.status].find((one) => one === sent.status);
    if (!status) refuse(409, 'RETURN_STATE', 'Ta decyzja nie pasuje do stanu zgłoszenia.');
    // The note is required for every decision, approvals included, and is read before the state
    // changes.
    change(request, { status, note: textField(sent.note, 'note', 5, 2000) });
    const order = find(ordersOf(world), request.order_id);
    const invoice = invoiceOf(world, order);
    // An order may have no invoice, in which case approval changes only the request.
    if (status === 'approved' && invoice) acceptReturn(invoice);
    // Goods return to stock only when staff say so on receipt, since a damaged piece may not be
    // fit for sale. The received state cannot be entered twice, so neither can the stock be added
    // twice.
    if (status === 'received' && sent.restock === true) moveStock(world, order.items, 1);
    return call.json(request);
  });
}

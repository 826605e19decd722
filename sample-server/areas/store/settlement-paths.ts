/*
 * Reports what sellers are owed from paid orders, on screen and as CSV, and carries out splits and
 * refunds at the two payment operators. A Przelewy24 payment has its split ordered, then verified,
 * and only then can a refund be ordered, which the next verification confirms. A Stripe refund is
 * recorded with its id and confirmed at once. Both ways end in confirmRefund, which updates the
 * settlement and the family's invoice together.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { SellerProvider, StoreSettlementReport } from '../../../src/panel/store/records';
import type { RefundOrder, RefundRecord } from '../../../src/panel/store/sellers/api';
import { warsawDay } from '../../clock';
import { csvText, quoted } from '../../csv';
import { sendFile, storedFile } from '../../files';
import { allow, body, type Call, type Env, notFound, refuse, refuseValue, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { find, numberField, once, textField } from '../../records';
import { writeAmount } from '../../texts';
import type { World } from '../../world';
import { book, type MoneyEntry } from '../invoices/booking';
import { invoiceOf } from './orders';
import { managers, visibleSellers } from './seller-paths';
import { countRefund } from './settlements';
import { ordersOf, type Settlement, settlementsOf } from './state';

function askedSettlements(call: Call): Settlement[] {
  const { seller_id, from, to } = call.req.query();
  // The asked seller can only narrow what the user may see. The id of somebody else's seller gives
  // an empty list, not an error.
  const sellers = visibleSellers(call).filter(({ id }) => !seller_id || id === seller_id);
  return settlementsOf(call.get('world')).filter((settlement) => {
    const day = warsawDay(settlement.date);
    // Both days are included, and a missing one leaves its side open.
    return sellers.some(({ id }) => id === settlement.seller_id) && (!from || day >= from) && (!to || day <= to);
  });
}

function managedSettlement(call: Call, provider?: SellerProvider): Settlement {
  allow(call, ...managers);
  const settlement = settlementsOf(call.get('world')).find(({ order_id }) => order_id === call.req.param('id'));
  // The id in the path is the order's. A settlement at the wrong provider gets the same answer as
  // one that does not exist.
  return settlement && (!provider || settlement.provider === provider) ? settlement : notFound();
}

/** The family got this much back and does not owe it again. */
function confirmRefund(
  world: World,
  settlement: Settlement,
  refund: Settlement['refunds'][number],
  actor: MoneyEntry['actor'],
): void {
  const { id: reference, amount } = refund;
  refund.state = 'settled';
  // This adds to the sum each time, so a refund may come here only once, while it is still
  // pending.
  countRefund(settlement, amount);
  const invoice = invoiceOf(world, find(ordersOf(world), settlement.order_id));
  if (!invoice || (invoice.paid_amount ?? 0) < amount) return;
  const entry = { reference, kind: 'refund-record', amount, method: 'online', reason: null, actor } as const;
  // Forgiving the same amount lowers what is due along with what is paid. After 5000 back from
  // 20000, both stand at 15000 and the invoice remains paid.
  book(world, invoice, entry, { forgiven: amount });
}

function orderRefund(settlement: Settlement, sent: Sent<RefundOrder>) {
  if (settlement.state !== 'split_verified') refuse(409, 'SPLIT_UNVERIFIED', 'Najpierw uzgodnij podział tej wpłaty.');
  // `refunded` knows only confirmed refunds. With one still open, the limit below would let the
  // same money be ordered twice.
  if (settlement.refunds.some(({ state }) => state === 'pending')) {
    refuse(409, 'REFUND_OPEN', 'Poprzedni zwrot czeka jeszcze na operatora.');
  }
  if (sent.confirm !== true) refuseValue('confirm', 'Potwierdź zlecenie.');
  textField(sent.reason, 'reason', 5, 300);
  // With 20000 paid and 5000 returned, at most 15000 passes. Once all has been returned the limit
  // is 0, below the minimum of 1, so nothing does.
  const amount = numberField(sent.amount, 'amount', 1, settlement.gross - settlement.refunded);
  settlement.refunds.push({ id: randomUUID(), amount, state: 'pending' });
  return settlement;
}

function sheet(settlements: readonly Settlement[]): string {
  const rows = settlements.map(({ order_name, seller_name, date, gross, refunded, fee, fee_refunded, net }) => [
    ...[order_name, seller_name, warsawDay(date)].map(quoted),
    ...[gross, refunded, fee - fee_refunded, net].map(writeAmount),
  ]);
  const head = ['Zamówienie', 'Sprzedawca', 'Data wpłaty', 'Brutto', 'Zwroty', 'Prowizja', 'Dla sprzedawcy'];
  return csvText([head, ...rows]);
}

export function settlementPaths(api: Hono<Env>) {
  api.get('/store/settlements', (call) => {
    const items = askedSettlements(call);
    const totals = { gross: 0, refunded: 0, fee: 0, fee_refunded: 0, net: 0 };
    // The keys of `totals` choose what is summed, so a new column needs only its zero above.
    for (const name of Object.keys(totals) as (keyof typeof totals)[]) {
      totals[name] = sumOf(items, (item) => item[name]);
    }
    return call.json({ totals, items } satisfies StoreSettlementReport);
  });

  api.get('/store/settlements.csv', (call) => {
    // Takes the same filters as the report, so both hold the same rows.
    const file = storedFile('orvano-sellers.csv', 'text/csv; charset=utf-8', sheet(askedSettlements(call)));
    return sendFile(call, file, 'attachment');
  });

  // Asked, the played operator confirms whatever it has been told to do.
  api.post('/store/settlements/:id/verify', (call) => {
    const settlement = managedSettlement(call);
    // A split that has not been ordered yet cannot be verified. Stripe settlements have no
    // dispatch state and pass right away.
    if (settlement.dispatch_state !== 'awaiting_dispatch') settlement.state = 'split_verified';
    for (const refund of settlement.refunds) {
      // Only pending refunds are taken, so asking again changes nothing that is already settled.
      if (refund.state === 'pending') confirmRefund(call.get('world'), settlement, refund, null);
    }
    return call.json(settlement);
  });

  api.post('/store/settlements/:id/p24-dispatch', async (call) => {
    const { confirm } = await body(call);
    const settlement = managedSettlement(call, 'p24');
    if (confirm !== true) refuseValue('confirm', 'Potwierdź zlecenie.');
    if (settlement.dispatch_state !== 'awaiting_dispatch') {
      refuse(409, 'SPLIT_DISPATCHED', 'Podział tej wpłaty został już zlecony.');
    }
    // Leaving awaiting_dispatch makes a second order of the same split end in SPLIT_DISPATCHED.
    settlement.dispatch_state = 'requesting';
    return call.json(settlement);
  });

  api.post('/store/settlements/:id/p24-refund', async (call) => {
    const sent = await body<Sent<RefundOrder>>(call);
    const settlement = managedSettlement(call, 'p24');
    // A repeated key gets the first result instead of a second refund or REFUND_OPEN. The
    // settlement is looked up outside `once`, so the role is checked on repeats as well.
    return call.json(once(call, sent.request_key, () => orderRefund(settlement, sent)));
  });

  // At the played Stripe every refund is one of all that was left.
  api.post('/store/settlements/:id/refunds', async (call) => {
    const sent = await body<Sent<RefundRecord>>(call);
    const settlement = managedSettlement(call, 'stripe');
    const world = call.get('world');
    const id = String(sent.refund_id);
    textField(sent.reason, 'reason', 5, 500);
    // Sending the same refund again is answered as a success and counted no second time. This must
    // come before the checks below, which would refuse it once everything has been refunded.
    if (settlement.refunds.some((refund) => refund.id === id)) return call.json(settlement);
    const isAnothers = settlementsOf(world).some(({ refunds }) => refunds.some((refund) => refund.id === id));
    if (!/^re_[A-Za-z0-9]{4,100}$/.test(id) || isAnothers || settlement.refund_state === 'refunded') {
      refuseValue('refund_id', 'Ten zwrot nie dotyczy tej wpłaty.');
    }
    const refund = { id, amount: settlement.gross - settlement.refunded, state: 'pending' as const };
    settlement.refunds.push(refund);
    // The list holds this same object, so settling it here also settles the entry just added.
    confirmRefund(world, settlement, refund, call.get('user'));
    return call.json(settlement);
  });
}

/*
 * Exercises the store through its HTTP paths on a small club, from placing an order to stock,
 * returns, refunds and sellers' settlements. clubWithStore gives every test a fresh club and a few
 * helpers, and the requests are sent as the owner, a parent, the reception or an instructor.
 * Payments are the exception: they are booked straight into the shared world, as no payment
 * operator takes part. Many expected numbers follow from one line of two pieces at 10000 each,
 * 20000 in all.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { days } from '../../clock';
import { accountOf, secondOrganization } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { book } from '../invoices/booking';
import { setRole } from '../members/people';
import { settingsOf } from './state';

// aheadBy moves the clock, and without this reset a later test would start in the future.
afterEach(() => vi.useRealTimers());

/**
 * The values meet the rules of readSeller: the terms exceed 50 characters and the account has the
 * p24 form. There is no delegate, which the settlement test relies on at its end.
 */
const sellerValues = {
  legal_name: 'Nitka',
  tax_no: '7250000011',
  contact_email: 'nitka@przyklad.test',
  address: 'ul. Tkacka 5',
  pickup_address: 'ul. Tkacka 5',
  terms: 'Warunki. '.repeat(10),
  provider: 'p24',
  account_id: 'p24_1',
  commission_bps: 1000,
  shipping_price: null,
  active: true,
};

async function clubWithStore() {
  const club = await smallClub();
  const { owner, parent, world } = club;
  // Ordering needs terms to accept, so they are set directly before any test begins.
  settingsOf(world).terms = sellerValues.terms;
  /** Publishes three pieces at 100 zł, and gives a cart's line of two. */
  const offer = async (seller_id?: string) => {
    const variants = [{ sku: 'A', size: '140', color: 'żółty', price: 10_000, stock: 3, minimum: 0, active: true }];
    const texts = { name: 'Bluza', description: 'Ciepła', category: 'Odzież', image: 'sport' };
    const flags = { published: true, marketplace: true, delivery_days: 7, expected_version: 0 };
    const { answer } = await owner('/store/products', { ...texts, ...flags, seller_id, variants });
    return { product_id: answer.id, variant_id: answer.variants[0].id, quantity: 2 };
  };
  const order = async (items: object[], values = {}) => {
    // A fresh reference makes each call a new order and not a repeat of the last one. `values`
    // comes later in the request and can replace any of these.
    const usual = { participant_id: 'ala', delivery: 'pickup', terms: true, reference: crypto.randomUUID() };
    return (await parent('/orders', { items, ...usual, ...values })).answer;
  };
  const pay = ({ invoice_id, total }: { invoice_id: string; total: number }) => {
    const invoice = world.data.invoices.find(({ id }) => id === invoice_id)!;
    book(world, invoice, {
      reference: 'paid',
      kind: 'settle',
      amount: total,
      method: 'cash',
      reason: null,
      actor: null,
    });
    // This is the live record, not a copy, so tests can read its version and amounts after later
    // requests.
    return invoice;
  };
  // Looks at the first product only, so it suits tests that publish a single offer.
  const stock = async () => (await parent('/store')).answer.products[0].variants[0].stock;
  return { ...club, offer, order, pay, stock };
}

test('an order holds its stock until it is cancelled or lapses', async () => {
  const { parent, world, offer, order, stock } = await clubWithStore();
  const line = await offer();
  // The refused order must not touch the stock, or the count of 1 below would be wrong.
  expect((await order([line], { participant_id: 'ewa' })).code).toBe('POLICY_DENIED');
  const first = await order([line]);
  expect(await stock()).toBe(1);
  // One piece is left of three, too few for another line of two.
  expect((await order([line])).code).toBe('OUT_OF_STOCK');
  await parent(`/orders/${first.id}/cancel`, {});
  expect((await parent(`/orders/${first.id}/cancel`, {})).status).toBe(409);
  expect(await stock()).toBe(3);

  await order([line]);
  aheadBy(days(8));
  expect((await parent('/store')).answer.orders[0].status, 'a transfer may be on its way').toBe('awaiting_payment');
  // Twelve days have now passed since the order. After eight it was still waiting, so the limit
  // lies between the two.
  aheadBy(days(4));
  expect((await parent('/store')).answer.orders[0].status).toBe('expired');
  expect(await stock()).toBe(3);
  // Just two invoices exist, one for each accepted order: the refused ones left none behind.
  expect(world.data.invoices.map(({ status }) => status)).toEqual(['cancelled', 'cancelled']);
});

test('stages and decisions go in turn, and a received return may go back into stock', async () => {
  const { parent, reception, offer, order, pay, stock } = await clubWithStore();
  const placed = await order([await offer()]);
  const move = async (state: string, expected_version: number) =>
    (await reception(`/store/orders/${placed.id}/transition`, { state, expected_version })).status;
  // Nobody can move an order to paid by hand; only the payment does that, and it raises the
  // version to 2.
  expect(await move('paid', 1)).toBe(409);
  pay(placed);
  // The calls run one after another. Shipping is refused because the order is to be picked up, and
  // a refused move leaves the version at 3, so `ready` still passes with it.
  expect([await move('preparing', 2), await move('shipped', 3), await move('ready', 3)]).toEqual([200, 409, 200]);

  const { id } = (await parent(`/store/orders/${placed.id}/return`, { reason: 'Za mała', reference: 'r' })).answer;
  expect((await reception('/notifications/inbox')).answer.items[0].title).toBe('Nowy zwrot lub reklamacja');
  const decide = async (status: string, expected_version: number) =>
    (await reception(`/store/returns/${id}/decision`, { status, expected_version, note: 'Zgoda', restock: true }))
      .status;
  // Goods cannot be received before the return is approved. Approval alone leaves the stock at 1,
  // even with `restock` set.
  expect([await decide('received', 1), await decide('approved', 1), await stock()]).toEqual([409, 200, 1]);
  // Receiving puts both pieces back: 1 + 2 = 3.
  expect([await decide('received', 2), await stock()]).toEqual([200, 3]);
});

test('an order belongs to whoever placed it, and to the office; the other parent learns nothing of it', async () => {
  const { world, parent, reception, otherInstructor: father, offer, order, pay } = await clubWithStore();
  const account = accountOf(world, 'iga.zmuda');
  setRole(world, account, 'parent');
  // Both parents now have the same child, so what separates them is who placed the order.
  account.participant_ids = ['ala'];
  const { id } = await order([await offer()]);
  const numbersOf = async (send: typeof parent) =>
    (await send('/store')).answer.orders.map((one: { id: string }) => one.id);
  expect([await numbersOf(parent), await numbersOf(reception), await numbersOf(father)]).toEqual([[id], [id], []]);
  // The answer is 404, so the other parent cannot even tell that the order exists.
  expect((await father(`/orders/${id}/cancel`, {})).status).toBe(404);

  pay((await reception('/store')).answer.orders[0]);
  for (const [version, state] of ['preparing', 'ready'].entries()) {
    // The payment took the order to version 2, so the moves expect 2 and 3.
    const move = { state, expected_version: version + 2 };
    expect((await reception(`/store/orders/${id}/transition`, move)).status).toBe(200);
  }
  const told = async (send: typeof parent) => JSON.stringify((await send('/notifications')).answer);
  expect(await told(parent)).toContain('Zamówienie gotowe do odbioru');
  expect(await told(father)).not.toContain('Zamówienie gotowe do odbioru');
});

test.each([
  ['after the return', ['approve', 'refund']],
  ['before anybody has decided', ['refund', 'approve']],
  ['in two parts', ['half', 'approve', 'half']],
])('what a family gets back for returned goods is not owed again: refunded %s', async (_, steps) => {
  const { parent, reception, offer, order, pay } = await clubWithStore();
  const placed = await order([await offer()]);
  const invoice = pay(placed);
  // The version is read when the request is made, so the second half already uses the one left by
  // the first.
  const refund = (amount: number) =>
    reception(`/invoices/${invoice.id}/refund-record`, {
      amount,
      reference: crypto.randomUUID(),
      reason: 'Zwrot bluzy',
      expected_version: invoice.version,
    });
  const request = { reason: 'Za mała', reference: 'r' };
  const { id } = (await parent(`/store/orders/${placed.id}/return`, request)).answer;
  const decision = { status: 'approved', expected_version: 1, note: 'Zgoda' };
  for (const step of steps) {
    if (step === 'approve') await reception(`/store/returns/${id}/decision`, decision);
    else await refund(step === 'half' ? 10_000 : 20_000);
  }
  const { money } = (await parent('/participants/ala/history')).answer;
  // Whatever the order of steps, nothing may remain: no debt, no credit and no payment still
  // counted.
  expect(money).toMatchObject({ outstanding: 0, balance: 0, paid_total: 0 });
});

test('nobody can accept terms that do not exist', async () => {
  const { world, offer, order } = await clubWithStore();
  settingsOf(world).terms = '';
  expect((await order([await offer()])).code).toBe('TERMS_MISSING');
  // An order that is refused must not leave an invoice for the family to pay.
  expect(world.data.invoices).toEqual([]);
});

test("a seller's payment is split and refunded in proportion, one refund at a time", async () => {
  const { owner, instructor, offer, order, pay } = await clubWithStore();
  const [seller] = (await owner('/store/sellers', sellerValues)).answer.items;
  const line = await offer(seller.id);
  expect((await order([line])).code).toBe('SELLER_NOT_READY');
  await owner(`/store/sellers/${seller.id}/verify`, { expected_version: 1 });
  // One order has one seller, so the club's own goods cannot join a seller's line.
  expect((await order([line, await offer()])).code).toBe('MIXED_SELLERS');
  expect((await order([line], { seller_terms_version: 1 })).code).toBe('VERSION_CONFLICT');
  // Verifying raised the seller's version from 1 to 2, and the buyer has to accept the terms of
  // the current one.
  const placed = await order([line], { seller_terms_version: 2 });
  const invoice = pay(placed);

  const path = `/store/settlements/${placed.id}`;
  const refund = async (amount: number, request_key: string) =>
    (await owner(`${path}/p24-refund`, { amount, request_key, reason: 'Wada szwu', confirm: true })).answer.code;
  // The key 'a' is used again below and works there, which shows that a refused request is not
  // remembered under its key.
  expect(await refund(5000, 'a')).toBe('SPLIT_UNVERIFIED');
  await owner(`${path}/p24-dispatch`, { confirm: true });
  await owner(`${path}/verify`, {});
  // The second call repeats the key and gets the first result. A new key meets the refund that is
  // still open.
  expect([await refund(5000, 'a'), await refund(5000, 'a'), await refund(1, 'b')]).toEqual([
    undefined,
    undefined,
    'REFUND_OPEN',
  ]);
  await owner(`${path}/verify`, {});
  // Of 20000 paid, 5000 has gone back, so 15001 is one more than what is left.
  expect(await refund(15_001, 'b')).toBe('VALIDATION');
  // The commission of 10 percent is 2000, and a quarter of it, 500, returns with a quarter of the
  // payment. The seller keeps 20000 - 5000 - 1500 = 13500.
  const totals = { gross: 20_000, refunded: 5000, fee: 2000, fee_refunded: 500, net: 13_500 };
  expect((await owner('/store/settlements')).answer.totals).toEqual(totals);
  expect(invoice).toMatchObject({ status: 'paid', amount: 15_000, paid_amount: 15_000 });
  // The instructor belongs to the team but has no seller delegated, so the list is empty and not
  // refused.
  expect((await instructor('/store/settlements')).answer.items).toEqual([]);
});

test('a family that connects to another organization brings only the chosen child', async () => {
  const { owner, parent, offer } = await clubWithStore();
  // The owner switches first, so the product below is published in the second organization.
  await owner('/auth/context', { tenant_id: secondOrganization.id });
  const { product_id } = await offer();
  const { answer } = await parent('/store/connect', { product_id, participant_id: 'olek', consent: true });
  await parent('/auth/context', answer);
  // Vitest also compares the length of an array here, so another child coming along would fail the
  // test.
  expect((await parent('/bootstrap')).answer.participants).toMatchObject([{ name: 'olek' }]);
  expect((await parent('/store')).answer.products).toMatchObject([{ id: product_id }]);
});

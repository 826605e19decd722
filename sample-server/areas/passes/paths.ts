/*
 * Sells prepaid passes, manages the products they are bought from, and takes passes back. A
 * purchase copies the product's terms into a new pass and raises a charge linked to it by
 * pays_for. From then on passToday works out the state from that charge, the dates and the entries
 * left, so answers go through it instead of showing the stored state. Bookings use moveEntry to
 * change the balance and its history together.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Pass, PassProduct, PassState } from '../../../src/core/records';
import { staffRoles } from '../../../src/core/session/roles';
import type {
  PassList,
  PassOrder,
  ProductTerms,
  Publication,
  Revocation,
  Saved,
} from '../../../src/panel/schedule/passes/api';
import { addDays, iso, warsawDay } from '../../clock';
import { allow, body, type Call, change, checkVersion, type Env, invalid, refuse, type Sent } from '../../http';
import { actsFor, isStaff, participantOf } from '../../people';
import { dayField, find, numberField, once, textField } from '../../records';
import type { World } from '../../world';
import { charge, withdrawCharge } from '../invoices/charges';
import { passesOf, passProductsOf } from './state';

/**
 * In grosze, so the ceiling for a price is 100,000 zł.
 */
const mostGrosze = 10_000_000;

/** A pass as it stands today: its state follows from its days, its entries and its payment. */
export function passToday(world: World, pass: Pass): Pass {
  // A linked invoice overrides the stored flag, so paying it funds the pass without touching the
  // pass itself. The stored funded counts when there is no such invoice.
  const invoice = world.data.invoices.find(({ pays_for }) => pays_for === pass.id);
  const funded = invoice ? invoice.status === 'paid' : pass.funded;
  const today = warsawDay();
  // The order decides when several apply: an unpaid pass past its last day is expired, not
  // awaiting payment. Only 'revoked' is read from the stored state. Days are compared as text, and
  // a pass is still valid on the day in expires.
  const state = (): PassState => {
    if (pass.state === 'revoked') return 'revoked';
    if (pass.expires < today) return 'expired';
    if (!pass.remaining) return 'exhausted';
    if (!funded) return 'awaiting_payment';
    return pass.starts > today ? 'scheduled' : 'active';
  };
  return { ...pass, funded, state: state() };
}

/** Takes an entry for a booking, or gives it back. */
export function moveEntry(pass: Pass, kind: 'booking' | 'return', { name, start }: { name: string; start: string }) {
  // A booking needs at least one entry left, which the caller has to see to, because the sum is
  // stored as it comes out: 3 becomes 2 on a booking and 3 again on a return. New entries go in
  // front.
  const amount = kind === 'return' ? 1 : -1;
  const entry = { id: randomUUID(), kind, amount, name, start, created_at: iso(Date.now()) };
  change(pass, { remaining: pass.remaining + amount, entries: [entry, ...pass.entries] });
}

function buy(call: Call, sent: Sent<PassOrder>): Pass {
  const world = call.get('world');
  const participant = participantOf(call, sent.participant_id);
  const product = find(passProductsOf(world), sent.product_id);
  // The version ties the order to the terms the buyer saw; if the product has changed since, the
  // sale stops here.
  checkVersion(product, sent.version);
  if (!product.published) refuse(409, 'PASS_NOT_OFFERED', 'Tego karnetu nie ma już w ofercie.');
  const starts = dayField(sent.starts, 'starts');
  if (starts < warsawDay()) invalid('starts', 'Pierwszy dzień ważności nie może być w przeszłości.');
  const { name, price, visits, valid_days, max_minutes, max_slot_price } = product;
  // Terms are copied, so a later change to the product leaves sold passes alone. The first day
  // counts as one of valid_days, hence the minus one: 30 days from 1 March end on 30 March. A
  // price of 0 makes the pass funded at once.
  const pass: Pass = {
    id: randomUUID(),
    version: 1,
    participant_id: participant.id,
    participant_name: participant.name,
    name,
    state: 'awaiting_payment',
    visits,
    remaining: visits,
    starts,
    expires: addDays(starts, valid_days - 1),
    max_minutes,
    max_slot_price,
    funded: price === 0,
    entries: [],
  };
  passesOf(world).unshift(pass);
  // The charge carries the pass id in pays_for, which passToday and the revocation use to find it
  // again.
  charge(world, participant.id, price, `Karnet: ${name}`, { pays_for: pass.id });
  // A free pass that starts today is answered as active, although its stored state says
  // awaiting_payment.
  return passToday(world, pass);
}

export function passPaths(api: Hono<Env>) {
  api.get('/passes', (call) => {
    allow(call, ...staffRoles, 'parent');
    const world = call.get('world');
    // Staff also see withdrawn products, so that they can publish them again; a parent sees those
    // on offer.
    return call.json({
      items: passesOf(world)
        .filter(actsFor(call))
        .map((pass) => passToday(world, pass)),
      products: passProductsOf(world).filter(({ published }) => isStaff(call) || published),
    } satisfies PassList);
  });

  api.post('/passes', async (call) => {
    allow(call, ...staffRoles, 'parent');
    const sent = await body<Sent<PassOrder>>(call);
    // The purchase runs under the sender's request_key, so that a resent order does not sell a
    // second pass.
    return call.json(once(call, sent.request_key, () => buy(call, sent)) satisfies Saved<Pass>);
  });

  api.post('/passes/products', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<ProductTerms>>(call);
    // A new product is on offer straight away. The price may be 0, but a pass needs at least one
    // visit and one day.
    const product: PassProduct = {
      id: randomUUID(),
      version: 1,
      name: textField(sent.name, 'name', 3, 120),
      price: numberField(sent.price, 'price', 0, mostGrosze),
      visits: numberField(sent.visits, 'visits', 1, 100),
      valid_days: numberField(sent.valid_days, 'valid_days', 1, 365),
      max_minutes: numberField(sent.max_minutes, 'max_minutes', 15, 480),
      max_slot_price: numberField(sent.max_slot_price, 'max_slot_price', 0, mostGrosze),
      published: true,
    };
    passProductsOf(call.get('world')).push(product);
    return call.json(product satisfies Saved<PassProduct>);
  });

  api.post('/passes/products/:id/publication', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<Publication>>(call);
    const product = find(passProductsOf(call.get('world')), call.req.param('id'));
    checkVersion(product, sent.version);
    // Anything other than a literal true takes the product off the offer. Passes already sold keep
    // working, as they hold their own terms.
    return call.json(change(product, { published: sent.published === true }) satisfies Saved<PassProduct>);
  });

  api.post('/passes/:id/revoke', async (call) => {
    allow(call, ...staffRoles);
    const sent = await body<Sent<Revocation>>(call);
    const world = call.get('world');
    const pass = find(passesOf(world), call.req.param('id'));
    participantOf(call, pass.participant_id);
    checkVersion(pass, sent.version);
    const reason = textField(sent.reason, 'reason', 5, 500);
    if (pass.state === 'revoked') refuse(409, 'PASS_REVOKED', 'Ten karnet jest już wycofany.');
    const { slots, bookings } = world.data.appointments;
    // A slot that has already begun does not count, so past bookings never block a revocation.
    const isAhead = (slotId: string) => slots.some(({ id, start }) => id === slotId && Date.parse(start) > Date.now());
    if (bookings.some((b) => b.pass_id === pass.id && b.status === 'booked' && isAhead(b.slot_id))) {
      refuse(409, 'PASS_HAS_BOOKINGS', 'Najpierw anuluj przyszłe rezerwacje opłacone tym karnetem.');
    }
    // The refusals all come before this point, so a rejected request leaves both the pass and its
    // charge as they were.
    change(pass, { state: 'revoked' });
    withdrawCharge(world, pass.id, `Wycofano karnet „${pass.name}”. Powód: ${reason}`);
    return call.json(passToday(world, pass) satisfies Saved<Pass>);
  });
}

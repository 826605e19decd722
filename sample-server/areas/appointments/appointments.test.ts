/*
 * Runs passes and individual appointments through their endpoints against a small sample club.
 * Each test builds a club of its own, creates products and slots as the owner, and then acts as a
 * parent or another person. Answers are checked together with the stored invoices, passes and
 * tasks. Versions and request keys matter throughout: a stale version is refused, while a repeated
 * key gives back the first answer.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { days, hours, warsawInstant } from '../../clock';
import { aheadBy, smallClub } from '../../small-club';
import { passesOf } from '../passes/state';

// Puts the real clock back, so that time moved forward in one test does not reach the next.
afterEach(() => void vi.useRealTimers());

type Club = Awaited<ReturnType<typeof smallClub>>;

const product = {
  name: 'Cztery wejścia',
  visits: 4,
  valid_days: 30,
  price: 30_000,
  max_minutes: 60,
  max_slot_price: 10_000,
};

async function offerPass({ owner }: Club, values = {}) {
  return (await owner('/passes/products', { ...product, ...values })).answer;
}

/**
 * The slot lasts an hour in the same room with the same instructor, so two offers for one day
 * clash. Tests therefore use a different day for each slot they need.
 */
async function offerSlot({ owner, natalia }: Club, day: string, values = {}) {
  const start = warsawInstant(day, '10:00');
  const end = warsawInstant(day, '11:00');
  const slot = {
    name: 'Lekcja solo',
    instructor_id: natalia,
    room_id: 'hall',
    start,
    end,
    price: 9_000,
    cancel_hours: 24,
  };
  return (await owner('/appointments/slots', { ...slot, ...values })).answer;
}

test('a purchase sent twice gives one pass and one charge, and the payment opens the pass', async () => {
  const club = await smallClub();
  const { world, parent, owner } = club;
  const { id, version } = await offerPass(club);
  // Thirty days count the first one: 10 March is day 1, 31 March day 22 and 8 April day 30, hence
  // the expiry expected below.
  const order = { product_id: id, version, participant_id: 'ala', starts: '2026-03-10', request_key: 'one' };
  const first = (await parent('/passes', order)).answer;
  expect(first).toMatchObject({ state: 'awaiting_payment', funded: false, remaining: 4, expires: '2026-04-08' });
  // The same key returns the same pass, and the single invoice below shows that nothing was
  // charged twice.
  expect((await parent('/passes', order)).answer).toEqual(first);
  expect(world.data.invoices).toMatchObject([{ participant_id: 'ala', amount: 30_000, status: 'unpaid' }]);
  // Ewa is not in this parent's family. The next order fails on its start date instead, a day
  // earlier than the accepted one.
  expect((await parent('/passes', { ...order, request_key: 'two', participant_id: 'ewa' })).status).toBe(403);
  expect((await parent('/passes', { ...order, request_key: 'two', starts: '2026-03-09' })).status).toBe(422);

  const state = async () => (await parent('/passes')).answer.items.map((pass: { state: string }) => pass.state);
  // The payment is written straight into the invoice. The pass turns active without a call of its
  // own, so its state follows from the charge.
  Object.assign(world.data.invoices[0]!, { status: 'paid', paid_amount: 30_000 });
  expect(await state()).toEqual(['active']);
  aheadBy(days(30));
  expect(await state()).toEqual(['expired']);

  const hidden = (await owner(`/passes/products/${id}/publication`, { version, published: false })).answer;
  expect((await parent('/passes')).answer.products).toEqual([]);
  // Carries the version from after the hiding, so that the refusal comes from the product no
  // longer being offered and not from a stale version.
  const late = { ...order, request_key: 'three', starts: '2026-04-10', version: hidden.version };
  expect((await parent('/passes', late)).answer.code).toBe('PASS_NOT_OFFERED');
});

test('a pass pays for what it covers, and gets its entry back for a cancellation in time', async () => {
  const club = await smallClub();
  const { world, parent, owner } = club;
  // A free pass is funded at once and raises no invoice. Seven days from 12 March make 18 March
  // its last day.
  const { id, version } = await offerPass(club, { price: 0, valid_days: 7 });
  const order = { product_id: id, version, participant_id: 'ala', starts: '2026-03-12', request_key: 'pass' };
  const pass = (await parent('/passes', order)).answer;
  expect(pass).toMatchObject({ state: 'scheduled', funded: true });
  expect(world.data.invoices).toEqual([]);

  const book = async (slot: { id: string; version: number }, values = {}) => {
    // The pass version is read afresh for each call, because every movement of entries may have
    // changed it.
    const { version: pass_version } = passesOf(world)[0]!;
    const choice = { slot_id: slot.id, version: slot.version, participant_id: 'ala', request_key: slot.id };
    return (await parent('/appointments/book', { ...choice, pass_id: pass.id, pass_version, ...values })).answer;
  };
  const longer = { end: warsawInstant('2026-03-14', '11:30') };
  // Each refused slot breaks one rule only: 11 March is a day too early, 19 March a day too late,
  // 90 minutes exceed 60, and 10 001 exceeds 10 000.
  expect((await book(await offerSlot(club, '2026-03-11'))).code).toBe('PASS_DATES');
  expect((await book(await offerSlot(club, '2026-03-19'))).code).toBe('PASS_DATES');
  expect((await book(await offerSlot(club, '2026-03-14', longer))).code).toBe('PASS_LENGTH');
  expect((await book(await offerSlot(club, '2026-03-15', { price: 10_001 }))).code).toBe('PASS_PRICE');
  const slot = await offerSlot(club, '2026-03-18');
  expect((await book(slot, { participant_id: 'olek' })).code).toBe('PASS_UNUSABLE');

  const booking = await book(slot);
  // The slot version sent here is stale by now, since the booking raised it to 2. The repeated key
  // answers before that is checked.
  expect(await book(slot)).toEqual(booking);
  expect(passesOf(world)[0]).toMatchObject({ remaining: 3, entries: [{ kind: 'booking', amount: -1 }] });
  // With a new key and the current version, the request gets as far as the check for a free slot.
  expect((await book({ ...slot, version: 2 }, { request_key: 'other' })).code).toBe('SLOT_TAKEN');
  const revoke = async () =>
    (await owner(`/passes/${pass.id}/revoke`, { version: passesOf(world)[0]!.version, reason: 'Rezygnacja' })).answer;
  expect((await revoke()).code).toBe('PASS_HAS_BOOKINGS');

  const cancel = async () => (await parent(`/appointments/${booking.id}/cancel`, { version: 1 })).answer;
  expect((await cancel()).status).toBe('cancelled');
  // The entry comes back, and the expiry date stays where it was.
  expect(passesOf(world)[0]).toMatchObject({ remaining: 4, expires: '2026-03-18' });
  const free = (await parent('/appointments')).answer.slots.find((one: { id: string }) => one.id === slot.id);
  // Version 1 when offered, 2 when booked, 3 when released by the cancellation.
  expect(free).toMatchObject({ available: true, version: 3 });
  // Cancelling raised the booking's version, so sending 1 again fails on the version before its
  // status is looked at.
  expect((await cancel()).code).toBe('VERSION_CONFLICT');
  expect((await revoke()).state).toBe('revoked');
});

test('a time booked on its own raises a charge, which a cancellation withdraws or hands to the reception', async () => {
  const club = await smallClub();
  const { world, parent } = club;
  const book = async (day: string) => {
    const slot = await offerSlot(club, day);
    const choice = { slot_id: slot.id, version: 1, participant_id: 'ala', request_key: day };
    return (await parent('/appointments/book', choice)).answer.id;
  };
  const cancel = async (id: string) => (await parent(`/appointments/${id}/cancel`, { version: 1 })).answer;

  await cancel(await book('2026-03-12'));
  const paid = await book('2026-03-13');
  // The second invoice belongs to the second booking. Once paid it is not cancelled; a task
  // appears instead.
  Object.assign(world.data.invoices[1]!, { status: 'paid', paid_amount: 9_000 });
  await cancel(paid);
  expect(world.data.invoices.map(({ status }) => status)).toEqual(['cancelled', 'paid']);
  expect(world.data.tasks).toHaveLength(1);

  const late = await book('2026-03-14');
  // Cancelling was possible until 13 March at 10:00, 24 hours before the class, and this moves the
  // clock past that.
  aheadBy(days(2) + hours(23));
  expect((await cancel(late)).code).toBe('CANCEL_TOO_LATE');
});

test('everybody sees the free times and bookings that concern them', async () => {
  const club = await smallClub();
  const { owner, parent, instructor, otherInstructor } = club;
  const slots = [await offerSlot(club, '2026-03-12'), await offerSlot(club, '2026-03-13')];
  const clash = await offerSlot(club, '2026-03-12');
  expect(clash.code).toBe('SCHEDULE_CONFLICT');
  const choice = { slot_id: slots[0].id, version: 1, participant_id: 'ewa', request_key: 'one' };
  await owner('/appointments/book', choice);
  const seen = async (who: typeof owner) => {
    const { answer } = await who('/appointments');
    return [answer.slots.length, answer.bookings.length];
  };
  // Pairs of free or booked slots and bookings. The parent sees only the free slot, as the booked
  // one is Ewa's. The instructor sees only the booked one, since free times are shown to parents
  // and staff.
  expect(await seen(owner)).toEqual([2, 1]);
  expect(await seen(parent)).toEqual([1, 0]);
  expect(await seen(instructor)).toEqual([1, 1]);
  expect(await seen(otherInstructor)).toEqual([0, 0]);
});

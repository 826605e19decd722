/*
 * Checks what transfers and cancellations do to money, seats and the queue, mostly through the
 * same requests that the panel sends. `clubWithNewGroup` prepares an enrollment with a part-paid
 * charge and gives helpers bound to it; tests then preview, apply and read the history. Amounts
 * are in grosze. `world` is the live state behind the requests, so a test can also change it
 * directly.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';
import { attemptsOf } from '../payments/state';
import { seatOffersOf } from '../seat-offers/state';

afterEach(() => void vi.useRealTimers());

/** Jan plays chess and has paid 40 of its 100 złoty; the new group has one seat. */
async function clubWithNewGroup(price: number) {
  const club = await smallClub();
  const { world, owner } = club;
  // Copies an existing group to get its other fields, and sets only what the tests count on. The
  // single seat lets one more enrolment fill the group.
  world.data.groups.push({ ...world.data.groups[1]!, id: 'new', name: 'Nowa', capacity: 1, price });
  const { enrollment } = (await owner('/enrollments', { participant_id: 'jan', group_id: 'chess' })).answer;
  const invoice = world.data.invoices[0]!;
  // `invoice` is the live record, so each payment sends its current version. The reference is made
  // from the amount, so payments within one test should differ in amount.
  const pay = async (amount: number) => {
    const payment = { amount, reference: `payment ${amount}`, expected_version: invoice.version };
    expect((await owner(`/invoices/${invoice.id}/settle`, payment)).answer.code).toBeUndefined();
  };
  await pay(4_000);
  const path = `/enrollments/${enrollment.id}`;
  return {
    ...club,
    invoice,
    path,
    pay,
    preview: async () => (await owner(`${path}/transfer-preview?group_id=new`)).answer,
    // Agrees to wait only if the preview said so, as a person who has read it would.
    apply: async ({ preview_hash, outcome }: { preview_hash: string; outcome: string }) =>
      (
        await owner(`${path}/transfer`, {
          group_id: 'new',
          confirm: true,
          preview_hash,
          waitlist: outcome === 'waitlist',
        })
      ).answer,
    history: async () => (await owner('/participants/jan/history')).answer,
  };
}

// With a price of 15_000, all 4_000 paid is carried and 11_000 is left to pay. With 3_000, only
// 3_000 is carried, the new invoice is 0 and 1_000 is held for the family.
test.each([
  [15_000, { balance: -11_000, outstanding: 11_000, held_total: 0 }, 4_000],
  [3_000, { balance: 0, outstanding: 0, held_total: 1_000 }, 3_000],
])('what was paid counts toward a new price of %i, once', async (price, money, carried_amount) => {
  const { preview, apply, history } = await clubWithNewGroup(price);
  const seen = await preview();
  expect((await apply(seen)).code).toBeUndefined();
  // The old enrollment has ended, so the fresh preview is blocked and its hash differs. The hash
  // is compared before the block is reported, hence this code.
  expect((await apply(seen)).code).toBe('PREVIEW_STALE');
  const after = await history();
  expect(after.enrollments).toMatchObject([{ transferred_to: { name: 'Nowa' } }, { status: 'active' }]);
  // The history puts the newest invoice first. The 6_000 credited is the unpaid part of the old
  // fee, 10_000 less 4_000.
  expect(after.money).toMatchObject({
    ...money,
    paid_total: 4_000,
    invoices: [{ amount: seen.billing.new_invoice_amount, carried_amount }, { credited_amount: 6_000 }],
  });
});

test('what was too much is returned on any charge of a place that was left, and never owed again', async () => {
  const { world, owner, invoice: fee, pay, preview, apply, history } = await clubWithNewGroup(15_000);
  // Books a payment or a refund, as `kind` says, and gives the family's balance after it.
  const record = async (invoice: typeof fee, kind: string, amount: number) => {
    const sent = { amount, reference: crypto.randomUUID(), reason: 'Nadpłata', expected_version: invoice.version };
    expect((await owner(`/invoices/${invoice.id}/${kind}`, sent)).answer.code).toBeUndefined();
    return (await history()).money;
  };
  // Pays the chess fee in full. The move then carries 10_000 and leaves 5_000 of the new price to
  // pay.
  await pay(6_000);
  await apply(await preview());
  // Unlike the history, this list has the older invoice first. The second belongs to the new
  // place, and its `enrollment_id` leads to it.
  const dearer = world.data.invoices[1]!;
  await record(dearer, 'settle', 5_000);
  const back = `/enrollments/${dearer.enrollment_id}`;
  const { preview_hash } = (await owner(`${back}/transfer-preview?group_id=chess`)).answer;
  await owner(`${back}/transfer`, { group_id: 'chess', confirm: true, preview_hash });
  // 15_000 has been paid and chess costs 10_000, so 5_000 is held. The refunds below take 3_000
  // and 2_000 of it from two different invoices.
  expect((await history()).money).toMatchObject({ outstanding: 0, held_total: 5_000 });
  expect(await record(fee, 'refund-record', 3_000)).toMatchObject({ outstanding: 0, held_total: 2_000 });
  expect(await record(dearer, 'refund-record', 2_000)).toMatchObject({ outstanding: 0, held_total: 0 });
  // The rest counts toward the new place: returned, it is owed.
  expect(await record(fee, 'refund-record', 1_000)).toMatchObject({ outstanding: 1_000, held_total: 0 });
});

test('a preview does not outlive a payment or the last seat', async () => {
  const { world, owner, pay, preview, apply, history } = await clubWithNewGroup(15_000);
  const first = await preview();
  await pay(1_000);
  expect((await apply(first)).code).toBe('PREVIEW_STALE');
  const second = await preview();
  await owner('/enrollments', { participant_id: 'ewa', group_id: 'new' });
  // The old preview promised a seat, so no consent to wait is sent, and that is refused before the
  // hash is compared.
  expect((await apply(second)).code).toBe('GROUP_FULL');

  await apply(await preview());
  // The second time the person is already in the queue, so no other place is added.
  await apply(await preview());
  const { enrollments, waitlist } = await history();
  expect(enrollments).toMatchObject([{ group_id: 'chess', status: 'active' }]);
  expect(waitlist).toMatchObject([{ group_id: 'dance' }, { group_id: 'new', position: 1 }]);
  // Waiting costs nothing, so the chess fee is still the only invoice.
  expect(world.data.invoices.filter(({ participant_id }) => participant_id === 'jan')).toHaveLength(1);
});

test('nobody passes the queue, and the seat that is left goes to it', async () => {
  const { world, owner } = await smallClub();
  const previewOf = async (id: string, group: string) =>
    (await owner(`/enrollments/${id}/transfer-preview?group_id=${group}`)).answer;
  // One free seat is not enough with two people ahead, so this person would have to wait too.
  expect(await previewOf('olek-chess', 'dance')).toMatchObject({
    outcome: 'waitlist',
    seats: { free: 1, queue_ahead: 2 },
  });
  const { preview_hash } = await previewOf('ala-dance', 'chess');
  await owner('/enrollments/ala-dance/transfer', { group_id: 'chess', confirm: true, preview_hash });
  // The seat left in dance joins the one that was free, which makes two offers for the two who
  // wait.
  expect(seatOffersOf(world).map(({ participant_id }) => participant_id)).toEqual(['iza', 'jan']);
});

test('a charge that is being paid online may only be kept, and is settled later', async () => {
  const { world, owner, invoice, path, preview, history } = await clubWithNewGroup(15_000);
  // Puts an unfinished online payment for the remaining 6_000 straight into the state.
  attemptsOf(world).push({
    id: 'a',
    invoice_id: invoice.id,
    provider: 'p24',
    state: 'pending',
    amount: 6_000,
    reference: 'a',
  });
  expect((await preview()).blocked.message).toMatch(/płatność online/);
  expect((await owner(`${path}/cancel`, {})).answer.code).toBe('PAYMENT_IN_PROGRESS');
  await owner(`${path}/cancel`, { billing: 'retain' });
  expect((await history()).enrollments).toMatchObject([{ status: 'cancelled', settlement: { reversed: 6_000 } }]);

  // With the attempt gone, no payment stands in the way and the kept charge can be reversed.
  attemptsOf(world).pop();
  await owner(`${path}/cancel`, { billing: 'reverse' });
  expect((await owner(`${path}/cancel`, {})).answer.code).toBe('ENROLLMENT_ENDED');
  // Nothing is left to settle, and the 4_000 paid is held for the family.
  expect(await history()).toMatchObject({ summary: { settlements: 0 }, money: { balance: 0, held_total: 4_000 } });
});

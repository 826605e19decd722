/*
 * Follows enrollments from the request for a place to its cancellation, with the charges and
 * refunds in between. Each test builds its own small club, sends requests as the owner or a
 * parent, and checks both the answers and the stored records. Those records are changed in place,
 * so an invoice or enrollment picked up early shows the later state.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { smallClub } from '../../small-club';
import { seatOffersOf } from '../seat-offers/state';

// Gives the real clock back, so that a faked one does not reach the next test.
afterEach(() => void vi.useRealTimers());

test('who gets a place, who waits, and who is refused', async () => {
  const { world, owner, parent } = await smallClub();
  const { groups, participants, enrollments, invoices } = world.data;
  // One seat, ages 6 to 8 and not published: the steps below remove one obstacle at a time, so
  // their order matters.
  groups.push({ ...groups[1]!, id: 'new', name: 'Nowa', capacity: 1, age_min: 6, age_max: 8, published: false });
  const olek = participants.find(({ id }) => id === 'olek')!;
  const enrol = async (send: typeof owner, participant_id: string, waitlist = false) =>
    (await send('/enrollments', { participant_id, group_id: 'new', waitlist })).answer;

  expect((await enrol(parent, 'olek')).code).toBe('POLICY_DENIED');
  groups.at(-1)!.published = true;
  // Publishing is not enough for this participant, while the same parent gets as far as the age
  // check with olek.
  expect((await enrol(parent, 'ewa')).code).toBe('POLICY_DENIED');
  olek.birth_date = '2017-03-10'; // nine today
  expect((await enrol(parent, 'olek')).code).toBe('AGE_REQUIREMENT');
  // Born a day later, the child is still eight, and the upper age limit itself is allowed.
  olek.birth_date = '2017-03-11';
  expect((await enrol(parent, 'olek')).enrollment.status).toBe('active');
  expect((await enrol(parent, 'olek')).code).toBe('ALREADY_ENROLLED');
  // The single seat is taken now. Even the owner is refused unless the waiting list is asked for.
  expect((await enrol(owner, 'ewa')).code).toBe('GROUP_FULL');
  expect((await enrol(owner, 'ewa', true)).enrollment.status).toBe('waitlist');
  // Two enrollments but one charge: waiting costs nothing.
  expect(invoices).toHaveLength(1);

  // The one charge is open: it is withdrawn with the place, which the waiting person is then offered.
  const own = enrollments.find(({ group_id, participant_id }) => group_id === 'new' && participant_id === 'olek')!;
  const preview = (await owner(`/enrollments/${own.id}/cancel-preview`)).answer;
  // Nothing was received, so the whole charge can be withdrawn and nothing is kept. can_retain is
  // true because something is still unpaid.
  expect(preview).toMatchObject({ billing: { action: 'cancelled', kept: 0 }, can_retain: true });
  await owner(`/enrollments/${own.id}/cancel`, {});
  expect(own.status).toBe('cancelled');
  expect(invoices[0]).toMatchObject({ status: 'cancelled', version: 2 });
  expect(seatOffersOf(world)).toMatchObject([{ participant_id: 'ewa', group_id: 'new', status: 'offered' }]);
});

test('money already received stays and waits for a decision', async () => {
  const { world, owner } = await smallClub();
  const { enrollment } = (await owner('/enrollments', { participant_id: 'jan', group_id: 'chess' })).answer;
  const [invoice] = world.data.invoices;
  Object.assign(invoice!, { paid_amount: 4_000, status: 'partial' });
  const { billing } = (await owner(`/enrollments/${enrollment.id}/cancel-preview`)).answer;
  // Of 10,000 charged, 4,000 has come in, so the remaining 6,000 is what gets reversed.
  expect(billing).toMatchObject({ action: 'credited', kept: 4_000, items: [{ action: 'credit', reversal: 6_000 }] });
  await owner(`/enrollments/${enrollment.id}/cancel`, { billing: 'reverse' });
  // The charge shrinks to what was received and so counts as paid. The task leaves the money
  // itself to the office.
  expect(invoice).toMatchObject({ amount: 4_000, status: 'paid' });
  expect(world.data.tasks).toHaveLength(1);
});

test('a payment waits for a decision until the office has done its task, whatever it returned', async () => {
  const { world, owner } = await smallClub();
  const { enrollment } = (await owner('/enrollments', { participant_id: 'jan', group_id: 'chess' })).answer;
  const invoice = world.data.invoices[0]!;
  const record = (kind: string, amount: number) => {
    // The version is read at each call, since the steps in between change the invoice.
    const sent = { amount, reference: kind, reason: 'Rezygnacja', expected_version: invoice.version };
    return owner(`/invoices/${invoice.id}/${kind}`, sent);
  };
  const waiting = async () => (await owner('/participants/jan/history')).answer.money.held_total;
  await record('settle', 10_000);
  await owner(`/enrollments/${enrollment.id}/cancel`, {});
  await record('refund-record', 5_000);
  // 10,000 paid less 5,000 returned.
  expect(await waiting()).toBe(5_000);
  const [{ id, version }] = (await owner('/bootstrap')).answer.tasks;
  await owner(`/work/tasks/${id}`, { status: 'done', version, request_key: 'done' }, 'PATCH');
  // The other 5,000 was not returned: finishing the task is what ends the wait.
  expect(await waiting()).toBe(0);
});

test('what a family gets back for a place that it gave up is not owed again', async () => {
  const { world, owner } = await smallClub();
  const { enrollment } = (await owner('/enrollments', { participant_id: 'jan', group_id: 'chess' })).answer;
  const invoice = world.data.invoices[0]!;
  const record = async (kind: string, amount: number) => {
    const reason = { reason: 'Rezygnacja', reference: `${kind} ${amount}`, expected_version: invoice.version };
    expect((await owner(`/invoices/${invoice.id}/${kind}`, { amount, ...reason })).answer.code).toBeUndefined();
    return (await owner('/participants/jan/history')).answer.money;
  };
  await record('settle', 10_000);
  await owner(`/enrollments/${enrollment.id}/cancel`, {});
  // The refund lowers the charge as well, from 10,000 to 6,000, so the family owes nothing for the
  // money it got back.
  expect(await record('refund-record', 4_000)).toMatchObject({ balance: 0, outstanding: 0, held_total: 6_000 });
  expect(invoice).toMatchObject({ status: 'paid', amount: 6_000 });
  // Once the rest is returned nothing is held, and the charge ends up cancelled, not paid with an
  // amount of zero.
  expect(await record('refund-record', 6_000)).toMatchObject({ balance: 0, outstanding: 0, held_total: 0 });
  expect(invoice.status).toBe('cancelled');
});

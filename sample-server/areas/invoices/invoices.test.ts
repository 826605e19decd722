/*
 * Drives charges through the routes of a small club and checks the money, the numbers and the
 * traces that remain. `charge` raises them directly and returns the very object kept in the world,
 * so a test can read its status, sums and version after a request without asking for it again.
 * Requests that book money send this version along with a reference, and the first shows which
 * booking is refused as outdated and which is recognised as a repeat.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { accountOf } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { charge, withdrawCharge } from './charges';

// A test may set the clock, so the real one comes back before the next. `void` drops the value
// that Vitest returns here.
afterEach(() => void vi.useRealTimers());

/**
 * The rows build on one another, from 10 000 owed. After 4 000 only 6 000 is left, so 6 001 is
 * refused. Correcting the amount to 4 000 makes the charge paid, and a refund of 1 000 then leaves
 * 3 000 of 4 000. A refused row must leave the sums as they were, or the next row fails.
 */
const steps: [string, number, object][] = [
  ['settle', 4_000, { status: 'partial', paid_amount: 4_000 }],
  ['settle', 6_001, { code: 'AMOUNT_TOO_HIGH' }],
  ['correct', 4_000, { status: 'paid', amount: 4_000 }],
  ['settle', 1, { code: 'INVOICE_CLOSED' }],
  ['refund-record', 5_000, { code: 'AMOUNT_TOO_HIGH' }],
  ['refund-record', 1_000, { status: 'partial', paid_amount: 3_000 }],
  ['correct', 9_000, { status: 'partial', amount: 9_000 }],
  ['refund-record', 3_000, { status: 'unpaid', paid_amount: 0 }],
  ['settle', 9_000, { status: 'paid', paid_amount: 9_000 }],
];

test('the status of a charge follows the money', async () => {
  const { world, reception, parent } = await smallClub();
  const invoice = charge(world, 'ala', 10_000, 'Taniec, marzec')!;
  const reason = 'Uzgodnione z rodzicem';
  for (const [kind, amount, expected] of steps) {
    // The version is read anew in each round, since an accepted booking raises it.
    const sent = { amount, reason, reference: crypto.randomUUID(), expected_version: invoice.version };
    const { answer } = await reception(`/invoices/${invoice.id}/${kind}`, sent);
    // An accepted booking nests the charge in its answer, so status and sums come from the live
    // object here. The answer adds `code` when the booking is refused.
    expect({ ...invoice, ...answer }, `${kind} ${amount}`).toMatchObject(expected);
  }

  // The version is taken once, before the first refund, and is outdated for the second. That one
  // still gets the first answer because its reference is known, and 9 000 falls by 500 only once,
  // to 8 500.
  const sent = { amount: 500, reason, reference: 'the same', expected_version: invoice.version };
  const refund = () => reception(`/invoices/${invoice.id}/refund-record`, sent);
  const [first, repeated] = [await refund(), await refund()];
  expect(repeated).toEqual(first);
  expect(invoice.paid_amount).toBe(8_500);
  // The same outdated version under a new reference is no repeat, so it is refused.
  expect((await reception(`/invoices/${invoice.id}/settle`, { ...sent, reference: 'late' })).answer.code).toBe(
    'VERSION_CONFLICT',
  );
  expect((await parent(`/invoices/${invoice.id}/settle`, sent)).status).toBe(403);
  expect((await parent(`/invoices/${invoice.id}/pdf`)).answer).toMatch(/^%PDF-/);
});

test('an edited amount is a correction, until money was booked: then an edit changes neither amount nor child', async () => {
  const { world, owner, parent } = await smallClub();
  const invoice = charge(world, 'ala', 10_000, 'Taniec, marzec')!;
  const edit = async (values: object) =>
    (await owner(`/resources/invoices/${invoice.id}`, { version: invoice.version, ...values }, 'PATCH')).answer;
  const record = (kind: string, amount: number) => {
    // The reference is made of kind and amount, so a test that books the same pair twice would get
    // the first answer back instead of a second booking.
    const sent = { amount, reference: `${kind} ${amount}`, reason: 'Pomyłka', expected_version: invoice.version };
    return owner(`/invoices/${invoice.id}/${kind}`, sent);
  };
  const ledger = async () => (await owner('/participants/ala/history')).answer.money;

  // Before money is booked, both amount and child may change. The second edit puts them back for
  // the steps that follow.
  expect(await edit({ amount: 12_000, participant_id: 'ewa' })).toMatchObject({ amount: 12_000, status: 'unpaid' });
  expect(await edit({ amount: 10_000, participant_id: 'ala' })).toMatchObject({ participant_id: 'ala' });
  await record('settle', 10_000);
  for (const values of [{ amount: 1 }, { participant_id: 'ewa' }]) {
    expect((await edit({ ...values, name: 'Nie' })).code, JSON.stringify(values)).toBe('INVOICE_SETTLED');
  }
  // The form sends every field.
  const others = { name: 'NAL/1', due: '2026-03-30' };
  // An amount and a child sent unchanged do not count as an edit of them, so the other fields are
  // saved.
  expect(await edit({ ...others, amount: 10_000, participant_id: 'ala' })).toMatchObject({ status: 'paid', ...others });

  // With 10 000 paid of 12 500, the charge is open again by 2 500 and loses its payment date. The
  // family's data, the history and the report must all agree on that.
  await record('correct', 12_500);
  expect((await parent('/bootstrap')).answer.invoices).toMatchObject([{ status: 'partial', paid_at: null }]);
  expect(await ledger()).toMatchObject({ balance: -2_500, outstanding: 2_500, invoices: [{ status: 'partial' }] });
  expect((await owner('/reports/analytics?period=month')).answer.receivables_aging.outstanding).toBe(2_500);

  // Money that went back has left its trace on this child's charge all the same.
  await record('refund-record', 10_000);
  expect(invoice).toMatchObject({ status: 'unpaid', paid_amount: 0 });
  expect((await edit({ participant_id: 'ewa' })).code).toBe('INVOICE_SETTLED');

  Object.assign(invoice, { status: 'cancelled' });
  // A cancelled charge refuses a new amount under a different code than a settled one, yet still
  // takes a new name.
  expect((await edit({ amount: 1, name: 'Nie' })).code).toBe('INVOICE_CLOSED');
  expect(await edit({ name: 'NAL/2' })).toMatchObject({ status: 'cancelled', name: 'NAL/2' });
});

test('no two charges have the same number, whoever gives it', async () => {
  const { world, owner } = await smallClub();
  const { name } = charge(world, 'ala', 10_000, 'Taniec, marzec')!;
  const add = async (typed: string) =>
    (await owner('/resources/invoices', { name: typed, participant_id: 'ewa', amount: 100 })).answer;
  // Spaces around a typed number do not make it a different one.
  expect((await add(` ${name} `)).fields).toMatchObject([{ field: 'name' }]);
  const { id } = await add('NAL/2026/0003');
  const rename = (to: string) => owner(`/resources/invoices/${id}`, { name: to, version: 1 }, 'PATCH');
  expect((await rename(name)).status).toBe(422);
  // A charge does not clash with its own number. Version 1 still holds, because the refused rename
  // changed nothing.
  expect((await rename('NAL/2026/0003 ')).status).toBe(200);
  // Two numbers of 2026 exist, so counting suggests 3. That one was given by hand, and the search
  // moves on to 4.
  charge(world, 'ala', 10_000, 'Taniec, kwiecień');
  expect(world.data.invoices.map((one) => one.name)).toEqual([name, 'NAL/2026/0003', 'NAL/2026/0004']);
});

test('a refund forgives what it was for, and nothing else that the family has paid', async () => {
  const { world, owner } = await smallClub();
  const dance = charge(world, 'ala', 10_000, 'Taniec, marzec')!;
  const pass = charge(world, 'ala', 6_000, 'Karnet', { pays_for: 'pass' })!;
  const record = (invoice: typeof dance, kind: string, amount: number) => {
    const sent = { amount, reference: crypto.randomUUID(), reason: 'Pomyłka', expected_version: invoice.version };
    return owner(`/invoices/${invoice.id}/${kind}`, sent);
  };
  const money = async () => (await owner('/participants/ala/history')).answer.money;
  await record(dance, 'settle', 10_000);
  await record(pass, 'settle', 4_000);
  // Of the 6 000 for the pass, the unpaid 2 000 is dropped. The 4 000 received becomes the whole
  // amount and waits for a decision.
  withdrawCharge(world, 'pass', 'Wycofano karnet.');
  expect(pass).toMatchObject({ status: 'paid', amount: 4_000 });

  // A payment booked by mistake: the class is owed again, and what waits for the pass goes on waiting.
  await record(dance, 'refund-record', 10_000);
  expect(await money()).toMatchObject({ outstanding: 10_000, held_total: 4_000 });
  // A refund of held money lowers what is held, from 4 000 to 3 000, and must not make the pass
  // owed again: outstanding stays at the 10 000 for the class.
  await record(pass, 'refund-record', 1_000);
  expect(await money()).toMatchObject({ outstanding: 10_000, held_total: 3_000 });
  await record(pass, 'refund-record', 3_000);
  expect(await money()).toMatchObject({ outstanding: 10_000, held_total: 0 });
  // Once nothing paid is left on the withdrawn pass, it ends as cancelled and not as unpaid.
  expect(pass.status).toBe('cancelled');
});

test('whoever records money stands in the ledger and in the audit log', async () => {
  const { world, reception, owner, parent } = await smallClub();
  const invoice = charge(world, 'ala', 10_000, 'Taniec, marzec')!;
  for (const [kind, amount] of [
    ['settle', 4_000],
    ['correct', 8_000],
    ['refund-record', 1_000],
  ] as const) {
    // Each booking gets a moment of its own, so the order by time checked below is certain.
    aheadBy(1000);
    const sent = { amount, reference: kind, reason: 'Pomyłka', expected_version: invoice.version };
    await reception(`/invoices/${invoice.id}/${kind}`, sent);
    // Whoever got no answer sends the same once more.
    await reception(`/invoices/${invoice.id}/${kind}`, sent);
  }
  const { name } = accountOf(world, 'reception');
  const { ledger } = (await owner('/participants/ala/history')).answer.money;
  // Three names for six requests show that the repeats booked nothing. The remaining entry has no
  // actor.
  expect(ledger.map(({ actor_name }: { actor_name?: string }) => actor_name)).toEqual([name, name, name, undefined]);
  // The family sees the same money without the name of the person who recorded it.
  expect(JSON.stringify((await parent('/participants/ala/history')).answer.money)).not.toContain(name);
  const about = { resource_id: invoice.id, actor: name };
  // The newest action comes first, the reverse of the order in which they were sent.
  expect((await owner('/audit-log')).answer.items).toMatchObject([
    { ...about, action: 'refund.recorded', detail: { invoice: invoice.name, amount: 1_000 } },
    { ...about, action: 'payment.invoice_corrected', detail: { invoice: invoice.name, amount: 8_000 } },
    { ...about, action: 'payment.recorded', detail: { invoice: invoice.name, amount: 4_000 } },
  ]);
});

/*
 * Checks payments and fiscal invoices through requests made as parent, reception and owner of a
 * small club. The first two tests share payingClub, which enables an operator and raises a charge;
 * the third makes its own charge for another child. Time is moved by hand, because confirmation
 * depends on the clock.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { aheadBy, smallClub } from '../../small-club';
import { charge } from '../invoices/charges';
import { attemptsOf, paymentServicesOf } from './state';

// A clock moved in one test must not carry over into the next.
afterEach(() => void vi.useRealTimers());

async function payingClub() {
  const club = await smallClub();
  paymentServicesOf(club.world).operators[0]!.status = 'configured_unverified';
  const invoice = charge(club.world, 'ala', 10_000, 'Taniec, marzec')!;
  // The version is read at each call, so an order is up to date unless a test overrides it on
  // purpose.
  const checkOut = async (reference: string, values = {}) => {
    const order = { provider: 'p24', reference, expected_version: invoice.version, ...values };
    return (await club.parent(`/invoices/${invoice.id}/checkout`, order)).answer;
  };
  return { ...club, invoice, checkOut };
}

test('a charge is paid online once, however often it is tried', async () => {
  const { world, parent, invoice, checkOut } = await payingClub();
  // Both refusals come before an attempt is stored, which is why reference 'a' is still free for
  // the rejected checkout below.
  expect((await checkOut('a', { expected_version: 0 })).code).toBe('VERSION_CONFLICT');
  expect((await checkOut('a', { provider: 'stripe' })).code).toBe('INTEGRATION_NOT_CONFIGURED');
  await parent('/sample/checkout', { outcome: 'rejected' });
  expect((await checkOut('a')).code).toBe('PAYMENT_PROVIDER_REJECTED');
  // The rejection was prepared for one checkout, so this second answer comes from the stored
  // attempt.
  expect((await checkOut('a')).code).toBe('PAYMENT_PROVIDER_REJECTED');

  expect((await checkOut('b')).state).toBe('requesting');
  // The operator confirms after one millisecond, so this holds only while the clock stands still.
  expect((await checkOut('b')).state).toBe('requesting');
  expect((await checkOut('c')).code).toBe('PAYMENT_IN_PROGRESS');
  expect(invoice.status).toBe('unpaid');
  aheadBy(5000);
  // The middleware books the payment before the handler looks up 'b', so the same call already
  // sees it settled.
  expect((await checkOut('b')).state).toBe('settled');
  expect((await checkOut('c')).code).toBe('INVOICE_CLOSED');
  expect(invoice).toMatchObject({ status: 'paid', paid_amount: 10_000 });
  // Just 'a' and 'b' were stored; the refused tries with 'c' left nothing.
  expect(attemptsOf(world)).toHaveLength(2);
});

test('money that arrives after cash was taken is left to the office', async () => {
  const { world, parent, reception, invoice, checkOut } = await payingClub();
  // A pending attempt has no confirmation time, so it stays open while the cash is taken.
  await parent('/sample/checkout', { outcome: 'pending' });
  await checkOut('a');
  // Nor does the charge go to another child while somebody pays it.
  const edit = { participant_id: 'ewa', version: invoice.version };
  expect((await reception(`/resources/invoices/${invoice.id}`, edit, 'PATCH')).answer.code).toBe('PAYMENT_IN_PROGRESS');
  // Leaves 6,000 to pay, less than the 10,000 under way. Version 1 is still right because the
  // refused edit changed nothing.
  await reception(`/invoices/${invoice.id}/settle`, { amount: 4_000, reference: 'cash', expected_version: 1 });
  const path = `/payments/attempts/${attemptsOf(world)[0]?.id}/reconcile`;
  expect((await parent(path, {})).status).toBe(403);
  expect((await reception(path, {})).answer.state).toBe('manual_review');
  // Only the cash is booked; the online money waits for a decision.
  expect(invoice.paid_amount).toBe(4_000);
});

test('a fiscal invoice is issued once, as it was previewed, and shown to its own family only', async () => {
  const { world, owner, reception, parent } = await smallClub();
  const { id } = charge(world, 'ewa', 10_000, 'Taniec, marzec')!;
  const terms = { buyer: { name: 'Anna Kos', street: 'Polna 1', post_code: '90-001', city: 'Łódź' }, tax: 'zw' };
  // Previews with the original terms and then applies the changes, so a changed field no longer
  // matches the fingerprint.
  const issue = async (changes = {}) => {
    const { fingerprint } = (await owner(`/invoices/${id}/fiscal/preview`, terms)).answer;
    return (await owner(`/invoices/${id}/fiscal/issue`, { ...terms, confirm: true, fingerprint, ...changes })).answer;
  };
  expect((await issue()).code).toBe('INTEGRATION_NOT_CONFIGURED');
  paymentServicesOf(world).invoicing = { account: 'klub', department_id: '1' };
  expect((await reception(`/invoices/${id}/fiscal/preview`, terms)).status).toBe(403);
  expect((await issue({ tax: '23' })).code).toBe('PREVIEW_CHANGED');
  // The earlier refusals used up no number, so the first one is 001. The year comes from the
  // club's clock.
  expect(await issue()).toEqual({ number: 'FV/2026/001' });
  expect((await issue()).code).toBe('DOCUMENT_EXISTS');

  expect((await owner(`/invoices/${id}/fiscal/pdf`)).answer).toMatch(/^%PDF-/);
  // The charge belongs to ewa, who is not this parent's child: the PDF is a 404, while the summary
  // just leaves it out.
  expect((await parent(`/invoices/${id}/fiscal/pdf`)).status).toBe(404);
  expect((await parent(`/fiscal/invoice-documents?ids=${id}`)).answer).toEqual({ documents: {} });
});

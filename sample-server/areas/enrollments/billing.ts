import type { Enrollment } from '../../../src/core/records';
import type { BillingImpactItem, EnrollmentCancelPreview } from '../../../src/panel/families/profile/api';
import { warsawDay } from '../../clock';
import { sumOf } from '../../lists';
import type { StoredInvoice, World } from '../../world';
import { leftToPay } from '../invoices/booking';
import { hasPaymentInProgress } from '../payments/state';
import { monthEnd } from '../pricing/plans';
import { chargesOf } from '../pricing/state';

export const paymentUnderWay = 'Trwa płatność online tej należności. Poczekaj na jej zakończenie i spróbuj ponownie.';

/** Whether a charge pays for days still to come. What came from no tariff counts for the month in which it was raised. */
function isAhead(world: World, { id, created_at = '' }: StoredInvoice): boolean {
  const billed = chargesOf(world).find(({ invoice_ids }) => invoice_ids.includes(id));
  return (billed?.until ?? monthEnd(warsawDay(created_at))) >= warsawDay();
}

/** The charges that still matter: whatever is open and, while the place is held, what was paid ahead. */
export const chargesAtStake = (world: World, { id, status: place }: Enrollment) =>
  world.data.invoices.filter(
    (one) =>
      one.enrollment_id === id &&
      one.status !== 'cancelled' &&
      (one.status !== 'paid' || (place === 'active' && isAhead(world, one))),
  );

/** What a place cost at its beginning: a move settles nothing else. */
export const entriesOf = (world: World, { id }: Enrollment) =>
  world.data.invoices.filter((one) => one.enrollment_id === id && one.is_entry && one.status !== 'cancelled');

function impactOf(world: World, invoice: StoredInvoice): BillingImpactItem {
  const { id, name, amount, paid_amount: paid = 0, carried_amount } = invoice;
  const charge = { invoice_id: id, name, amount, paid };
  if (hasPaymentInProgress(world, id)) return { ...charge, action: 'blocked', reversal: 0 };
  const action = paid ? (paid < amount ? 'credit' : 'keep') : carried_amount ? 'return' : 'cancel';
  return { ...charge, action, reversal: leftToPay(invoice) };
}

/** What the end of an enrollment means for its charges: only what was not paid yet is taken back. */
export function billingImpact(world: World, enrollment: Enrollment, charges = chargesAtStake(world, enrollment)) {
  const items = charges.map((invoice) => impactOf(world, invoice));
  return {
    items,
    isBlocked: items.some(({ action }) => action === 'blocked'),
    unpaid: sumOf(charges, leftToPay),
    received: charges.reduce((sum, { paid_amount = 0, carried_amount = 0 }) => sum + paid_amount + carried_amount, 0),
  };
}

export function cancelPreview(world: World, enrollment: Enrollment): EnrollmentCancelPreview {
  const { items, isBlocked, unpaid, received } = billingImpact(world, enrollment);
  const outcome = !items.length ? 'none' : !received ? 'cancelled' : unpaid ? 'credited' : 'review';
  return {
    billing: { action: isBlocked ? 'blocked' : outcome, items, review_required: received > 0, kept: received },
    can_retain: unpaid > 0,
  };
}

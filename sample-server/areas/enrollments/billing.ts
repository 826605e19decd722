import type { Enrollment } from '../../../src/core/records';
import type { BillingImpactItem, EnrollmentCancelPreview } from '../../../src/panel/families/profile/api';
import { monthStart, warsawDay, warsawInstant } from '../../clock';
import { sumOf } from '../../lists';
import type { StoredInvoice, World } from '../../world';
import { leftToPay, takeBack } from '../invoices/booking';
import { holdPayment } from '../invoices/charges';
import { hasPaymentInProgress } from '../payments/state';

export const paymentUnderWay = 'Trwa płatność online tej należności. Poczekaj na jej zakończenie i spróbuj ponownie.';

/** The charges that still matter: whatever is open and, while the place is held, what was paid for this month. */
function chargesOf(world: World, { id, status: place }: Enrollment): StoredInvoice[] {
  const thisMonth = warsawInstant(monthStart(warsawDay()), '00:00');
  return world.data.invoices.filter(
    ({ enrollment_id, status, created_at = '' }) =>
      enrollment_id === id &&
      status !== 'cancelled' &&
      (status !== 'paid' || (place === 'active' && created_at >= thisMonth)),
  );
}

function impactOf(world: World, invoice: StoredInvoice): BillingImpactItem {
  const { id, name, amount, paid_amount: paid = 0, carried_amount } = invoice;
  const charge = { invoice_id: id, name, amount, paid };
  if (hasPaymentInProgress(world, id)) return { ...charge, action: 'blocked', reversal: 0 };
  const action = paid ? (paid < amount ? 'credit' : 'keep') : carried_amount ? 'return' : 'cancel';
  return { ...charge, action, reversal: leftToPay(invoice) };
}

/** What the end of an enrollment means for its charges: only what was not paid yet is taken back. */
export function billingImpact(world: World, enrollment: Enrollment) {
  const charges = chargesOf(world, enrollment);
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

/** Ends what the enrollment still owes, and leaves some of the money received to the reception. */
export function settleCharges(world: World, enrollment: Enrollment, held: number): void {
  for (const invoice of chargesOf(world, enrollment)) takeBack(invoice);
  holdPayment(world, enrollment.participant_id, held, 'Zapis został zakończony.');
}

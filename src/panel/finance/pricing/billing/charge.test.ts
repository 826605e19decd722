import { expect, test } from 'vitest';
import type { BillingCharge, IssuedCharge } from './api';
import { billingPeriodLabel, canVoid, chargeBasisNote, paymentLook } from './charge';

test.each<[Partial<IssuedCharge>, boolean, string]>([
  [{}, true, 'Do zapłaty'],
  [{ status: 'waived', invoice_status: 'cancelled' }, true, 'Bez opłaty'],
  [{ status: 'void', invoice_status: 'cancelled' }, false, 'Anulowana'],
  [{ paid: 1, invoice_status: 'disputed' }, false, 'Do zapłaty'],
  [{ invoice_status: 'partial' }, false, 'Częściowo opłacona'],
  [{ invoice_status: 'paid' }, false, 'Opłacona'],
])('an issued charge with %o: may be voided %s, reads "%s"', (values, voidable, label) => {
  const charge = { key: 'a', charge_id: 'a', ...values };
  expect([canVoid(charge), paymentLook(charge).label]).toEqual([voidable, label]);
});

test.each<[Partial<BillingCharge>, string, string]>([
  [
    { period: 'M:2026-10', kind: 'per_occurrence', occurrences: 3, base_amount: 3000 },
    'październik 2026',
    '3 × 30,00\u00a0zł',
  ],
  [
    {
      period: 'S:a',
      period_start: '2026-09-01',
      kind: 'pass',
      prorata: { days: 27, total_days: 31, from: '2026-10-05' },
    },
    'Sezon 1 wrz 2026 – —',
    'Proporcjonalnie: 27 z 31 dni (od 5 paź 2026)',
  ],
  [{}, '', ''],
])('a line tells its period and basis (%#)', (values, period, basis) => {
  const line = { key: 'a', ...values };
  expect([billingPeriodLabel(line), chargeBasisNote(line)]).toEqual([period, basis]);
});

/*
 * Pins the defaults that policyOf fills in and the limit on the number of days in one list.
 */
import { expect, test } from 'vitest';
import { canToggleDay, policyOf, toggleDay } from './reminder-policy';

test('a policy that the server left empty still notifies of charges and events', () => {
  expect(policyOf({ reminders: { digest_weekday: 0 } })).toEqual({
    enabled: false,
    payments: false,
    before_days: [],
    overdue_days: [],
    digest: false,
    digest_weekday: 1,
    invoice_notices: true,
    event_notices: true,
  });
});

test('days stay in descending order, and those without a chip count towards the limit', () => {
  const full = toggleDay([90, 60, 30, 10, 9, 3, 0], 14);
  expect(full).toEqual([90, 60, 30, 14, 10, 9, 3, 0]);
  // With 8 days the list is full: 7 cannot be added, 0 can still be removed, and removing it makes
  // room for 7.
  expect([canToggleDay(full, 7), canToggleDay(full, 0), canToggleDay(toggleDay(full, 0), 7)]).toEqual([
    false,
    true,
    true,
  ]);
});

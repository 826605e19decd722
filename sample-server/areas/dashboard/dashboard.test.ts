/*
 * Follows one charge through the dashboard: it is overdue until paid, then turns into revenue. The
 * same answer is then read with fewer rights, which blanks the money figures.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { emailOf } from '../../seed/accounts';
import { aheadBy, smallClub } from '../../small-club';
import { charge } from '../invoices/charges';

afterEach(() => void vi.useRealTimers());

test("the dashboard's money follows the charges and the person's rights", async () => {
  const { world, owner, reception } = await smallClub();
  const trends = async (send = owner) => (await send('/dashboard/trends')).answer;
  // The due date is set by hand so that it lies before the club's current day.
  const invoice = Object.assign(charge(world, 'ala', 10_000, 'Taniec, luty')!, { due: '2026-03-09' });
  expect((await trends()).overdue).toMatchObject({ count: 1, amount: 10_000 });

  const payment = { amount: 10_000, reference: 'przelew', reason: 'Wpłata w kasie', expected_version: invoice.version };
  expect((await reception(`/invoices/${invoice.id}/settle`, payment)).status).toBe(200);
  // Revenue counts up to the present moment, so the clock moves on to leave the payment behind it.
  aheadBy(1);
  expect(await trends()).toMatchObject({ overdue: { count: 0 }, kpis: { revenue: { value: 10_000 } } });
  // Reception may see overdue payments but not revenue: two separate rights.
  expect(await trends(reception)).toMatchObject({ overdue: { count: 0 }, kpis: { revenue: null }, months: [] });

  Object.assign(world.accounts.find(({ email }) => email === emailOf('owner'))!, {
    policies: {
      [world.organization.id]: { deny_read: ['finance'], deny_write: [], branch_ids: [], group_ids: [], version: 1 },
    },
  });
  expect(await trends()).toMatchObject({ overdue: null, access: { revenue: false }, kpis: { revenue: null } });
});

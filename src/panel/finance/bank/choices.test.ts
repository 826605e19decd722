/*
 * Checks, by redrawing the hook with new transfers, which ticks survive a reload.
 */
import { expect, test } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import type { BankTransaction } from './api';
import { useChoices } from './choices';

test('a tick goes with the proposal that it was meant for, unless somebody has chosen the charge', async () => {
  // Both transfers get the same proposal, so the saved choice is the only thing that sets them
  // apart.
  const proposing = (invoice_id: string) =>
    ['ticked', 'chosen'].map((id) => ({
      id,
      status: 'pending',
      suggestion: { allocations: [{ invoice_id, amount: 100 }] },
    })) as BankTransaction[];
  const hook = await runHook(useChoices, proposing('R/901'));
  await hook.step(() => {
    hook.current.select(['ticked']);
    hook.current.save('chosen', { allocations: [{ invoice_id: 'R/905', amount: 100 }], accept_overpayment: false });
  });
  // An equal proposal in a new array runs the effect again, yet both ticks stay.
  await hook.draw(proposing('R/901'));
  expect([...hook.current.selected]).toEqual(['ticked', 'chosen']);
  // Now R/901 has become R/902: the bare tick goes, while the saved choice of R/905 keeps its own.
  await hook.draw(proposing('R/902'));
  expect([...hook.current.selected]).toEqual(['chosen']);
});

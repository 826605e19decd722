/*
 * Sends the same order repeatedly through `useReference`, with the failures or successes that a
 * case lists, and compares the first reference sent with the last.
 */
import { expect, test } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError } from '../api';
import { useReference } from './request-key';

test.each([
  { tries: 'a lost answer', statuses: [0], isKept: true },
  { tries: 'a lost answer and too many requests', statuses: [0, 429], isKept: true },
  { tries: 'a lost answer and a refusal', statuses: [0, 422], isKept: false },
  { tries: 'a lost answer and a success', statuses: [0, 200], isKept: false },
])('after $tries, the reference is kept: $isKept', async ({ statuses, isKept }) => {
  const hook = await runHook(useReference, undefined);
  const sent: string[] = [];
  // The added 200 is the try that is judged: [0, 422] sends three times, and the third reference
  // must differ from the first.
  for (const status of [...statuses, 200]) {
    const order = hook.current({ product: 'shirt' }, async ({ reference }) => {
      sent.push(reference);
      if (status !== 200) throw new ApiError('Błąd', { status });
    });
    // A failed try rejects; that is swallowed here so that the next one can follow.
    await order.catch(() => undefined);
  }
  expect(sent.at(-1) === sent[0]).toBe(isKept);
});

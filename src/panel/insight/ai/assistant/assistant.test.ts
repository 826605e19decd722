/*
 * Checks what is sent with a question, how an allowance reads in Polish, and that results of an
 * ended session are dropped.
 */
import { expect, test, vi } from 'vitest';
import { bumpSessionGeneration } from '../../../../core/session';
import { inSameSession } from '../same-session';
import { describeAiAllowance } from './allowance';
import type { AiAllowance } from './api';
import { type AssistantTurn, messagesFor } from './turns';

test('a question travels whole, behind the beginnings of the last six turns', () => {
  // Each turn repeats its own digit 2000 times, so the first character of a message tells which
  // turn it came from. Turns 1 and 2 fall out of the last six.
  const turns = [1, 2, 3, 4, 5, 6, 7, 8].map(
    (n): AssistantTurn => ({ role: n % 2 ? 'user' : 'assistant', content: `${n}`.repeat(2000), provider: 'openai' }),
  );
  const messages = messagesFor(turns, '?'.repeat(4000));
  expect(messages.map(({ content }) => content[0]).join('')).toBe('345678?');
  // The exact match also shows that `provider` is not sent along.
  expect(messages[5]).toEqual({ role: 'assistant', content: '8'.repeat(1500) });
  expect(messages[6]?.content).toHaveLength(4000);
});

/**
 * 23:00 UTC on 10 March is midnight in Poland, hence the 11th in the expected text.
 */
const usedUp = { can_generate: false, daily_reset_at: '2026-03-10T23:00:00Z' };

test.each<[AiAllowance | null, string]>([
  [null, ''],
  [{ ...usedUp, blocked: true }, 'Dostęp do AI dla tego konta jest wstrzymany.'],
  [{ ...usedUp, remaining: { dailyRequests: 0 } }, 'Wykorzystano limit. Dzienny limit odnowi się 11 marca.'],
  [{ ...usedUp, remaining: { dailyRequests: 2 } }, 'Wykorzystano limit. '],
  [{ remaining: { dailyRequests: 0, periodRequests: 7 } }, 'Dziś pozostało: 0 · w okresie: 7'],
  [{ remaining: { dailyRequests: null, periodRequests: 7 } }, 'w okresie: 7'],
])('the allowance %j reads "%s"', (allowance, expected) => {
  expect(describeAiAllowance(allowance, (polish) => polish)).toBe(expected);
});

test('neither an answer nor a failure of an ended session arrives', async () => {
  vi.stubGlobal('window', new EventTarget());
  const outcomes = [inSameSession(async () => 'answer'), inSameSession(() => Promise.reject(new Error('late')))];
  // Both calls have started before the session ends, and neither has been awaited. The rejected
  // one must also come out as undefined rather than throw.
  bumpSessionGeneration();
  expect(await Promise.all(outcomes)).toEqual([undefined, undefined]);
});

/*
 * Checks when a second opening is answered from memory and when it asks the server again.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadQuickAnswers, resetQuickAnswersCache } from './cache';

/**
 * Vitest lifts `vi.mock` above the imports, so the function it hands out has to be created there
 * too.
 */
const { requestQuickAnswers } = vi.hoisted(() => ({ requestQuickAnswers: vi.fn() }));
vi.mock('../api', () => ({ requestQuickAnswers }));

beforeEach(() => {
  // Fake timers also replace the date, which lets a test age the remembered entry.
  vi.useFakeTimers();
  resetQuickAnswersCache();
  requestQuickAnswers.mockReset().mockResolvedValue({ items: [] });
});
afterEach(() => {
  vi.useRealTimers();
});

// The number counts the load before and the one after as well. Another organization takes the only
// entry, so 'club' is asked for again: 1 + 1 + 1 = 3.
test.each<[string, number, () => unknown]>([
  ['just under five minutes', 1, () => vi.advanceTimersByTime(299_999)],
  ['five minutes', 2, () => vi.advanceTimersByTime(300_000)],
  ['a change of the questions', 2, resetQuickAnswersCache],
  ['a forced load', 2, () => loadQuickAnswers('club', true)],
  ['a load for another organization', 3, () => loadQuickAnswers('school')],
  ['two loads for none', 4, () => loadQuickAnswers().then(() => loadQuickAnswers())],
])('opening again after %s makes %i requests in all', async (_, requests, between) => {
  await loadQuickAnswers('club');
  await between();
  await loadQuickAnswers('club');
  expect(requestQuickAnswers).toHaveBeenCalledTimes(requests);
});

test('a failed load leaves what was remembered', async () => {
  const first = await loadQuickAnswers('club');
  requestQuickAnswers.mockRejectedValue(new Error('offline'));
  await expect(loadQuickAnswers('club', true)).rejects.toThrow('offline');
  expect(await loadQuickAnswers('club')).toBe(first);
});

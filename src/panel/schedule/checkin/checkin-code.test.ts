/*
 * Checks the timing of useCheckinCode with fake timers and a mocked request: how retries spread
 * out after failures, and that an outdated answer is dropped.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { ApiError, offlineError } from '../../../core/api';
import { playPage } from '../../../core/testing';
import { useCheckinCode } from './checkin-code';

/**
 * vi.mock is moved above the imports, so the mock it uses has to be hoisted too.
 */
const request = vi.hoisted(() => vi.fn());
// Only apiRequest is replaced; the error helpers stay real, because the retry rules depend on
// them.
vi.mock('../../../core/api/request', async (original) => ({ ...(await original<object>()), apiRequest: request }));

beforeEach(() => {
  playPage();
  vi.useFakeTimers();
  // Also discards implementations and queued answers left by the previous test.
  request.mockReset();
});
afterEach(() => vi.useRealTimers());

const showCode = () => runHook((id: string) => useCheckinCode(id, true), 'ala');
/**
 * Valid for 60 seconds by its own stamps, so it still counts as shown after the short steps below.
 */
const codeOf = (id: string) => ({
  token: id,
  issued_at: '2026-05-04T10:00:00Z',
  expires_at: '2026-05-04T10:01:00Z',
  refresh_in: 25,
  participant: { id },
});

// The gaps are the retry delays: 4, 8, 16 and 30 s offline, giving 0, 4, 12, 28, 58; 6, 12 and 24
// s for a 503, giving 0, 6, 18, 42. A 403 is not repeated.
test.each([
  ['no connection', offlineError(), [0, 4, 12, 28, 58]],
  ["the server's trouble", new ApiError('Nie', { status: 503 }), [0, 6, 18, 42]],
  ['a refusal', new ApiError('Nie', { status: 403 }), [0]],
])('the seconds at which a code is asked for in a minute of %s', async (_, error, seconds) => {
  const start = Date.now();
  const asked: number[] = [];
  request.mockImplementation(async () => {
    asked.push((Date.now() - start) / 1000);
    throw error;
  });
  const card = await showCode();
  await card.step(() => vi.advanceTimersByTimeAsync(60_000));
  expect(asked).toEqual(seconds);

  request.mockResolvedValue(codeOf('ala'));
  // Retry must work even after the refusal, which left no timer running.
  await card.step(card.current.retry);
  await card.step(() => vi.advanceTimersByTimeAsync(0));
  expect(card.current).toMatchObject({ phase: 'ready', error: '', code: { token: 'ala' } });
});

test("a late answer for the child before does not take the place of this child's code", async () => {
  let answerLate = (_: object) => {};
  // The first request, for 'ala', hangs until answerLate is called; later ones answer for 'jan' at
  // once.
  request.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve))).mockResolvedValue(codeOf('jan'));
  const card = await showCode();
  await card.draw('jan');
  await card.step(() => vi.advanceTimersByTimeAsync(1000));
  answerLate(codeOf('ala'));
  await card.step(() => vi.advanceTimersByTimeAsync(1000));
  expect(card.current.code?.token).toBe('jan');
});

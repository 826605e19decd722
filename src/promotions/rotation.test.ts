/*
 * Runs `useRotation` under fake timers and checks the half-open time window of `isRunning`.
 * `rotate` draws the hook and hands back two things: `card`, which redraws it or acts on it, and
 * `placeAfter`, which lets time pass and then reads the place. Time adds up across calls within a
 * test, so the order of the steps matters.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../tests/support/hook';
import type { Promotion } from './api';
import { isRunning } from './promotion';
import { useRotation } from './rotation';

// The clock has to be faked before a test draws the hook, or its wait would run in real time.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * New objects on each draw, as a poll would bring them, with the same ids and times.
 */
const polled = () => [20, 40, 60].map((seconds) => ({ id: `of ${seconds}`, seconds }) as Promotion);

async function rotate() {
  const card = await runHook((held: boolean) => useRotation(polled(), held), false);
  const placeAfter = async (seconds: number) => {
    await card.step(() => vi.advanceTimersByTime(seconds * 1000));
    return card.current.place;
  };
  return { card, placeAfter };
}

test('each promotion stays for its own time, whatever polls bring the same ones anew', async () => {
  const { card, placeAfter } = await rotate();
  // 19 s is short of the first 20 s, one more moves on, and 30 s is within the second's 40.
  expect([await placeAfter(19), await placeAfter(1), await placeAfter(30)]).toEqual([0, 1, 1]);
  await card.draw(false);
  // The 30 s from before the redraw still count: 10 more complete the second's 40.
  expect([await placeAfter(10), await placeAfter(59), await placeAfter(1)]).toEqual([2, 2, 0]);
});

test('the wait begins anew after the card was held', async () => {
  const { card, placeAfter } = await rotate();
  await placeAfter(15);
  await card.draw(true);
  expect(await placeAfter(100)).toBe(0);
  await card.draw(false);
  // The 15 s waited before the hold are lost, so a full 20 s are needed again.
  expect([await placeAfter(19), await placeAfter(1)]).toEqual([0, 1]);
});

test('a film pauses the rotation beyond its own end, and is closed on coming back', async () => {
  const { card, placeAfter } = await rotate();
  await card.step(() => card.current.openFilm());
  expect(card.current.filmOpen).toBe(true);
  // From place 0 a step back wraps round: (0 - 1 + 3) % 3 = 2.
  await card.step(() => card.current.move(-1));
  expect(await placeAfter(100)).toBe(2);
  await card.step(() => card.current.setPaused(false));
  expect(await placeAfter(60)).toBe(0);
  expect(card.current.filmOpen).toBe(false);
});

test('a window includes its start and not its end', () => {
  // The end is written with an offset of one hour, so it is 00:00:09 UTC, or 9000 ms.
  const item = { starts_at: '1970-01-01T00:00:05Z', ends_at: '1970-01-01T01:00:09+01:00' } as Promotion;
  expect([4999, 5000, 8999, 9000].map((now) => isRunning(item, now))).toEqual([false, true, true, false]);
});

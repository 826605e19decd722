/*
 * Checks when `catchUp` loads a screen again, by counting the questions each one has asked. `show`
 * opens a screen and collects the `end` and `fail` of each load, so a test decides when and how it
 * finishes. The screens share one module-wide set, so each is closed when its test finishes; one
 * left open would join later calls.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError, offlineError } from '../api';
import { catchUp, noticeAnswer, outdateEverything, useCatchUp } from './catch-up';

/** Something on screen whose loads end when the test says so. */
async function show() {
  const loads: { end: () => void; fail: (error: Error) => void }[] = [];
  const load = () => new Promise<void>((end, fail) => loads.push({ end, fail }));
  const screen = await runHook(() => useCatchUp(load), undefined);
  onTestFinished(screen.close);
  return { loads, close: screen.close };
}
/**
 * A timer fires after the promise callbacks already queued, so `loadUntilNew` has taken in the
 * outcome by then. It needs real timers.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('only what got no answer is asked for again, after a pause or any other answer; a load that hangs, never', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const [fine, down, broken, refused, hanging] = [await show(), await show(), await show(), await show(), await show()];
  const asked = () => [fine, down, broken, refused, hanging].map(({ loads }) => loads.length);
  const pass = async (time: number) => {
    await vi.advanceTimersByTimeAsync(time);
    // Not awaited: `catchUp` waits for each load under way, and `hanging` never ends.
    void catchUp();
    return asked();
  };
  outdateEverything();
  void catchUp();
  fine.loads[0]?.end();
  // Lets the success of `fine` be handled first, as it calls `noticeAnswer`, which would end the
  // rest of a load that is cut off.
  await pass(0);
  down.loads[0]?.fail(offlineError());
  broken.loads[0]?.fail(new ApiError('Awaria', { status: 502 }));
  refused.loads[0]?.fail(new ApiError('Brak dostępu', { status: 403 }));
  expect(await pass(4_999)).toEqual([1, 1, 1, 1, 1]);
  expect(await pass(1)).toEqual([1, 2, 1, 1, 1]);
  down.loads[1]?.fail(offlineError());
  // The second cut in a row doubles the pause from 5,000 to 10,000 ms, so 9,999 is too early.
  expect(await pass(9_999)).toEqual([1, 2, 1, 1, 1]);
  noticeAnswer();
  expect(await pass(0)).toEqual([1, 3, 1, 1, 1]);
  // 4,999 + 1 + 9,999 + 15,001 make the 30,000 ms that `broken` rests after its 502.
  expect(await pass(15_001)).toEqual([1, 3, 2, 1, 1]);
  // Something else has happened since.
  broken.loads[1]?.fail(new ApiError('Awaria', { status: 502 }));
  await pass(0);
  outdateEverything();
  // `down` and `hanging` still have a question under way, so they get no second one beside it.
  expect(await pass(0)).toEqual([2, 3, 3, 2, 1]);
});

test('what is outdated while it loads waits for the form to close, and then for nothing else', async () => {
  const { loads } = await show();
  outdateEverything();
  void catchUp();
  outdateEverything();
  void catchUp(true);
  // Already outdated again, so this failure sets no pause, and the next `catchUp` can load at
  // once.
  loads[0]?.fail(offlineError());
  await settled();
  expect(loads.length).toBe(1);
  void catchUp();
  expect(loads.length).toBe(2);
});

test('many failed writes in a row cost one more load, and a closed screen none', async () => {
  const { loads, close } = await show();
  for (let write = 0; write < 20; write++) {
    outdateEverything();
    void catchUp();
  }
  // The 19 later calls merely set `isAskedAgain`, which is worth one more round.
  expect(loads.length).toBe(1);
  loads[0]?.end();
  await settled();
  expect(loads.length).toBe(2);
  outdateEverything();
  await close();
  loads[1]?.end();
  await settled();
  expect(loads.length).toBe(2);
});

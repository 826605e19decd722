import { expect, onTestFinished, test } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError, offlineError } from '../api';
import { catchUp, outdateEverything, useCatchUp } from './catch-up';

/** Something on screen whose loads end when the test says so. */
async function show() {
  const loads: { end: () => void; fail: (error: Error) => void }[] = [];
  const load = () => new Promise<void>((end, fail) => loads.push({ end, fail }));
  const screen = await runHook(() => useCatchUp(load), undefined);
  onTestFinished(screen.close);
  return { loads, close: screen.close };
}
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('only what got no answer is asked for again, and a load that hangs holds up no other', async () => {
  const [fine, down, refused, hanging] = [await show(), await show(), await show(), await show()];
  const asked = () => [fine, down, refused, hanging].map(({ loads }) => loads.length);
  outdateEverything();
  const first = catchUp();
  fine.loads[0]?.end();
  down.loads[0]?.fail(offlineError());
  refused.loads[0]?.fail(new ApiError('Brak dostępu', { status: 403 }));
  await settled();
  const second = catchUp();
  expect(asked()).toEqual([1, 2, 1, 1]);
  down.loads[1]?.end();
  expect(await second).toBe(true);
  hanging.loads[0]?.end();
  expect(await first).toBe(true);
});

test('many failed writes in a row cost one more load, and a closed screen none', async () => {
  const { loads, close } = await show();
  for (let write = 0; write < 20; write++) {
    outdateEverything();
    void catchUp();
  }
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

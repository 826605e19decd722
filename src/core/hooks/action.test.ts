/*
 * Drives `useAction` through `runHook` and checks what `run` gives, what state is drawn and which
 * `orva-toast` events are raised. Writes that must end later hand their `resolve` or `reject` to a
 * variable, so a test can close the screen or change the session first. Tests about toasts call
 * `hearToasts` before they open the hook, so that no event is missed. Closing the screen matters
 * as much as the write: an unread failure is repeated then.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { listen } from '../events';
import { bumpSessionGeneration } from '../session';
import { useAction } from './action';

test('runs one write at a time and tells which', async () => {
  const screen = await runHook(() => useAction(), undefined);
  const second = vi.fn(async () => {});
  let finish = (_: number) => {};
  let first: Promise<boolean> | undefined;
  // Both calls share one step, so `busy` has not been drawn when the second comes; the `running`
  // ref alone turns it away. `run` reaches `write()` without awaiting anything, so `finish` is
  // already set when the step ends.
  await screen.step(async () => {
    const { run } = screen.current;
    first = run(() => new Promise<number>((resolve) => (finish = resolve)), {
      name: 'save',
      notice: (count) => `Zapisano ${count}`,
    });
    // A second press comes before anything was drawn.
    expect(await run(second)).toBe(false);
  });
  expect(screen.current.busy).toBe('save');
  // The 3 becomes the answer of the write, and `notice(3)` makes "Zapisano 3" of it.
  await screen.step(() => finish(3));
  expect(await first).toBe(true);
  expect(second).not.toHaveBeenCalled();
  expect(screen.current).toMatchObject({ busy: '', error: undefined, notice: 'Zapisano 3' });
});

test('keeps the error until the next try', async () => {
  const screen = await runHook(() => useAction(), undefined);
  const error = new Error('Nie');
  let done: boolean | undefined;
  await screen.step(async () => {
    // `run` catches the rejection and gives false, so nothing is thrown here.
    done = await screen.current.run(() => Promise.reject(error));
  });
  expect([done, screen.current.error, screen.current.busy]).toEqual([false, error, '']);
  // The error goes as soon as this run starts, since `run` first draws `idle` with a new `busy`.
  await screen.step(() => screen.current.run(async () => {}, { notice: 'Gotowe' }));
  expect([screen.current.error, screen.current.notice]).toEqual([undefined, 'Gotowe']);
});

function hearToasts() {
  // A fresh target for each call keeps listeners of earlier tests from hearing these events.
  vi.stubGlobal('window', new EventTarget());
  const news: unknown[] = [];
  listen('orva-toast', (detail) => news.push(detail));
  return news;
}

// The second column is the global `event` at closing, the third the toasts expected. Without a
// press the cleanup calls `tellAgain`; during a click `isPressing()` stops it.
test.each([
  ['a reload takes away is told elsewhere', undefined, [{ text: 'Nie' }]],
  ['somebody closes has been read', new Event('click'), []],
])('a failure whose place %s', async (_, press, told) => {
  const news = hearToasts();
  const screen = await runHook(() => useAction(), undefined);
  await screen.step(() => screen.current.run(() => Promise.reject(new Error('Nie'))));
  expect(news).toEqual([]);
  // Set after the run has failed, so this press counts for the closing alone and adds no subject
  // to the text.
  vi.stubGlobal('event', press);
  await screen.close();
  expect(news).toEqual(told);
});

test('a success after the failure leaves nothing to tell', async () => {
  const news = hearToasts();
  const screen = await runHook(() => useAction(), undefined);
  await screen.step(() => screen.current.run(() => Promise.reject(new Error('Nie'))));
  // Each accepted run empties `tellAgain` at its start, so the older failure is gone before the
  // screen closes.
  await screen.step(() => screen.current.run(async () => {}));
  await screen.close();
  expect(news).toEqual([]);
});

test('a success that comes after the screen was left is told elsewhere', async () => {
  const news = hearToasts();
  const screen = await runHook(() => useAction(), undefined);
  let finish = () => {};
  await screen.step(() => {
    // Not awaited, since the write ends after `close`. By then `isShown` is false, and the notice
    // goes to the toast instead of the state.
    void screen.current.run(() => new Promise<void>((resolve) => (finish = resolve)), { notice: 'Gotowe' });
  });
  await screen.close();
  await screen.step(() => finish());
  expect(news).toEqual([{ text: 'Gotowe' }]);
});

test.each([
  ['the same person', () => {}, [{ text: 'Odmowa' }]],
  ['the next person', () => bumpSessionGeneration(), []],
])('a failure that comes after the screen was left is told to %s', async (_, meanwhile, told) => {
  const news = hearToasts();
  const screen = await runHook(() => useAction(), undefined);
  let refuse = (_: Error) => {};
  await screen.step(() => {
    void screen.current.run(() => new Promise((_, reject) => (refuse = reject)));
  });
  await screen.close();
  // Must come between the start of the write and its failure: `teller` compares the session stamp
  // of the start with the one at the end, and a changed stamp silences the toast.
  meanwhile();
  await screen.step(() => refuse(new Error('Odmowa')));
  expect(news).toEqual(told);
});

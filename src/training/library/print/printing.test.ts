/*
 * Runs `startPrinting` on fake timers against a stubbed window and document, once to the end and
 * once stopped early. Either way the mark on the body has to be gone afterwards.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { startPrinting } from './printing';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  ['in time', 1, 1],
  ['for a screen that was left at once', 0, 0],
])('the page is marked while it prints, %s', (_, printed, done) => {
  vi.useFakeTimers();
  const page = new EventTarget();
  const marks = new Set<string>();
  // Firing `afterprint` from within `print` lets the job end in the same run of the timers.
  const print = vi.fn(() => page.dispatchEvent(new Event('afterprint')));
  const onDone = vi.fn();
  vi.stubGlobal('window', Object.assign(page, { print }));
  const classList = { add: (name: string) => marks.add(name), remove: (name: string) => marks.delete(name) };
  vi.stubGlobal('document', { body: { classList } });

  const stop = startPrinting(onDone);
  expect([...marks]).toEqual(['ov-printing']);
  // Stopped before the drawing time is over, the pending timer is cleared: no print and no
  // `onDone`.
  if (!printed) stop();
  vi.runAllTimers();
  expect([marks.size, print.mock.calls.length, onDone.mock.calls.length]).toEqual([0, printed, done]);
});

/*
 * Runs the print flow against a bare event target that stands in for the window, with a print
 * function supplied by each case. An afterprint sent inside that function imitates a dialog that
 * blocks; one sent after it returns comes too late to count.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { printPage } from './printing';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

function print(dialog: (page: EventTarget) => unknown) {
  const page = new EventTarget();
  vi.stubGlobal('window', Object.assign(page, { print: () => dialog(page) }));
  const onDone = vi.fn();
  return { page, onDone, stop: printPage(onDone) };
}

const tellEnd = (page: EventTarget) => page.dispatchEvent(new Event('afterprint'));

test.each<[string, (page: EventTarget) => unknown]>([
  ['waits for its dialog', tellEnd],
  [
    'refuses',
    () => {
      throw new Error('Blocked');
    },
  ],
])('printing is over at once in a browser that %s', (_, dialog) => {
  const { page, onDone } = print(dialog);
  page.dispatchEvent(new Event('pointerdown'));
  expect(onDone).toHaveBeenCalledTimes(1);
});

test.each(['pointerdown', 'keydown'])('a browser that goes on at once keeps the sheet until a later %s', (sign) => {
  // The clock must be faked before printing starts, since the start time is read then. The first
  // sign comes at 0 ms and is ignored; at exactly 1000 ms it counts.
  vi.useFakeTimers();
  const { page, onDone } = print(() => {});
  tellEnd(page);
  page.dispatchEvent(new Event(sign));
  vi.advanceTimersByTime(1000);
  expect(onDone).not.toHaveBeenCalled();
  page.dispatchEvent(new Event(sign));
  // A further sign must not call back again, as the first accepted one removes both listeners.
  page.dispatchEvent(new Event('pointerdown'));
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('a screen that has gone waits no more', () => {
  const { page, onDone, stop } = print(() => {});
  stop();
  page.dispatchEvent(new Event('keydown'));
  expect(onDone).not.toHaveBeenCalled();
});

import { afterEach, expect, test, vi } from 'vitest';
import { startPrinting } from './printing';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function printing(dialog: (page: EventTarget) => unknown) {
  vi.useFakeTimers();
  const page = new EventTarget();
  const marks = new Set<string>();
  const print = vi.fn(() => dialog(page));
  const onDone = vi.fn();
  vi.stubGlobal('window', Object.assign(page, { print }));
  const classList = { add: (name: string) => marks.add(name), remove: (name: string) => marks.delete(name) };
  vi.stubGlobal('document', { body: { classList } });
  return { stop: startPrinting(onDone), marks, print, onDone };
}

test.each<[string, (page: EventTarget) => unknown]>([
  ['tells at once', (page) => page.dispatchEvent(new Event('afterprint'))],
  ['tells late', (page) => setTimeout(() => page.dispatchEvent(new Event('afterprint')), 100)],
  ['never tells', () => {}],
  [
    'refuses',
    () => {
      throw new Error('Blocked');
    },
  ],
])('printing ends once in a browser that %s', (_, dialog) => {
  const { marks, onDone } = printing(dialog);
  expect([...marks]).toEqual(['ov-printing']);
  vi.runAllTimers();
  expect([marks.size, onDone.mock.calls.length]).toEqual([0, 1]);
});

test('a screen that is left at once prints nothing', () => {
  const { stop, marks, print, onDone } = printing(() => {});
  stop();
  vi.runAllTimers();
  expect([marks.size, print.mock.calls, onDone.mock.calls]).toEqual([0, [], []]);
});

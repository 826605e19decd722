/*
 * Replays scripted pointer events and waits against the long-press hook on fake time, then
 * compares how many menus opened with how many clicks went through as ordinary ones. The waits sit
 * on the edges of the hook's two delays: 520 ms to arm a press and 380 ms after release without a
 * click.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { useLongPress } from './use-long-press';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

type Step = 'down' | 'up' | 'leave' | 'cancel' | 'menu' | 'click' | 'right click' | number;

/** Plays what a device reports, with waits in milliseconds, and counts menus and ordinary clicks. */
async function play(...steps: Step[]) {
  const counts = { menus: 0, clicks: 0 };
  const screen = await runHook(() => useLongPress(() => counts.menus++), undefined);
  // One read is enough: the hook memoises these on `delay`, which stays 520 here.
  const { finishClick, handlers } = screen.current;
  const event = (button: number) => ({ button, preventDefault: vi.fn() }) as unknown as PointerEvent;
  const reports = {
    down: () => handlers.onPointerDown(event(0)),
    up: () => handlers.onPointerUp(),
    leave: () => handlers.onPointerLeave(),
    cancel: () => handlers.onPointerCancel(),
    menu: () => handlers.onContextMenu(event(0)),
    click: () => {
      if (!finishClick()) counts.clicks++;
    },
    'right click': () => {
      // The hook ignores any button but 0 on the way down, so `held` stays false and the menu does
      // not swallow the next click.
      handlers.onPointerDown(event(2));
      handlers.onContextMenu(event(2));
      handlers.onPointerUp();
    },
  };
  for (const step of steps) {
    if (typeof step === 'number') vi.advanceTimersByTime(step);
    else reports[step]();
  }
  await screen.close();
  return counts;
}

const menu = { menus: 1, clicks: 0 };
const click = { menus: 0, clicks: 1 };
const nothing = { menus: 0, clicks: 0 };

// With 520 then 380, the release timer opens the menu and marks the press spent, so a late click
// counts for nothing; at 379 that timer is still pending.
test.each<[string, Step[], typeof menu]>([
  ['a short press', ['down', 519, 'up', 'click'], click],
  ['a long press', ['down', 520, 'up', 'click', 1000], menu],
  ['a long press without a click after it', ['down', 520, 'up', 380], menu],
  ['a long press not yet known to have no click', ['down', 520, 'up', 379], nothing],
  ['a long press whose click comes late', ['down', 520, 'up', 380, 'click'], menu],
  ['a press that slides off', ['down', 300, 'leave', 1000], nothing],
  ['a press that becomes scrolling', ['down', 600, 'cancel', 1000], nothing],
  ['a right click', ['right click', 1000], menu],
  ['a right click, then a click', ['right click', 50, 'down', 50, 'up', 'click'], { menus: 1, clicks: 1 }],
  ['a long touch that the system reports before it ends', ['down', 500, 'menu', 100, 'up', 'click', 1000], menu],
  ['a long touch that the system reports as it ends', ['down', 600, 'up', 'menu', 1000], menu],
  ['a long press that the system reports too', ['down', 600, 'up', 'click', 'menu', 1000], menu],
])('%s', async (_, steps, expected) => {
  expect(await play(...steps)).toEqual(expected);
});

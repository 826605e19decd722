/*
 * Drives two timed hooks of `./page` under a fake clock, so that the tests can stop one
 * millisecond before a limit and see nothing happen. The second test puts a bare event target in
 * the place of `document` and sends it to the background and back. Real timers return after each
 * test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { useExpiry, useVisibleInterval } from './page';

afterEach(() => {
  vi.useRealTimers();
});

test('a value expires once its time has passed without another value', async () => {
  vi.useFakeTimers();
  const expired: string[] = [];
  const screen = await runHook((value: string) => useExpiry(value, 5000, () => expired.push(value)), '');
  // An empty value starts no timer, so these five seconds expire nothing.
  vi.advanceTimersByTime(5000);
  await screen.draw('Zapisano');
  vi.advanceTimersByTime(4999);
  await screen.draw('Usunięto');
  // 9998 ms after "Zapisano", but 4999 after the value that replaced it and cleared its timer.
  vi.advanceTimersByTime(4999);
  expect(expired).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(expired).toEqual(['Usunięto']);
  await screen.draw('Przywrócono');
  await screen.close();
  vi.advanceTimersByTime(5000);
  expect(expired).toEqual(['Usunięto']);
});

test('a turn that was missed in the background is made up for on return, and no other', async () => {
  vi.useFakeTimers();
  const page = Object.assign(new EventTarget(), { visibilityState: 'visible' });
  vi.stubGlobal('document', page);
  const show = (visibilityState: string) => {
    Object.assign(page, { visibilityState }).dispatchEvent(new Event('visibilitychange'));
  };
  const poll = vi.fn();
  const screen = await runHook(() => useVisibleInterval(poll, 1000), undefined);
  show('hidden');
  vi.advanceTimersByTime(999);
  show('visible');
  expect(poll).not.toHaveBeenCalled();
  show('hidden');
  // The interval goes on firing while hidden, but each turn ends before it notes its time.
  vi.advanceTimersByTime(60_000);
  expect(poll).not.toHaveBeenCalled();
  show('visible');
  expect(poll).toHaveBeenCalledOnce();
  await screen.close();
});

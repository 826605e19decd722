import { afterEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { useExpiry } from './page';

afterEach(() => {
  vi.useRealTimers();
});

test('a value expires once its time has passed without another value', async () => {
  vi.useFakeTimers();
  const expired: string[] = [];
  const screen = await runHook((value: string) => useExpiry(value, 5000, () => expired.push(value)), '');
  vi.advanceTimersByTime(5000);
  await screen.draw('Zapisano');
  vi.advanceTimersByTime(4999);
  await screen.draw('Usunięto');
  vi.advanceTimersByTime(4999);
  expect(expired).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(expired).toEqual(['Usunięto']);
  await screen.draw('Przywrócono');
  await screen.close();
  vi.advanceTimersByTime(5000);
  expect(expired).toEqual(['Usunięto']);
});

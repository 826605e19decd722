/*
 * Drives the unread count with a mocked request, fake timers and a page that can be hidden, and
 * counts the requests. The answers come in order: 3, then a failure, which leaves the 3 standing.
 * After that come objects without `unread`, which count as 0.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { runHook } from '../../tests/support/hook';
import { raise } from './events';
import { playPage } from './testing';
import { useUnreadAnnouncementsCount } from './unread-announcements';

const { apiRequest } = vi.hoisted(() => ({ apiRequest: vi.fn() }));
vi.mock('./api', () => ({ apiRequest }));

afterEach(() => {
  vi.useRealTimers();
});

test('asks at once, every minute and after reading, only while enabled and seen', async () => {
  vi.useFakeTimers();
  const page = playPage();
  const pass = (time = 0) => vi.advanceTimersByTimeAsync(time);
  apiRequest.mockResolvedValueOnce({ unread: 3 }).mockRejectedValueOnce(new Error('offline')).mockResolvedValue({});
  const screen = await runHook((enabled: boolean) => useUnreadAnnouncementsCount(enabled), true);
  await pass();
  expect(screen.current).toBe(3);
  await pass(60_000);
  expect(apiRequest).toHaveBeenCalledTimes(2);
  expect(screen.current).toBe(3);

  page.show(false);
  raise('orva-announcements-read');
  await pass(60_000);
  expect(apiRequest).toHaveBeenCalledTimes(2);
  page.show(true);
  expect(apiRequest).toHaveBeenCalledTimes(3);
  // The third request is still unanswered here, so this fourth one moves `turn` on and only its
  // own answer may set the count.
  raise('orva-announcements-read');
  await pass();
  expect(screen.current).toBe(0);

  await screen.draw(false);
  raise('orva-announcements-read');
  await pass(60_000);
  expect(apiRequest).toHaveBeenCalledTimes(4);
});

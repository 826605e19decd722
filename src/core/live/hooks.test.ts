/*
 * Runs the live hooks against a played page and a played event stream, with fake timers deciding
 * when anything happens. Each test opens a hook, writes events to the latest stream request or
 * refuses it, and counts the calls that come out. Exact times matter here, because `send` itself
 * lets 100 ms pass.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import type { SessionUser } from '../session';
import { playPage } from '../testing';
import { playStreamServer } from './testing';

const seconds = 1000;
const anna = { id: 'anna', tenant_id: 'klub', role: 'parent' } as SessionUser;

let live: typeof import('./index');
let page: ReturnType<typeof playPage>;
let server: ReturnType<typeof playStreamServer>;
const { apiRequest } = vi.hoisted(() => ({ apiRequest: vi.fn() }));
vi.mock('../api', () => ({ apiRequest }));

/**
 * Even with no time to pass, this lets waiting promises settle, such as the opening of the stream.
 */
const pass = (time = 0) => vi.advanceTimersByTimeAsync(time);

beforeEach(async () => {
  vi.useFakeTimers();
  page = playPage();
  server = playStreamServer();
  apiRequest.mockReset();
  // Listeners live in a module-level map, so a fresh import keeps one test's screens out of the
  // next.
  vi.resetModules();
  live = await import('./index');
});

afterEach(() => {
  vi.useRealTimers();
});

async function send(event: string, data?: unknown) {
  server.latest().send(event, data);
  await pass(100);
}

test('refreshes once after several events and after a gap, not at the beginning', async () => {
  const refresh = vi.fn();
  const screen = await runHook(() => live.useLiveRefresh(anna, ['notification.new'], refresh), undefined);
  await pass();
  await send('ready');
  await pass(60 * seconds);
  expect(refresh).toHaveBeenCalledTimes(0);

  await send('notification.new');
  await send('message.new');
  await send('notification.new');
  // The second listed event restarted the 350 ms wait and `send` used 100 of it, so 249 more stops
  // one short. `message.new` is not listed and restarts nothing.
  await pass(249);
  expect(refresh).toHaveBeenCalledTimes(0);
  await pass(1);
  expect(refresh).toHaveBeenCalledTimes(1);

  server.latest().end();
  await pass(2 * seconds);
  await send('ready');
  expect(refresh).toHaveBeenCalledTimes(1);
  await pass(250);
  expect(refresh).toHaveBeenCalledTimes(2);

  await send('notification.new');
  // Closing within the 350 ms must clear the timer that the last event started.
  await screen.close();
  await pass(60 * seconds);
  expect(refresh).toHaveBeenCalledTimes(2);
});

test('polls while the stream is not live and somebody looks', async () => {
  // A refused stream never becomes live, so the 30-second polling takes over.
  server.refusal = () => new Response('{}', { status: 403 });
  const refresh = vi.fn();
  await runHook(() => live.useLiveRefresh(anna, [], refresh), undefined);
  await pass(29 * seconds);
  expect(refresh).toHaveBeenCalledTimes(0);
  await pass(1 * seconds);
  expect(refresh).toHaveBeenCalledTimes(1);
  page.show(false);
  await pass(60 * seconds);
  expect(refresh).toHaveBeenCalledTimes(1);
  page.show(true);
  expect(refresh).toHaveBeenCalledTimes(2);
  await pass(30 * seconds);
  expect(refresh).toHaveBeenCalledTimes(3);
});

test('counts unread messages from events, and drops an answer that they overtook', async () => {
  let answer!: (value: unknown) => void;
  apiRequest.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const onCount = vi.fn();
  const screen = await runHook((user: SessionUser) => live.useUnreadMessageCount(user, onCount), anna);
  await pass();
  await send('ready', { unread: { messages: 4 } });
  // The question took number 1 and the event number 2, so this later answer of 5 is older news and
  // is dropped.
  answer({ unread: 5 });
  await pass();
  expect(onCount.mock.calls).toEqual([[4]]);
  expect(apiRequest).toHaveBeenCalledTimes(1);

  // Another tenant means a new key: the cleanup raises the reported number to 3, and the new
  // question takes 4, so its answer counts.
  await screen.draw({ ...anna, tenant_id: 'szkoła' });
  await pass();
  answer({ unread: 0 });
  await pass();
  expect(onCount.mock.calls).toEqual([[4], [0]]);

  await screen.draw({ ...anna, role: 'platform' });
  await pass(60 * seconds);
  expect(apiRequest).toHaveBeenCalledTimes(2);
});

/*
 * Runs the list, the open conversation, the news hook and the typers together in one test screen,
 * under fake timers. Events go in through deliver, as if the live stream had brought them, and the
 * mocked api shows how often the list and the thread were loaded. Much of what is tested is
 * timing, so the time passed after an event matters as much as the event.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { ApiError, offlineError } from '../../../core/api';
import { deliver } from '../../../core/live/events';
import type { SessionUser } from '../../../core/session';
import { useOpenThread, useThreadListing } from './answers';
import { loadThread, loadThreads, type ThreadAnswer } from './api';
import { useMessageNews } from './news';
import { useTypers } from './typing';

vi.mock('./api');
vi.mock('../../../core/live/connection', () => ({
  liveStreamKey: () => 'stream',
  subscribeLiveStream: () => () => {},
  getLiveStatus: () => 'live',
}));

const user = { id: 'me' } as SessionUser;
/**
 * Stands in for document, so that a test can set the visibility and dispatch its change event.
 */
const page = Object.assign(new EventTarget(), { visibilityState: 'visible' });
const announce = vi.fn();
const loads = () => ({
  list: vi.mocked(loadThreads).mock.calls.length,
  thread: vi.mocked(loadThread).mock.calls.length,
});

function useScreen(id: string) {
  const list = useThreadListing('all');
  const thread = useOpenThread(id);
  const noteOwnSend = useMessageNews({ user, list, thread, announce, onUnread: () => {} });
  return { list, thread, noteOwnSend, typers: useTypers(user) };
}

let screen: Awaited<ReturnType<typeof runHook<string, ReturnType<typeof useScreen>>>>;
const pass = (time: number) => screen.step(() => vi.advanceTimersByTimeAsync(time));
/**
 * The usual 300 ms outlast both delays in news.ts, 150 for the thread and 250 for the list, so a
 * refresh has begun by the time this returns.
 */
async function hear(name: string, data: object, thenPass = 300) {
  await screen.step(() => deliver(name, data));
  await pass(thenPass);
}

beforeEach(async () => {
  vi.useFakeTimers();
  page.visibilityState = 'visible';
  vi.stubGlobal('document', page);
  vi.mocked(loadThreads).mockResolvedValue({ box: 'all', threads: [] });
  vi.mocked(loadThread).mockImplementation(async (id) => ({ thread: { id } }));
  screen = await runHook(useScreen, 'a');
  // Lets the first loads finish, and also the list refresh that may follow them after 250 ms. The
  // calls are then cleared, so each test counts from zero while the mocked answers stay.
  await pass(500);
  await pass(500);
  vi.clearAllMocks();
});
afterEach(async () => {
  await screen.close();
  vi.useRealTimers();
});

test('a burst of messages loads each thing once', async () => {
  // At 20 ms apart, each message restarts both delays, so only the last one leads to a load.
  for (let count = 0; count < 10; count++) await hear('message.new', { thread_id: 'a', sender: 'Iga' }, 20);
  await pass(1000);
  expect(loads()).toEqual({ list: 1, thread: 1 });
  expect(announce).toHaveBeenLastCalledWith('Nowa wiadomość od Iga');
});

test('a conversation moves on although messages come faster than answers', async () => {
  vi.mocked(loadThread).mockImplementation(async (id) => {
    // The id is the number of the load, taken before the wait because later calls would raise it.
    // Loads that follow one another start at about 150, 1150 and 2150 ms, so after 10 × 300 ms the
    // second is shown. Restarting at each message would show none, and overlapping loads a higher
    // number.
    const asked = { thread: { id }, items: [{ id: `${loads().thread}`, created_at: '' }] };
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return asked;
  });
  for (let count = 0; count < 10; count++) await hear('message.new', { thread_id: 'a', sender: 'Iga' });
  expect(screen.current.thread.answer?.items?.[0]?.id).toBe('2');
});

test("the stream's start and the echo of an own send are no news, but only for a moment", async () => {
  screen.current.noteOwnSend();
  await hear('resync', { reason: 'connected' }, 3000);
  // The screen is about 1000 ms old at the start, so the resync falls within its 5000. This echo
  // comes 3000 ms after the send, within the 4000 allowed. 2000 ms later both limits have passed,
  // and the same two events each load the list and the thread.
  await hear('message.new', { thread_id: 'a', own: true, sender: 'Ja' }, 2000);
  expect(loads()).toEqual({ list: 0, thread: 0 });
  await hear('message.new', { thread_id: 'a', own: true, sender: 'Ja' });
  await hear('resync', { reason: 'connected' });
  expect(loads()).toEqual({ list: 2, thread: 2 });
  expect(announce).not.toHaveBeenCalled();
});

test('a hidden page reads nothing until it is looked at', async () => {
  const show = (visibilityState: string) =>
    screen.step(() => Object.assign(page, { visibilityState }).dispatchEvent(new Event('visibilitychange')));
  await show('hidden');
  await hear('message.new', { thread_id: 'a' });
  // Loading the thread would mark it as read, so only that load is put off; the list may still
  // refresh.
  expect(loads().thread).toBe(0);
  await show('visible');
  expect(loads().thread).toBe(1);
});

test('the late answer of a conversation that was left never shows', async () => {
  let answer = (_: ThreadAnswer) => {};
  // Only the load of "slow" gets this open promise; "b" is answered by the standing mock.
  vi.mocked(loadThread).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await screen.draw('slow');
  await screen.draw('b');
  await screen.step(() => answer({ thread: { id: 'slow' } }));
  await pass(10);
  expect(screen.current.thread.answer?.thread.id).toBe('b');
});

test('a failed refresh keeps what is shown, unless the conversation is gone', async () => {
  vi.mocked(loadThreads).mockRejectedValue(offlineError());
  vi.mocked(loadThread).mockRejectedValue(offlineError());
  await hear('resync', { reason: 'reconnected' });
  expect(screen.current).toMatchObject({ list: { error: '' }, thread: { error: '', answer: { thread: { id: 'a' } } } });
  // Unlike being offline, this error says that the conversation no longer exists, so its old
  // content must go.
  vi.mocked(loadThread).mockRejectedValue(new ApiError('Nie ma', { code: 'NOT_FOUND', status: 404 }));
  await hear('resync', { reason: 'reconnected' });
  expect(screen.current.thread).toMatchObject({ error: 'Nie ma', answer: undefined });
});

test('moderated messages go at once, an answer under way does not bring them back, and a failure is told', async () => {
  const before = { thread: { id: 'a' }, items: [{ id: 'hidden', created_at: '' }] };
  let answer = (_: ThreadAnswer) => {};
  // The first resync shows the messages, the second leaves a load open, and any later load fails.
  vi.mocked(loadThread)
    .mockResolvedValueOnce(before)
    .mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
    .mockRejectedValue(offlineError());
  await hear('resync', { reason: 'reconnected' });
  await hear('resync', { reason: 'reconnected' });
  await hear('message.moderated', { thread_id: 'a' }, 0);
  await screen.step(() => answer(before));
  // Still short of the 150 ms delay, so the load that the moderation asks for has not begun, and
  // only the outdated answer has come in.
  await pass(10);
  expect(screen.current.thread).toMatchObject({ withheld: true });
  await pass(300);
  expect(screen.current.thread).toMatchObject({ error: offlineError().message, answer: undefined });
});

test('a typer shows for the time given, 15 seconds at most, or until the message comes', async () => {
  const typers = () => screen.current.typers.map(({ id }) => id);
  // The user's own typing is left out, and 60 seconds are cut to 15. "quick" would last 9 seconds
  // but goes when its message comes. The checks fall at 5900, 6100 and 15100 ms: "usual", given no
  // time, ends between the first two, and "long" before the last.
  for (const [user_id, ttl_ms] of [['me'], ['usual'], ['long', 60_000], ['quick', 9000]]) {
    await hear('typing', { thread_id: 'a', user_id, ttl_ms }, 0);
  }
  await hear('message.new', { thread_id: 'a', sender_id: 'quick' }, 5900);
  expect(typers()).toEqual(['usual', 'long']);
  await pass(200);
  expect(typers()).toEqual(['long']);
  await pass(9000);
  expect(typers()).toEqual([]);
});

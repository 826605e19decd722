/*
 * Plays the life of the shared live stream against a fake page, a fake server and a fake clock,
 * and judges it by two records: the requests that reached the server and the events that listeners
 * heard. Every test imports the module anew, subscribes, lets time pass and then looks at both.
 * Time moves only through `pass`, so something sent by the server is heard only after the next
 * `pass`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { playPage } from '../testing';
import { playStreamServer } from './testing';

const seconds = 1000;
const minutes = 60 * seconds;

let live: typeof import('./index');
let page: ReturnType<typeof playPage>;
let server: ReturnType<typeof playStreamServer>;
/** Every delivered event as "name data". */
let heard: string[];

/**
 * Without a time it still lets pending promises and timers that are due run, which connecting and
 * reading need.
 */
const pass = (time = 0) => vi.advanceTimersByTimeAsync(time);

beforeEach(async () => {
  vi.useFakeTimers();
  // Takes the middle of every random spread.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  page = playPage();
  server = playStreamServer();
  // Key, count of screens, timers and holds live in module variables; a fresh import keeps one
  // test's connection out of the next.
  vi.resetModules();
  live = await import('./index');
  heard = [];
  live.onLiveEvent('*', (data, name) => heard.push(`${name} ${JSON.stringify(data)}`));
});

afterEach(() => {
  vi.useRealTimers();
});

/**
 * The first `pass` lets the request go out, so that there is a stream to send on; the second has
 * "ready" read.
 */
async function startLive() {
  const release = live.subscribeLiveStream('anna|klub');
  await pass();
  server.latest().send('ready');
  await pass();
  return release;
}

const status = (name: string) => `realtime.status {"status":"${name}"}`;

test('tells the beginning from a gap', async () => {
  live.subscribeLiveStream('anna|klub');
  await pass();
  server.latest().send('ready', { unread: { messages: 4 } });
  await pass();
  expect(heard).toEqual([
    status('connecting'),
    status('live'),
    'ready {"unread":{"messages":4}}',
    'unread {"messages":4}',
    'resync {"reason":"connected"}',
  ]);

  // Leaves only what follows the loss. "connecting" is not told again, because the status stays
  // "fallback" until the new stream is ready.
  heard.length = 0;
  server.latest().end();
  await pass(1 * seconds);
  server.latest().send('ready');
  await pass();
  expect(heard).toEqual([status('fallback'), status('live'), 'ready {}', 'resync {"reason":"reconnected"}']);
});

/**
 * Gives a function, as each request needs a Response of its own: the body of a refused one is
 * cancelled.
 */
const refuse = (status: number, headers?: Record<string, string>) => () => new Response('{}', { status, headers });

test.each([
  { name: '403', refusal: refuse(403), waits: 10 * minutes },
  { name: '404', refusal: refuse(404), waits: 10 * minutes },
  { name: '429', refusal: refuse(429), waits: 30 * seconds },
  { name: '429 with a time', refusal: refuse(429, { 'Retry-After': '120' }), waits: 2 * minutes },
  { name: '503 with a short time', refusal: refuse(503, { 'Retry-After': '5' }), waits: 30 * seconds },
  { name: '500', refusal: refuse(500), waits: 1 * seconds },
  { name: 'a page', refusal: refuse(200, { 'Content-Type': 'text/html' }), waits: 1 * seconds },
])('waits $waits ms after the answer $name', async ({ refusal, waits }) => {
  server.refusal = refusal;
  live.subscribeLiveStream('anna|klub');
  // One millisecond less proves the exact wait. The random middle makes the spread 0.7 + 0.5 * 0.6
  // = 1, so a plain first delay is 1 second; a Retry-After of 5 is raised to 30 seconds, one of
  // 120 stands.
  await pass(waits - 1);
  expect(server.requests).toHaveLength(1);
  expect(heard.at(-1)).toBe(status('fallback'));
  await pass(1);
  expect(server.requests).toHaveLength(2);
});

test('asks again when somebody returns after 401, but not after 403', async () => {
  server.refusal = refuse(401);
  live.subscribeLiveStream('anna|klub');
  await pass(20 * minutes);
  expect(server.requests).toHaveLength(1);

  server.refusal = refuse(403);
  page.show(true);
  await pass(1 * minutes);
  expect(server.requests).toHaveLength(2);

  // Neither a visit nor a returning network shortens the hold after 403. Each only sets the timer
  // for what is left: ten minutes less the one that has passed.
  page.show(true);
  page.connect(false);
  page.connect(true);
  await pass(9 * minutes - 1);
  expect(server.requests).toHaveLength(2);
  await pass(1);
  expect(server.requests).toHaveLength(3);
});

test('waits longer after every failure, and starts anew after success', async () => {
  server.refusal = refuse(500);
  live.subscribeLiveStream('anna|klub');
  // The eight waits add up to 183 seconds; the ninth would end at 243, just beyond these four
  // minutes.
  await pass(4 * minutes);
  const waits = server.requests.slice(1).map(({ at }, index) => (at - server.requests[index]!.at) / seconds);
  expect(waits).toEqual([1, 2, 4, 8, 16, 32, 60, 60]);

  server.refusal = undefined;
  await pass(1 * minutes);
  // Only "ready" resets the growing delay, not the mere opening of a stream. Without it the next
  // wait would be 60 seconds again.
  server.latest().send('ready');
  await pass();
  server.latest().end();
  const requests = server.requests.length;
  await pass(1 * seconds);
  expect(server.requests).toHaveLength(requests + 1);
});

test('gives up a silent stream, not one that pings', async () => {
  await startLive();
  for (let minute = 0; minute < 5; minute++) {
    await pass(1 * minutes);
    server.latest().send('ping');
  }
  // Silence is checked every 15 seconds. The check 60 seconds after the last ping still passes;
  // the one at 75 exceeds the limit of 65 and aborts, and the new request follows a second later.
  await pass(65 * seconds);
  expect(server.requests).toHaveLength(1);
  await pass(15 * seconds + 1 * seconds);
  expect(server.requests[0]!.signal.aborted).toBe(true);
  expect(server.requests).toHaveLength(2);
});

test('leaves the stream to another page for two minutes, or until somebody looks at this one', async () => {
  await startLive();
  server.latest().send('replaced');
  server.latest().end();
  await pass(2 * minutes - 1);
  expect(server.requests).toHaveLength(1);
  await pass(1);
  expect(server.requests).toHaveLength(2);

  server.latest().send('replaced');
  server.latest().end();
  await pass(1 * seconds);
  // A visit lifts this hold, unlike the one after 403, and connects without waiting for the timer.
  page.show(true);
  await pass();
  expect(server.requests).toHaveLength(3);
});

test('comes back quickly when the server asks for it', async () => {
  await startLive();
  server.latest().send('reconnect');
  server.latest().end();
  // The quick retry takes 400 + 0.5 * 600 = 700 ms, where the usual first delay would be 1 second.
  await pass(700);
  expect(server.requests).toHaveLength(2);
});

test('keeps the connection between two screens, and closes it four seconds after the last', async () => {
  const release = await startLive();
  release();
  // Letting go twice must count once, or the count would fall to -1 and the next screen would
  // bring it only to 0, as if nobody were there.
  release();
  await pass(3.9 * seconds);
  const releaseSecond = live.subscribeLiveStream('anna|klub');
  // Long past the four seconds, yet with 3.9 + 60 = 63.9 seconds of silence still short of the
  // watchdog's limit.
  await pass(1 * minutes);
  expect(server.requests).toHaveLength(1);
  expect(server.latest().signal.aborted).toBe(false);

  releaseSecond();
  await pass(4 * seconds);
  expect(server.latest().signal.aborted).toBe(true);
  expect(heard.at(-1)).toBe(status('idle'));
  await pass(5 * minutes);
  expect(server.requests).toHaveLength(1);
});

test('serves only the person who is signed in now', async () => {
  await startLive();
  live.subscribeLiveStream('anna|szkoła');
  await pass();
  expect(server.requests.map(({ signal }) => signal.aborted)).toEqual([true, false]);
  server.latest().send('ready');
  await pass();
  // "connected", not "reconnected": a new key forgets that the earlier person's stream was ever
  // ready.
  expect(heard.at(-1)).toBe('resync {"reason":"connected"}');

  // The screen still counts as subscribed afterwards; it is the emptied key that keeps a visit
  // from connecting.
  window.dispatchEvent(new CustomEvent('orva-session-expired'));
  page.show(true);
  await pass(5 * minutes);
  expect(server.requests).toHaveLength(2);
  expect(server.latest().signal.aborted).toBe(true);
});

test('asks nothing more for a person who was followed by another', async () => {
  live.subscribeLiveStream('anna|klub');
  live.subscribeLiveStream('ewa|klub');
  // Both calls come before the first has its headers. It then finds that it is no longer the
  // current connection and stops short of its request.
  await pass();
  expect(server.requests).toHaveLength(1);
});

test('a refusal that crosses the next sign-in leaves the new stream alone', async () => {
  let refuseLate!: () => void;
  server.refusal = () => new Promise((resolve) => (refuseLate = () => resolve(refuse(403)())));
  live.subscribeLiveStream('anna|klub');
  await pass();
  server.refusal = undefined;
  refuseLate();
  // Must follow in the same turn: the refusal is already resolved, but the code waiting for it
  // runs only once the new person's connection has taken over.
  live.subscribeLiveStream('ewa|klub');
  await pass();
  server.latest().send('ready');
  server.latest().send('notification.read');
  await pass();
  // Events are delivered only from the current connection, so this one shows that the late 403 did
  // not clear it.
  expect(heard.at(-1)).toBe('notification.read {}');
});

test('rests without a network, and resumes with it', async () => {
  await startLive();
  page.connect(false);
  expect(heard.at(-1)).toBe(status('fallback'));
  // A visit tries to connect, but without a network the attempt ends before any request.
  page.show(true);
  await pass(5 * minutes);
  expect(server.requests).toHaveLength(1);
  page.connect(true);
  await pass();
  expect(server.requests).toHaveLength(2);
});

test('lets Safari print, which waits until no answer is being read', async () => {
  await startLive();
  const { printPage } = await import('../printing');
  let isReading: boolean | undefined;
  // Notes at the very moment of printing whether the stream is still open; the pause must
  // therefore happen before the call, not after an await.
  Object.assign(window, { print: () => (isReading = !server.latest().signal.aborted) });
  printPage();
  expect(isReading).toBe(false);
  // Its dialog waits for the shared data, which are on their way.
  await pass(1 * minutes);
  expect(server.requests).toHaveLength(1);
  // A pause sets no timer, so the stream stays closed until an event such as this resumes it.
  window.dispatchEvent(new Event('beforeprint'));
  await pass();
  expect(server.requests).toHaveLength(2);
});

test('a push notification stands for events that may have been missed', async () => {
  await startLive();
  window.dispatchEvent(new CustomEvent('orva-notification'));
  expect(heard.at(-1)).toBe('resync {"reason":"push"}');
});

test('announces changed announcements before the event itself, and spares the others a failing listener', async () => {
  await startLive();
  heard.length = 0;
  window.addEventListener('orva-announcements-changed', () => heard.push('changed'));
  const stop = live.onLiveEvent(['notification.new', 'notification.changed'], () => {
    throw new Error('A screen failed');
  });
  server.latest().send('notification.new', { category: 'message' });
  server.latest().send('notification.new', { category: 'announcement' });
  const failures: unknown[] = [];
  // In time although the events are already sent, since they are read only during the `pass`
  // below.
  vi.stubGlobal('reportError', (error: unknown) => failures.push(error));
  await pass();
  expect(heard).toEqual([
    'notification.new {"category":"message"}',
    'changed',
    'notification.new {"category":"announcement"}',
  ]);
  // One failure for each notification, while the listener for "*" still heard both.
  expect(failures).toHaveLength(2);
  stop();
});

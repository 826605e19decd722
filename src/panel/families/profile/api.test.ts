/*
 * Runs cancelEnrollment against a fake server that fails each write and whose reads show the state
 * of the place. The cases settle when a place found ended after a lost answer counts as one's own
 * work, and when it is refused as already finished. A test can hold back writes through arrival
 * and reads through look; beforeEach does not renew these two, so a test that holds one must also
 * let it go.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { Act } from '../../../core/screen-props';
import { bumpSessionGeneration } from '../../../core/session';
import { cancelEnrollment } from './api';

/** Its answers to writes never arrive. */
const server = { place: {} as object, refusal: 0, writes: 0, arrival: Promise.resolve(), look: Promise.resolve() };
/**
 * Calls the given send at once and ignores the path, the body and the method, so the tests see the
 * outcome of send itself.
 */
const act = ((_path, _body, _method, send) => send?.()) as Act;
const cancel = (billing: 'reverse' | 'retain') =>
  cancelEnrollment(act, { id: 'judo', participant_id: 'ala' }, { billing, reason: '' });

beforeEach(() => {
  vi.stubGlobal('window', new EventTarget());
  bumpSessionGeneration();
  Object.assign(server, { place: { status: 'active' }, refusal: 0, writes: 0 });
  vi.stubGlobal('fetch', async (_path: string, { method }: RequestInit) => {
    if (method === 'POST') {
      server.writes++;
      await server.arrival;
    } else await server.look;
    // Looked up after the waits above, so a test can still set the refusal while a write is held.
    // A write fails with the refusal or else with 502; a read fails only when a refusal is set.
    if (method === 'POST' || server.refusal) return Response.json({}, { status: server.refusal || 502 });
    // The cancelled 'dance' stands first, so a lookup that ignored the id would take 'judo' for
    // ended.
    return Response.json({
      enrollments: [
        { id: 'dance', status: 'cancelled' },
        { id: 'judo', ...server.place },
      ],
    });
  });
});

const settlement = { reversed: 149_00 };

// Each row gives the first choice, the repeated one, the place as it is found by then, and whether
// the repeat passes as done. A settlement found after 'retain' fits a repeated 'retain'; found
// after 'reverse', it does not.
test.each([
  ['as she has cancelled it', 'reverse', 'reverse', { status: 'cancelled' }, true],
  ['with the charge that she has left', 'retain', 'retain', { status: 'cancelled', settlement }, true],
  [
    'with the charge that she has left, and now wants to cancel',
    'retain',
    'reverse',
    { status: '-', settlement },
    false,
  ],
  ['with a charge that a colleague has left', 'reverse', 'reverse', { status: 'cancelled', settlement }, false],
  ['moved to another group', 'reverse', 'reverse', { status: 'cancelled', transferred_to: { name: 'Lego' } }, false],
] as const)('pressed again after a lost answer, the place has ended %s', async (_, first, second, place, isDone) => {
  await expect(cancel(first)).rejects.toThrow('Zmiana mogła zostać zapisana.');
  server.place = place;
  const again = cancel(second);
  await (isDone ? again : expect(again).rejects.toThrow('Ten zapis jest już zakończony.'));
  // Still the one write of the first press: the repeat is settled by a look at the place, whether
  // it passes or not.
  expect(server.writes).toBe(1);
});

test("a place that a colleague has ended after one's own refused try is not one's own work", async () => {
  let arrive = () => {};
  server.arrival = new Promise((done) => {
    arrive = done;
  });
  const first = expect(cancel('reverse')).rejects.toThrow();
  await vi.waitFor(() => expect(server.writes).toBe(1));
  // Set only once the write is under way, or the look before it would meet the refusal as well.
  server.refusal = 422;
  arrive();
  await first;
  Object.assign(server, { refusal: 0, place: { status: 'cancelled' } });
  // The refused try changed nothing, so the cancelled place found now cannot be claimed as its
  // result.
  await expect(cancel('reverse')).rejects.toThrow('Ten zapis jest już zakończony.');
});

test('left while it was on its way, and opened anew with the other choice, a charge stays as she has left it', async () => {
  let arrive = () => {};
  server.arrival = new Promise((done) => {
    arrive = done;
  });
  const first = expect(cancel('retain')).rejects.toThrow();
  await vi.waitFor(() => expect(server.writes).toBe(1));
  // Begins while the first write is held. Once that is let go, the place reads as cancelled with a
  // charge, which is not what 'reverse' asked for, so this call is refused and writes nothing.
  const second = expect(cancel('reverse')).rejects.toThrow('Ten zapis jest już zakończony.');
  // Time enough for a look at the place, which is still held.
  await new Promise((done) => setTimeout(done, 20));
  server.place = { status: 'cancelled', settlement };
  arrive();
  await Promise.all([first, second]);
  expect(server.writes).toBe(1);
});

test('a line on which an answer takes longer than ten seconds keeps nobody from cancelling', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  // The fake timers are installed by now, so these 15 seconds pass only when the test moves the
  // clock.
  server.look = new Promise((done) => setTimeout(done, 15_000));
  // This is the message for a write whose answer was lost, so it shows that the slow look did not
  // stop the write.
  const first = expect(cancel('reverse')).rejects.toThrow('Zmiana mogła zostać zapisana.');
  await vi.advanceTimersByTimeAsync(15_000);
  await first;
});

test.each([
  ['a server in trouble', 503, 0],
  ['a server that shows no archived child, and decides itself', 404, 1],
])('%s: nobody can say whether the place is held', async (_, refusal, writes) => {
  server.refusal = refusal;
  await expect(cancel('reverse')).rejects.toThrow();
  // After a 503 nothing is written, since the state of the place is unknown. A 404 lets the write
  // go out, and the server then refuses it with the same status.
  expect(server.writes).toBe(writes);
});

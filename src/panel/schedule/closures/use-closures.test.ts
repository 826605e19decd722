/*
 * Checks the caching of days off with real loading code and a replaced `apiRequest`, so each test
 * decides what the server answers and when. Every test imports the hook module anew, draws it
 * through `show`, and lets pending promises run with `settle` before it looks at the names or the
 * cache.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import type { Closure } from '../../../core/records';
import { playPage } from '../../../core/testing';

/**
 * `vi.mock` is lifted above ordinary declarations, so its factory can use this mock only because
 * `vi.hoisted` is lifted as well.
 */
const { apiRequest } = vi.hoisted(() => ({ apiRequest: vi.fn() }));
vi.mock('../../../core/api', async (original) => ({ ...(await original<object>()), apiRequest }));

let closures: typeof import('./use-closures');
const named = (name: string) => ({ items: [{ id: name, name } as Closure] });
/**
 * A timer callback runs after the promise callbacks already queued, so answers have passed through
 * the hook by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** A request whose answer comes when the test says so. */
function nextAnswer() {
  // The real resolver is put here only when the request is made. A test must therefore settle
  // after drawing, before it calls the returned function, or the answer goes nowhere.
  let answer = (_: unknown) => {};
  apiRequest.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
  return async (value: unknown) => {
    answer(value);
    await settle();
  };
}

async function show(range = { from: '2027-01-01', to: '2027-01-31' }) {
  const screen = await runHook(({ from, to }: typeof range) => closures.useClosures(from, to), range);
  return { draw: screen.draw, names: () => screen.current.map(({ name }) => name) };
}

beforeEach(async () => {
  playPage();
  // The count of changes lives in the module, so without a fresh import one test would pass it on
  // to the next.
  vi.resetModules();
  apiRequest.mockReset();
  closures = await import('./use-closures');
});

test('screens of one range share an answer for a minute', async () => {
  apiRequest.mockResolvedValue(named('Ferie'));
  const now = vi.spyOn(Date, 'now').mockReturnValue(0);
  await show();
  await settle();
  now.mockReturnValue(59_000);
  expect((await show()).names()).toEqual(['Ferie']);
  await settle();
  expect(apiRequest.mock.calls).toEqual([['/closures?from=2027-01-01&to=2027-01-31']]);
  // The age is now 60,000 ms, which is no longer below the limit, while 59,000 above still was.
  now.mockReturnValue(60_000);
  await show();
  await settle();
  expect(apiRequest).toHaveBeenCalledTimes(2);
});

test('a change reloads every screen, and an answer from before it is dropped', async () => {
  const answerBefore = nextAnswer();
  const screen = await show();
  await settle();
  const answerAfter = nextAnswer();
  closures.notifyClosuresChanged();
  await settle();
  await answerAfter(named('Ferie zimowe'));
  // Asked when the count of changes was 0 and answered when it is 1, so it must reach neither the
  // screen nor the cache.
  await answerBefore(named('Ferie'));
  expect(screen.names()).toEqual(['Ferie zimowe']);
  expect([...closures.closuresCache().values()].map(({ items }) => items[0]?.name)).toEqual(['Ferie zimowe']);
});

test('another range keeps the list until its own answer; a late one only fills the cache', async () => {
  apiRequest.mockResolvedValueOnce(named('Styczeń'));
  const screen = await show();
  await settle();
  const answerFebruary = nextAnswer();
  await screen.draw({ from: '2027-02-01', to: '2027-02-28' });
  await settle();
  expect(screen.names()).toEqual(['Styczeń']);
  apiRequest.mockRejectedValueOnce(new Error('offline'));
  await screen.draw({ from: '2027-03-01', to: '2027-03-31' });
  await settle();
  expect(screen.names()).toEqual([]);
  await answerFebruary(named('Luty'));
  expect(screen.names()).toEqual([]);
  expect([...closures.closuresCache().keys()]).toEqual(['2027-01-01|2027-01-31', '2027-02-01|2027-02-28']);
});

/*
 * Draws the hook that catches up after a pause together with the hooks that load data, choose
 * something and follow the day, all on a fake clock. A test sets switches on a pretend server,
 * lets time pass, goes away or presses, and then compares how often the server was asked, which
 * numbered answer is shown and which day is chosen. Going away moves the clock without running
 * timers, while passing time runs them, so the two reach the hook by different ways.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { offlineError } from '../../core/api';
import { raise } from '../../core/events';
import { useCatchUp, useLoad, useReturned, useTodays } from '../../core/hooks';
import { playPage } from '../../core/testing';
import { warsawToday } from '../../core/time';
import { useOutdatedCaughtUp } from './outdated';

const minute = 60_000;
/**
 * Warsaw is on winter time by then, so 72 hours later it is Monday, 2 November, at the same hour.
 */
const friday = Date.parse('2026-10-30T16:20:00+01:00');

let page: ReturnType<typeof playPage>;

beforeEach(() => {
  page = playPage();
  vi.useFakeTimers({ now: friday });
});

afterEach(() => {
  vi.useRealTimers();
});

/** A page whose answers are numbered, with a day that was chosen because it was today. */
async function openPage() {
  const server = { asked: 0, askedForShared: 0, isDown: false, delay: 0, delayOfShared: 0 };
  const load = async () => {
    // Counted before the failure, so a question that gets no answer uses up a number too.
    server.asked++;
    if (server.isDown) throw offlineError();
    // Taken before the wait, so a slow answer keeps the number of its own question, however many
    // are asked meanwhile.
    const answer = server.asked;
    if (server.delay) await new Promise((resolve) => setTimeout(resolve, server.delay));
    return answer;
  };
  const loadShared = async () => {
    server.askedForShared++;
    if (server.isDown) throw offlineError();
    if (server.delayOfShared) await new Promise((resolve) => setTimeout(resolve, server.delayOfShared));
  };
  /** The answers from which something was chosen for whoever has come back. */
  const chosenFrom: unknown[] = [];
  const shell = await runHook(() => {
    const { data } = useLoad(load, { key: 'data' });
    useCatchUp(loadShared, null, true);
    useOutdatedCaughtUp();
    const isLoading = useReturned(() => void chosenFrom.push(data), data);
    const [day, setDay] = useTodays(warsawToday);
    return { data, isLoading, day, setDay };
  }, undefined);
  onTestFinished(shell.close);
  const pass = (time: number) => shell.step(() => vi.advanceTimersByTimeAsync(time));
  /** Nothing runs in a sleeping device: its clock only stands elsewhere afterwards. */
  const away = async (time: number) => {
    await shell.step(() => page.show(false));
    vi.setSystemTime(Date.now() + time);
    await shell.step(() => page.show(true));
    // Runs what is due at this very moment and lets the loads just begun settle.
    await pass(0);
  };
  const press = () => shell.step(() => window.dispatchEvent(new Event('pointerdown')));
  return { server, shell, chosenFrom, pass, away, press };
}

// The hook counts ten minutes without a press as an absence: five leave answer 1 in place, fifteen
// bring answer 2.
test.each([
  ['a moment', 5 * minute, { data: 1, day: '2026-10-30' }],
  ['a quarter of an hour', 15 * minute, { data: 2, day: '2026-10-30' }],
  ['the weekend', 72 * 60 * minute, { data: 2, day: '2026-11-02' }],
])('after %s away', async (_, time, expected) => {
  const { shell, away } = await openPage();
  await away(time);
  expect(shell.current).toMatchObject(expected);
  await away(1000);
  expect(shell.current).toMatchObject({ ...expected, isLoading: false });
});

test('what somebody has chosen themselves stays over the weekend; back at today, it goes with the days again', async () => {
  const { shell, away } = await openPage();
  await shell.step(() => shell.current.setDay('2026-11-20'));
  await away(72 * 60 * minute);
  expect(shell.current.day).toBe('2026-11-20');
  // On that Monday this is today's date, so the choice follows the days again and stands at the
  // 3rd after 24 hours.
  await shell.step(() => shell.current.setDay('2026-11-02'));
  await away(24 * 60 * minute);
  expect(shell.current.day).toBe('2026-11-03');
});

test('whoever works past midnight keeps the day until a pause', async () => {
  const { server, shell, pass, press } = await openPage();
  vi.setSystemTime(Date.parse('2026-10-30T23:55:00+01:00'));
  await press();
  // From 16:20 to 23:55 was a pause too, which the press has just ended. Reading the count after
  // it leaves that load out.
  const { asked } = server;
  for (let turn = 0; turn < 20; turn++) {
    await pass(minute);
    await press();
  }
  expect([server.asked, shell.current.day]).toEqual([asked, '2026-10-30']);
  // The last press was at 00:15, so the pause is complete at 00:25, and only then does the day
  // move on.
  await pass(10 * minute);
  expect([server.asked, shell.current.day]).toEqual([asked + 1, '2026-10-31']);
  // Whoever only looks is not left behind either.
  await pass(20 * minute);
  expect(server.asked).toBe(asked + 3);
});

test('a press that wakes the page is no press on the old day', async () => {
  const { shell, server, press } = await openPage();
  server.delay = 5000;
  // The clock jumps while no timer runs, so the press is the first to notice the pause. The hook
  // has to compare the old resting time before the press renews it.
  vi.setSystemTime(friday + 72 * 60 * minute);
  await press();
  expect(shell.current).toMatchObject({ isLoading: true, day: '2026-11-02' });
});

test('a slow answer locks nobody out for long, and chooses nothing under the hands of somebody at work', async () => {
  const { server, shell, chosenFrom, away, pass } = await openPage();
  server.delay = 5000;
  await away(60 * minute);
  expect([shell.current.isLoading, chosenFrom]).toEqual([true, [1]]);
  await pass(3000);
  expect(shell.current.isLoading).toBe(false);
  // Answer 2 arrives after 5 seconds, when the page has been free for a while: it is shown, but
  // nothing is chosen from it.
  await pass(2000);
  expect([shell.current.data, chosenFrom]).toEqual([2, [1]]);
  server.delay = 2000;
  // This time the answer takes 2 seconds and comes early enough, so the return adds both 2, which
  // was at hand, and 3.
  await away(60 * minute);
  await pass(2000);
  expect([shell.current.isLoading, chosenFrom]).toEqual([false, [1, 2, 3]]);
});

test('without a network one goes on with what there is, and the line that comes back chooses nothing anew', async () => {
  const { server, shell, chosenFrom, away, pass } = await openPage();
  server.isDown = true;
  await away(60 * minute);
  expect([shell.current.isLoading, shell.current.data, chosenFrom]).toEqual([false, 1, [1]]);
  server.isDown = false;
  // Question 2 was lost while the server was down, so the answer that a later attempt brings is
  // number 3.
  await pass(minute);
  expect([shell.current.data, chosenFrom]).toEqual([3, [1]]);
});

test('a question that is long in coming is asked once, and once more for what has happened since', async () => {
  const { server, shell, pass } = await openPage();
  server.delay = server.delayOfShared = 4 * minute;
  await shell.step(() => raise('orva-outdated'));
  for (let save = 0; save < 20; save++) {
    await pass(3000);
    await shell.step(() => raise('orva-outdated'));
  }
  // Twenty saves in one minute add no question while the first is under way: 2 is the load at the
  // opening and this one.
  expect([server.asked, server.askedForShared]).toEqual([2, 1]);
  // Completes the four minutes. Answer 2 comes in, and the saves made since it was asked for cause
  // one more question of each kind.
  await pass(3 * minute);
  expect([shell.current.data, server.asked, server.askedForShared]).toEqual([2, 3, 2]);
});

test('under an open form the shared data load until they come, and the rest once it has closed', async () => {
  const { server, shell, pass } = await openPage();
  const asked = () => [server.askedForShared, server.asked];
  // Whatever is looked up in the document is found, which stands for an open form until the mock
  // returns null.
  const isFormOpen = vi.spyOn(document, 'querySelector').mockReturnValue({} as Element);
  server.isDown = true;
  await shell.step(() => raise('orva-outdated'));
  expect(asked()).toEqual([1, 1]);
  server.isDown = false;
  await pass(minute);
  expect(asked()).toEqual([2, 1]);
  // No event tells of this closing, so it is the hook's interval of one second that finds the form
  // gone. The shared data have come by then and are not asked for again.
  isFormOpen.mockReturnValue(null);
  await pass(minute);
  expect(asked()).toEqual([2, 2]);
});

test('whoever comes back to an open form keeps the day until it has closed', async () => {
  const { server, shell, away, pass } = await openPage();
  const isFormOpen = vi.spyOn(document, 'querySelector').mockReturnValue({} as Element);
  // Longer than the second that passes after the form has closed, shorter than the three in all.
  server.delayOfShared = 2500;
  await away(72 * 60 * minute);
  expect([server.asked, shell.current.day]).toEqual([1, '2026-10-30']);
  isFormOpen.mockReturnValue(null);
  await pass(1000);
  // The shared data, asked for under the form, are still to come.
  expect([server.asked, shell.current.day, shell.current.isLoading]).toEqual([2, '2026-11-02', true]);
  await pass(2000);
  expect(shell.current.isLoading).toBe(false);
});

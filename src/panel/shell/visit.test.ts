/*
 * Checks when a page that was left open loads its data again and when it counts as a new visit, on
 * a simulated clock, page and server. openPage mounts the hooks beside two loads and returns
 * controls that move time, hide the page or cut the network. The expectations read two numbers:
 * visit, which grows when the page is opened anew, and list, the number of the answer on screen.
 * The clock is faked before openPage runs, so that the hooks start on Friday at 16:20.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { ApiError, offlineError } from '../../core/api';
import { raise } from '../../core/events';
import { useLoad } from '../../core/hooks';
import type { BootstrapData } from '../../core/records';
import { playPage } from '../../core/testing';
import { addGuard } from '../../core/unsaved';
import { notePress } from '../../ui/kit/last-press';
import { useOutdatedCaughtUp } from './outdated';
import { useVisit } from './visit';

const minute = 60_000;
const friday = Date.parse('2026-10-30T16:20:00+01:00');

let page: ReturnType<typeof playPage>;

beforeEach(() => {
  page = playPage();
  vi.useFakeTimers({ now: friday });
});

afterEach(() => {
  vi.useRealTimers();
});

const noData: BootstrapData = {};
/**
 * Offsets count from the fixed Friday moment, not from the moving clock: the class runs from 16:05
 * to 17:05 however far a test has gone.
 */
const at = (time: number) => new Date(friday + time).toISOString();
/** Begun before the page was opened; the next one follows in three quarters of an hour. */
const occurrences = [{ id: 'now', start: at(-15 * minute), end: at(45 * minute) }] as BootstrapData['occurrences'];

/** The panel with its shared data, whose answers are numbered, and beside them something that never gets an answer. */
async function openPage() {
  const server = { asked: 0, isDown: false };
  const load = async () => {
    // Counted before the outage check, so failed requests raise it too, while list stays at the
    // last answer that arrived.
    server.asked++;
    if (server.isDown) throw offlineError();
    return { asked: server.asked, occurrences };
  };
  const fail = async () => {
    throw new ApiError('Awaria', { status: 503 });
  };
  const shell = await runHook(() => {
    const { data } = useLoad(load, { key: 'data' });
    // A load that keeps failing with a 503 must not hold back a new visit; the tests expect one
    // all the same, unlike during an outage.
    useLoad(fail, { key: 'broken' });
    useOutdatedCaughtUp();
    return { ...useVisit(data ?? noData), list: data?.asked };
  }, undefined);
  const pass = (time: number) => shell.step(() => vi.advanceTimersByTimeAsync(time));
  /** Nothing runs in a sleeping device: its clock only stands elsewhere afterwards. */
  const away = async (time: number) => {
    await shell.step(() => page.show(false));
    // Moves the clock without firing timers, so what follows is caused by the page being shown
    // again.
    vi.setSystemTime(Date.now() + time);
    await shell.step(() => page.show(true));
    await pass(0);
  };
  const shown = () => ({ visit: shell.current.visit, list: shell.current.list });
  return { server, shell, pass, away, shown };
}

test.each([
  ['a moment', 5 * minute, { visit: 0, list: 1 }],
  ['a quarter of an hour', 15 * minute, { visit: 0, list: 2 }],
  ['half an hour of the same class', 30 * minute, { visit: 0, list: 2 }],
  ['the end of the class', 50 * minute, { visit: 1, list: 2 }],
  ['the weekend', 72 * 60 * minute, { visit: 1, list: 2 }],
])('after %s away', async (_, time, expected) => {
  // The class decides here: 30 minutes away ends at 16:50, still the same visit, while 50 minutes
  // ends at 17:10, after the class, and opens a new one.
  const { away, shown } = await openPage();
  await away(time);
  expect(shown()).toEqual(expected);
  await away(1000);
  expect(shown()).toEqual(expected);
});

test('a page that stays in sight loads again every ten minutes, and is opened anew with the next day in Warsaw', async () => {
  const { pass, shown } = await openPage();
  // Loads fall at 10, 20 and 30 minutes, which with the first one makes 4.
  await pass(31 * minute);
  expect(shown()).toEqual({ visit: 0, list: 4 });
  vi.setSystemTime(Date.parse('2026-10-30T23:59:30+01:00'));
  // The night before has been slept through.
  await pass(1 * minute);
  // Read after the first midnight, so that the last line measures the second one alone: 23:59:55
  // plus a minute is 00:00:55 on 1 November.
  const { visit } = shown();
  vi.setSystemTime(Date.parse('2026-10-31T23:59:55+01:00'));
  await pass(1 * minute);
  expect(shown().visit).toBe(visit + 1);
});

test('without a network everything stays, and follows once the line is back', async () => {
  const { server, shell, away, pass, shown } = await openPage();
  server.isDown = true;
  await away(60 * minute);
  await away(60 * minute);
  expect(shown()).toEqual({ visit: 0, list: 1 });
  // Today's marks must not go into the old list by a quick hand, but nobody is locked out for long.
  expect(shell.current.isArriving).toBe(true);
  await pass(5000);
  expect(shell.current.isArriving).toBe(false);
  server.isDown = false;
  await pass(minute);
  expect(shown()).toEqual({ visit: 1, list: server.asked });
});

test('whoever is at work is not disturbed, and has time to read how it went', async () => {
  const { shell, away, pass, shown } = await openPage();
  const finish = addGuard({});
  await away(60 * minute);
  await shell.step(() => raise('orva-notification', {} as never));
  await pass(20 * minute);
  expect(shown()).toEqual({ visit: 0, list: 1 });
  finish();
  // Ten seconds after the work ends nothing may have moved; by twenty the new visit must be there.
  await pass(10_000);
  expect(shown()).toEqual({ visit: 0, list: 1 });
  await pass(10_000);
  expect(shown()).toEqual({ visit: 1, list: 2 });
});

test('work that has begun while the page was loading keeps it as it is', async () => {
  const { server, away, pass, shown } = await openPage();
  server.isDown = true;
  await away(60 * minute);
  const finish = addGuard({});
  server.isDown = false;
  await pass(minute);
  expect(shown().visit).toBe(0);
  finish();
  await pass(minute);
  expect(shown().visit).toBe(1);
});

test('a notification has everything shown loaded again', async () => {
  const { shell, pass, shown } = await openPage();
  await shell.step(() => raise('orva-notification', {} as never));
  await pass(0);
  expect(shown()).toEqual({ visit: 0, list: 2 });
});

test('whoever works past midnight keeps the place until a pause', async () => {
  const { shell, away, pass, shown } = await openPage();
  const target = { closest: () => null, matches: () => false };
  const press = () => notePress({ type: 'keydown', key: 'a', timeStamp: performance.now(), target } as never);
  await away(Date.parse('2026-10-30T23:50:00+01:00') - friday);
  const { visit } = shown();
  // One press a minute from 23:50 to 00:10 crosses midnight without a pause of ten minutes.
  for (let turn = 0; turn < 20; turn++) {
    await shell.step(press);
    await pass(minute);
  }
  expect(shown().visit).toBe(visit);
  await pass(10 * minute);
  expect(shown().visit).toBe(visit + 1);
});

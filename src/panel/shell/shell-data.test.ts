import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { offlineError } from '../../core/api';
import { saveAttendance } from '../../core/device/save-attendance';
import { raise } from '../../core/events';
import type { SessionUser } from '../../core/session';
import { playPage } from '../../core/testing';
import { useShellData } from './shell-data';

const request = vi.hoisted(() => vi.fn());
vi.mock('../../core/api/request', async (original) => ({
  ...(await original<object>()),
  apiQuestion: request,
  apiRequest: request,
}));
const live = vi.hoisted(() => ({ refresh: () => {} }));
vi.mock('../../core/live', () => ({
  useLiveRefresh(_user: unknown, _events: unknown, refresh: () => void) {
    live.refresh = refresh;
  },
  useUnreadMessageCount() {},
}));

beforeEach(() => {
  playPage();
  request.mockReset();
});

/** A shell whose loads of the shared data end when the test says so. */
async function openShell({ role = 'owner', preferences = {} } = {}) {
  const loads: ((answer: object) => void)[] = [];
  request.mockImplementation(async (path: string) => {
    if (path !== '/bootstrap') return path === '/notifications/preferences' ? preferences : {};
    const answer = await new Promise((resolve) => loads.push(resolve));
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const shell = await runHook(useShellData, { id: 'u1', tenant_id: 't1', role } as SessionUser);
  onTestFinished(shell.close);
  const end = (load: number, answer: object) =>
    shell.step(() => {
      loads[load]?.(answer);
      return new Promise((resolve) => setTimeout(resolve));
    });
  return { shell, end };
}

const newer = { rooms: [{ id: 'new' }] };

test.each([
  ['answer', { rooms: [] }],
  ['failure', offlineError()],
])("an older load's %s changes nothing after a newer answer", async (_, older) => {
  const { shell, end } = await openShell();
  void shell.current.reload();
  await end(1, newer);
  await end(0, older);
  expect(shell.current).toMatchObject({ data: newer, error: undefined });
});

test('the data are behind until the newest load has brought them, and say so when it does not', async () => {
  const { shell, end } = await openShell();
  await end(0, newer);
  expect(shell.current.behind).toBe('');
  await shell.step(() => void shell.current.reload());
  await shell.step(() => raise('orva-outdated'));
  await end(1, newer);
  expect(shell.current.behind).toBe('loading');
  await end(2, newer);
  expect(shell.current.behind).toBe('');
  await shell.step(() => void shell.current.reload());
  await end(3, offlineError());
  expect(shell.current.behind).toBe('missing');
  // A write that succeeds does not make them newer.
  await shell.step(() => void shell.current.reload());
  expect(shell.current.behind).toBe('missing');
  await end(4, newer);
  expect(shell.current.behind).toBe('');
});

test('a load that never ends is asked for again', async () => {
  const { shell, end } = await openShell();
  await end(0, { rooms: [] });
  vi.useFakeTimers();
  await shell.step(() => void shell.current.reload());
  await shell.step(() => vi.advanceTimersByTimeAsync(20_000));
  await shell.step(() => vi.advanceTimersByTimeAsync(5000));
  vi.useRealTimers();
  await end(2, newer);
  expect(shell.current).toMatchObject({ data: newer, behind: '' });
});

test('a dashboard that is broken for good keeps no newer data away', async () => {
  const { shell, end } = await openShell();
  await end(0, { rooms: [] });
  const answer = request.getMockImplementation();
  request.mockImplementation(async (path: string) => {
    if (path === '/dashboard') throw offlineError();
    return answer?.(path);
  });
  await shell.step(() => void shell.current.reload());
  await end(1, newer);
  expect(shell.current).toMatchObject({ data: newer, behind: '', error: { code: 'OFFLINE' } });
});

test('a quiet load that fails does not keep the failure of the visible one from the person', async () => {
  const { shell, end } = await openShell();
  await shell.step(() => raise('orva-outdated'));
  await end(1, offlineError());
  expect(shell.current.error).toBe(undefined);
  await end(0, offlineError());
  expect(shell.current.error).toMatchObject({ code: 'OFFLINE' });
});

test('failures that come together are all told, but not under an older success', async () => {
  const { shell } = await openShell();
  await shell.step(() => shell.current.setToast('Zapisano'));
  await shell.step(() => {
    for (const text of ['Karnet: Awaria', 'Zgoda: Awaria', 'Zgoda: Awaria']) raise('orva-toast', { text });
  });
  expect(shell.current.toast.text).toBe('Karnet: Awaria\nZgoda: Awaria');
});

test('the same words stay their whole time when they are said again', async () => {
  const { shell } = await openShell();
  vi.useFakeTimers();
  const say = () => shell.step(() => shell.current.setToast('Zapisano'));
  const wait = (time: number) => shell.step(() => vi.advanceTimersByTime(time));
  await say();
  await wait(4900);
  await say();
  await wait(4900);
  expect(shell.current.toast.text).toBe('Zapisano');
  await wait(100);
  expect(shell.current.toast.text).toBe('');
  vi.useRealTimers();
});

test('saved attendance stays over an older answer, until somebody has changed it', async () => {
  const { shell, end } = await openShell();
  const marks = (...versions: [string, number][]) => ({
    attendance: versions.map(([participant_id, version]) => ({ occurrence_id: 'class', participant_id, version })),
  });
  const shown = () => shell.current.data.attendance?.map(({ participant_id, status }) => [participant_id, status]);
  await end(0, marks(['jan', 1], ['ola', 1]));
  void shell.current.reload();
  const items = [{ participant_id: 'jan', status: 'present' as const, version: 1, note: '' }];
  await shell.step(() =>
    shell.current.writeAttendance(saveAttendance({ occurrence_id: 'class', items }, {} as SessionUser)),
  );
  const saved = [
    ['jan', 'present'],
    ['ola', undefined],
  ];
  expect(shown()).toEqual(saved);
  await end(1, marks(['jan', 1], ['ola', 1]));
  expect(shown()).toEqual(saved);
  await end(2, marks(['jan', 3], ['ola', 1]));
  expect(shown()).toEqual([
    ['jan', undefined],
    ['ola', undefined],
  ]);
});

test('lists that come as null are empty, and a class without a status is planned', async () => {
  const { shell, end } = await openShell();
  const occurrences = [
    { id: 'a', status: '' },
    { id: 'b', status: 'cancelled' },
  ];
  await end(0, { occurrences, groups: null, appointments: { slots: null } });
  expect(shell.current.data).toEqual({
    occurrences: [{ id: 'a', status: 'scheduled' }, occurrences[1]],
    groups: [],
    appointments: { slots: [], bookings: [] },
  });
});

test.each([
  ['owner', { language_set: false, language: 'en' }, [{ language: 'pl' }]],
  ['owner', { language_set: false, language: 'pl' }, []],
  ['owner', { language_set: true, language: 'en' }, []],
  ['platform', { language_set: false, language: 'en' }, []],
])('the language of notifications: %s with %j reports %j', async (role, preferences, reported) => {
  const { end } = await openShell({ role, preferences });
  await end(0, {});
  const told = request.mock.calls.filter(([path]) => path === '/notifications/language');
  expect(told.map(([, body]) => body)).toEqual(reported);
});

test('news has everything loaded once a minute at most, and a message nothing', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const items: { category: string; created_at: string }[] = [];
  request.mockImplementation(async (path: string) => (path === '/notifications' ? { unread: 1, items } : {}));
  const shell = await runHook(useShellData, { id: 'u1', tenant_id: 't1', role: 'owner' } as SessionUser);
  onTestFinished(shell.close);
  const loads = () => request.mock.calls.filter(([path]) => path === '/bootstrap').length;
  const tell = (category: string) =>
    shell.step(() => {
      items.unshift({ category, created_at: new Date().toISOString() });
      live.refresh();
      return vi.advanceTimersByTimeAsync(1000);
    });
  const pass = (time: number) => shell.step(() => vi.advanceTimersByTimeAsync(time));

  for (let message = 0; message < 10; message++) await tell('message');
  await pass(60_000);
  expect(loads()).toBe(1);
  // The first one that this person has ever got counts, too.
  for (let change = 0; change < 10; change++) await tell('schedule');
  await pass(20_000);
  expect(loads()).toBe(2);
  await tell('payment');
  await pass(20_000);
  expect(loads()).toBe(2);
  await pass(60_000);
  expect(loads()).toBe(3);
});

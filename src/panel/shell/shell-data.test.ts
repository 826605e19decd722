/*
 * Tests the state that the whole shell shares: the loaded data and how far they are behind,
 * errors, toasts, writes, saved attendance and reminders. The requests are mocked, and each
 * question for the shared data stays open until the test answers it, so that writes, news and a
 * closing shell can be placed between a question and its answer. Tests about waiting run on a fake
 * clock and let time pass step by step. The set of awaited questions belongs to a module, so
 * whoever fills it has to empty it again.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { offlineError } from '../../core/api';
import { awaited } from '../../core/api/server';
import { saveAttendance } from '../../core/device/save-attendance';
import { raise } from '../../core/events';
import { distinctName } from '../../core/namesakes';
import { bumpSessionGeneration, type SessionUser } from '../../core/session';
import { playPage } from '../../core/testing';
import { useShellData } from './shell-data';

/**
 * The mock factories are lifted above the imports, so what they use has to be hoisted with them.
 */
const request = vi.hoisted(() => vi.fn());
// Both ways of asking share one mock, so its calls show everything that was asked through either.
// The rest of the module stays real.
vi.mock('../../core/api/request', async (original) => ({
  ...(await original<object>()),
  apiQuestion: request,
  apiRequest: request,
}));
/**
 * Async, because the shared data hang a catch on the promise that planning returns.
 */
const planReminders = vi.hoisted(() => vi.fn(async () => {}));
vi.mock('../../core/device', async (original) => ({
  ...(await original<object>()),
  scheduleClassReminders: planReminders,
}));
const live = vi.hoisted(() => ({ refresh: () => {} }));
vi.mock('../../core/live', () => ({
  useLiveRefresh(_user: unknown, _events: unknown, refresh: () => void) {
    // Taken anew with each drawing, so a test that calls it reaches the latest callback, as live
    // news would.
    live.refresh = refresh;
  },
  useUnreadMessageCount() {},
}));

beforeEach(() => {
  playPage();
  // Drops the calls and the implementation of the test before, so counts start at zero. The mock
  // for reminders is not reset here.
  request.mockReset();
});

/** A shell whose loads of the shared data end when the test says so. */
async function openShell({ role = 'owner', preferences = {} } = {}) {
  // One entry for each question for the shared data, in the order of asking: loads[1] answers the
  // second.
  const loads: ((answer: object) => void)[] = [];
  request.mockImplementation(async (path: string) => {
    // All other paths are answered at once, so a test waits for the shared data alone.
    if (path !== '/bootstrap') return path === '/notifications/preferences' ? preferences : {};
    const answer = await new Promise((resolve) => loads.push(resolve));
    // An Error given as the answer makes the request fail, so one function can end a load either
    // way.
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const shell = await runHook(useShellData, { id: 'u1', tenant_id: 't1', role } as SessionUser);
  onTestFinished(shell.close);
  const end = (load: number, answer: object) =>
    shell.step(() => {
      loads[load]?.(answer);
      // A timer fires after all promise steps that are ready, so the answer has been drawn when
      // this ends. On a fake clock it would wait for ever unless time is advanced; the tests there
      // answer through loads and pass time themselves.
      return new Promise((resolve) => setTimeout(resolve));
    });
  return { shell, loads, end };
}

const newer = { rooms: [{ id: 'new' }] };

test.each([
  ['answer', { rooms: [] }],
  ['failure', offlineError()],
])("after an older question's %s the one that knows of the write follows at once", async (_, older) => {
  const { shell, loads, end } = await openShell();
  void shell.current.reload();
  // The reload waits behind the question under way instead of asking beside it, and its own
  // follows however the older one ends.
  expect(loads.length).toBe(1);
  await end(0, older);
  await end(1, newer);
  expect(shell.current).toMatchObject({ data: newer, error: undefined });
});

test('the data are behind until the newest load has brought them, and say so when it does not', async () => {
  const { shell, end } = await openShell();
  await end(0, newer);
  expect(shell.current.behind).toBe('');
  await shell.step(() => void shell.current.reload());
  // News that comes after question 1 was sent. Its answer may lack the change, so the data stay
  // behind until question 2 is answered.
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
  // The earlier failure counts until a load succeeds; a new question on its way does not lift it.
  expect(shell.current.behind).toBe('missing');
  await end(4, newer);
  expect(shell.current.behind).toBe('');
});

test('data that are long in coming are called old, and keep nobody waiting', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { shell, loads } = await openShell();
  const pass = (time: number) => shell.step(() => vi.advanceTimersByTimeAsync(time));
  onTestFinished(() => awaited.clear());
  // The requests are mocked, so the test itself enters what the real ones would note: since when
  // something is awaited, and whether an answer has begun.
  const question = { path: '/bootstrap', since: performance.now(), isAnswered: false };
  awaited.add(question);
  // Before the first data, ten seconds without a sign count as a lost connection.
  await pass(10_000);
  expect(shell.current).toMatchObject({ loaded: false, error: { code: 'OFFLINE' } });
  // However long it takes, an answer that is coming in is no lost connection.
  for (let part = 0; part < 4; part++) {
    // Another part has come in, so the ten seconds start over. Four parts of nine seconds make 36
    // in all, and no error shows.
    Object.assign(question, { since: performance.now(), isAnswered: true });
    await pass(9_000);
    expect(shell.current).toMatchObject({ loaded: false, error: undefined, behind: 'loading' });
  }
  // With the nine seconds before it, this makes ten since the last part.
  await pass(1_000);
  expect(shell.current).toMatchObject({ loaded: false, error: { code: 'OFFLINE' } });
  loads[0]?.({ rooms: [] });
  question.since = performance.now();
  await pass(0);
  expect(shell.current).toMatchObject({ loaded: true, error: undefined, behind: '' });
  const waited = vi.fn();
  await shell.step(() => void shell.current.reload().then(waited));
  // The load is still open, but whoever waits for the reload is released by now.
  await pass(10_000);
  expect([waited.mock.calls.length, shell.current.behind]).toEqual([1, 'loading']);
  // Once there are data the limit is twenty seconds instead of ten. The old data stay without an
  // error and are merely called missing.
  await pass(10_000);
  expect([shell.current.error, shell.current.behind, loads.length]).toEqual([undefined, 'missing', 2]);
});

test('whoever cannot get in asks beside a question that hangs, and not beside one whose answer is coming', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { shell, loads } = await openShell();
  const pass = (time: number) => shell.step(() => vi.advanceTimersByTimeAsync(time));
  onTestFinished(() => awaited.clear());
  const question = { path: '/bootstrap', since: performance.now(), isAnswered: false };
  awaited.add(question);
  await pass(10_000);
  Object.assign(question, { since: performance.now(), isAnswered: true });
  await shell.step(() => void shell.current.reload());
  // The last tick still saw a silent line, but the reload looks at it afresh and finds an answer
  // coming in, so it asks nothing more.
  expect(loads.length).toBe(1);
  // The last sign of life now lies far back, so the line counts as silent and the reload asks at
  // once, beside the question that hangs.
  question.since = 0;
  await shell.step(() => void shell.current.reload());
  awaited.clear();
  // The first question is still unanswered, and the second alone lets the person in.
  loads[1]?.(newer);
  await pass(0);
  expect(shell.current).toMatchObject({ loaded: true, data: newer, error: undefined });
});

test('after a write that has made something a dialog waits two seconds for the data, after a change ten', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { shell, loads } = await openShell();
  const pass = (time: number) => shell.step(() => vi.advanceTimersByTimeAsync(time));
  loads[0]?.({ rooms: [] });
  await pass(0);
  const [made, changed] = [vi.fn(), vi.fn()];
  await shell.step(() => {
    // The reload after these writes gets no answer, so both dialogs are released by their time
    // limits: the one that made an invoice after two seconds, the one that changed an invoice
    // after ten.
    void shell.current.act('/invoices', { amount: 1 }).then(made);
    void shell.current.act('/invoices/1', { amount: 2, version: 1 }).then(changed);
  });
  await pass(2000);
  expect([made.mock.calls.length, changed.mock.calls.length]).toEqual([1, 0]);
  await pass(8000);
  // The dialog has only just closed.
  expect([changed.mock.calls.length, shell.current.toast.text]).toEqual([1, 'Zmiany zostały zapisane']);
  await pass(5000);
  expect(shell.current.toast.text).toBe('');
});

test('while a write is under way, what it may have made is not called missing', async () => {
  const { shell, end } = await openShell();
  await end(0, newer);
  // The executor of a promise runs at once, so the real refusal has taken this place before the
  // write begins.
  let refuse = () => {};
  const write = new Promise<object>((_, reject) => (refuse = () => reject(new Error('Zajęte'))));
  await shell.step(() => void shell.current.act('/invoices', {}, 'POST', () => write).catch(() => {}));
  // The data are as new as can be, yet the open write may already have changed something. Once it
  // is refused they count as up to date again, without a load.
  expect(shell.current.behind).toBe('loading');
  await shell.step(refuse);
  expect(shell.current.behind).toBe('');
});

test('the first data come without their figures', async () => {
  const { shell, end } = await openShell();
  // Wraps the answers set up by openShell, so that the shared data still end through loads while
  // the dashboard hangs.
  const answer = request.getMockImplementation();
  request.mockImplementation((path) => (path === '/dashboard' ? new Promise(() => {}) : answer?.(path)));
  await shell.step(() => void shell.current.reload());
  await end(0, newer);
  expect(shell.current).toMatchObject({ loaded: true, data: newer, stats: {} });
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
  // The failure is told, but the data that came beside it are shown and count as new.
  expect(shell.current).toMatchObject({ data: newer, behind: '', error: { code: 'OFFLINE' } });
});

test('a failure is told to whoever has asked, and to nobody else', async () => {
  const { shell, end } = await openShell();
  await end(0, newer);
  await shell.step(() => raise('orva-outdated'));
  await end(1, offlineError());
  // Nobody asked for this load, so its failure shows in the state of the data and not as an error.
  expect(shell.current).toMatchObject({ error: undefined, behind: 'missing' });
  await shell.step(() => void shell.current.reload());
  await end(2, offlineError());
  expect(shell.current.error).toMatchObject({ code: 'OFFLINE' });
});

test('failures that come together are all told, but not under an older success', async () => {
  const { shell } = await openShell();
  await shell.step(() => shell.current.setToast('Zapisano'));
  await shell.step(() => {
    for (const text of ['Karnet: Awaria', 'Zgoda: Awaria', 'Zgoda: Awaria']) raise('orva-toast', { text });
  });
  // The same words are told once, each failure has its own line, and the success from before has
  // gone.
  expect(shell.current.toast.text).toBe('Karnet: Awaria\nZgoda: Awaria');
});

test('the same words stay their whole time when they are said again', async () => {
  const { shell } = await openShell();
  vi.useFakeTimers();
  const say = () => shell.step(() => shell.current.setToast('Zapisano'));
  const wait = (time: number) => shell.step(() => vi.advanceTimersByTime(time));
  await say();
  await wait(4900);
  // Starts the five seconds again. If the first timer went on, the toast would vanish 100
  // milliseconds from here.
  await say();
  await wait(4900);
  expect(shell.current.toast.text).toBe('Zapisano');
  await wait(100);
  expect(shell.current.toast.text).toBe('');
  vi.useRealTimers();
});

test('saved attendance stays over an older answer, until somebody has changed it', async () => {
  const { shell, end } = await openShell();
  // The records carry no status, so any status shown can come only from what was saved on this
  // device.
  const marks = (...versions: [string, number][]) => ({
    attendance: versions.map(([participant_id, version]) => ({ occurrence_id: 'class', participant_id, version })),
  });
  const shown = () => shell.current.data.attendance?.map(({ participant_id, status }) => [participant_id, status]);
  await end(0, marks(['jan', 1], ['ola', 1]));
  // Asked before the save, so answer 1 cannot know of it and still brings version 1.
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
  // Version 3 is higher than the one the mark was saved on, so the server's record counts again
  // and the mark disappears.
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
  // An empty status becomes "scheduled" while "cancelled" stays, and bookings that are absent
  // altogether become an empty list like the slots that came as null.
  expect(shell.current.data).toEqual({
    occurrences: [{ id: 'a', status: 'scheduled' }, occurrences[1]],
    groups: [],
    appointments: { slots: [], bookings: [] },
  });
});

// Polish is reported only where nobody has set a language, the server holds another one, and the
// role is not "platform".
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

test('rooms of one name are still told apart once the session has been renewed', async () => {
  const { shell, end } = await openShell();
  const rooms = ['north', 'south'].map((id) => ({ id, branch_id: id, name: 'Hala' }));
  await end(0, { rooms, branches: rooms.map(({ id }) => ({ id, name: id })) });
  expect(rooms.map(distinctName)).toEqual(['Hala · north', 'Hala · south']);
  await shell.step(bumpSessionGeneration);
  // The renewed session has forgotten the names. A toast is enough to draw the shell again, which
  // tells the rooms apart anew without a load.
  await shell.step(() => shell.current.setToast('Zapisano'));
  expect(rooms.map(distinctName)).toEqual(['Hala · north', 'Hala · south']);
});

test('whoever signs in next on this phone is not reminded of the classes that a late answer brings', async () => {
  const { shell, loads, end } = await openShell();
  await end(0, {});
  void shell.current.reload();
  await shell.close();
  // The first answer has planned reminders already; from here on only the late one could.
  planReminders.mockClear();
  loads[1]?.(newer);
  await new Promise((resolve) => setTimeout(resolve));
  expect([loads.length, planReminders.mock.calls.length]).toEqual([2, 0]);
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
      // The newest comes first, with the time of the fake clock.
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
  // At most 51 seconds have passed since the first change, so the load it caused is less than a
  // minute old and the payment has to wait.
  await pass(20_000);
  expect(loads()).toBe(2);
  await pass(60_000);
  expect(loads()).toBe(3);
});

test('whoever goes on to another section has no data of the morning there, and a slow line brings them once', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  let wait = 0;
  // The wait is read at each question, so a test can slow the line down between two loads.
  request.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, wait, {})));
  const user = { id: 'u1', tenant_id: 't1', role: 'reception' } as SessionUser;
  const shell = await runHook((section: string) => useShellData(user, section), 'zadania');
  onTestFinished(shell.close);
  const pass = (time: number) => shell.step(() => vi.advanceTimersByTimeAsync(time));
  const loads = () => request.mock.calls.filter(([path]) => path === '/bootstrap').length;
  await shell.draw('kalendarz');
  expect(loads()).toBe(1);
  await pass(61_000);
  // Time alone asks for nothing; it takes another section to do so.
  expect(loads()).toBe(1);
  wait = 20_000;
  await shell.draw('zadania');
  // While an answer is on its way the data have no age, so this second change of section asks for
  // nothing more.
  await shell.draw('kalendarz');
  expect(shell.current.behind).toBe('loading');
  await pass(30_000);
  expect([loads(), shell.current.behind]).toEqual([2, '']);
  // Nor does what a save has asked for come in twice.
  await pass(61_000);
  await shell.step(() => void shell.current.reload());
  await shell.draw('zadania');
  await pass(50_000);
  // The reload asked for the third load, and the section opened after it found that one under way.
  expect([loads(), shell.current.behind]).toEqual([3, '']);
});

/*
 * Runs `useSession` in a played browser page and checks what a person sees when the session is
 * confirmed, ended or changed, here or in another tab. `openPage` signs Anna in and hands back the
 * controls: `answers` decides what the server says, `held` delays it, and `lead` and `reload`
 * record where the person would be sent. It also resets the modules, so a test imports `api` or
 * `modules` after it, to share the copies that the hook uses. Another tab is played by changing
 * `localStorage` first and dispatching `storage` afterwards.
 */
import { expect, test, vi } from 'vitest';
import { runHook } from '../../tests/support/hook';
import { playPage } from '../core/testing';

/**
 * The tests below change `id` to get another person, and `tenant_id` to get the same person in
 * another organization.
 */
const anna = { id: 'anna', tenant_id: 'klub' };

/** A browser in which Anna is signed in and has a page open; the test changes what the server answers. */
async function openPage(pathname = '/panel') {
  playPage();
  localStorage.setItem('orva_signed_in', '1');
  // The state is kept on the same object, so what is written here before a reload can be read by
  // the page that `open` starts next.
  const history = { state: null, replaceState: (state: null) => Object.assign(history, { state }) };
  const reload = vi.fn();
  Object.assign(window, { location: { pathname, reload }, history });
  const answers: Record<string, [body: object, status?: number]> = { '/me': [anna] };
  const held: Promise<void>[] = [];
  vi.stubGlobal('fetch', async (url: string) => {
    // With `held` empty this waits for nothing. A request that already waits for a promise goes on
    // waiting for it after the list is emptied.
    await held[0];
    // A path without an entry answers `{}` with 200. The entry is read after the wait, so a held
    // request gets what `answers` says at its release.
    const [body, status] = answers[url.replace('/api/v1', '')] ?? [{}];
    return Response.json(body, { status });
  });
  const lead = vi.fn();
  const open = async () => {
    // Fresh modules remember nothing of the earlier page, while `localStorage`, `window` and
    // `lead` stay. A second call of `open` therefore plays a reload.
    vi.resetModules();
    const { useSession } = await import('./session');
    return runHook(() => useSession(lead), undefined);
  };
  const session = await open();
  await vi.waitUntil(() => session.current.user);
  return { session, answers, held, reload, lead, open };
}

// A 401 means that there was no session left to end, so it counts as a sign-out. A 500 leaves Anna
// signed in, with the server's words as the notice.
test.each([
  [401, { user: null, notice: '' }, false],
  [500, { user: anna, notice: 'Odmowa' }, true],
])('a sign-out answered with %i', async (status, after, signedIn) => {
  const { session, answers, lead } = await openPage();
  answers['/auth/logout'] = [{ message: 'Odmowa' }, status];
  await session.step(session.current.signOut);
  expect(lead.mock.calls).toEqual(signedIn ? [] : [['/logowanie']]);
  expect(session.current).toMatchObject(after);
  expect(localStorage.getItem('orva_signed_in')).toBe(signedIn ? '1' : null);
  await session.step(session.current.checkSession);
  expect(session.current.notice).toBe('');
});

test.each([
  ['the same person', anna, 'store'],
  ['another person', { ...anna, id: 'piotr' }, 'camps'],
  ['another organization', { ...anna, tenant_id: 'szkola' }, 'camps'],
])('whose modules gate %s who signs in without a sign-out', async (_, user, expected) => {
  const { session, answers } = await openPage();
  const { useEnabledModules, useModulesRead } = await import('../core/modules');
  const openPanel = () =>
    runHook(() => {
      useModulesRead();
      return [...(useEnabledModules().enabled ?? [])].join();
    }, undefined);
  answers['/org-modules'] = [{ enabled: ['store'] }];
  const before = await openPanel();
  await vi.waitUntil(() => before.current);
  await before.close();

  Object.assign(answers, { '/me': [user], '/org-modules': [{ enabled: ['camps'] }] });
  const { apiRequest } = await import('../core/api');
  await apiRequest('/auth/login', {});
  await session.step(session.current.checkSession);
  const shown = await openPanel();
  await vi.waitUntil(() => shown.current);
  // Drawings from before the modules are known give an empty string and are passed over. The same
  // person may first see the `store` read earlier; for anybody else the first real drawing has to
  // be `camps`.
  expect(shown.drawn.filter(Boolean)[0]).toBe(expected);
});

test.each([
  ['/panel/uczestnicy', 'another organization', { tenant_id: 'szkola', tenant_name: 'Szkoła' }, 'organizację Szkoła.'],
  ['/panel/uczestnicy', 'another person', { id: 'piotr', name: 'Piotr' }, 'zalogowano się jako Piotr.'],
  ['/zajecia', 'another person', { id: 'piotr', name: 'Piotr' }, ''],
])('%s after another tab has brought %s', async (path, _, change, reason) => {
  const { session, answers, reload, lead, open } = await openPage(path);
  answers['/me'] = [{ ...anna, ...change }];
  localStorage.removeItem('orva_signed_in_mark');
  await session.step(() => window.dispatchEvent(new Event('storage')));
  // Outside the panel the hook puts the new user in place, and the page is not reloaded.
  if (!reason) {
    await vi.waitUntil(() => session.current.user?.id === 'piotr');
    expect(reload).not.toHaveBeenCalled();
    return;
  }
  await vi.waitUntil(() => reload.mock.calls.length);
  expect(session.current).toMatchObject({ user: null, done: false });

  // `reload` is a mock, so the page is started again by hand. The reason has to survive that
  // start.
  const restarted = await open();
  await vi.waitUntil(() => restarted.current.user);
  expect(restarted.current.notice).toContain(reason);
  expect(lead).toHaveBeenLastCalledWith('/panel');
});

test('another tab that signs the same person in anew takes nothing away here', async () => {
  const { session, answers, lead } = await openPage('/panel/uczestnicy');
  const tell = (key: string, newValue: string | null) =>
    session.step(() => window.dispatchEvent(Object.assign(new Event('storage'), { key, newValue })));
  // The session has expired, which only the other tab has noticed. Its sign-in is on its way.
  answers['/me'] = [{ code: 'SESSION_EXPIRED' }, 401];
  localStorage.removeItem('orva_signed_in_mark');
  await tell('orva_signed_in_mark', null);
  expect(session.current.user).toEqual(anna);
  answers['/me'] = [{ ...anna, csrf: 'new' }];
  await tell('orva_signed_in', '1');
  await vi.waitUntil(() => localStorage.getItem('orva_signed_in_mark'));
  // `anna` has no `csrf`, so this also shows that the user was not replaced by the new answer of
  // `/me`.
  expect(session.current.user).toEqual(anna);
  expect(lead).not.toHaveBeenCalled();
});

test('whoever is still signed in stays when the storage is cleared', async () => {
  const { session, lead } = await openPage();
  for (const key of ['orva_signed_in_mark', 'orva_signed_in']) localStorage.removeItem(key);
  await session.step(() => window.dispatchEvent(new Event('storage')));
  // The flag was removed above. Its return shows that the page has asked the server and noted the
  // sign-in again.
  await vi.waitUntil(() => localStorage.getItem('orva_signed_in'));
  expect(session.current.user).toEqual(anna);
  expect(lead).not.toHaveBeenCalled();
});

test('whoever signs out and in again in one tab is signed in to the others', async () => {
  const { session, answers, held, lead } = await openPage();
  const tell = (key: string, newValue: string | null) =>
    session.step(() => window.dispatchEvent(Object.assign(new Event('storage'), { key, newValue })));
  // Nobody waits for the server to see the family's data go.
  held.push(new Promise(() => {}));
  localStorage.setItem('orva_signed_in_mark', '');
  await tell('orva_signed_in_mark', '');
  expect(session.current.user).toBeNull();
  expect(lead).toHaveBeenLastCalledWith('/logowanie');

  // New requests get through again; those already waiting for the promise above never finish.
  held.length = 0;
  answers['/me'] = [anna];
  localStorage.setItem('orva_signed_in', '1');
  await tell('orva_signed_in', '1');
  await vi.waitUntil(() => session.current.user);
  expect(lead).toHaveBeenLastCalledWith('/panel');
});

test('a sign-out that gets no answer for ten seconds says so, and is carried out when the answer comes', async () => {
  const { session, held, lead } = await openPage();
  let release = () => {};
  held.push(new Promise((done) => (release = done)));
  vi.useFakeTimers();
  // Not awaited yet: the step ends when the ten seconds have passed, and the clock is moved just
  // below.
  const left = session.step(session.current.signOut);
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  await left;
  expect(session.current).toMatchObject({ user: anna, notice: expect.stringContaining('Brak połączenia') });
  // Giving up ends the waiting, not the request. With the answer the rest of the sign-out runs,
  // and `lead` is called for the first time.
  release();
  await vi.waitUntil(() => !session.current.user);
  expect([session.current.notice, lead.mock.calls]).toEqual(['', [['/logowanie']]]);
});

test('whoever signs in and is not known yet does not come into the panel of the person before', async () => {
  const { session, answers } = await openPage();
  const { apiRequest } = await import('../core/api');
  await apiRequest('/auth/login', {});
  answers['/me'] = [{ message: 'Awaria' }, 500];
  // A 500 by itself would leave the user in the state. Anna goes because `checkSession` drops her
  // before it asks, as no session owner is known after the sign-in.
  await session.step(session.current.checkSession);
  expect(session.current).toMatchObject({ user: null, error: 'Awaria' });
});

test('a check that gets no answer for ten seconds counts as offline, until the answer comes', async () => {
  const { session, held } = await openPage();
  let release = () => {};
  held.push(new Promise((done) => (release = done)));
  vi.useFakeTimers();
  const checked = session.step(session.current.checkSession);
  await vi.advanceTimersByTimeAsync(10_000);
  vi.useRealTimers();
  await checked;
  expect(session.current.offline).toBe(true);
  // The same request is still listened to after its time ran out, so its answer clears `offline`
  // without a second check.
  release();
  await vi.waitUntil(() => !session.current.offline);
  expect(session.current.user).toEqual(anna);
});

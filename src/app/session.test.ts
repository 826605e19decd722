import { expect, test, vi } from 'vitest';
import { runHook } from '../../tests/support/hook';
import { playPage } from '../core/testing';

const anna = { id: 'anna', tenant_id: 'klub' };

/** A browser in which Anna is signed in; the test changes what the server answers. */
async function openPanel() {
  playPage();
  const stored = new Map([['orva_signed_in', '1']]);
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  });
  const answers: Record<string, [body: object, status?: number]> = { '/me': [anna] };
  vi.stubGlobal('fetch', async (url: string) => {
    const [body, status] = answers[url.replace('/api/v1', '')] ?? [{}];
    return Response.json(body, { status });
  });
  vi.resetModules();
  const { useSession } = await import('./session');
  const session = await runHook(() => useSession(() => {}), undefined);
  await vi.waitUntil(() => session.current.user);
  return { session, answers, stored };
}

test.each([
  [401, { user: null, signOutError: '' }, false],
  [500, { user: anna, signOutError: 'Odmowa' }, true],
])('a sign-out answered with %i', async (status, after, signedIn) => {
  const { session, answers, stored } = await openPanel();
  answers['/auth/logout'] = [{ message: 'Odmowa' }, status];
  await session.step(async () => expect(await session.current.signOut()).toBe(!signedIn));
  expect(session.current).toMatchObject(after);
  expect(stored.has('orva_signed_in')).toBe(signedIn);
  await session.step(session.current.checkSession);
  expect(session.current.signOutError).toBe('');
});

test.each([
  ['the same person', anna, 'store'],
  ['another person', { ...anna, id: 'piotr' }, 'camps'],
  ['another organization', { ...anna, tenant_id: 'szkola' }, 'camps'],
])('whose modules gate %s who signs in without a sign-out', async (_, user, expected) => {
  const { session, answers } = await openPanel();
  const { readEnabledModules, useEnabledModules } = await import('../core/modules');
  answers['/org-modules'] = [{ enabled: ['store'] }];
  await readEnabledModules();

  Object.assign(answers, { '/me': [user], '/org-modules': [{ enabled: ['camps'] }] });
  await session.step(session.current.checkSession);
  const shown = await runHook(() => [...(useEnabledModules().enabled ?? [])].join(), undefined);
  await vi.waitUntil(() => shown.current);
  expect(shown.drawn.filter(Boolean)[0]).toBe(expected);
});

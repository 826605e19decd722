/*
 * Follows the set of enabled modules through the hooks that read and show it, with only
 * `apiRequest` replaced. One small panel both starts the reading and shows the set as text, so a
 * test steers the server's answers and the page's events and then compares that text. The set is
 * kept in module memory, so every test imports the modules anew.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../tests/support/hook';
import { raise } from './events';
import { playPage } from './testing';

const { apiRequest } = vi.hoisted(() => ({ apiRequest: vi.fn() }));
// The rest of the module stays real, because the code under test tells a refusal from other
// failures by the error it gets.
vi.mock('./api', async (original) => ({ ...(await original<object>()), apiRequest }));

const settle = () => new Promise((resolve) => setTimeout(resolve));

let modules: typeof import('./modules');
let shown: Awaited<ReturnType<typeof openPanel>>;
/** The panel's frame, which reads the modules, with a screen that needs them. */
const openPanel = () =>
  runHook(() => {
    modules.useModulesRead();
    // `unknown` stands for a set not read yet, and an empty text for a set that is known to be
    // empty.
    return [...(modules.useEnabledModules().enabled ?? ['unknown'])].join();
  }, undefined);

beforeEach(async () => {
  playPage();
  apiRequest.mockReset();
  vi.resetModules();
  modules = await import('./modules');
});
afterEach(() => shown.close());

test('the modules are read again after a failure and after news, and stay when the server does not tell', async () => {
  const { catchUp, noticeAnswer, outdateEverything } = await import('./hooks');
  const { offlineError } = await import('./api');
  apiRequest.mockRejectedValueOnce(offlineError());
  shown = await openPanel();
  await shown.step(settle);
  expect(shown.current).toBe('unknown');
  // The second answer, a failure, is used up by the catch-up after `outdateEverything`, which must
  // leave `store` in place.
  apiRequest.mockResolvedValueOnce({ enabled: ['store'] }).mockRejectedValueOnce(offlineError());
  noticeAnswer();
  await shown.step(() => catchUp());
  expect(shown.current).toBe('store');
  outdateEverything();
  await shown.step(() => catchUp());
  expect(shown.current).toBe('store');
  apiRequest.mockResolvedValueOnce({ enabled: ['store', 'camps'] });
  outdateEverything();
  await shown.step(() => catchUp());
  expect(shown.current).toBe('store,camps');
  // One request at the start and one for each of the three catch-ups.
  expect(apiRequest).toHaveBeenCalledTimes(4);
});

test('whoever is refused them has none, and does not wait for their sections', async () => {
  const { ApiError } = await import('./api');
  apiRequest.mockRejectedValue(new ApiError('Brak uprawnień', { status: 403 }));
  shown = await openPanel();
  await shown.step(settle);
  // With no earlier set, a 403 counts as an empty list, so the text is empty and not `unknown`.
  expect(shown.current).toBe('');
});

test('reads them anew when the server renews the session under an open screen', async () => {
  vi.stubGlobal('localStorage', { getItem: () => '1' });
  apiRequest.mockResolvedValueOnce({ enabled: ['store'] }).mockResolvedValueOnce({ enabled: ['camps'] });
  shown = await openPanel();
  await shown.step(async () => (await import('./session/state')).bumpSessionGeneration());
  await shown.step(settle);
  expect(shown.current).toBe('camps');
});

test('a saved change wins over an answer under way', async () => {
  let answer!: (value: unknown) => void;
  apiRequest.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  shown = await openPanel();
  await shown.step(() => raise('orva-modules-changed', { enabled: ['camps'] }));
  // The set was undefined when this request began and is `camps` now; since the two differ, the
  // late answer is not kept.
  await shown.step(() => answer({ enabled: ['store'] }));
  expect(shown.current).toBe('camps');
});

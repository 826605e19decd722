import { beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../tests/support/hook';
import { raise } from './events';
import { playPage } from './testing';

const { apiRequest } = vi.hoisted(() => ({ apiRequest: vi.fn() }));
vi.mock('./api', () => ({ apiRequest }));

const settle = () => new Promise((resolve) => setTimeout(resolve));

let modules: typeof import('./modules');
const watch = () => runHook(() => [...(modules.useEnabledModules().enabled ?? ['unknown'])].join(), undefined);

beforeEach(async () => {
  playPage();
  apiRequest.mockReset();
  vi.resetModules();
  modules = await import('./modules');
});

test('reads the modules once for all, again after a failure, and forgets them with the session', async () => {
  apiRequest.mockRejectedValueOnce(new Error('offline'));
  const [first, second] = await Promise.all([watch(), watch()]);
  await settle();
  expect(apiRequest).toHaveBeenCalledTimes(1);
  expect(first.current).toBe('unknown');

  apiRequest.mockResolvedValue({ enabled: ['store', 'passes'] });
  await modules.readEnabledModules();
  await modules.readEnabledModules();
  await settle();
  expect([first.current, second.current]).toEqual(['store,passes', 'store,passes']);
  expect(apiRequest).toHaveBeenCalledTimes(2);

  // What is known may be outdated, as after a save without an answer; and stays when the server does not tell.
  apiRequest.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ enabled: ['store', 'camps'] });
  await modules.readEnabledModules(true);
  expect(first.current).toBe('store,passes');
  await modules.readEnabledModules(true);
  await settle();
  expect(first.current).toBe('store,camps');

  raise('orva-session-cleared');
  await settle();
  expect(first.current).toBe('unknown');
  expect(apiRequest).toHaveBeenCalledTimes(4);
});

test('reads them anew when the server renews the session under an open screen', async () => {
  vi.stubGlobal('localStorage', { getItem: () => '1' });
  apiRequest.mockResolvedValueOnce({ enabled: ['store'] }).mockResolvedValueOnce({ enabled: ['camps'] });
  const shown = await watch();
  await settle();
  raise('orva-session-cleared');
  await settle();
  expect(shown.current).toBe('camps');
});

test('a saved change wins over an answer under way', async () => {
  let answer!: (value: unknown) => void;
  apiRequest.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const shown = await watch();
  raise('orva-modules-changed', { enabled: ['camps'] });
  answer({ enabled: ['store'] });
  await settle();
  expect(shown.current).toBe('camps');
});

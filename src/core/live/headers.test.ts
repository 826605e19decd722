/*
 * Checks which headers identify a person in two settings: a browser, which gets a CSRF token at
 * most, and the phone, which gets a marker and its bearer token. Each test imports the module
 * itself, so the phone test can switch `isNative` first.
 */
import { beforeEach, expect, test, vi } from 'vitest';

const { apiRequest, platform, session } = vi.hoisted(() => ({
  apiRequest: vi.fn(),
  platform: { isNative: false },
  session: { restoreSessionToken: vi.fn(), getBearerToken: () => 'secret' },
}));
vi.mock('../api', () => ({ apiRequest }));
vi.mock('../platform', () => platform);
vi.mock('../session', () => session);

beforeEach(() => {
  vi.resetModules();
});

test('a browser sends its cookie alone, and the CSRF token where it writes', async () => {
  const { buildAuthHeaders } = await import('./headers');
  expect(await buildAuthHeaders()).toEqual({});
  expect(await buildAuthHeaders(true, { csrf: 'known' })).toEqual({ 'X-CSRF-Token': 'known' });
  // The first read of `/me` gives a token; the second fails, which leaves the header out instead
  // of throwing.
  apiRequest.mockResolvedValueOnce({ csrf: 'fresh' }).mockRejectedValueOnce(new Error('offline'));
  expect(await buildAuthHeaders(true)).toEqual({ 'X-CSRF-Token': 'fresh' });
  expect(await buildAuthHeaders(true)).toEqual({});
});

test('the phone sends the token that it keeps', async () => {
  platform.isNative = true;
  const { buildAuthHeaders } = await import('./headers');
  expect(await buildAuthHeaders()).toEqual({ 'X-Orva-Native': '1', Authorization: 'Bearer secret' });
});

/*
 * Checks what the session adds to a request. A browser relies on its cookie and adds a CSRF token
 * only for writes, while the phone sends its stored token as a bearer.
 */
import { expect, test, vi } from 'vitest';
import { startPhone } from '../device/testing';
import { playPage } from '../testing';
import { buildAuthHeaders } from './headers';

test('a browser sends its cookie alone, and the CSRF token where it writes', async () => {
  playPage();
  const fetch = vi.fn().mockRejectedValueOnce(new Error('offline'));
  vi.stubGlobal('fetch', fetch.mockResolvedValueOnce(Response.json({ csrf: 'fresh' })));
  expect(await buildAuthHeaders(true)).toEqual({});
  expect(await buildAuthHeaders(true)).toEqual({ 'X-CSRF-Token': 'fresh' });
  expect(await buildAuthHeaders(true)).toEqual({ 'X-CSRF-Token': 'fresh' });
  expect(await buildAuthHeaders()).toEqual({});
  // The failed first call is swallowed, the second brings the token, and the third build finds it
  // kept.
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('the phone sends the token that it keeps', async () => {
  const { phone } = await startPhone();
  phone.secure.set('orva_session', 'secret');
  const { buildAuthHeaders } = await import('./headers');
  expect(await buildAuthHeaders()).toEqual({ 'X-Orva-Native': '1', Authorization: 'Bearer secret' });
});

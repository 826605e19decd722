/*
 * Tests the picture cache against a stubbed fetch: which picture it lets go, when it drops them
 * all and which addresses it refuses. The cache is shared by the whole module, so a new random
 * owner before each test empties it and keeps the tests apart.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { raise } from '../../../../core/events';
import { downloadAttachment } from '../api';
import { attachmentImageCache, loadAttachmentImage } from './image-cache';

const address = (id: string | number) => `/api/v1/message-center/attachments/${id}`;
const answer = (type: string) => new Response('bytes', { headers: { 'Content-Type': type } });
const fetched = vi.fn(async () => answer('image/png'));

beforeEach(() => {
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('fetch', fetched);
  // Forgets the counted calls but keeps the picture as the standard answer.
  fetched.mockClear();
  attachmentImageCache.setOwner(crypto.randomUUID());
});

test('the 61st picture releases the one that was shown longest ago, which is then fetched again', async () => {
  const revoke = vi.spyOn(URL, 'revokeObjectURL');
  const shown = await Promise.all(Array.from({ length: 60 }, (_, id) => loadAttachmentImage(address(id))));
  // Asking for picture 0 again makes it the newest, so number 1 is now the longest unused and must
  // go when the 61st comes.
  expect(await loadAttachmentImage(address(0))).toBe(shown[0]);
  await loadAttachmentImage(address(60));
  expect(revoke.mock.calls).toEqual([[shown[1]]]);
  expect(await loadAttachmentImage(address(1))).not.toBe(shown[1]);
  // 60 at first, one for picture 60 and one more for the released picture 1; the second request
  // for picture 0 came from the cache.
  expect(fetched).toHaveBeenCalledTimes(62);
});

test.each([
  ['another person', () => attachmentImageCache.setOwner('other')],
  ['an expired session', () => raise('orva-session-expired')],
])('nothing is kept for %s', async (_, change) => {
  const first = await loadAttachmentImage(address(1));
  change();
  expect(await loadAttachmentImage(address(1))).not.toBe(first);
});

test('what is no picture fails and is asked for again; other addresses are never asked', async () => {
  for (const url of ['https://evil.example/a.png', '/api/v1/me', address('../../me')]) {
    await expect(loadAttachmentImage(url)).rejects.toThrow();
    await expect(downloadAttachment({ id: '1', url })).rejects.toThrow('Nie udało się pobrać pliku.');
  }
  expect(fetched).not.toHaveBeenCalled();
  // Holds for one fetch. The failed entry must leave the cache, or the next call would get the
  // same rejection again.
  fetched.mockResolvedValueOnce(answer('text/html'));
  await expect(loadAttachmentImage(address(1))).rejects.toThrow();
  await expect(loadAttachmentImage(address(1))).resolves.toMatch(/^blob:/);
});

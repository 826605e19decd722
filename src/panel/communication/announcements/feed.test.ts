/*
 * Runs useAnnouncementFeed on mocked api functions and checks its list, count and error after each
 * step. Most cases start from openFeed, whose first answer holds two unread items and a count of
 * 2, then change what the next request does: hang, fail or bring other items. This shows which
 * marks are kept locally and when the server's word replaces them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runHook } from '../../../../tests/support/hook';
import { raise } from '../../../core/events';
import { playPage } from '../../../core/testing';
import { useAnnouncementFeed } from './feed';

/**
 * vi.mock is moved above the imports, so the mocks it returns have to exist that early; vi.hoisted
 * sees to that.
 */
const api = vi.hoisted(() => ({ loadFeed: vi.fn(), markAnnouncementRead: vi.fn(), markAllAnnouncementsRead: vi.fn() }));
vi.mock('./api', () => api);

const answer = { items: [{ id: 'a', read: false }, { id: 'b', read: false }, { id: 'c' }], unread: 2 };
/**
 * A request that stays under way for the whole test, so that only local changes can show.
 */
const never = () => new Promise(() => {});

async function openFeed() {
  const feed = await runHook(useAnnouncementFeed, false);
  // The empty step gives the first load time to answer before a test goes on.
  await feed.step(() => {});
  return feed;
}

beforeEach(() => {
  // The reset also drops the mocks' answers, so loadFeed gets its own again afterwards.
  vi.resetAllMocks();
  playPage();
  api.loadFeed.mockResolvedValue(answer);
});

test('a mark shows at once, is sent once, and survives an answer that does not know of it yet', async () => {
  const feed = await openFeed();
  api.markAnnouncementRead.mockImplementation(never);
  await feed.step(() => {
    // The second 'a' is stopped by the set of marks. 'c' is sent although it has no read state,
    // but does not lower the count: 2 - 1 = 1.
    for (const id of ['a', 'a', 'c']) void feed.current.markRead(id);
  });
  expect(api.markAnnouncementRead.mock.calls).toEqual([['a'], ['c']]);
  expect(feed.current.unread).toBe(1);

  // This answer still says that 'a' is unread; the hook lays its own marks over it.
  await feed.step(feed.current.load);
  await feed.step(() => {});
  expect(feed.current.items.map(({ read }) => read)).toEqual([true, false, undefined]);
});

test("a failed mark is silent and may be repeated; the server's count then holds", async () => {
  const feed = await openFeed();
  api.markAnnouncementRead.mockRejectedValueOnce(new Error('Brak sieci')).mockResolvedValue({ unread: 7 });
  await feed.step(() => feed.current.markRead('a'));
  // The failure only makes the id free to be sent again. The local mark stays, hence 1 and not 2.
  expect(feed.current).toMatchObject({ unread: 1, error: '' });
  await feed.step(() => feed.current.markRead('a'));
  expect(feed.current.unread).toBe(7);
});

test('a failed marking of all changes nothing but the error, which the next load clears', async () => {
  const feed = await openFeed();
  api.markAllAnnouncementsRead.mockRejectedValue(new Error('Brak sieci'));
  await feed.step(feed.current.markAll);
  expect(feed.current).toMatchObject({ ...answer, error: 'Brak sieci' });
  await feed.step(feed.current.load);
  await feed.step(() => {});
  expect(feed.current).toMatchObject({ loading: false, error: '' });
});

test.each([
  ['came', { id: 'new', read: false }],
  ['was reworded', { id: 'b', read: false, content_version: 2 }],
])('marking all leaves unread what %s since the list was shown', async (_, news) => {
  const feed = await openFeed();
  // The fresh list holds two unread items, but only 'a' is the same as shown. An equal id is not
  // enough: 'b' with another content_version counts as unseen.
  api.loadFeed.mockResolvedValue({ items: [news, { id: 'a', read: false }], unread: 2 });
  api.markAnnouncementRead.mockResolvedValue({ unread: 1 });
  await feed.step(feed.current.markAll);
  expect(api.markAllAnnouncementsRead).not.toHaveBeenCalled();
  expect(api.markAnnouncementRead.mock.calls).toEqual([['a']]);
  expect(feed.current.items[0]).toEqual(news);
});

test('another view and a live change keep the list until their answer, so that nobody loses their place', async () => {
  const feed = await openFeed();
  api.loadFeed.mockImplementation(never);
  await feed.step(() => raise('orva-announcements-changed'));
  expect(feed.current).toMatchObject({ loading: false, items: answer.items });
  // The other view has another key, so it reports loading while the old items stay; the silent
  // reload before it did not.
  await feed.draw(true);
  expect(feed.current).toMatchObject({ loading: true, items: answer.items });
});

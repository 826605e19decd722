/*
 * Runs `usePaging` against a server that answers when a test says so. Each request waits in
 * `asked` with its cursor and its two endings, so a test can fail it, leave it open or settle it
 * out of turn. Drawing the list with another first page or choice plays the part of a reload or a
 * new search.
 */
import { expect, test } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { type CursorPage, usePaging } from './paging';

type Page = CursorPage<{ id: string; read?: boolean }>;

async function openList(first: Page, choice = '') {
  const asked: { cursor: string; resolve: (page: Page) => void; reject: (error: Error) => void }[] = [];
  const list = await runHook(
    ({ page, choice }: { page: Page; choice: string }) =>
      usePaging(
        page,
        (cursor) => new Promise<Page>((resolve, reject) => asked.push({ cursor, resolve, reject })),
        choice,
      ),
    { page: first, choice },
  );
  // `loadMore` ends with its page, which the test has yet to hand over, so its promise is not
  // waited for.
  return { list, asked, more: () => list.step(() => void list.current.loadMore()) };
}

test('asks for each page once, again after a failure, and merges what comes twice', async () => {
  const { list, asked, more } = await openList({ items: [{ id: 'a' }, { id: 'b' }], next: 'b' });
  await more();
  // The first request is still open for the same first page, so this one is dropped.
  await more();
  const error = new Error('Brak połączenia');
  await list.step(() => asked[0]?.reject(error));
  expect(list.current).toMatchObject({ error, hasMore: true, loadingMore: false });
  await more();
  await list.step(() => asked[1]?.resolve({ items: [{ id: 'c' }, { id: 'a', read: true }], next: '' }));
  // An empty `next` counts as the end of the list: no third cursor is asked for.
  await more();
  expect(asked.map(({ cursor }) => cursor)).toEqual(['b', 'b']);
  expect(list.current).toMatchObject({
    items: [{ id: 'a', read: true }, { id: 'b' }, { id: 'c' }],
    hasMore: false,
    error: undefined,
  });
});

test('a new first page starts afresh and outdates a page under way', async () => {
  const { list, asked, more } = await openList({ items: [{ id: 'a' }], next: 'a' });
  await more();
  await list.draw({ page: { items: null, next: 'x' }, choice: '' });
  expect(list.current).toMatchObject({ items: [], loadingMore: false });
  // The open request belongs to the old first page, so it does not block this one, which asks with
  // "x".
  await more();
  await list.step(() => asked[1]?.resolve({ items: [{ id: 'y' }] }));
  // Settled last on purpose: its first page is no longer the current one, so "b" must not join the
  // list.
  await list.step(() => asked[0]?.resolve({ items: [{ id: 'b' }], next: 'b' }));
  expect(list.current).toMatchObject({ items: [{ id: 'y' }], hasMore: false });
});

const page = (...ids: string[]): Page => ({ items: ids.map((id) => ({ id })), next: ids.at(-1) });
const idsOf = ({ items }: { items: { id: string }[] }) => items.map(({ id }) => id).join('');

test('a list that has loaded again keeps its further pages, until they have loaded again too', async () => {
  const { list, asked, more } = await openList(page('d', 'c'), 'all');
  await more();
  await list.step(() => asked[0]?.resolve(page('b', 'a')));
  await list.draw({ page: page('e', 'd'), choice: 'all' });
  expect(idsOf(list.current)).toBe('dcba');
  expect(asked[1]?.cursor).toBe('d');
  await list.step(() => asked[1]?.resolve(page('c', 'b')));
  // One further page was held, so one is loaded again: "a" has moved beyond it and is gone.
  expect(idsOf(list.current)).toBe('edcb');

  await list.draw({ page: page('x'), choice: 'some' });
  expect(idsOf(list.current)).toBe('x');
  // The visit to "some" has dropped the further pages, so "all" begins with its first page alone.
  await list.draw({ page: page('e', 'd'), choice: 'all' });
  expect(idsOf(list.current)).toBe('ed');
});

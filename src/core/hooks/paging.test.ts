import { expect, test } from 'vitest';
import { runHook } from '../../../tests/support/hook';
import { type CursorPage, usePaging } from './paging';

type Page = CursorPage<{ id: string; read?: boolean }>;

async function openList(first: Page) {
  const asked: { cursor: string; resolve: (page: Page) => void; reject: (error: Error) => void }[] = [];
  const list = await runHook(
    (page: Page) =>
      usePaging(page, (cursor) => new Promise<Page>((resolve, reject) => asked.push({ cursor, resolve, reject }))),
    first,
  );
  return { list, asked, more: () => list.step(() => void list.current.loadMore()) };
}

test('asks for each page once, again after a failure, and merges what comes twice', async () => {
  const { list, asked, more } = await openList({ items: [{ id: 'a' }, { id: 'b' }], next: 'b' });
  await more();
  await more();
  const error = new Error('Brak połączenia');
  await list.step(() => asked[0]?.reject(error));
  expect(list.current).toMatchObject({ error, hasMore: true, loadingMore: false });
  await more();
  await list.step(() => asked[1]?.resolve({ items: [{ id: 'c' }, { id: 'a', read: true }], next: '' }));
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
  await list.draw({ items: null, next: 'x' });
  expect(list.current).toMatchObject({ items: [], loadingMore: false });
  await more();
  await list.step(() => asked[1]?.resolve({ items: [{ id: 'y' }] }));
  await list.step(() => asked[0]?.resolve({ items: [{ id: 'b' }], next: 'b' }));
  expect(list.current).toMatchObject({ items: [{ id: 'y' }], hasMore: false });
});

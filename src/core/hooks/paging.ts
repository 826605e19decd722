import { useMemo, useRef, useState } from 'preact/hooks';
import { useLatest } from './latest';

/** One answer of a list that the server gives in pages. `next` is the cursor of the following page, if there is one. */
export interface CursorPage<Item> {
  items?: Item[] | null;
  next?: string | null;
}

interface Paging<Item, Page = CursorPage<Item>> {
  /** Of all pages so far. One that came twice keeps its first place and takes its newer record. */
  items: Item[];
  /** The answer that came last, for what it tells beside its items. */
  lastPage: Page | undefined;
  hasMore: boolean;
  loadingMore: boolean;
  /** Why the last further page did not come; `loadMore` asks for it again. */
  error: unknown;
  loadMore(): Promise<void>;
}

interface Further<Page> {
  /** The first page that these continue. */
  after: Page | undefined;
  pages: Page[];
  loading?: boolean;
  error?: unknown;
}

/**
 * The further pages of a list whose first page comes from `useLoad` or `useScreenRecords`. A new first page (other
 * filters, a reload) starts the list afresh and outdates a page under way.
 */
export function usePaging<Item extends { id: string | number }, Page extends CursorPage<Item>>(
  first: (Page & CursorPage<Item>) | undefined,
  loadPage: (cursor: string) => Promise<Page>,
): Paging<Item, Page> {
  const [stored, setFurther] = useState<Further<Page>>({ after: first, pages: [] });
  const further: Further<Page> = stored.after === first ? stored : { after: first, pages: [] };
  const latestFirst = useLatest(first);
  /** The first page whose continuation is under way. */
  const asking = useRef<Page>(undefined);
  const { pages } = further;
  const lastPage = pages.at(-1) ?? first;
  const cursor = lastPage?.next;

  const items = useMemo(() => {
    const all = [first, ...pages].flatMap((page) => page?.items ?? []);
    return [...new Map(all.map((item) => [item.id, item])).values()];
  }, [first, pages.length]);

  const loadMore = async () => {
    if (!cursor || asking.current === first) return;
    asking.current = first;
    setFurther({ after: first, pages, loading: true });
    const outcome = await loadPage(cursor).then(
      (page) => ({ pages: [...pages, page] }),
      (error: unknown) => ({ pages, error }),
    );
    if (asking.current === first) asking.current = undefined;
    if (latestFirst.current === first) setFurther({ after: first, ...outcome });
  };

  return { items, lastPage, hasMore: !!cursor, loadingMore: !!further.loading, error: further.error, loadMore };
}

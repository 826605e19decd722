import { useEffect, useMemo, useRef, useState } from 'preact/hooks';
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
  /** What the list was narrowed to. */
  choice: string;
  pages: Page[];
  loading?: boolean;
  error?: unknown;
}

/**
 * The further pages of a list whose first page comes from `useLoad` or `useScreenRecords`. Another `choice` (filters, a
 * search) starts the list afresh. After a reload the reader keeps the place: as many pages load again, and the old ones
 * stay until then.
 */
export function usePaging<Item extends { id: string | number }, Page extends CursorPage<Item>>(
  first: (Page & CursorPage<Item>) | undefined,
  loadPage: (cursor: string) => Promise<Page>,
  choice: string,
): Paging<Item, Page> {
  const [stored, setFurther] = useState<Further<Page>>({ after: first, choice, pages: [] });
  const isReloaded = !!first && stored.after !== first && stored.choice === choice && stored.pages.length > 0;
  const further: Further<Page> = isReloaded || stored.after === first ? stored : { after: first, choice, pages: [] };
  const { after, pages } = further;
  const latest = useLatest({ after, pages });
  /** The first page whose continuation is under way. */
  const asking = useRef<Page>(undefined);
  const lastPage = pages.at(-1) ?? after;
  const cursor = lastPage?.next;

  const items = useMemo(() => {
    const all = [after, ...pages].flatMap((page) => page?.items ?? []);
    return [...new Map(all.map((item) => [item.id, item])).values()];
  }, [after, pages.length]);

  const loadMore = async () => {
    if (!cursor || asking.current === after) return;
    asking.current = after;
    setFurther({ after, choice, pages, loading: true });
    const outcome = await loadPage(cursor).then(
      (page) => ({ pages: [...pages, page] }),
      (error: unknown) => ({ pages, error }),
    );
    if (asking.current === after) asking.current = undefined;
    if (latest.current.after === after) setFurther({ after, choice, ...outcome });
  };

  useEffect(() => {
    if (!isReloaded) {
      // Whoever comes back to this choice begins at the top.
      if (further !== stored && stored.pages.length) setFurther(further);
      return;
    }
    let isWanted = true;
    const loadAgain = async () => {
      const again: Page[] = [];
      for (let next = first.next; next && again.length < latest.current.pages.length; next = again.at(-1)?.next) {
        again.push(await loadPage(next));
        // Another search was typed meanwhile: these pages are not of its list.
        if (!isWanted) return;
      }
      setFurther({ after: first, choice, pages: again });
    };
    // Without them the old pages stay.
    loadAgain().catch(() => undefined);
    return () => {
      isWanted = false;
    };
  }, [first, isReloaded]);

  return { items, lastPage, hasMore: !!cursor, loadingMore: !!further.loading, error: further.error, loadMore };
}

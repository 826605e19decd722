import { useLayoutEffect, useRef } from 'preact/hooks';
import { raise, useWindowEvent } from '../../../core/events';
import { useAction, useLoad } from '../../../core/hooks';
import { type Announcement, announcementErrorText, isUnread } from './announcement';
import { type Feed, loadFeed, markAllAnnouncementsRead, markAnnouncementRead } from './api';

export interface FeedState {
  items: Announcement[];
  unread: number;
  loading: boolean;
  error: string;
  load(): void;
  markRead(id: string): Promise<void>;
  markAll(): Promise<void>;
}

function withRead(feed: Feed, isMeant: (id: string) => boolean): Feed {
  const newly = feed.items?.filter((item) => isUnread(item) && isMeant(item.id)) ?? [];
  return {
    items: feed.items?.map((item) => (newly.includes(item) ? { ...item, read: true } : item)),
    unread: Math.max(0, (feed.unread ?? 0) - newly.length),
  };
}

const isSameText = (one: Announcement, other: Announcement) =>
  one.id === other.id && one.content_version === other.content_version;

/** How many of the newest are shown. */
export const mostShown = 60;

/**
 * The reader's current announcements, or with `archive` the expired ones. They load anew for each link to one of them:
 * the list of an hour ago cannot tell that it is gone.
 */
export function useAnnouncementFeed(archive: boolean, linkedId = ''): FeedState {
  /** The marks that are under way or have succeeded; an answer may have left the server before they arrived. */
  const marked = useRef(new Set<string>());
  const feed = useLoad(async () => withRead(await loadFeed(mostShown, archive), (id) => marked.current.has(id)), {
    key: archive ? 'archive' : `current ${linkedId}`,
    onChange: 'keep',
  });
  const markingAll = useAction();
  useLayoutEffect(markingAll.clear, [archive]);

  const load = () => {
    markingAll.clear();
    void feed.reload();
  };
  useWindowEvent('orva-announcements-changed', () => void feed.reload({ silent: true }));

  const markRead = async (id: string) => {
    if (marked.current.has(id)) return;
    marked.current.add(id);
    feed.patch((old) => withRead(old, (other) => other === id));
    try {
      const { unread } = await markAnnouncementRead(id);
      feed.patch((old) => ({ ...old, unread: unread ?? old.unread }));
      raise('orva-announcements-read');
    } catch {
      marked.current.delete(id);
    }
  };

  const markAll = async () => {
    await markingAll.run(async () => {
      const waiting = (await loadFeed(mostShown)).items?.filter(isUnread) ?? [];
      const shown = waiting.filter((item) => feed.data?.items?.some((seen) => isSameText(seen, item)));
      if (shown.length < waiting.length) {
        // Something has come or was reworded since: nobody has seen that.
        await Promise.all(shown.map(({ id }) => markAnnouncementRead(id)));
        await feed.reload({ silent: true });
      } else {
        const { unread } = await markAllAnnouncementsRead();
        feed.patch((old) => ({ ...withRead(old, () => true), unread }));
      }
      raise('orva-announcements-read');
    });
  };

  return {
    items: feed.data?.items ?? [],
    unread: feed.data?.unread ?? 0,
    loading: feed.loading,
    error: feed.loading ? '' : announcementErrorText(markingAll.error ?? feed.error),
    load,
    markRead,
    markAll,
  };
}

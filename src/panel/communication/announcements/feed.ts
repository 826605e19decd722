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

/** How many of the newest are shown. */
export const mostShown = 60;

/** The reader's current announcements, or with `archive` the expired ones. */
export function useAnnouncementFeed(archive: boolean): FeedState {
  /** The marks that are under way or have succeeded; an answer may have left the server before they arrived. */
  const marked = useRef(new Set<string>());
  const feed = useLoad(async () => withRead(await loadFeed(mostShown, archive), (id) => marked.current.has(id)), {
    key: archive ? 'archive' : 'current',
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
      const { unread } = await markAllAnnouncementsRead();
      feed.patch((old) => ({ ...withRead(old, () => true), unread }));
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

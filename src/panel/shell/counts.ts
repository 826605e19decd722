import { useCallback, useRef, useState } from 'preact/hooks';
import { apiRequest } from '../../core/api';
import { raise } from '../../core/events';
import { useExpiry } from '../../core/hooks';
import { useLiveRefresh, useUnreadMessageCount } from '../../core/live';
import type { SessionUser } from '../../core/session';
import { useUnreadAnnouncementsCount } from '../../core/unread-announcements';
import { useShared } from './shared-data';

interface Notifications {
  unread?: number;
  items?: { category?: string; created_at?: string }[] | null;
}

/** What is unread, for the badges. */
export function useCounts(user: SessionUser) {
  const [unreadNotifications, setUnreadNotifications] = useState(0);
  const [unreadMessages, setUnreadMessages] = useState(0);
  const unreadAnnouncements = useUnreadAnnouncementsCount(user.role !== 'platform');
  const noticeNews = useNewsFollowed();
  const notifications = useShared(async () => {
    const answer = await apiRequest<Notifications>('/notifications');
    setUnreadNotifications(answer.unread ?? 0);
    noticeNews(answer);
  });
  useLiveRefresh(user, ['notification.new', 'notification.read'], notifications.ask);
  useUnreadMessageCount(user, setUnreadMessages);
  return { notifications, unreadNotifications, unreadMessages, setUnreadMessages, unreadAnnouncements };
}

/**
 * What a notification tells of has changed, so what is shown follows: once a minute at most, and not in all open pages at
 * the same moment. A message has a live event of its own.
 */
function useNewsFollowed() {
  /** When the last news was made, once that is known. */
  const newsAt = useRef<string>(undefined);
  const followedAt = useRef(0);
  const [delay, setDelay] = useState(0);
  useExpiry(delay, delay, () => {
    followedAt.current = Date.now();
    setDelay(0);
    raise('orva-outdated');
  });
  return useCallback(({ items }: Notifications) => {
    const times = items?.map(({ category, created_at }) => (category !== 'message' && created_at) || '');
    const newest = times?.sort().at(-1) ?? '';
    const before = newsAt.current;
    if (before !== undefined && newest <= before) return;
    newsAt.current = newest;
    if (before === undefined) return;
    const rest = Math.max(0, followedAt.current + 60_000 - Date.now());
    setDelay((old) => old || rest + Math.random() * 15_000);
  }, []);
}

import { useEffect, useRef, useState } from 'preact/hooks';
import { isPageVisible, useLatest, usePageVisible } from '../../../core/hooks';
import { usePollingFallback, useRealtime } from '../../../core/live';
import type { SessionUser } from '../../../core/session';
import { translate } from '../../../ui/translation';
import type { OpenThread, ThreadListing } from './answers';

/** How long the event of an own message may follow its sending, and the stream's start the screen's. */
const echoTime = 4000;
const startTime = 5000;

interface Options {
  user: SessionUser;
  list: ThreadListing;
  thread: OpenThread;
  onUnread: (total: unknown) => void;
  announce: (text: string) => void;
}

/** Keeps the list and the open conversation current. Gives the call by which the screen tells of its own send. */
export function useMessageNews({ user, list, thread, onUnread, announce }: Options): () => void {
  const [shownAt] = useState(Date.now);
  const sentAt = useRef(0);
  const refreshBoth = () => {
    thread.refresh();
    list.refresh();
  };
  const refreshListSoon = useAfterBurst(list.refresh, 250);
  const refreshThread = useAfterBurst(thread.refresh, 150);

  // Loading a conversation marks it as read, which must wait until somebody looks.
  const putOff = useRef(false);
  const refreshThreadSoon = () => {
    if (!thread.id) return;
    if (isPageVisible()) refreshThread();
    else putOff.current = true;
  };
  const visible = usePageVisible();
  useEffect(() => {
    if (!visible || !putOff.current) return;
    putOff.current = false;
    if (thread.id) refreshBoth();
  }, [visible]);

  useEffect(() => onUnread(list.answer?.unread_total), [list.answer]);
  useEffect(() => {
    if (!thread.answer) return;
    onUnread(thread.answer.unread_total);
    list.markRead(thread.answer);
    // A list under way may have been counted before this reading.
    if (list.loading) refreshListSoon();
  }, [thread.answer?.thread]);

  useRealtime(user, {
    'message.new': (news) => {
      if (!news?.thread_id || (news.own && Date.now() - sentAt.current < echoTime)) return;
      refreshListSoon();
      if (news.thread_id !== thread.id) return;
      refreshThreadSoon();
      if (!news.own && news.sender) announce(translate('Nowa wiadomość od {0}', news.sender));
    },
    'message.read': (news) => {
      if (news?.message_id && news.thread_id === thread.id) thread.markReceipt(news.message_id, news);
    },
    'message.moderated': (news) => {
      refreshListSoon();
      if (news?.thread_id !== thread.id) return;
      thread.withhold();
      refreshThreadSoon();
    },
    unread: (news) => onUnread(news?.messages),
    resync: ({ reason }) => {
      if (reason === 'connected' && Date.now() - shownAt < startTime) return;
      refreshListSoon();
      refreshThreadSoon();
    },
  });
  usePollingFallback(refreshBoth);

  return () => {
    sentAt.current = Date.now();
  };
}

/** Gives a call that does the latest work once it has not been made for so many milliseconds. */
function useAfterBurst(work: () => void, delay: number): () => void {
  const latest = useLatest(work);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(), delay);
  };
}

/*
 * Keeps the list of people who are typing, fed by realtime events and cleared by a timer. A typing
 * event replaces that person's entry in the thread, a message from them removes it, and otherwise
 * it lapses at its end time.
 */
import { useEffect, useState } from 'preact/hooks';
import { useRealtime } from '../../../core/live';
import type { SessionUser } from '../../../core/session';

export interface Typer {
  threadId: string;
  id: string;
  name: string;
  until: number;
}

const usualSign = 6000;
const longestSign = 15_000;

/** Who is writing in the user's conversations at this moment. */
export function useTypers(user: SessionUser): readonly Typer[] {
  const [typers, setTypers] = useState<readonly Typer[]>([]);
  const without = (all: readonly Typer[], threadId?: string, id?: string) =>
    all.filter((typer) => typer.threadId !== threadId || typer.id !== id);

  useRealtime(user, {
    typing: (news) => {
      if (!news?.thread_id || !news.user_id || news.user_id === user.id) return;
      // A ttl_ms of 20000 is cut to 15 seconds; a missing, zero or unreadable one gives 6.
      const until = Date.now() + Math.min(Number(news.ttl_ms) || usualSign, longestSign);
      const typer = { threadId: news.thread_id, id: news.user_id, name: news.name ?? '', until };
      setTypers((all) => [...without(all, typer.threadId, typer.id), typer]);
    },
    'message.new': (news) => setTypers((all) => without(all, news?.thread_id, news?.sender_id)),
  });

  useEffect(() => {
    if (typers.length === 0) return;
    // Waits for the earliest end plus 50 ms, so that entry has lapsed when the filter runs. The
    // filter returns a new array, which starts this effect again for those who remain.
    const wait = Math.max(100, Math.min(...typers.map(({ until }) => until)) - Date.now() + 50);
    const timer = setTimeout(() => setTypers((all) => all.filter(({ until }) => until > Date.now())), wait);
    return () => clearTimeout(timer);
  }, [typers]);

  return typers;
}

export const typersIn = (typers: readonly Typer[], id: string) => typers.filter(({ threadId }) => threadId === id);

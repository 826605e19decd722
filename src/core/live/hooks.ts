import { useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest } from '../api';
import { isPageVisible, useLatest, useVisibleInterval } from '../hooks';
import type { SessionUser } from '../session';
import { getLiveStatus, liveStreamKey, subscribeLiveStream } from './connection';
import { type LiveEventName, type LiveListener, type LiveStatus, onLiveEvent } from './events';

type User = SessionUser | null | undefined;
type Handlers = { [Name in LiveEventName]?: LiveListener<Name> };
type AnyHandlers = Partial<Record<string, (data: unknown, name: string) => void>>;

const pollingPeriod = 30_000;
const refreshDelay = 350;

/** Calls the latest handler named after each event while the screen is open. */
export function useRealtime(user: User, handlers: Handlers): void {
  const key = liveStreamKey(user);
  const latest = useLatest(handlers as AnyHandlers);
  useEffect(() => {
    if (!key) return;
    const stopListening = onLiveEvent('*', (data, name) => {
      if (Object.hasOwn(latest.current, name)) latest.current[name]?.(data, name);
    });
    const release = subscribeLiveStream(key);
    return () => {
      stopListening();
      release();
    };
  }, [key]);
}

function useRealtimeStatus(): LiveStatus {
  const [status, setStatus] = useState(getLiveStatus);
  useEffect(() => {
    const update = () => setStatus(getLiveStatus());
    update();
    return onLiveEvent('realtime.status', update);
  }, []);
  return status;
}

/** Calls the latest callback every so many milliseconds while events do not arrive by themselves. */
export function usePollingFallback(callback: () => void, period = pollingPeriod, enabled = true): void {
  const isLive = useRealtimeStatus() === 'live';
  useVisibleInterval(callback, enabled && !isLive ? period : null);
}

/** Calls `refresh` shortly after the last of the listed events, after a gap in the stream, and by polling without one. */
export function useLiveRefresh(
  user: User,
  events: readonly LiveEventName[],
  refresh: () => void,
  period = pollingPeriod,
): void {
  const latest = useLatest(refresh);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  const refreshSoon = () => {
    clearTimeout(pending.current);
    pending.current = setTimeout(() => latest.current(), refreshDelay);
  };
  useRealtime(user, {
    ...Object.fromEntries(events.map((name) => [name, refreshSoon])),
    resync: ({ reason }) => {
      if (reason !== 'connected') refreshSoon();
    },
  });
  usePollingFallback(refresh, period, Boolean(user));
}

/** Reports the number of unread messages whenever it may have changed. The operator has no messages. */
export function useUnreadMessageCount(user: User, onCount: (count: number) => void, period = pollingPeriod): void {
  const reader = user?.role === 'platform' ? null : user;
  const key = liveStreamKey(reader);
  const latest = useLatest(onCount);
  // News may overtake an answer under way: each question and each event takes a number, and older ones are dropped.
  const numbers = useRef({ taken: 0, reported: 0 });

  const report = (count: unknown, number: number) => {
    if (typeof count !== 'number' || number < numbers.current.reported) return;
    numbers.current.reported = number;
    latest.current(count);
  };
  const ask = async () => {
    if (!key || !isPageVisible()) return;
    const number = ++numbers.current.taken;
    try {
      report((await apiRequest<{ unread?: number }>('/message-center/unread-count')).unread, number);
    } catch {
      // The last count stays; the next question comes soon enough.
    }
  };

  useEffect(() => {
    void ask();
    return () => {
      numbers.current.reported = ++numbers.current.taken;
    };
  }, [key]);
  useRealtime(reader, {
    unread: (data) => report(data?.messages, ++numbers.current.taken),
    resync: ({ reason }) => {
      if (reason !== 'connected') void ask();
    },
  });
  usePollingFallback(ask, period, Boolean(key));
}

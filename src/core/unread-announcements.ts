import { useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest } from './api';
import { useWindowEvent } from './events';
import { isPageVisible, useVisibleInterval } from './hooks';

/** How many announcements the person has not read; 0 while not `enabled`, when nothing is asked either. */
export function useUnreadAnnouncementsCount(enabled = true): number {
  const [count, setCount] = useState(0);
  const turn = useRef(0);

  const ask = async () => {
    if (!enabled || !isPageVisible()) return;
    const mine = ++turn.current;
    try {
      const { unread } = await apiRequest<{ unread?: number }>('/announcements/unread-count');
      if (mine === turn.current) setCount(unread ?? 0);
    } catch {
      // The last count stays.
    }
  };

  useEffect(() => {
    void ask();
    return () => {
      turn.current++;
    };
  }, [enabled]);
  useVisibleInterval(ask, enabled ? 60_000 : null);
  useWindowEvent('orva-announcements-read', ask);

  return enabled ? count : 0;
}

import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { inTime } from '../api/in-time';
import { useWindowEvent } from '../events';
import { useLatest } from './latest';

/** Without an answer by then, one goes on with what there is. */
const patience = 3000;

/**
 * Calls `choose` when somebody comes back after a pause: at once, and again when the `data` come that are loaded for them,
 * if they come soon. True until then: nothing is to be written on the strength of old ones. What comes later changes
 * nothing under the hands of somebody at work.
 */
export function useReturned(choose: () => void, data?: unknown): boolean {
  const latest = useLatest(choose);
  const [loading, setLoading] = useState<Promise<unknown>>();
  const wasLoading = useRef(false);
  useWindowEvent('orva-returned', (loaded) => {
    latest.current();
    setLoading(loaded);
    inTime(loaded, patience)
      .catch(() => {})
      .then(() => setLoading((now) => (now === loaded ? undefined : now)));
  });
  // The data may be drawn together with the end of their load.
  useLayoutEffect(() => {
    if (wasLoading.current) latest.current();
  }, [data]);
  useLayoutEffect(() => {
    wasLoading.current = loading !== undefined;
  });
  return loading !== undefined;
}

/**
 * What is chosen because it is today, such as the day itself: chosen again when somebody comes back. Something else, which
 * they have chosen themselves, stays.
 */
export function useTodays<Value>(choose: () => Value) {
  const hold = (value: Value) => ({ value, isTodays: value === choose() });
  const [{ value, isTodays }, setHeld] = useState(() => hold(choose()));
  useReturned(() => {
    if (isTodays) setHeld(hold(choose()));
  });
  return [value, (next: Value) => setHeld(hold(next))] as const;
}

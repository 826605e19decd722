import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { inTime } from '../api/in-time';
import { useWindowEvent } from '../events';
import { useLatest } from './latest';

/** Without an answer by then, one goes on with what there is. */
const patience = 3000;

/**
 * Calls `choose` when somebody comes back after a pause: at once, and again with the `data` that are loaded for them.
 * True until these have come: nothing is to be written on the strength of old ones.
 */
export function useReturned(choose: () => void, data?: unknown): boolean {
  const latest = useLatest(choose);
  const isDue = useRef(false);
  const [loading, setLoading] = useState<Promise<unknown>>();
  useWindowEvent('orva-returned', (loaded) => {
    latest.current();
    isDue.current = true;
    setLoading(loaded);
    inTime(loaded, patience)
      .catch(() => {})
      .then(() => setLoading((now) => (now === loaded ? undefined : now)));
    // By then they are drawn. What comes later changes nothing under the hands of somebody at work.
    void loaded.then(() => setTimeout(() => (isDue.current = false)));
  });
  useLayoutEffect(() => {
    if (isDue.current) latest.current();
  }, [data]);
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

import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { inTime } from '../api/in-time';
import { useWindowEvent } from '../events';
import { useLatest } from './latest';

const patience = 3000;

/**
 * An instructor takes out the phone on Monday, and it still shows Friday's class. So `choose` is called at once, and again
 * with the `data` that are loaded then: until they come this is true, and nothing is to be written into Friday. After three
 * seconds people go on with what there is, and late data take nothing from under their hands.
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

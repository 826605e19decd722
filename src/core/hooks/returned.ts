import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { inTime } from '../api/in-time';
import { useWindowEvent } from '../events';
import { useLatest } from './latest';

/** Without an answer by then, one goes on with what there is. */
const patience = 3000;

/**
 * Calls `choose` when somebody comes back after a pause: at once, and again with the new `data`. True until everything
 * shown has been loaded for them: nothing is to be written on the strength of old data.
 */
export function useReturned(choose: () => void, data?: unknown): boolean {
  const latest = useLatest(choose);
  const isDue = useRef(false);
  const [loading, setLoading] = useState<Promise<unknown>>();
  useWindowEvent('orva-returned', (loaded) => {
    latest.current();
    isDue.current = true;
    setLoading(loaded);
    const end = () => setLoading((now) => (now === loaded ? undefined : now));
    inTime(loaded, patience).then(end, end);
  });
  useLayoutEffect(() => {
    if (isDue.current) latest.current();
    isDue.current = false;
  }, [data]);
  return loading !== undefined;
}

interface Todays<Value> {
  /** What it is chosen from, where that is loaded. */
  data?: unknown;
  /** Whether the person's own choice has had its time. */
  isOver?: (value: Value) => boolean;
}

/**
 * What is chosen because it is today, such as the day itself: chosen again when somebody comes back. Something else, which
 * they have chosen themselves, stays.
 */
export function useTodays<Value>(choose: () => Value, { data, isOver }: Todays<Value> = {}) {
  const hold = (value: Value) => ({ value, isTodays: value === choose() });
  const [{ value, isTodays }, setHeld] = useState(() => hold(choose()));
  const isLoading = useReturned(() => {
    if (isTodays || isOver?.(value)) setHeld(hold(choose()));
  }, data);
  return [value, (next: Value) => setHeld(hold(next)), isLoading] as const;
}

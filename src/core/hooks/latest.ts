import { useCallback, useRef } from 'preact/hooks';

/** The value of the last drawing, for timers, listeners and answers that outlive the drawing which started them. */
export function useLatest<T>(value: T): { readonly current: T } {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}

/** One and the same function that always calls the latest one: for a `memo` component. */
export function useStableCall<Arguments extends unknown[], Result>(call: (...given: Arguments) => Result) {
  const latest = useLatest(call);
  return useCallback((...given: Arguments) => latest.current(...given), []);
}

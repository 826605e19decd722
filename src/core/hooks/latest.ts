import { useRef } from 'preact/hooks';

/** The value of the last drawing, for timers, listeners and answers that outlive the drawing which started them. */
export function useLatest<T>(value: T): { readonly current: T } {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}

import { isGone } from '../api';

/**
 * What happens to the old data when the key changes: "clear" (default), "keep" until the new data arrives, or "await" the
 * answer, which may be a failure.
 */
export type OnChange = 'clear' | 'keep' | 'await';

export interface State<T> {
  key: string | null;
  data: T | undefined;
  /** The key under which the data were loaded. */
  dataKey?: string | null;
  loading: boolean;
  error: Error | undefined;
}

/** Somebody chooses the next child: what was loaded of the last one goes, unless it may stay until the answer. */
export function changed<T>(old: State<T>, key: string | null, onChange: OnChange): State<T> {
  if (old.key === key) return old;
  const kept = onChange === 'clear' ? {} : { data: old.data, dataKey: old.dataKey };
  return { data: undefined, ...kept, key, loading: key !== null, error: undefined };
}

/** A first load begins in the state that is drawn already: an equal copy would draw the whole screen once more. */
export function begun<T>(old: State<T>, key: string | null, onChange: OnChange): State<T> {
  const state = changed(old, key, onChange);
  return state.loading ? state : { ...state, loading: true };
}

/** A list stays when its reload fails, but not when it was deleted or the person may no longer see it. */
export function failed<T>(old: State<T>, key: string | null, onChange: OnChange, error: Error): State<T> {
  const state = changed(old, key, onChange);
  const isStillTrue = !isGone(error) && (state.dataKey === key || onChange === 'keep');
  return { ...state, data: isStillTrue ? state.data : undefined, loading: false, error };
}

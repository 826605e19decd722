import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest } from '../api';
import { isPageVisible } from './page';

type Loader<T> = () => Promise<T>;

export interface LoadOptions {
  /** Names what a loader function loads; a new key loads anew. Paths name themselves. */
  key?: string;
  /** What happens to the old data when the key changes: "clear" (default) or "keep" until the new data arrives. */
  onChange?: 'clear' | 'keep';
  /** What happens to the data when a load fails: "keep" (default) or "clear". */
  onError?: 'clear' | 'keep';
  /** Loads again silently every so many milliseconds while the page is visible. */
  every?: number;
}

interface Loaded<T> {
  data: T | undefined;
  loading: boolean;
  /** The thrown value of the last load, with its `code` and `status`; undefined after a good one. */
  error: unknown;
  /** Loads again; a silent reload leaves `loading` alone. True when this load's answer was applied. */
  reload(options?: { silent?: boolean }): Promise<boolean>;
  /** Puts data that is already known in place, and outdates a load under way. */
  replace(data: T | ((previous: T | undefined) => T)): void;
}

interface State<T> {
  key: string | null;
  data: T | undefined;
  loading: boolean;
  error: unknown;
}

/**
 * Loads what a screen shows: a server path, or a loader function with a `key` (several calls as one:
 * `() => Promise.all([...])`). Null rests. Only the latest answer counts, and none after the screen has closed.
 */
export function useLoad<T>(source: string | Loader<T> | null, options: LoadOptions = {}): Loaded<T> {
  const { onChange = 'clear', onError = 'keep', every } = options;
  const key = source === null ? null : typeof source === 'string' ? source : (options.key ?? 'loader');
  const [stored, setState] = useState<State<T>>({ key, data: undefined, loading: key !== null, error: undefined });
  // A changed key shows in the same drawing, before the effect below has started the new load.
  const state = stored.key === key ? stored : changed(stored, key, onChange);

  const latest = useRef({ source, onError, key, loading: false, turn: 0 });
  latest.current.source = source;
  latest.current.onError = onError;
  latest.current.key = key;

  const reload = useCallback(
    async ({ silent = false } = {}): Promise<boolean> => {
      const current = latest.current;
      const { source, key } = current;
      if (source === null) {
        setState((old) => (old.key === key ? old : changed(old, key, onChange)));
        return false;
      }
      const turn = ++current.turn;
      current.loading = true;
      if (!silent) setState((old) => ({ ...(old.key === key ? old : changed(old, key, onChange)), loading: true }));
      try {
        const data = typeof source === 'string' ? await apiRequest<T>(source) : await source();
        if (turn !== current.turn) return false;
        setState({ key, data, loading: false, error: undefined });
        return true;
      } catch (error) {
        if (turn === current.turn) {
          setState((old) => ({
            key,
            data: current.onError === 'keep' && (old.key === key || onChange === 'keep') ? old.data : undefined,
            loading: false,
            error,
          }));
        }
        return false;
      } finally {
        if (turn === current.turn) current.loading = false;
      }
    },
    [onChange],
  );

  const replace = useCallback((data: T | ((previous: T | undefined) => T)) => {
    const current = latest.current;
    current.turn++;
    current.loading = false;
    setState((old) => ({
      key: current.key,
      data: typeof data === 'function' ? (data as (previous: T | undefined) => T)(old.data) : data,
      loading: false,
      error: undefined,
    }));
  }, []);

  useEffect(() => {
    void reload();
    return () => {
      // Outdates the load under way, for a new key and for a closed screen alike.
      latest.current.turn++;
      latest.current.loading = false;
    };
  }, [key, reload]);

  useEffect(() => {
    if (!every || key === null) return;
    const timer = setInterval(() => {
      if (isPageVisible() && !latest.current.loading) void reload({ silent: true });
    }, every);
    return () => clearInterval(timer);
  }, [every, key, reload]);

  return { data: state.data, loading: state.loading, error: state.error, reload, replace };
}

function changed<T>(old: State<T>, key: string | null, onChange: 'clear' | 'keep'): State<T> {
  return { key, data: onChange === 'keep' ? old.data : undefined, loading: key !== null, error: undefined };
}

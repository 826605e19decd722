import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest, isGone } from '../api';
import { noticeAnswer, useCatchUp } from './catch-up';
import { useLatest } from './latest';
import { useVisibleInterval } from './page';

/** A server path, a loader function, or null for nothing to load. */
export type Source<T> = string | (() => Promise<T>) | null;

export interface LoadOptions {
  /** Names what a loader function loads; a new key loads anew. Paths name themselves. */
  key?: string;
  /**
   * What happens to the old data when the key changes: "clear" (default), "keep" until the new data arrives, or "await"
   * the answer, which may be a failure.
   */
  onChange?: OnChange;
  /** Loads again silently every so many milliseconds while the page is visible. */
  every?: number;
}

type OnChange = 'clear' | 'keep' | 'await';

export interface Loaded<T> {
  /** A load that fails leaves them, unless the right to see them or the thing itself has gone. */
  data: T | undefined;
  loading: boolean;
  /** The thrown value of the last load, with its `code` and `status`; undefined after a good one. */
  error: unknown;
  /** Loads again; a silent reload leaves `loading` alone. True when this load's answer was applied. */
  reload(options?: { silent?: boolean }): Promise<boolean>;
  /** For news that may come faster than answers: asks quietly as soon as the question under way has ended. Gives the failure. */
  follow(): Promise<unknown>;
  /** Puts data that is already known in place, and outdates a load under way. */
  replace(data: T | ((previous: T | undefined) => T)): void;
  /** Changes the data, where there is any, by news of a part of it; a load under way still counts. */
  patch(change: (data: T) => T): void;
}

/** How a load stands, whatever it loads. */
export type LoadState = Pick<Loaded<unknown>, 'data' | 'loading' | 'error' | 'reload'>;

interface State<T> {
  key: string | null;
  data: T | undefined;
  /** The key under which the data were loaded. */
  dataKey?: string | null;
  loading: boolean;
  error: unknown;
}

/**
 * Loads what a screen shows: a server path, or a loader function with a `key` (several calls as one:
 * `() => Promise.all([...])`). Null rests. Only the latest answer counts, and none after the screen has closed. Where the
 * server has not answered, it is asked again quietly until it does.
 */
export function useLoad<T>(path: string | null, options?: LoadOptions): Loaded<T>;
export function useLoad<T>(loader: Source<T>, options: LoadOptions & { key: string }): Loaded<T>;
export function useLoad<T>(source: Source<T>, options: LoadOptions = {}): Loaded<T> {
  const { onChange = 'clear', every } = options;
  const key = sourceKey(source, options);
  const [stored, setState] = useState<State<T>>({ key, data: undefined, loading: key !== null, error: undefined });
  // A changed key shows in the same drawing, before the effect below has started the new load.
  const state = changed(stored, key, onChange);

  const latest = useLatest({ source, key });
  const underWay = useRef<{ question?: Promise<T>; turn: number }>({ turn: 0 });

  const reload = useCallback(
    async ({ silent = false } = {}): Promise<boolean> => {
      const { current } = underWay;
      const { source, key } = latest.current;
      if (source === null) {
        setState((old) => changed(old, key, onChange));
        return false;
      }
      const turn = ++current.turn;
      current.question = loadSource(source);
      if (!silent) setState((old) => begun(old, key, onChange));
      try {
        const data = await current.question;
        if (turn !== current.turn) return false;
        setState({ key, data, dataKey: key, loading: false, error: undefined });
        noticeAnswer();
        return true;
      } catch (error) {
        if (turn === current.turn) {
          setState((old) => failed(old, key, onChange, error));
          rest(error);
        }
        return false;
      } finally {
        if (turn === current.turn) current.question = undefined;
      }
    },
    [onChange],
  );

  // What is shown stands until the answer is here, and stays when there is none. What has not changed is left alone,
  // with everything that rests on it, such as a list's further pages.
  const { ask: follow, rest } = useCatchUp(async () => {
    const { key } = latest.current;
    await underWay.current.question?.catch(() => {});
    const { source } = latest.current;
    if (source === null || key !== latest.current.key) return;
    const { turn } = underWay.current;
    try {
      const data = await loadSource(source);
      if (turn === underWay.current.turn) replace((old) => (old !== undefined && isAlike(old, data) ? old : data));
    } catch (error) {
      if (turn === underWay.current.turn && isGone(error)) setState((old) => failed(old, key, onChange, error));
      throw error;
    }
  }, key);

  const replace = useCallback((data: T | ((previous: T | undefined) => T)) => {
    const { current } = underWay;
    current.turn++;
    current.question = undefined;
    setState((old) => ({
      key: latest.current.key,
      data: typeof data === 'function' ? (data as (previous: T | undefined) => T)(old.data) : data,
      dataKey: latest.current.key,
      loading: false,
      error: undefined,
    }));
  }, []);

  const patch = useCallback((change: (data: T) => T) => {
    setState((old) => (old.data === undefined ? old : { ...old, data: change(old.data) }));
  }, []);

  useEffect(() => {
    void reload();
    return () => {
      // Outdates the load under way, for a new key and for a closed screen alike.
      underWay.current.turn++;
      underWay.current.question = undefined;
    };
  }, [key, reload]);

  useVisibleInterval(
    () => {
      if (!underWay.current.question) void reload({ silent: true });
    },
    every && key !== null ? every : null,
  );

  return { data: state.data, loading: state.loading, error: state.error, reload, follow, replace, patch };
}

export function sourceKey(source: Source<unknown>, { key = '' }: LoadOptions): string | null {
  return typeof source === 'function' ? key : source;
}

export function loadSource<T>(source: NonNullable<Source<T>>): Promise<T> {
  return typeof source === 'string' ? apiRequest<T>(source) : source();
}

function isAlike(one: unknown, other: unknown): boolean {
  const entries = (_: string, value: unknown) => (value instanceof Map || value instanceof Set ? [...value] : value);
  return JSON.stringify(one, entries) === JSON.stringify(other, entries);
}

/** A first load begins in the state that is drawn already: an equal copy would draw the whole screen once more. */
function begun<T>(old: State<T>, key: string | null, onChange: OnChange): State<T> {
  const state = changed(old, key, onChange);
  return state.loading ? state : { ...state, loading: true };
}

function changed<T>(old: State<T>, key: string | null, onChange: OnChange): State<T> {
  if (old.key === key) return old;
  const kept = onChange === 'clear' ? {} : { data: old.data, dataKey: old.dataKey };
  return { data: undefined, ...kept, key, loading: key !== null, error: undefined };
}

function failed<T>(old: State<T>, key: string | null, onChange: OnChange, error: unknown): State<T> {
  const state = changed(old, key, onChange);
  const isStillTrue = !isGone(error) && (state.dataKey === key || onChange === 'keep');
  return { ...state, data: isStillTrue ? state.data : undefined, loading: false, error };
}

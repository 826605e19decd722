import { useCallback, useEffect, useRef, useState } from 'preact/hooks';
import { apiRequest, isGone } from '../api';
import { noticeAnswer, useCatchUp } from './catch-up';
import { useLatest } from './latest';
import { begun, changed, failed, type OnChange, type State } from './load-state';
import { useVisibleInterval } from './page';

/** A server path, a loader function, or null for nothing to load. */
export type Source<T> = string | (() => Promise<T>) | null;

export interface LoadOptions {
  /** Names what a loader function loads; a new key loads anew. Paths name themselves. */
  key?: string;
  onChange?: OnChange;
  /** Loads again silently every so many milliseconds while the page is visible. */
  every?: number;
}

export interface Loaded<T> {
  /** A load that fails leaves them, unless the right to see them or the thing itself has gone. */
  data: T | undefined;
  loading: boolean;
  /** The thrown value of the last load, with its `code` and `status`; undefined after a good one. */
  error: Error | undefined;
  /** Loads again; a silent reload leaves `loading` alone. True when this load's answer was applied. */
  reload(options?: { silent?: boolean }): Promise<boolean>;
  /** For news that may come faster than answers: asks quietly as soon as the question under way has ended. Gives the failure. */
  follow(): Promise<unknown>;
  /** Puts data that is already known in place, and outdates a load under way. */
  replace(data: T | ((previous: T | undefined) => T)): void;
  /** Changes the data, where there is any, by news of a part of it; a load under way still counts. */
  patch(change: (data: T) => T): void;
}

export type LoadState = Pick<Loaded<unknown>, 'data' | 'loading' | 'error' | 'reload'>;

/**
 * Loads what a screen shows: a server path, or a loader function with a `key` (several calls as one:
 * `() => Promise.all([...])`). Null rests. Where the server has not answered, it is asked again quietly until it does.
 */
export function useLoad<T>(path: string | null, options?: LoadOptions): Loaded<T>;
export function useLoad<T>(loader: Source<T>, options: LoadOptions & { key: string }): Loaded<T>;
export function useLoad<T>(source: Source<T>, options: LoadOptions = {}): Loaded<T> {
  const { onChange = 'clear', every } = options;
  const key = sourceKey(source, options);
  const [stored, setState] = useState<State<T>>({ key, data: undefined, loading: key !== null, error: undefined });
  // In the same drawing: under the next child's name nobody reads the last one's marks, not even for a moment.
  const state = changed(stored, key, onChange);
  const latest = useLatest({ source, key });
  /** Who searches for "An" and then "Anna" may get the answer for "An" last. So only that of the latest turn counts. */
  const turn = useRef<{ question?: Promise<T> }>({});

  const reload = useCallback(
    async ({ silent = false } = {}): Promise<boolean> => {
      const { source, key } = latest.current;
      if (source === null) {
        setState((old) => changed(old, key, onChange));
        return false;
      }
      const question = loadSource(source);
      const mine: typeof turn.current = { question };
      turn.current = mine;
      if (!silent) setState((old) => begun(old, key, onChange));
      try {
        const data = await question;
        if (mine !== turn.current) return false;
        setState({ key, data, dataKey: key, loading: false, error: undefined });
        noticeAnswer();
        return true;
      } catch (error) {
        if (mine === turn.current) {
          setState((old) => failed(old, key, onChange, error as Error));
          rest(error);
        }
        return false;
      } finally {
        mine.question = undefined;
      }
    },
    [onChange],
  );

  const { ask: follow, rest } = useCatchUp(async () => {
    const { key } = latest.current;
    await turn.current.question?.catch(() => {});
    const { source } = latest.current;
    if (source === null || key !== latest.current.key) return;
    const before = turn.current;
    try {
      const data = await loadSource(source);
      // The next conversation may be drawn already, while its own question has yet to set out.
      if (before !== turn.current || key !== latest.current.key) return;
      // Equal data stay the same object: a list would otherwise lose its further pages, which rest on it.
      replace((old) => (old !== undefined && isAlike(old, data) ? old : data));
    } catch (error) {
      if (before === turn.current && isGone(error)) setState((old) => failed(old, key, onChange, error as Error));
      throw error;
    }
  }, key);

  const replace = useCallback((data: T | ((previous: T | undefined) => T)) => {
    turn.current = {};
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
      turn.current = {};
    };
  }, [key, reload]);

  useVisibleInterval(
    () => {
      if (!turn.current.question) void reload({ silent: true });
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

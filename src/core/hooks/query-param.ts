import { useCallback } from 'preact/hooks';
import { useLocation, useSearch } from 'wouter-preact';
import { navigate } from 'wouter-preact/use-browser-location';
import { useMountedRef } from './mounted';

/**
 * One query parameter of the address as state; "" when absent. Writing replaces the address entry unless `history` is
 * "push", and keeps the other parameters unless `keepOthers` is false.
 */
export function useQueryParam(
  name: string,
  { history = 'replace', keepOthers = true }: { history?: 'replace' | 'push'; keepOthers?: boolean } = {},
): [string, (value: string) => void] {
  const search = useSearch();
  const [path] = useLocation();
  const isShown = useMountedRef();
  const value = new URLSearchParams(search).get(name) ?? '';
  const setValue = useCallback(
    (next: string) => {
      // Whoever has gone on to another screen is not fetched back by a late answer.
      if (!isShown.current) return;
      const params = new URLSearchParams(keepOthers ? window.location.search : '');
      if (next) params.set(name, next);
      else params.delete(name);
      const query = params.toString();
      // Not by way of the router, which would ask about what is typed: the screen stays.
      navigate(query ? `${path}?${query}` : path, { replace: history === 'replace' });
    },
    [name, path, history, keepOthers],
  );
  return [value, setValue];
}

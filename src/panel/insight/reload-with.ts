import { useEffect, useRef } from 'preact/hooks';

/** Asks for a screen's figures again whenever the frame has loaded its own `stats` anew. The first ones are no news. */
export function useReloadWith(stats: object, reload: () => unknown): void {
  const asked = useRef(stats);
  useEffect(() => {
    if (asked.current !== stats && Object.keys(asked.current).length > 0) void reload();
    asked.current = stats;
  }, [stats, reload]);
}

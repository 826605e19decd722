import { useEffect, useRef } from 'preact/hooks';

/** Asks for a screen's figures again whenever the frame has loaded its own `stats` anew. */
export function useReloadWith(stats: object, reload: () => unknown): void {
  const asked = useRef(stats);
  useEffect(() => {
    if (asked.current === stats) return;
    asked.current = stats;
    void reload();
  }, [stats, reload]);
}

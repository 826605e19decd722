import { useEffect, useRef } from 'preact/hooks';
import type { BootstrapData } from '../../core/records';

/** Asks for a screen's figures again whenever the frame has loaded the shared data anew. */
export function useReloadWith(data: BootstrapData, reload: () => unknown): void {
  const asked = useRef(data);
  useEffect(() => {
    if (asked.current === data) return;
    asked.current = data;
    void reload();
  }, [data, reload]);
}

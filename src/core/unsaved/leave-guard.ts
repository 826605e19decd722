import { useEffect } from 'preact/hooks';
import { useLatest } from '../hooks/latest';
import { addGuard, type LeaveGuard } from './leaving';

/**
 * Has the person asked before the page is left, whichever way, while `active`. Only for work that the fields on the page
 * do not show: what is typed into them is asked about without it.
 */
export function useLeaveGuard(active: boolean, { ask, kept }: LeaveGuard = {}): void {
  const latest = useLatest(ask);
  const asksItself = !!ask;
  useEffect(() => {
    if (!active) return;
    return addGuard({ kept, ask: asksItself ? (go) => latest.current?.(go) : undefined });
  }, [active, kept, asksItself]);
}

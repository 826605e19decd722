import { useEffect } from 'preact/hooks';
import { useLatest } from './latest';

/** Where a click on a link would lead inside the program, when it leaves the present path; else nothing. */
export function leavingPath(event: MouseEvent, here: Location): string | undefined {
  if (event.defaultPrevented || event.button !== 0) return undefined;
  if (event.metaKey || event.ctrlKey || event.shiftKey || event.altKey) return undefined;
  const link = (event.target as Element | null)?.closest?.('a[href]');
  const href = link?.getAttribute('href');
  if (!link || !href || link.hasAttribute('download')) return undefined;
  if ((link.getAttribute('target') || '_self') !== '_self') return undefined;
  let url: URL;
  try {
    url = new URL(href, here.href);
  } catch {
    return undefined;
  }
  if (url.origin !== here.origin || url.pathname === here.pathname) return undefined;
  return url.pathname + url.search + url.hash;
}

/**
 * While something is unsaved, a link to another screen does not lead away but calls `onLeave` with its path, and the
 * browser asks before the page itself is closed. The back button stays free: whoever uses this keeps the work.
 */
export function useLeaveGuard(active: boolean, onLeave: (to: string) => void): void {
  const latest = useLatest(onLeave);
  useEffect(() => {
    if (!active) return;
    const onClick = (event: MouseEvent) => {
      const to = leavingPath(event, window.location);
      if (to === undefined) return;
      event.preventDefault();
      event.stopPropagation();
      latest.current(to);
    };
    const onUnload = (event: BeforeUnloadEvent) => {
      event.preventDefault();
      event.returnValue = '';
    };
    document.addEventListener('click', onClick, true);
    window.addEventListener('beforeunload', onUnload);
    return () => {
      document.removeEventListener('click', onClick, true);
      window.removeEventListener('beforeunload', onUnload);
    };
  }, [active]);
}

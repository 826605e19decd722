import { useEffect } from 'preact/hooks';
import { listen, raise } from '../events';
import { useLatest } from '../hooks';

/**
 * Calls back when the app returns to the foreground or its in-app browser closes, which often come together: then only
 * the first counts. Gives the end of the subscription.
 */
export function onAppResume(callback: () => void, throttle = 1500): () => void {
  let last = Number.NEGATIVE_INFINITY;
  const notice = () => {
    const now = Date.now();
    if (now - last < throttle) return;
    last = now;
    callback();
  };
  const ends = [listen('orva-resume', notice), listen('orva-browser-closed', notice)];
  return () => {
    for (const end of ends) end();
  };
}

/** Calls the latest callback on every such return while the screen is open. */
export function useAppResume(callback: () => void): void {
  const latest = useLatest(callback);
  useEffect(() => onAppResume(() => latest.current()), []);
}

/** A mother has paid in the in-app browser. The screen below it never counted as hidden, and is to look again now. */
export function announceBrowserClosed(): void {
  raise('orva-browser-closed');
  document.dispatchEvent(new Event('visibilitychange'));
}

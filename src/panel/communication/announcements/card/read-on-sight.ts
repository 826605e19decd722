/*
 * Watches one element and starts a timer once enough of it is in view on a visible page. Each new
 * report cancels the running timer first, so an element that leaves too early is not counted.
 */
import { useEffect } from 'preact/hooks';
import { isPageVisible, useLatest } from '../../../../core/hooks';

const seenShare = 0.6;
const readingTime = 1500;

/** Calls back once most of the element has stayed in sight long enough to be read. */
export function useReadOnSight(element: { readonly current: Element | null }, active: boolean, onSeen: () => void) {
  const latest = useLatest(onSeen);
  useEffect(() => {
    if (!active || !element.current || typeof IntersectionObserver === 'undefined') return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const observer = new IntersectionObserver(
      (reports) => {
        clearTimeout(timer);
        // One call may bring several reports, oldest first; only the newest describes the present
        // state.
        const last = reports.at(-1);
        if (last?.isIntersecting && last.intersectionRatio >= seenShare && isPageVisible()) {
          timer = setTimeout(() => latest.current(), readingTime);
        }
      },
      { threshold: [0, seenShare, 1] },
    );
    observer.observe(element.current);
    return () => {
      clearTimeout(timer);
      observer.disconnect();
    };
  }, [active]);
}

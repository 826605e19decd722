import type { RefObject } from 'preact';
import { useLayoutEffect, useState } from 'preact/hooks';

/** From this width of the list on, every status has its own button. The style sheet names the same width. */
const wide = 860;

/**
 * Which of the two ways to mark is drawn. Hiding the other one by style would do as well, but then forty rows on a phone
 * would carry two hundred buttons that nobody sees.
 */
export function useWideList(list: RefObject<HTMLElement | null>): boolean {
  const [isWide, setWide] = useState(() => window.innerWidth >= wide);
  useLayoutEffect(() => {
    const element = list.current;
    if (!element) return;
    const measure = () => setWide(element.getBoundingClientRect().width >= wide);
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [list]);
  return isWide;
}

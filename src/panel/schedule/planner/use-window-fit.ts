import type { RefObject } from 'preact';
import { useLayoutEffect } from 'preact/hooks';

/** Tells the styles where a box begins on the page, in `--above`, so that it can end with the window. */
export function useWindowFit(box: RefObject<HTMLElement | null>) {
  useLayoutEffect(() => {
    const measure = () => {
      if (!box.current) return;
      const { top } = box.current.getBoundingClientRect();
      box.current.style.setProperty('--above', `${Math.round(top + scrollY)}px`);
    };
    measure();
    // What stands above may open, close or wrap. The box answers in the next frame: its own height is part of the page's.
    const page = new ResizeObserver(() => requestAnimationFrame(measure));
    page.observe(document.body);
    return () => page.disconnect();
  }, []);
}

import type { RefObject } from 'preact';
import { useEffect, useLayoutEffect, useState } from 'preact/hooks';
import { useLatest } from './latest';

export function isPageVisible(): boolean {
  return document.visibilityState !== 'hidden';
}

export function usePageVisible(): boolean {
  const [visible, setVisible] = useState(true);
  useEffect(() => {
    const update = () => setVisible(isPageVisible());
    update();
    document.addEventListener('visibilitychange', update);
    return () => document.removeEventListener('visibilitychange', update);
  }, []);
  return visible;
}

/** Calls the latest callback when the person comes back to the page: from another app or tab, or the in-app browser. */
export function usePageReturn(callback: () => void): void {
  const latest = useLatest(callback);
  useEffect(() => {
    const notice = () => isPageVisible() && latest.current();
    document.addEventListener('visibilitychange', notice);
    return () => document.removeEventListener('visibilitychange', notice);
  }, []);
}

/**
 * Calls the latest callback every so many milliseconds while the page is visible; null rests. A turn that was missed in
 * the background is made up for when the person comes back.
 */
export function useVisibleInterval(callback: () => void, period: number | null): void {
  const latest = useLatest(callback);
  useEffect(() => {
    if (period === null) return;
    let last = Date.now();
    const turn = () => {
      if (!isPageVisible()) return;
      last = Date.now();
      latest.current();
    };
    const onReturn = () => Date.now() - last >= period && turn();
    const timer = setInterval(turn, period);
    document.addEventListener('visibilitychange', onReturn);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', onReturn);
    };
  }, [period]);
}

/** The value as it stood once it has not changed for so many milliseconds. */
export function useDebounced<T>(value: T, delay = 250): T {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}

/** Calls back once a value has stood unchanged for so many milliseconds; an empty one may stay. */
export function useExpiry(value: unknown, period: number, expire: () => void): void {
  const latest = useLatest(expire);
  useEffect(() => {
    if (!value) return;
    const timer = setTimeout(() => latest.current(), period);
    return () => clearTimeout(timer);
  }, [value, period]);
}

/** Whether a media query holds. False at the first drawing, so that pages drawn ahead are taken over unchanged. */
export function useMedia(query: string): boolean {
  const [matches, setMatches] = useState(false);
  useEffect(() => {
    const list = matchMedia(query);
    const update = () => setMatches(list.matches);
    update();
    list.addEventListener('change', update);
    return () => list.removeEventListener('change', update);
  }, [query]);
  return matches;
}

export function useReducedMotion(): boolean {
  return useMedia('(prefers-reduced-motion: reduce)');
}

/** Whether the element is in view, or within `margin` pixels of it; with `once` it stays true after the first time. */
export function useInView(ref: RefObject<Element | null>, { once = true, threshold = 0.2, margin = 0 } = {}): boolean {
  const [inView, setInView] = useState(false);
  useEffect(() => {
    const observer = new IntersectionObserver(
      ([entry]) => {
        const visible = entry?.isIntersecting ?? false;
        if (visible && once) observer.disconnect();
        if (visible || !once) setInView(visible);
      },
      { threshold, rootMargin: `${margin}px` },
    );
    observer.observe(ref.current as Element);
    return () => observer.disconnect();
  }, [ref, once, threshold, margin]);
  return inView;
}

/** Calls back when something outside the element is pressed, for a menu that is open over the page. */
export function useOutsidePress(ref: RefObject<Element | null>, onPress: () => void, active: boolean): void {
  const latest = useLatest(onPress);
  useLayoutEffect(() => {
    if (!active) return;
    const listener = ({ target }: PointerEvent) => {
      if (!ref.current?.contains(target as Node)) latest.current();
    };
    document.addEventListener('pointerdown', listener);
    return () => document.removeEventListener('pointerdown', listener);
  }, [ref, active]);
}

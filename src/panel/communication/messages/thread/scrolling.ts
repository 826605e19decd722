import type { RefObject } from 'preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useReducedMotion } from '../../../../core/hooks';
import type { Message } from '../message';

type Ref = RefObject<HTMLElement | null>;

const isWide = () => matchMedia('(min-width: 1024px)').matches;

/** Beside the list the messages scroll by themselves; alone they scroll with the page. */
const scroller = (log: Ref) => (isWide() && log.current) || document.documentElement;

/** Keeps the newest message in view, unless the reader has scrolled away: then `hasNews` tells of it. */
export function useNewestInView(log: Ref, foot: Ref, messages: readonly Message[]) {
  const [hasNews, setHasNews] = useState(false);
  const atBottom = useRef(true);
  const shownCount = useRef(0);
  const reducedMotion = useReducedMotion();

  const toEnd = (smoothly = false) => {
    const area = scroller(log);
    area.scrollTo({ top: area.scrollHeight, behavior: smoothly && !reducedMotion ? 'smooth' : 'instant' });
    atBottom.current = true;
    setHasNews(false);
  };

  useLayoutEffect(() => {
    if (!shownCount.current) toEnd();
    else if (messages.length > shownCount.current) {
      if (atBottom.current || messages.at(-1)?.own) toEnd(true);
      else setHasNews(true);
    }
    shownCount.current = messages.length;
  }, [messages.length]);

  useEffect(() => {
    let lastTop = scroller(log).scrollTop;
    const check = () => {
      const { scrollHeight, scrollTop, clientHeight } = scroller(log);
      const isNear = scrollHeight - scrollTop - clientHeight < (isWide() ? 140 : 200);
      // On its smooth way to the end the view still counts as there.
      atBottom.current = isNear || (atBottom.current && scrollTop >= lastTop);
      lastTop = scrollTop;
      if (isNear) setHasNews(false);
    };
    // A longer reply, its files and the keyboard would cover the last lines.
    const growth = new ResizeObserver(() => atBottom.current && toEnd());
    if (foot.current) growth.observe(foot.current, { box: 'border-box' });
    document.addEventListener('scroll', check, { capture: true, passive: true });
    return () => {
      growth.disconnect();
      document.removeEventListener('scroll', check, { capture: true });
    };
  }, []);

  return { hasNews, showNews: () => toEnd(true) };
}

const portion = 40;

/** How many of the oldest messages are not drawn yet. They follow in portions before the reader scrolls up to them. */
export function useOlderPortions(log: Ref, total: number): number {
  const [left, setLeft] = useState(Math.max(0, total - portion));
  const skipped = Math.min(left, Math.max(0, total - portion));
  const anchor = useRef<{ element: Element; top: number }>(undefined);

  useLayoutEffect(() => {
    const held = anchor.current;
    anchor.current = undefined;
    // Not every browser keeps the reader's place when something is put above it.
    if (held) scroller(log).scrollTop += held.element.getBoundingClientRect().top - held.top;
    if (!skipped) return;
    const check = () => {
      const element = log.current?.querySelector('.msg');
      if (!element) return;
      const { top } = element.getBoundingClientRect();
      if (top < -window.innerHeight) return;
      anchor.current = { element, top };
      setLeft(Math.max(0, skipped - portion));
    };
    document.addEventListener('scroll', check, { capture: true, passive: true });
    return () => document.removeEventListener('scroll', check, { capture: true });
  }, [skipped]);

  return skipped;
}

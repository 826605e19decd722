import { useEffect, useRef, useState } from 'preact/hooks';

/**
 * The first rows of a list that is held whole, and `step` more with each `showMore`. `choice` names the search and the
 * filters: another choice begins again at its first rows, while the same one keeps its length over a reload.
 */
export function useShowMore<Row>(rows: readonly Row[], step: number, choice = '') {
  const held = useRef({ choice, count: step });
  if (held.current.choice !== choice) held.current = { choice, count: step };
  const [, redraw] = useState(0);
  const { count } = held.current;
  return {
    shown: rows.slice(0, count),
    hidden: Math.max(0, rows.length - count),
    showMore(more = step) {
      held.current.count += more;
      redraw((turn) => turn + 1);
    },
  };
}

/** Fills the window, and is few enough that a letter typed into the search shows its first answers at once. */
const portion = 18;

/** Like `useShowMore`, but the next rows follow by themselves before the reader reaches the element `end`. */
export function usePortions<Row>(rows: readonly Row[], choice?: string) {
  const { shown, hidden, showMore } = useShowMore(rows, portion, choice);
  const end = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!end.current) return;
    const observer = new IntersectionObserver((entries) => entries.at(-1)?.isIntersecting && showMore(2 * portion), {
      rootMargin: '400px',
    });
    observer.observe(end.current);
    // Paper cannot be scrolled.
    const showAll = () => showMore(hidden);
    window.addEventListener('beforeprint', showAll);
    return () => {
      observer.disconnect();
      window.removeEventListener('beforeprint', showAll);
    };
  }, [hidden, choice]);
  return { shown, end: hidden > 0 ? end : undefined };
}

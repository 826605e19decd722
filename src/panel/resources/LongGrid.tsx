import type { VNode } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';

/** Fills the window, so that a letter typed into the search shows its first answers at once. */
const first = 18;
const portion = 30;

interface Props<Row> {
  rows: readonly Row[];
  draw: (row: Row) => VNode;
  /** Names the choice of rows; another choice begins again at its first ones. */
  choice: string;
}

/** Draws a long list of cards in portions: the next one follows before the reader reaches the end. */
export function LongGrid<Row>({ rows, draw, choice }: Props<Row>) {
  const [drawn, setDrawn] = useState({ choice, count: first });
  const count = drawn.choice === choice ? drawn.count : first;
  const more = count < rows.length;
  const end = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!more || !end.current) return;
    const observer = new IntersectionObserver(
      ([entry]) => entry?.isIntersecting && setDrawn({ choice, count: count + portion }),
      { rootMargin: '400px' },
    );
    observer.observe(end.current);
    return () => observer.disconnect();
  }, [more, choice, count]);
  return (
    <>
      <div class="res-grid">{rows.slice(0, count).map(draw)}</div>
      {more && <div ref={end} />}
    </>
  );
}

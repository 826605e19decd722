import { useLayoutEffect, useRef } from 'preact/hooks';
import { leave } from '../../../core/unsaved';

/** `page` switches the parts of a screen, `lined` those of a card or a drawer. */
export type TabLook = 'page' | 'lined';

/** As wide as the fade at an edge. */
const fade = 40;

function markEdges(row: HTMLElement) {
  row.classList.toggle('has-less', row.scrollLeft > 1);
  row.classList.toggle('has-more', row.scrollWidth - row.clientWidth - row.scrollLeft > 1);
}

/** Sideways only: `scrollIntoView` would move the page too. */
function reveal(row: HTMLElement, tab: HTMLElement) {
  const frame = row.getBoundingClientRect();
  const { left, right } = tab.getBoundingClientRect();
  if (left < frame.left + fade) row.scrollLeft -= frame.left + fade - left;
  else if (right > frame.right - fade) row.scrollLeft += right - frame.right + fade;
}

function placeAfter(key: string, place: number, count: number): number | undefined {
  if (key === 'ArrowRight') return (place + 1) % count;
  if (key === 'ArrowLeft') return (place + count - 1) % count;
  if (key === 'Home') return 0;
  return key === 'End' ? count - 1 : undefined;
}

/** What another tab takes away: the panel of the chosen one or, where tabs switch a screen's parts, all beside them. */
function contentOf(row: HTMLElement | null, look?: TabLook): Element | null | undefined {
  const panel = row?.querySelector('[aria-selected="true"]')?.getAttribute('aria-controls');
  if (panel) return document.getElementById(panel);
  return look === 'page' && !row?.closest('form') ? row?.parentElement : null;
}

/**
 * A row of tabs: the arrows, Home and End choose one; where the row overflows, it fades at that edge and keeps the
 * chosen tab in sight. Whoever typed something below is asked before it goes. `row` goes onto the list, `onKeyDown` onto
 * each tab, and `choose` answers its click.
 */
export function useTabRow<Key extends string>(
  items: readonly { key: Key }[],
  value: Key,
  onChange: (key: Key) => void,
  look?: TabLook,
) {
  const row = useRef<HTMLDivElement>(null);
  const askedByKeyboard = useRef<Key | undefined>(undefined);

  useLayoutEffect(() => {
    const list = row.current;
    if (!list) return;
    const chosen = list.querySelector<HTMLElement>('[aria-selected="true"]');
    if (askedByKeyboard.current === value) chosen?.focus();
    askedByKeyboard.current = undefined;
    const onScroll = () => markEdges(list);
    // Also reports once at the start, when the page is laid out anyway.
    const sizes = new ResizeObserver(() => {
      if (chosen) reveal(list, chosen);
      markEdges(list);
    });
    for (const element of [list, ...list.children]) sizes.observe(element);
    list.addEventListener('scroll', onScroll, { passive: true });
    return () => {
      sizes.disconnect();
      list.removeEventListener('scroll', onScroll);
    };
  }, [value, items.length]);

  const choose = (key: Key) => {
    const place = key !== value && contentOf(row.current, look);
    if (place) leave(() => onChange(key), { place });
    else onChange(key);
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.altKey || event.ctrlKey || event.metaKey) return;
    const focused = [...(row.current?.children ?? [])].indexOf(event.currentTarget as Element);
    const next = items[placeAfter(event.key, focused, items.length) ?? -1];
    if (!next) return;
    event.preventDefault();
    if (next.key === value) return row.current?.querySelector<HTMLElement>('[aria-selected="true"]')?.focus();
    askedByKeyboard.current = next.key;
    choose(next.key);
  };

  return { row, choose, onKeyDown };
}

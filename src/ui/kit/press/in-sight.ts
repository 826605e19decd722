/** Between what is brought into view and the bar next to it. */
const gap = 8;
/** Some bars float: they begin a little inside the window's edge. */
const floating = 24;

export function scrollerOf(element: Element): Element {
  for (let box = element.parentElement; box && box !== document.body; box = box.parentElement) {
    if (box.scrollHeight > box.clientHeight && /auto|scroll/.test(getComputedStyle(box).overflowY)) return box;
  }
  return document.documentElement;
}

/** The bar or notice that lies over the page at this height, where the element would be hidden by it. */
function barAt(element: Element, y: number): DOMRect | undefined {
  const { left, right } = element.getBoundingClientRect();
  for (const x of [left + 1, (left + right) / 2, right - 1]) {
    let over = document.elementFromPoint(x, y);
    for (; over && !over.contains(element) && !element.contains(over); over = over.parentElement) {
      if (!/fixed|sticky/.test(getComputedStyle(over).position)) continue;
      const bar = over.getBoundingClientRect();
      if (bar.height < innerHeight / 2) return bar;
    }
  }
  return undefined;
}

/** How far the scroller must move until the element can be seen, or its beginning when there is no room for all of it. */
function hiddenBy(element: Element, scroller: Element): number {
  const view = window.visualViewport;
  let upper = view?.offsetTop ?? 0;
  let lower = upper + (view?.height ?? innerHeight);
  if (scroller !== document.documentElement) {
    const box = scroller.getBoundingClientRect();
    upper = Math.max(upper, box.top);
    lower = Math.min(lower, box.bottom);
  }
  const above = (y: number) => barAt(element, y + 1) ?? barAt(element, y + floating);
  const below = (y: number) => barAt(element, y - 1) ?? barAt(element, y - floating);
  for (let bar = above(upper); bar && bar.bottom > upper; bar = above(upper)) upper = bar.bottom;
  for (let bar = below(lower); bar && bar.top < lower; bar = below(lower)) lower = bar.top;

  const { top, bottom } = element.getBoundingClientRect();
  if (top < upper) return top - upper - gap;
  return bottom > lower ? Math.min(bottom - lower + gap, top - upper - gap) : 0;
}

/**
 * Shows what a press has brought, wherever it stands: clear of every bar that sticks to the window or the dialog, and
 * moving no further than that takes. Never for what has come by itself.
 */
export function bringIntoView(element: Element | null | undefined): void {
  if (!element?.getClientRects().length) return;
  const scroller = scrollerOf(element);
  if (!hiddenBy(element, scroller)) return;
  element.scrollIntoView({ block: 'nearest', behavior: 'instant' });
  scroller.scrollBy({ top: hiddenBy(element, scroller), behavior: 'instant' });
}

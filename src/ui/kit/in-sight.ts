import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/** Between what is brought into view and the bar next to it. */
const gap = 8;
/** Some bars float: they begin a little inside the window's edge. */
const floating = 24;

function scrollerOf(element: Element): Element {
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

/** The last pressed control and all that was around it, the nearest first, with their places in the window. */
let pressed: { element: Element; top: number }[] = [];
let pressedAt = 0;
/** Whether the person has scrolled since, and looks elsewhere now. */
let hasScrolled = false;
/** An outcome that comes later is nobody's answer any more. */
const patience = 60_000;

function onClick(event: Event) {
  if (!(event.target instanceof Element) || !event.target.closest('button, a, input, select, summary')) return;
  const around = event.composedPath().filter((one) => one instanceof Element);
  pressed = around.map((element) => ({ element, top: element.getBoundingClientRect().top }));
  pressedAt = Date.now();
  hasScrolled = false;
}

/** What comes while somebody types must not move the page. */
function onInput(event: Event) {
  if ((event as InputEvent).inputType) pressed = [];
}

function onScroll() {
  hasScrolled = true;
}

/** Sent again with the same fault, a form keeps the line that it has; whoever sent it may be far from there. */
function onSubmit({ target }: Event) {
  setTimeout(() => {
    const refusal = (target as Element).querySelector('.form-error');
    if (refusal) show(refusal);
  });
}

/** Lets the lines that tell an outcome know what they answer. Called once, when the program starts. */
export function followPresses(): void {
  document.addEventListener('click', onClick, true);
  document.addEventListener('input', onInput, true);
  document.addEventListener('submit', onSubmit, true);
  for (const name of ['wheel', 'touchmove']) document.addEventListener(name, onScroll, { passive: true });
}

const isAwaited = () => Date.now() - pressedAt < patience;

/** What a line speaks about. It does not answer a press elsewhere, such as the one that has led to its page. */
const surroundings = 'form, section, article, li, .card, .screen, [role="dialog"], [role="tabpanel"]';

function answersPress(line: Element): boolean {
  const place = line.parentElement?.closest(surroundings);
  return isAwaited() && pressed.some(({ element }) => element === place);
}

/** More than a line takes. */
const mostPushed = 100;

/** A line that comes or goes above the pressed control moves it, and the next press would meet its neighbour. */
function keepPlace(): void {
  const control = pressed.find(({ element }) => element.isConnected);
  if (!control || hasScrolled || !isAwaited()) return;
  const pushed = control.element.getBoundingClientRect().top - control.top;
  if (Math.abs(pushed) < mostPushed) scrollerOf(control.element).scrollBy({ top: pushed, behavior: 'instant' });
}

let isShowing = false;

/** Of several lines that come at once, the first is shown. */
function show(line: Element): void {
  if (isShowing) return;
  isShowing = true;
  // After the focus has found its place, and a line that follows the page has begun to.
  requestAnimationFrame(() => {
    isShowing = false;
    bringIntoView(line);
  });
}

/** For a line that tells how something went: when it answers a press, it comes into view, and pushes nothing away. */
export function useAnswer(ref: RefObject<HTMLElement | null>, isLive = true): void {
  const told = useRef('');
  useLayoutEffect(() => {
    const line = ref.current;
    const text = line?.textContent ?? '';
    if (!isLive || text === told.current) return;
    told.current = text;
    if (line && !answersPress(line)) return;
    keepPlace();
    if (line) show(line);
  });
  useLayoutEffect(
    () => () => {
      if (told.current) requestAnimationFrame(keepPlace);
    },
    [],
  );
}

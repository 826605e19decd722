import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { marks } from '../../../core/marks';
import { bringIntoView, scrollerOf } from './in-sight';
import { lastPress, movedSince, type Press } from './last-press';

/** An outcome that comes later is nobody's answer any more. */
const patience = 60_000;

function awaited(): Press | undefined {
  const press = lastPress();
  return press && performance.now() - press.time < patience ? press : undefined;
}

/** Sent again with the same fault, a form keeps the line that it has; whoever sent it may be far from there. */
function onSubmit({ target }: Event) {
  setTimeout(() => {
    const refusal = (target as Element).querySelector(marks.refusal);
    if (refusal) show(refusal);
  });
}

/** The browser brings the next stop of the keyboard into the window, but leaves it below the bars. */
function onKey({ key }: KeyboardEvent) {
  if (key === 'Tab') setTimeout(() => bringIntoView(document.querySelector(':focus')));
}

/** Called once, when the program starts. */
export function showOutcomes(): void {
  document.addEventListener('submit', onSubmit, true);
  document.addEventListener('keydown', onKey, true);
}

/** What a line speaks about. It does not answer a press elsewhere, such as the one that has led to its page. */
const surroundings = 'form, section, article, li, .card, .screen, [role="dialog"], [role="tabpanel"]';

function comesOfPress(line: Element): boolean {
  const place = line.parentElement?.closest(surroundings);
  return !!awaited()?.around.some(({ element }) => element === place);
}

/** More than a line takes. */
const mostPushed = 100;

/** A line that comes or goes above the pressed control moves it, and the next press would meet its neighbour. */
function keepPlace(): void {
  const press = awaited();
  const pushed = press && !press.isPast && movedSince(press);
  if (pushed && Math.abs(pushed.top) < mostPushed) {
    scrollerOf(pushed.element).scrollBy({ top: pushed.top, behavior: 'instant' });
  }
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
export function useOutcomeShown(ref: RefObject<HTMLElement | null>, isLive = true): void {
  const told = useRef('');
  useLayoutEffect(() => {
    const line = ref.current;
    const text = line?.textContent ?? '';
    if (!isLive || text === told.current) return;
    told.current = text;
    if (line && !comesOfPress(line)) return;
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

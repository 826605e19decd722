import type { RefObject } from 'preact';
import { useLayoutEffect } from 'preact/hooks';
import { closeOnBack } from '../../../core/back';
import { useLatest } from '../../../core/hooks';
import { marks } from '../../../core/marks';
import { selectAll } from '../fields/select-all';
import { stayAboveKeyboard } from '../keyboard';
import { neighbourOf, nextFocus } from './focus';

type KeyHandler = (event: KeyboardEvent) => void;

/** Everything that lies over the page, the topmost last. Only that one hears the keyboard. */
const open: KeyHandler[] = [];

function onKeyDown(event: KeyboardEvent) {
  if (event.defaultPrevented) return;
  // A key that is held closes one thing: the next one is the question whether to leave it.
  if (event.key === 'Escape' && event.repeat) event.preventDefault();
  else open.at(-1)?.(event);
}

function addLayer(handler: KeyHandler): () => void {
  if (open.length === 0) document.addEventListener('keydown', onKeyDown);
  open.push(handler);
  const forgetBack = closeOnBack(() => handler(new KeyboardEvent('keydown', { key: 'Escape' })));
  return () => {
    forgetBack();
    open.splice(open.indexOf(handler), 1);
    if (open.length === 0) document.removeEventListener('keydown', onKeyDown);
  };
}

/** Escape for a menu or a list that lies over the page; a dialog below it hears nothing meanwhile. */
export function useEscape(onEscape: () => void, active = true): void {
  const latest = useLatest(onEscape);
  useLayoutEffect(() => {
    if (!active) return;
    return addLayer((event) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      latest.current();
    });
  }, [active]);
}

let locks = 0;
let unlock = () => {};

/** Keeps the page behind a dialog from scrolling, without a jump where the scroll bar was. */
function lockPage(): () => void {
  if (locks++ === 0) {
    const { style } = document.body;
    const { overflow, paddingRight } = style;
    const scrollBar = innerWidth - document.documentElement.clientWidth;
    style.overflow = 'hidden';
    if (scrollBar > 0) style.paddingRight = `${scrollBar}px`;
    unlock = () => {
      style.overflow = overflow;
      style.paddingRight = paddingRight;
    };
  }
  return () => {
    if (--locks === 0) unlock();
  };
}

type ClosedListener = (openerIsGone: boolean) => void;
const closedListeners = new Set<ClosedListener>();

/** Calls the latest callback whenever a dialog has closed, and tells whether what opened it has gone meanwhile. */
export function useDialogClosed(onClosed: ClosedListener): void {
  const latest = useLatest(onClosed);
  useLayoutEffect(() => {
    const listener: ClosedListener = (openerIsGone) => latest.current(openerIsGone);
    closedListeners.add(listener);
    return () => {
      closedListeners.delete(listener);
    };
  }, []);
}

/** Whether somebody fills in a form that lies over the page. */
export function isFormOpen(): boolean {
  return !!document.querySelector(`${marks.window} :is(form, textarea)`);
}

interface DialogRules {
  onClose: () => void;
  /** While locked, Escape does nothing. */
  locked?: boolean;
  /** What takes the focus when the dialog opens. */
  firstFocus: (dialog: HTMLElement) => HTMLElement | null;
}

/** What had the focus before each dialog opened. */
const openers = new WeakMap<Element, Element>();

/** The control in which the focus belongs once `place` can be used again: from a dialog over it, what opened that. */
export function returnTarget(control: Element | null, place: Element | null): Element | null {
  const dialog = control?.closest('[role="dialog"]');
  return (dialog && !dialog.contains(place) && openers.get(dialog)) || control;
}

/** A control that is disabled while a write runs loses the focus, and gets it back when it can be used again. */
function returnFocus(dialog: HTMLElement): () => void {
  let last: HTMLElement | undefined;
  const remember = ({ target }: FocusEvent) => {
    last = target as HTMLElement;
  };
  const forget = () => {
    // Left on purpose
    if (!last?.matches(':disabled')) last = undefined;
  };
  const observer = new MutationObserver(() => {
    if (last && document.activeElement === document.body && dialog.contains(last)) last.focus({ preventScroll: true });
  });
  dialog.addEventListener('focusin', remember);
  dialog.addEventListener('focusout', forget);
  observer.observe(dialog, { subtree: true, attributeFilter: ['disabled'] });
  return () => {
    observer.disconnect();
    dialog.removeEventListener('focusin', remember);
    dialog.removeEventListener('focusout', forget);
  };
}

/** The keyboard of a modal dialog: the focus comes in, stays in and goes back; Escape closes. */
export function useDialog(dialog: RefObject<HTMLElement | null>, rules: DialogRules): void {
  const latest = useLatest(rules);
  useLayoutEffect(() => {
    const element = dialog.current;
    if (!element) return;
    const opener = document.activeElement as HTMLElement | null;
    if (opener) openers.set(element, opener);
    const neighbour = neighbourOf(opener);
    const stopReturning = returnFocus(element);
    const first = latest.current.firstFocus(element);
    first?.focus();
    // What is typed takes the place of a number that stands there, as after a Tab.
    if (first?.matches('input.num')) selectAll(first as HTMLInputElement);
    const unlockPage = lockPage();
    const letGo = stayAboveKeyboard(element);
    const removeLayer = addLayer((event) => {
      if (event.key === 'Escape') {
        event.preventDefault();
        if (!latest.current.locked) latest.current.onClose();
      } else if (event.key === 'Tab') {
        const target = nextFocus(element, document.activeElement, event.shiftKey);
        if (!target) return;
        event.preventDefault();
        target.focus();
      }
    });
    return () => {
      removeLayer();
      letGo();
      stopReturning();
      unlockPage();
      opener?.focus();
      // A press beside the dialog takes the focus once more, and what was done in it may have taken its opener.
      requestAnimationFrame(() => {
        if (document.activeElement === document.body) opener?.focus();
        // An opener may only be out of use until the screen has loaded again: the page keeps its place.
        if (document.activeElement === document.body) neighbour()?.focus({ preventScroll: true });
      });
      for (const listener of closedListeners) listener(!!opener && !opener.isConnected);
    };
  }, []);
}

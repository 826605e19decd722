const controls = 'a, button, summary, input, select, textarea, label';

export const isControl = (element: Element) => element.matches(controls);

interface Place {
  element: Element;
  top: number;
}

export interface Press {
  /** What was pressed, a control unless there was none. */
  control: Element;
  isByKey: boolean;
  /** At which point of the window, unless it was by a key. */
  x: number;
  y: number;
  /** What lay at that point: a phone presses the control beside a finger that has just missed it. */
  there?: Element;
  time: number;
  /** The last pressed control and all that stands around it, the nearest first, with their heights in the window. */
  around: Place[];
  /** Whether the person has gone on since: has scrolled, or used another key. */
  isPast: boolean;
}

let last: Press | undefined;

/** The only note of what the person has pressed. */
export const lastPress = () => last;

/** What a press on this element works. */
export function controlOf(element: Element): Element {
  const control = element.closest(controls) ?? element;
  return (control as Partial<HTMLLabelElement>).control ?? control;
}

/** What a press at this point of the window would work, without a phone's help. */
export function controlAt(x: number, y: number): Element | undefined {
  const there = document.elementFromPoint(x, y);
  return there ? controlOf(there) : undefined;
}

const placeOf = (element: Element): Place => ({ element, top: element.getBoundingClientRect().top });

export function notePress(event: MouseEvent | KeyboardEvent): void {
  const { clientX: x, clientY: y, timeStamp: time, detail } = event as MouseEvent;
  const control = controlOf(event.target as Element);
  // Whoever presses beside the controls still waits for what the last one has set going.
  const around = isControl(control)
    ? event.composedPath().filter((one) => one instanceof Element)
    : (last?.around ?? []).map(({ element }) => element);
  // In WebKit a label's own click has no count either, and a key's click has a place: it is what the press before it was.
  const isByKey = event.type === 'keydown' || (!detail && (last?.control !== control || last.isByKey));
  const there = isByKey ? undefined : controlAt(x, y);
  last = { control, isByKey, x, y, there, time, around: around.map(placeOf), isPast: false };
}

/** What was pressed, and how far it has moved down the window since. Undefined when all of it has gone. */
export function movedSince({ around }: Press): Place | undefined {
  const old = around.find(({ element }) => element.isConnected);
  return old && { element: old.element, top: placeOf(old.element).top - old.top };
}

/** Called once, when the program starts. */
export function followLastPress(): void {
  const note = (now: Partial<Press>) => last && Object.assign(last, now);
  const onScroll = () => note({ isPast: true });
  for (const name of ['wheel', 'touchmove']) window.addEventListener(name, onScroll, { capture: true, passive: true });
  // What comes while somebody types must not move the page.
  window.addEventListener('input', (event) => (event as InputEvent).inputType && note({ around: [] }), true);
}

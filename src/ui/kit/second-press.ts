/**
 * People press twice where one press is enough, and by then something else may lie under the finger. For a moment after
 * a press its place takes another one only from the same control, and only where pressing twice is meant.
 */
const moment = 500;
const reach = 16;

const controls = 'a, button, summary, input, select, textarea, label';
/** The kit's buttons act. Other controls choose, tick and unfold, which may go on quickly until something is sent. */
const actions = '.button, .small-link, .icon-button:not(.steps)';

interface Press {
  x: number;
  y: number;
  time: number;
  control: Element;
  /** Whether something has been sent to the server since. */
  wrote: boolean;
}

let last: Press | undefined;

function controlOf(element: Element): Element {
  const control = element.closest(controls) ?? element;
  return (control as Partial<HTMLLabelElement>).control ?? control;
}

/** Whether it is what was pressed, and a second press is as good as the first. */
function isMeant(control: Element, press: Press): boolean {
  if (control !== press.control || control.matches(actions)) return false;
  return !press.wrote || control.matches('.steps') || !control.matches(controls);
}

function isSecond(event: Partial<PointerEvent> & MouseEvent, { x, y, time }: Press): boolean {
  // Some people let their computer wait longer for the second half of a double click.
  if (event.detail > 1 && event.pointerType !== 'touch') return true;
  return event.timeStamp - time < moment && Math.hypot(event.clientX - x, event.clientY - y) < reach;
}

/** Whether what lies under this event must not be pressed yet. */
function comesTooSoon(event: MouseEvent): boolean {
  return !!last && isSecond(event, last) && !isMeant(controlOf(event.target as Element), last);
}

/** A pointer that is about to press finds the control covered until it can be pressed, so that a story waits for it. */
function onApproach(event: PointerEvent): void {
  if (!last || !(event.target instanceof Element) || !comesTooSoon(event)) return;
  const control = controlOf(event.target);
  if (!control.matches(controls)) return;
  const { style } = control.closest('label') ?? (control as HTMLElement);
  style.pointerEvents = 'none';
  setTimeout(
    () => {
      style.pointerEvents = '';
    },
    // A busy machine may take its time between the approach and the press.
    moment - event.timeStamp + last.time + 100,
  );
}

function onPress(event: MouseEvent): void {
  const isClick = event.type === 'click';
  // The keyboard and a screen reader press a control, not a place.
  if (!(event.target instanceof Element) || (isClick && event.detail === 0)) return;
  if (comesTooSoon(event)) {
    event.preventDefault();
    event.stopPropagation();
  } else if (isClick) {
    const { clientX: x, clientY: y, timeStamp: time } = event;
    const control = controlOf(event.target);
    last = { x, y, time, control, wrote: false };
  }
}

/** Called once, when the program starts. */
export function ignoreSecondPresses(): void {
  for (const name of ['pointerover', 'pointermove'] as const) window.addEventListener(name, onApproach, true);
  for (const name of ['pointerdown', 'mousedown', 'click'] as const) window.addEventListener(name, onPress, true);
  window.addEventListener('orva-write', () => {
    if (last) last.wrote = true;
  });
}

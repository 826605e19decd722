/**
 * People press twice where one press is enough, and by then something else may lie under the finger. For a moment after
 * a press, nothing at its place takes another that has come or changed since, or that would do the same once more.
 */
const moment = 500;
const reach = 16;

const controls = 'a, button, summary, input, select, textarea, label';
/** The kit's buttons act. What another control does can be taken back by the same press, until something is sent. */
const actions = '.button, .small-link, .icon-button:not(.steps)';

interface Press {
  x: number;
  y: number;
  time: number;
  control: Element;
  name: string;
  /** Whether something has been sent to the server since. */
  wrote: boolean;
}

let last: Press | undefined;
let letGo = () => {};

function controlOf(element: Element): Element {
  const control = element.closest(controls) ?? element;
  return (control as Partial<HTMLLabelElement>).control ?? control;
}

const nameOf = (control: Element) => (control.matches(controls) ? (control.ariaLabel ?? control.textContent) : '');

/** Whether it is what was pressed, unchanged, and a second press is as good as the first. */
function isMeant(control: Element, press: Press): boolean {
  if (control !== press.control || nameOf(control) !== press.name || control.matches(actions)) return false;
  return !press.wrote || control.matches('.steps') || !control.matches(controls);
}

/** Lets presses through what must not be pressed yet, so that whoever looks before pressing finds it covered. */
function holdBack(press: Press): void {
  letGo();
  const held: HTMLElement[] = [];
  const look = () => {
    const there = document.elementFromPoint(press.x, press.y);
    const control = there && controlOf(there);
    if (!control?.matches(controls) || isMeant(control, press)) return;
    const whole = there?.closest('label') ?? (control as HTMLElement);
    whole.style.pointerEvents = 'none';
    held.push(whole);
  };
  let frame = requestAnimationFrame(look);
  const changes = new MutationObserver(() => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(look);
  });
  changes.observe(document.body, { subtree: true, childList: true, attributes: true, characterData: true });
  window.addEventListener('scroll', look, true);
  const end = setTimeout(() => letGo(), moment);
  letGo = () => {
    clearTimeout(end);
    cancelAnimationFrame(frame);
    changes.disconnect();
    window.removeEventListener('scroll', look, true);
    for (const { style } of held.splice(0)) style.pointerEvents = '';
  };
}

function isSecond({ type, detail, timeStamp, clientX, clientY }: MouseEvent, { x, y, time }: Press): boolean {
  // Some people let their device wait longer for the second half of a double click.
  if (type !== 'pointerdown' && detail > 1) return true;
  return timeStamp - time < moment && Math.hypot(clientX - x, clientY - y) < reach;
}

function onPress(event: MouseEvent): void {
  const isClick = event.type === 'click';
  // The keyboard and a screen reader press a control, not a place.
  if (!(event.target instanceof Element) || (isClick && event.detail === 0)) return;
  const control = controlOf(event.target);
  if (last && isSecond(event, last) && !isMeant(control, last)) {
    event.preventDefault();
    event.stopImmediatePropagation();
  } else if (isClick) {
    const { clientX: x, clientY: y, timeStamp: time } = event;
    last = { x, y, time, control, name: nameOf(control), wrote: false };
    holdBack(last);
  }
}

/** Called once, when the program starts. */
export function ignoreSecondPresses(): void {
  for (const name of ['pointerdown', 'mousedown', 'click'] as const) window.addEventListener(name, onPress, true);
  window.addEventListener('orva-write', () => {
    if (last) last.wrote = true;
  });
}

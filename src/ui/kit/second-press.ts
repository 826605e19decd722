import { controlOf, followLastPress, isControl, lastPress, movedSince, notePress, type Press } from './last-press';

/**
 * People press twice where one press is enough, or hold a key for too long, and by then something else may lie under the
 * finger or have the focus. For a moment after a press, another one acts only on the same control, and only where
 * pressing twice is meant.
 */
const moment = 500;
const reach = 16;

/** The kit's buttons act. Other controls choose, tick and unfold, which may go on quickly until something is sent. */
const actions = '.button, .small-link, .icon-button';
/** Arrows step, and some buttons add one more: as often as they are pressed. */
const steps = '.steps';
const fields = 'textarea, input:not([type="checkbox"])';

/** Whether the control that was pressed takes another press at once. */
function isRepeatable(control: Element, { wrote }: Press): boolean {
  return control.matches(steps) || !(wrote || control.matches(actions));
}

function ignore(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}

let isTouch = false;

function isSecond({ detail, timeStamp, clientX, clientY }: MouseEvent, { key, time, x, y }: Press): boolean {
  // A mouse knows how long its person takes for a double click.
  if (detail === 2 && !isTouch) return true;
  return !key && timeStamp - time < moment && Math.hypot(clientX - x, clientY - y) < reach;
}

function comesTooSoon(event: MouseEvent): boolean {
  const press = lastPress();
  if (!press || !isSecond(event, press)) return false;
  const control = controlOf(event.target as Element);
  if (control === press.control) {
    return isControl(control) && !control.matches(fields) && !isRepeatable(control, press);
  }
  // Whoever has scrolled since has looked.
  return !(press.isPast && movedSince(press)?.top);
}

/** Whether the press under way is ignored, from its beginning to its click. */
let isIgnored: boolean | undefined;

function onPress(event: MouseEvent): void {
  const { type, detail, target } = event;
  if (!(target instanceof Element)) return;
  const isClick = type === 'click';
  // The keyboard and a screen reader press a control, not a place.
  if (isClick && detail === 0) {
    notePress(event);
    return;
  }
  if (type === 'pointerdown') {
    isTouch = (event as PointerEvent).pointerType === 'touch';
    isIgnored = undefined;
  }
  if (!isClick || isIgnored === undefined) isIgnored ||= comesTooSoon(event);
  if (isIgnored) ignore(event);
  else if (type !== 'pointerdown') notePress(event);
  if (isClick) isIgnored = undefined;
}

/** Whether a key that is held, or pressed twice with no other between, may act where the focus is now. */
function isKeyMeant({ key, repeat, target }: KeyboardEvent, press: Press | undefined): boolean {
  const control = controlOf(target as Element);
  // Space scrolls.
  if (!isControl(control)) return true;
  if (control !== press?.control) return false;
  // Enter sends what was typed, unless it begins a new line.
  if (control.matches(fields)) return key === ' ' || control.matches('textarea');
  return !repeat && isRepeatable(control, press);
}

function onKey(event: KeyboardEvent): void {
  const { key, timeStamp } = event;
  const press = lastPress();
  if (event.isComposing || (key !== 'Enter' && key !== ' ')) {
    if (press) press.isPast = true;
    return;
  }
  const isQuick = press?.key === key && !press.isPast && timeStamp - press.time < moment;
  if ((event.repeat || isQuick) && !isKeyMeant(event, press)) {
    ignore(event);
    // Whoever goes on pressing has not looked up yet.
    if (press) press.time = timeStamp;
  } else notePress(event);
}

/** Called once, when the program starts. */
export function ignoreSecondPresses(): void {
  followLastPress();
  for (const name of ['pointerdown', 'mousedown', 'click'] as const) window.addEventListener(name, onPress, true);
  window.addEventListener('keydown', onKey, true);
}

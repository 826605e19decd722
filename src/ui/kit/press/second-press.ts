import { marks } from '../../../core/marks';
import { controlAt, controlOf, followLastPress, isControl, lastPress, notePress, type Press } from './last-press';

/**
 * People press twice where one press is enough, or hold a key for too long, and by then something else may lie under the
 * finger or have the focus. So until the person pauses, a control takes one press, what lies beside it takes one only
 * while that control still lies there, and a key acts only where the last one did.
 */
const pause = 500;
/** How far a shaking hand strays. */
const reach = 40;
/** No two controls lie nearer to each other. */
const leastWay = 24;

/** In a text every key and every click counts, and an arrow steps as often as it is pressed, but not while it is held. */
function takesMore(control: Element, isHeld = false): boolean {
  if (!isControl(control) || control.matches('textarea, input:not([type="checkbox"])')) return true;
  return control.matches(marks.steps) && !isHeld;
}

type Touched = Pick<Press, 'control' | 'x' | 'y' | 'there'>;

/** Whether the same lies at the point of a press as then. */
const isUnmoved = ({ x, y, there }: Touched) => !!there && controlAt(x, y) === there;

function isMeant({ detail, clientX, clientY, target }: MouseEvent, press: Press): boolean {
  const control = controlOf(target as Element);
  if (control === press.control) return takesMore(control);
  const way = detail === 2 ? 0 : Math.hypot(clientX - press.x, clientY - press.y);
  if (!(way < reach)) return true;
  // Whoever has missed the control goes on to it.
  return (way > leastWay || !isControl(press.control)) && isUnmoved(press);
}

/** Whoever goes on pressing has not looked up yet: the pause begins anew. */
function ignore(event: Event): void {
  event.preventDefault();
  event.stopImmediatePropagation();
  const press = lastPress();
  if (press) press.time = event.timeStamp;
}

/** Whether the press under way is ignored, from its beginning to its click. */
let isIgnored = false;
/**
 * Where it has begun: rows may move under a finger, and the browser clicks on what lies there by then. While nothing has
 * moved, another control is meant all the same: a phone presses the one next to a finger that has just missed it.
 */
let begun: Touched | undefined;

function onPress(event: MouseEvent): void {
  const { type, detail, target, timeStamp, clientX: x, clientY: y } = event;
  if (!(target instanceof Element)) return;
  const press = lastPress();
  const control = controlOf(target);
  if (type === 'pointerdown') [isIgnored, begun] = [false, { control, x, y, there: controlAt(x, y) }];
  else if (begun && begun.control !== control && isControl(control)) isIgnored ||= !isUnmoved(begun);
  if (type !== 'click') {
    // A mouse knows how long its person takes for a double click.
    const isSecond = press && !press.isPast && (detail === 2 || timeStamp - press.time < pause);
    isIgnored ||= !!isSecond && !isMeant(event, press);
  }
  // The keyboard and a screen reader click without having begun.
  if (isIgnored && (type !== 'click' || detail)) ignore(event);
  else if (type !== 'pointerdown') notePress(event);
  if (type === 'click') [isIgnored, begun] = [false, undefined];
}

function onKey(event: KeyboardEvent): void {
  const { key, timeStamp, target } = event;
  const press = lastPress();
  if (event.isComposing || (key !== 'Enter' && key !== ' ')) {
    if (press) press.isPast = true;
    return;
  }
  const isSecond = event.repeat || (press?.isByKey && !press.isPast && timeStamp - press.time < pause);
  const control = controlOf(target as Element);
  if (isSecond && !(control === press?.control && takesMore(control, event.repeat))) ignore(event);
  else notePress(event);
}

/** Called once, when the program starts. */
export function ignoreSecondPresses(): void {
  followLastPress();
  for (const name of ['pointerdown', 'mousedown', 'click'] as const) window.addEventListener(name, onPress, true);
  window.addEventListener('keydown', onKey, true);
}

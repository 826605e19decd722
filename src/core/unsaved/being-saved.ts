import { listen, pressNow } from '../events';
import { type Field, fields, isField, isTick, lookUps, settleTyped } from './typed';

/** How many writes have set out. */
let writes = 0;
/** The forms whose press is being saved, and whether the person was asked meanwhile if they want to leave them. */
const underWay = new Map<Element, boolean>();

export const isBeingSaved = (place: Node) => [...underWay.keys()].some((unit) => place.contains(unit));

export function noteAsked(place: Node): void {
  for (const unit of underWay.keys()) if (place.contains(unit)) underWay.set(unit, true);
}

/** Called once, when the program starts. */
export function keepLockedFields(): void {
  for (const name of ['click', 'mousedown', 'keydown']) document.addEventListener(name, keepLocked, true);
  listen('orva-write', () => writes++);
}

/** They change a form as its fields do, such as by one more row. Those at its foot send or leave it. */
const changing = 'button[type="button"]:not(:is(.modal-actions, .save-bar) *)';

/** Browsers let a read-only list, colour or slider be changed, and a read-only box be ticked. */
function keepLocked(event: Event) {
  const { target } = event;
  const button = target instanceof Element && target.closest<HTMLButtonElement>(changing);
  if (event.type === 'click' && button && button.form && underWay.has(button.form)) event.stopPropagation();
  if (!isField(target) || !(target as HTMLInputElement).readOnly) return;
  const isLeaving = event instanceof KeyboardEvent && /^(Tab|Escape)$/.test(event.key);
  const isChoice = /^(select|color|range)/.test(target.type);
  if (isChoice ? !isLeaving : event.type === 'click' && isTick(target)) event.preventDefault();
}

/** A button saves its whole form, or else what stands around it in its card, block or dialog. */
const unitOf = (button: Element) => button.closest('form') ?? button.closest('[role="dialog"], .block, .card');

/** A form or dialog within the unit is saved by itself. */
function isSavedWith(unit: Element, element: Element): boolean {
  const own = element.closest('form, [role="dialog"]');
  return unit.contains(element) && (!own || own.contains(unit));
}

const staysOpen = `${lookUps}, :disabled, [readonly]`;

export const isOnItsWay = (element: Element) => [...underWay.keys()].some((unit) => isSavedWith(unit, element));
export const isAsked = (element: Element) => [...underWay].some(([unit, asked]) => asked && isSavedWith(unit, element));

/**
 * Locks the fields that the present press wants to have saved, without taking the focus: no late answer takes away what
 * was typed since. Gives what lets go of them; once something was written with success, they count as saved.
 */
export function lockBeingSaved(): (isDone: boolean) => void {
  const { type, control } = pressNow();
  if (!control) return () => {};

  // A field that acts at once says nothing about the others, nor does a form's button that does not submit it.
  const unit = isField(control) ? control : unitOf(control);
  if (!unit || (unit.localName === 'form' && type !== 'submit')) return () => {};
  const saved = isField(unit)
    ? [unit]
    : [...unit.querySelectorAll<Field>(fields)].filter((field) => isSavedWith(unit, field));
  const open = saved.filter((field) => unit !== field && !field.matches(staysOpen)) as HTMLInputElement[];
  for (const field of open) field.readOnly = true;
  underWay.set(unit, false);
  const before = writes;
  return (isDone) => {
    for (const field of open) field.readOnly = false;
    underWay.delete(unit);
    if (isDone && writes > before) settleTyped((field) => saved.includes(field));
  };
}

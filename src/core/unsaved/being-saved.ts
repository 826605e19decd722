import { listen, pressNow } from '../events';
import { marks } from '../marks';
import { type Field, fields, holdsTyped, isField, isTick, lookUps, settleTyped } from './typed';

/** How many writes have set out: a press without one, such as for a preview, has saved nothing. */
let writes = 0;
/** What is being saved, and whether the person was asked meanwhile if they want to leave it. */
const underWay = new Map<Element, boolean>();

export const isBeingSaved = (place: Node) => [...underWay.keys()].some((unit) => place.contains(unit));

export function noteAsked(place: Node): void {
  for (const unit of underWay.keys()) if (place.contains(unit)) underWay.set(unit, true);
}

export function keepLockedFields(): void {
  for (const name of ['click', 'mousedown', 'keydown']) document.addEventListener(name, keepLocked, true);
  listen('orva-write', () => writes++);
  if (import.meta.env.DEV) for (const name of ['click', 'submit']) document.addEventListener(name, notePress, true);
}

/** They change a form as its fields do, such as by one more row. */
const changing = `button[type="button"]:not(${marks.formFoot} *)`;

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

type Press = ReturnType<typeof pressNow>;
let asking: Press | undefined;

/** Does what a button has asked about first: that saves what stands around the button, not in the question. */
export function answer(press: Press, work: () => void): void {
  asking = press;
  try {
    work();
  } finally {
    asking = undefined;
  }
}

/** What a press saves: a field that acts at once, the form that it submits, or what stands for a form around a button. */
function savedBy({ type, control }: Press): Element | null | undefined {
  if (!control || isField(control)) return control;
  const form = control.closest('form');
  if (form) return type === 'submit' ? form : null;
  return control.closest(`[role="dialog"], ${marks.form}`);
}

/** A form or dialog within the unit is saved by itself. */
function isSavedWith(unit: Element, element: Element): boolean {
  const own = element.closest('form, [role="dialog"]');
  return unit.contains(element) && (!own || own.contains(unit));
}

const staysOpen = `${lookUps}, :disabled, [readonly]`;

export const isSent = (element: Element) => [...underWay.keys()].some((unit) => isSavedWith(unit, element));
export const isAsked = (element: Element) => [...underWay].some(([unit, asked]) => asked && isSavedWith(unit, element));

/**
 * Locks the fields that the present press saves, and gives what lets go of them. Otherwise a mother who presses "Save" and
 * corrects the name while the answer is on its way would lose the correction when it closes the form.
 */
export function lockBeingSaved(): (isDone: boolean) => void {
  if (import.meta.env.DEV) tellLostLock();
  const unit = savedBy(asking ?? pressNow());
  if (!unit) return () => {};

  const saved = isField(unit)
    ? [unit]
    : [...unit.querySelectorAll<Field>(fields)].filter((field) => isSavedWith(unit, field));
  // Read-only and not disabled: that would take the focus away.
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

/** In development: what the last pressed button saves, until something is run for it. */
let pressed: Element | null | undefined;

function notePress() {
  const press = pressNow();
  pressed = press.type === 'submit' || press.control?.closest('button') ? savedBy(press) : undefined;
}

function tellLostLock() {
  if (!globalThis.event && pressed?.isConnected && holdsTyped(pressed)) {
    console.error('`run` came after an `await`: what is typed here is not locked while it is being saved.', pressed);
  }
  pressed = undefined;
}

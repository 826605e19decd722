import { listen } from '../events';
import { marks } from '../marks';

export type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;

/** The fields that the person has changed, with what each held before. */
const changed = new Map<Field, string>();
/** The field in hand, as it was found. */
let found: { field: Field; value: string } | undefined;
export const fields = 'input, textarea, select';
const textTypes = ['text', 'email', 'tel', 'url', 'textarea'];
export const lookUps = `:is(search, [role="search"], ${marks.lookUp}) *, [type="search"]`;
/** Besides, a password or code only unlocks something, and the browser fills in again what it has filled in. */
const nobodysLoss =
  `${lookUps}, [type="password"], [autocomplete="one-time-code"], [autocomplete="username"], ` +
  `:is(${marks.kept}, ${marks.kept} *), :is(:autofill, :-webkit-autofill)`;

export const isField = (target: EventTarget | null): target is Field =>
  target instanceof Element && target.matches(fields);
export const isTick = (field: Field): field is HTMLInputElement => field.type === 'checkbox' || field.type === 'radio';
const heldBy = (field: Field) => (isTick(field) ? String(field.checked) : field.value);

/** An amount, a code or a date is typed again in a moment. */
const isText = (field: Field) =>
  textTypes.includes(field.type) && !/numeric|decimal/.test(field.inputMode) && field.autocomplete !== 'off';

/** A form on a page has a `SaveBar`; without one it only chooses what is shown. */
function isInForm(field: Field): boolean {
  const form = field.closest('form');
  return !!form && (!!form.closest('[role="dialog"]') || !!form.querySelector(marks.formFoot));
}

function onFound({ target }: Event) {
  if (isField(target)) found = { field: target, value: heldBy(target) };
}

function onChange(event: Event) {
  const target = event.target as Field;
  for (const field of changed.keys()) if (!field.isConnected) changed.delete(field);
  // Safari gives a box that is ticked no focus, so it was not looked at before: it held the opposite.
  const unseen = isTick(target) ? String(!target.checked) : '';
  if (!changed.has(target)) changed.set(target, found?.field === target ? found.value : unseen);
}

/** These fields have been saved, or the person lets them go. */
export function settleTyped(isSettled: (field: Field) => boolean): void {
  for (const field of changed.keys()) if (isSettled(field)) changed.delete(field);
  if (found && isSettled(found.field)) found.value = heldBy(found.field);
}

export function followTyping(): void {
  for (const name of ['focusin', 'beforeinput']) document.addEventListener(name, onFound, true);
  for (const name of ['input', 'change']) document.addEventListener(name, onChange, true);
  listen('orva-session-cleared', () => changed.clear());
}

/** Whether a text that was typed here, or several changed fields of a form, would be lost with the place. */
export function holdsTyped(place: ParentNode & Node, isSafe: (element: Element) => boolean = () => false): boolean {
  const lost = [...changed.keys()].filter(
    (field) =>
      place.contains(field) && !isSafe(field) && !field.matches(nobodysLoss) && heldBy(field) !== changed.get(field),
  );
  return (
    lost.some(isText) ||
    lost.filter(isInForm).length > 1 ||
    [...place.querySelectorAll(marks.dirtyFoot)].some((foot) => !isSafe(foot))
  );
}

import { listen } from './events';

type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;

interface Change {
  /** What the field held before the person changed it, or what has been saved of it since. */
  safe: string;
  typed: string;
  /** When a write that has no answer yet took it along. */
  sentAt?: number;
}

/** The fields that the person has changed, whatever the program has put into the others. */
const changes = new Map<Field, Change>();
/** The field in hand, as it was found. */
let found: { field: Field; value: string } | undefined;

/** For so long a text that was sent is taken for saved; a line that hangs may still lose it. */
const patience = 2000;

const fields = 'input, textarea, select';
const textTypes = ['text', 'email', 'tel', 'url', 'textarea'];
/** Searches, what unlocks something, what the browser filled in, and what is kept for the next visit. */
const nobodysLoss =
  ':is(search, [role="search"]) *, [type="search"], [type="password"], [autocomplete="one-time-code"], [autocomplete="username"], ' +
  ':is([data-kept], [data-kept] *), :is(:autofill, :-webkit-autofill)';
/** Other forms on a page choose what is shown. */
function isInForm(field: Field): boolean {
  const form = field.closest('form');
  return !!form && (!!form.closest('[role="dialog"]') || !!form.querySelector('.save-bar'));
}

const isField = (target: EventTarget | null): target is Field => target instanceof Element && target.matches(fields);
const isTick = (field: Field): field is HTMLInputElement => field.type === 'checkbox' || field.type === 'radio';
const heldBy = (field: Field) => (isTick(field) ? String(field.checked) : field.value);

/** An amount, a code or a date is typed again in a moment. */
const isText = (field: Field) =>
  textTypes.includes(field.type) && !/numeric|decimal/.test(field.inputMode) && field.autocomplete !== 'off';

function onFound({ target }: Event) {
  if (isField(target)) found = { field: target, value: heldBy(target) };
}

function onChange({ target }: Event) {
  if (!isField(target)) return;
  for (const field of changes.keys()) if (!field.isConnected) changes.delete(field);
  const typed = heldBy(target);
  // Some browsers give a pressed box no focus.
  const unknown = isTick(target) ? String(!target.checked) : '';
  const { safe } = changes.get(target) ?? { safe: found?.field === target ? found.value : unknown };
  changes.set(target, { safe, typed });
}

/** The words without what a form may change about them on their way: case, blanks, line ends, punctuation. */
const bare = (text: string) => text.toLowerCase().replace(/\\.|[^\p{L}\p{N}]+/gu, '');

function onWrite({ body, answer }: { body: unknown; answer: Promise<unknown> }) {
  const carried = bare(JSON.stringify(body) ?? '');
  const sent = [...changes].filter(([field, { typed }]) => !isText(field) || carried.includes(bare(typed)));
  for (const [, change] of sent) change.sentAt = Date.now();
  const settle = (isSaved: boolean) => {
    for (const [field, { typed }] of sent) {
      const change = changes.get(field);
      if (change) change.sentAt = undefined;
      if (!change || !isSaved) continue;
      if (found?.field === field) found.value = typed;
      // More may have been typed since. Otherwise the field is the program's again, which may show another record in it.
      if (change.typed === typed) changes.delete(field);
      else change.safe = typed;
    }
  };
  answer.then(
    () => settle(true),
    () => settle(false),
  );
}

/** Called once, when the program starts. */
export function followTyping(): void {
  for (const name of ['focusin', 'beforeinput']) document.addEventListener(name, onFound, true);
  for (const name of ['input', 'change']) document.addEventListener(name, onChange, true);
  listen('orva-session-cleared', () => changes.clear());
  listen('orva-write', onWrite);
}

/** Whether the field still holds what the person put in. The program may have added to a text, or exchanged a name in it. */
function isTheirs(field: Field, { typed }: Change): boolean {
  if (!isText(field)) return heldBy(field) === typed;
  const held = bare(field.value);
  const words = typed.split(/\s+/).map(bare).filter(Boolean);
  return words.filter((word) => held.includes(word)).length * 2 > words.length;
}

function isLost(field: Field, change: Change): boolean {
  if (change.sentAt && Date.now() - change.sentAt < patience) return false;
  const held = heldBy(field);
  const isSafe = isText(field) ? bare(held) === bare(change.safe) : held === change.safe;
  return !isSafe && isTheirs(field, change);
}

/** Whether a text that was typed here, or several changed fields of a form, would be lost with the place. */
export function holdsTypedWork(place: Node): boolean {
  const lost = [...changes].flatMap(([field, change]) =>
    place.contains(field) && !field.matches(nobodysLoss) && isLost(field, change) ? field : [],
  );
  return lost.some(isText) || lost.filter(isInForm).length > 1;
}

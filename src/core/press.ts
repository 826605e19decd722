import { isGoingBack } from './back';
import { pressNow } from './events';

const controls = 'button, a, summary, label, [role="button"]';
const submitButton = 'button:not([type="button"])';
const places = 'li, tr, article, section, form.block';
/** The slogan above a screen names nothing. */
const names = ':is(h1, h2, h3, h4, h5, h6, :is(li, tr, article) :is(b, strong)):not(.intro *)';

/** What the press that is being answered is about, in the words on screen: "Anna Nowak · Wycofaj". "" outside of one. */
export function describePress(): string {
  const { control: target } = pressNow();
  if (!target) return '';
  const control = target.closest(controls) ?? fieldLabel(target) ?? target.querySelector(submitButton) ?? target;
  const dialog = control.closest('[role="dialog"]');
  const words = [
    // The chosen child, or whoever else the whole of a view is about.
    around(control, '[role="group"][aria-label]')[0]?.ariaLabel,
    dialog?.ariaLabel,
    wordsOf(dialog?.querySelector('h2 + p')),
    wordsOf(subjectOf(control)),
    control.ariaLabel ?? wordsOf(control),
  ];
  return [...new Set(words.map((text) => text?.replace(/\s+/g, ' ').trim()))].filter(Boolean).join(' · ');
}

/** Whether what happens now is the person's doing, and not that of an answer or a timer. */
export function isPressing(): boolean {
  return !!globalThis.event || isGoingBack();
}

/** A list to choose from would be told with all its options. */
const fieldLabel = (field: Element) => (field as Partial<HTMLSelectElement>).labels?.[0];

// biome-ignore lint/performance/useDomNodeTextContent: as they are shown, so that the words of neighbouring blocks stay apart
const wordsOf = (element: Element | null | undefined) => (element as HTMLElement | null | undefined)?.innerText;

/** All of that kind around the control, the outermost first. */
const around = (control: Element, kind: string) =>
  [...document.querySelectorAll(kind)].filter((place) => place.contains(control));

/** The name of the record, section or form in which the control stands, and not of another one in there. */
const subjectOf = (control: Element) =>
  around(control, places)
    .reverse()
    .flatMap((place) => [...place.querySelectorAll(names)].filter((name) => name.closest(places) === place))
    .find((name) => !control.contains(name));

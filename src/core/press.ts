import { isGoingBack } from './back';

const controls = 'button, a, summary, label, [role="button"]';
const submitButton = 'button:not([type="button"])';
const records = 'li, tr, article, section';
const names = 'h1, h2, h3, h4, h5, h6, b, strong';

/** What the press that is being answered is about, in the words on screen: "Anna Nowak · Wycofaj". "" outside of one. */
export function describePress(): string {
  // Handlers run within the press, so the browser still names it.
  const press = globalThis.event as (Event & { submitter?: Element | null }) | undefined;
  if (!press) return '';
  const target = press.submitter ?? press.target;
  if (!(target instanceof Element)) return '';
  const control = target.closest(controls) ?? fieldLabel(target) ?? target.querySelector(submitButton) ?? target;
  const dialog = control.closest('[role="dialog"]');
  const words = [
    outermost(control, '[role="group"][aria-label]')?.ariaLabel,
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

/** Whoever the whole of a view is about, such as the chosen child, is named by the group around it. */
function outermost(control: Element, selector: string): Element | undefined {
  let found: Element | undefined;
  for (let place = control.closest(selector); place; place = place.parentElement?.closest(selector) ?? null)
    found = place;
  return found;
}

/** The name of the record or section in which the control stands. */
function subjectOf(control: Element): Element | undefined {
  for (let place = control.closest(records); place; place = place.parentElement?.closest(records) ?? null) {
    const name = [...place.querySelectorAll(names)].find((element) => !control.contains(element));
    if (name) return name;
  }
}

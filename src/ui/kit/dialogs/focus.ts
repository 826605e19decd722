/** As the `ref` of what has just taken another's place: the pressed button is gone together with the focus. */
export const takeFocus = (element: HTMLElement | null) => element?.focus();

const focusable = 'button, input, select, textarea, a[href], summary, [tabindex]';

function isReachable(element: HTMLElement): boolean {
  return element.tabIndex >= 0 && !element.matches(':disabled') && element.getClientRects().length > 0;
}

/**
 * Finds what remains next to this control, should it go or be out of use: what follows it, or else what comes before.
 * No text field, which would open a phone's keyboard.
 */
export function neighbourOf(control: Element | null): () => HTMLElement | undefined {
  const area = control?.closest('[role="dialog"], main') ?? document.body;
  const all = [...area.querySelectorAll<HTMLElement>(focusable)];
  const place = all.indexOf(control as HTMLElement);
  const nearest = place < 0 ? [] : [...all.slice(place + 1), ...all.slice(0, place).reverse()];
  return () =>
    nearest.find((element) => element.isConnected && isReachable(element) && !element.matches('input, textarea'));
}

/** Of a group of radio buttons the keyboard reaches only the chosen one. */
function isPassedOver(element: HTMLElement, all: readonly HTMLElement[]): boolean {
  if (!(element instanceof HTMLInputElement) || element.type !== 'radio' || element.checked) return false;
  return all.some(
    (other) =>
      other instanceof HTMLInputElement &&
      other.type === 'radio' &&
      other.checked &&
      other.name === element.name &&
      other.form === element.form,
  );
}

/** Where Tab leads when it would leave the dialog: round to its other end. Nothing for a move inside. */
export function nextFocus(dialog: HTMLElement, current: Element | null, backwards: boolean): HTMLElement | null {
  const reachable = [...dialog.querySelectorAll<HTMLElement>(focusable)].filter(isReachable);
  const stops = reachable.filter((element) => !isPassedOver(element, reachable));
  const first = stops[0];
  const last = stops.at(-1);
  if (!first || !last) return null;
  const outside = !dialog.contains(current);
  if (backwards) return current === first || outside ? last : null;
  return current === last || outside ? first : null;
}

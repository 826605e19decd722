/**
 * Browsers lay a phone's keyboard over the page instead of making the page smaller: a dialog then ends where the
 * keyboard begins, and what is being typed stays in sight. Gives the end of it.
 */
export function stayAboveKeyboard(dialog: HTMLElement): () => void {
  const view = window.visualViewport;
  const backdrop = dialog.parentElement;
  if (!view || !backdrop) return () => {};
  const fit = () => {
    markKeyboard(backdrop, view, backdrop.offsetHeight);
    const field = document.activeElement;
    if (field?.matches('input, textarea') && dialog.contains(field)) field.scrollIntoView({ block: 'nearest' });
  };
  view.addEventListener('resize', fit);
  return () => view.removeEventListener('resize', fit);
}

/** The same for what sticks to the window's lower edge: keeps `--keyboard` on the element. Gives the end of it. */
export function followKeyboard(element: HTMLElement): () => void {
  const view = window.visualViewport;
  if (!view) return () => {};
  const fit = () => markKeyboard(element, view, window.innerHeight);
  const listening = new AbortController();
  for (const name of ['resize', 'scroll']) view.addEventListener(name, fit, { signal: listening.signal });
  return () => listening.abort();
}

function markKeyboard(element: HTMLElement, view: VisualViewport, pageHeight: number) {
  const covered = view.scale > 1 ? 0 : pageHeight - view.offsetTop - view.height;
  element.style.setProperty('--keyboard', `${Math.max(0, Math.round(covered))}px`);
}

/**
 * Browsers lay a phone's keyboard over the page instead of making the page smaller: a dialog then ends where the
 * keyboard begins, and what is being typed stays in sight. Gives the end of it.
 */
export function stayAboveKeyboard(dialog: HTMLElement): () => void {
  const view = window.visualViewport;
  const backdrop = dialog.parentElement;
  if (!view || !backdrop) return () => {};
  const fit = () => {
    const covered = view.scale > 1 ? 0 : backdrop.offsetHeight - view.offsetTop - view.height;
    backdrop.style.setProperty('--keyboard', `${Math.max(0, Math.round(covered))}px`);
    const field = document.activeElement;
    if (field?.matches('input, textarea') && dialog.contains(field)) field.scrollIntoView({ block: 'nearest' });
  };
  view.addEventListener('resize', fit);
  return () => view.removeEventListener('resize', fit);
}

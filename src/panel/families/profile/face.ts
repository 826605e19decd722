/**
 * As the `ref` of a tab or a panel that takes another's place in the drawer: it is read from its top, and takes the
 * focus when the pressed button has gone with it.
 */
export function beginFace(face: HTMLElement | null): void {
  face?.closest('.sheet-body')?.scrollTo(0, 0);
  if (document.activeElement === document.body) face?.focus({ preventScroll: true });
}

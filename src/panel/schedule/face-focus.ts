import { useEffect, useRef } from 'preact/hooks';

/** As the `ref` of what takes the place of a pressed button, which is gone together with the focus. */
export const takeFocus = (element: HTMLElement | null) => element?.focus();

/**
 * For a dialog whose faces take one another's place: the pressed button goes with its face, and the focus would be lost
 * with it. Goes onto the element around the faces; `face` names the present one.
 */
export function useFaceFocus(face: string) {
  const faces = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (document.activeElement !== document.body) return;
    faces.current?.querySelector<HTMLElement>('input:enabled, .button:enabled')?.focus();
  }, [face]);
  return faces;
}

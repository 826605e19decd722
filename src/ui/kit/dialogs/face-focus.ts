import { useEffect, useRef } from 'preact/hooks';

/**
 * For a dialog whose faces take one another's place: the pressed button goes with its face, and the focus would be lost
 * with it. Goes onto the element around the faces; `face` names the present one.
 */
export function useFaceFocus(face: string) {
  const faces = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (document.activeElement !== document.body) return;
    const first = (controls: string) => faces.current?.querySelector<HTMLElement>(`:is(${controls}):enabled`);
    const control = first('input, textarea, .button') ?? first('button');
    // The foot is always in sight: scrolling to it would only hide the beginning of a long face.
    control?.focus({ preventScroll: !!control.closest('.modal-foot') });
  }, [face]);
  return faces;
}

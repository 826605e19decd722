import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

interface Props {
  label: string;
  role: 'group' | 'radiogroup';
  children: ComponentChildren;
}

/** A box of choices that scrolls, and opens at the one that a link has chosen. */
export function PickList({ label, role, children }: Props) {
  const list = useRef<HTMLFieldSetElement>(null);
  useLayoutEffect(() => {
    const box = list.current;
    const chosen = box?.querySelector<HTMLElement>(':checked');
    if (box && chosen) box.scrollTop = chosen.offsetTop - box.clientHeight / 2;
  }, []);
  return (
    <fieldset ref={list} class="an-picks" role={role} aria-label={label}>
      {children}
    </fieldset>
  );
}

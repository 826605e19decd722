import { type ComponentChildren, createPortal } from 'preact';
import { useLayoutEffect, useState } from 'preact/hooks';

const slotId = 'page-action';

interface PageHeadProps {
  title: string;
  subtitle?: string;
  /** At the right; the filled button last. */
  children?: ComponentChildren;
}

/** The frame draws it for most sections; a section with a title of its own draws it itself. */
export function PageHead({ title, subtitle, children }: PageHeadProps) {
  return (
    <header class="section-head page-head">
      <div>
        <h1>{title}</h1>
        {subtitle && <p>{subtitle}</p>}
      </div>
      {children}
      <span id={slotId} class="page-action" />
    </header>
  );
}

/** Puts a screen's filled button last into the page's head. On a page without one it stays where it is written. */
export function PageAction({ children }: { children: ComponentChildren }) {
  const [slot, setSlot] = useState<HTMLElement | null>();
  useLayoutEffect(() => setSlot(document.getElementById(slotId)), []);
  if (slot === undefined) return null;
  return slot ? createPortal(children, slot) : children;
}

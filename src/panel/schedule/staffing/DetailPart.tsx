import type { ComponentChildren } from 'preact';

/** A part of the detail with a heading of its own. */
export function DetailPart({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <div class="stf-block">
      <h4>{title}</h4>
      {children}
    </div>
  );
}

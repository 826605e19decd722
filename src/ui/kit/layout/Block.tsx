import type { ComponentChildren } from 'preact';

interface BlockProps {
  /** Left out where a `FilterBar` is the head. */
  title?: string;
  eyebrow?: string;
  action?: ComponentChildren;
  /** Small print below the head, said once for the whole list. */
  note?: ComponentChildren;
  children: ComponentChildren;
}

/** One part of a screen: its head, then its content. */
export function Block({ title, eyebrow, action, note, children }: BlockProps) {
  return (
    <section class="block" data-form>
      {title && (
        <div class="block-head">
          <div>
            {eyebrow && <p class="eyebrow">{eyebrow}</p>}
            <h2>{title}</h2>
          </div>
          {action}
        </div>
      )}
      {note && <p class="footnote">{note}</p>}
      {children}
    </section>
  );
}

/*
 * Lays out a printed page from a head of title and facts, with whatever sections the caller passes
 * below it. `PrintList` builds on `PrintSection`, so lists and plain paragraphs share one heading
 * style. Texts of the head arrive ready to show, but list items are localized here.
 */
import type { ComponentChildren } from 'preact';
import { pickLocalized } from '../../../ui';
import type { TextListProps } from '../TextList';
import './print.css';

interface SheetProps {
  eyebrow: string;
  title: string;
  lead?: string | null;
  /** One without a value is left out. */
  facts: readonly (readonly [term: string, value: string | number | null | undefined])[];
  children: ComponentChildren;
}

/** The page of an exercise or of a lesson, for a `PrintPortal`. */
export function PrintSheet({ eyebrow, title, lead, facts, children }: SheetProps) {
  // Facts are filtered by truthiness, so the number 0 is dropped like null or ''. The term is also
  // the key, so terms must differ within one sheet.
  return (
    <article class="ov-sheet">
      <header>
        <small>{eyebrow}</small>
        <h1>{title}</h1>
        {lead && <p>{lead}</p>}
        <dl>
          {facts
            .filter(([, value]) => value)
            .map(([term, value]) => (
              <div key={term}>
                <dt>{term}</dt>
                <dd>{value}</dd>
              </div>
            ))}
        </dl>
      </header>
      {children}
    </article>
  );
}

export function PrintSection({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <section>
      <h2>{title}</h2>
      {children}
    </section>
  );
}

/** Left out when it has no items. */
export function PrintList({ title, items, numbered }: TextListProps & { title: string }) {
  if (!items?.length) return null;
  // The capital letter matters: JSX takes `List` for a variable holding the tag name, while `list`
  // would become an element of that name.
  const List = numbered ? 'ol' : 'ul';
  return (
    <PrintSection title={title}>
      <List>
        {items.map((item, index) => (
          <li key={index}>{pickLocalized(item)}</li>
        ))}
      </List>
    </PrintSection>
  );
}

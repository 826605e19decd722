/*
 * Renders the shared header of the legal pages that are built from text: a fixed line, the title,
 * the lead and whatever the page adds.
 */
import type { ComponentChildren } from 'preact';
import { translate } from '../../ui/translation';

interface LegalHeadProps {
  title: string;
  /** The title's language, where it is not the page's. */
  titleLang?: string;
  lead: string;
  children?: ComponentChildren;
}

/**
 * Without titleLang the heading has no lang attribute and takes the language of the article around
 * it. The children come after the lead, inside the header.
 */
export function LegalHead({ title, titleLang, lead, children }: LegalHeadProps) {
  return (
    <header>
      <p class="eyebrow">{translate('PRZEJRZYSTE ZASADY · ORVANO')}</p>
      <h1 class="mk-display" lang={titleLang}>
        {title}
      </h1>
      <p class="mk-lead">{lead}</p>
      {children}
    </header>
  );
}

import type { Language } from '../../ui/translation';
import type { LegalDocument, LegalPackage } from './api';
import { bodyOf, siblingLinks, titleOf } from './documents';

interface LegalPackageViewProps {
  doc: LegalDocument;
  data: LegalPackage;
  lang: Language;
}

/** A published document. Its body is the server's own markup; all else is text. */
export function LegalPackageView({ doc, data, lang }: LegalPackageViewProps) {
  const body = bodyOf(doc, lang);
  return (
    <article class="mk-reading mk-legal" lang={lang}>
      <header>
        <p class="eyebrow">{`Orvano · ${doc.version}`}</p>
        <h1 class="mk-display">{titleOf(doc, lang)}</h1>
        <p class="mk-siblings">
          {siblingLinks(doc, data, lang).map(({ href, title }) => (
            <a key={href} href={href} class="chip">
              {title}
            </a>
          ))}
        </p>
      </header>
      <div class="mk-prose" lang={body.lang} dangerouslySetInnerHTML={{ __html: body.html }} />
    </article>
  );
}

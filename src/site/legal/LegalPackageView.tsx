import { useLayoutEffect, useRef } from 'preact/hooks';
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
  const prose = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => frameTables(prose.current!), [body.html]);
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
      <div ref={prose} class="mk-prose" lang={body.lang} dangerouslySetInnerHTML={{ __html: body.html }} />
    </article>
  );
}

/** A table may be wider than a phone: in a frame of its own it scrolls sideways, also by keyboard. */
function frameTables(prose: HTMLElement) {
  for (const table of prose.querySelectorAll('table')) {
    const frame = Object.assign(document.createElement('div'), { className: 'mk-wide', tabIndex: 0 });
    table.replaceWith(frame);
    frame.append(table);
  }
}

/*
 * Renders the legal page that belongs to a path. The path gives a document key, and documentOf
 * gives the document together with the package it belongs to. A published document is handed to
 * LegalPackageView; a draft is laid out here with a version line, notices, a table of contents and
 * plain text sections.
 */
import { errorText } from '../../core/api';
import { useLoad } from '../../core/hooks';
import { formatDate } from '../../core/time';
import { Notice } from '../../ui';
import { translate } from '../../ui/translation';
import { tie } from '../parts/text';
import { loadLegalPackage } from './api';
import { documentOf, isPublished, legalLanguage } from './documents';
import { LegalHead } from './LegalHead';
import { LegalPackageView } from './LegalPackageView';

/**
 * The comparison is exact, and whatever is not one of the two named paths gets the privacy policy.
 * The keys "business" and "cookies" are never returned.
 */
function keyOf(path: string) {
  if (path === '/regulamin') return 'terms';
  return path === '/dostepnosc' ? 'accessibility' : 'privacy';
}

export function Legal({ path }: { path: string }) {
  const lang = legalLanguage();
  const { data: answer, error } = useLoad(loadLegalPackage, { key: 'legal' });
  // From here on data is the package of the chosen document, which may not be the server's answer.
  // If the answer has nothing to show for the key, documentOf returns the built-in package, so the
  // date, revision and draft flag below are not mixed with those of the answer.
  const { doc, data } = documentOf(answer, keyOf(path));
  const sections = doc.sections ?? [];
  if (isPublished(doc)) return <LegalPackageView doc={doc} data={data} lang={lang} />;

  // An empty string leaves the version line without a date. Null or undefined would be joined to
  // the line as a word, so this value has to be a string.
  const publishedOn = formatDate(data.published_at, {});
  // The contents list and the sections map over the same array, and the position ties them
  // together: the first entry links to #legal-0, which is the id of the first section. A failed
  // load does not replace the text; its alert appears in the header above it.
  return (
    <article class="mk-reading mk-legal has-contents" lang={lang}>
      <LegalHead
        title={doc.title}
        titleLang="pl"
        lead={translate('Twoje prawa, zasady współpracy i informacje, do których możesz wrócić.')}
      >
        <small class="mk-fine">
          {translate('Wersja treści: ') + doc.version + (publishedOn && translate(' · Opublikowano ') + publishedOn)}
        </small>
        {data.draft && (
          <Notice icon="Info">
            {translate(
              'Treść przygotowana do uzupełnienia danych usługodawcy i zatwierdzenia przez właściciela przed sprzedażą. Aktualnie nie ma opublikowanej wersji z danymi firmy.',
            )}
          </Notice>
        )}
        {!!error && (
          <Notice tone="red" live="alert">
            {translate('Nie udało się sprawdzić opublikowanej wersji: ') + errorText(error)}
          </Notice>
        )}
      </LegalHead>
      <nav aria-label={translate('Spis treści')}>
        {sections.map(([heading], place) => (
          <a key={place} href={`#legal-${place}`} lang="pl">
            {tie(heading)}
          </a>
        ))}
      </nav>
      <div class="mk-prose">
        {sections.map(([heading, text], place) => (
          <section key={place} id={`legal-${place}`} lang="pl">
            <h2>{tie(heading)}</h2>
            <p>{tie(text)}</p>
          </section>
        ))}
        {data.revision && <small class="mk-fine">{translate('Identyfikator publikacji: ') + data.revision}</small>}
      </div>
    </article>
  );
}

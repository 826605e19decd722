/*
 * Shows the legal documents from the company's answer as folds and offers their publication. Two
 * conditions open the button: the profile lacks nothing that a publication needs, and the review
 * checkbox is ticked. The tick is held by the draft and not by this component, and the publication
 * itself is run by the caller.
 */
import { Button, Card, CheckField, Fold, Notice, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { CompanyAnswer } from './api';
import type { ProfileDraft } from './draft';

interface Props {
  /**
   * The documents appear in the order of the record's keys. Within a document each heading serves
   * as a key, so headings should not repeat there.
   */
  company: CompanyAnswer;
  /**
   * Only the review flag and its setter are used here. The text on show comes from `company`, so
   * edits in the draft do not appear in the documents until they are saved and the answer brings
   * new ones.
   */
  draft: ProfileDraft;
  /**
   * Locks the checkbox during a write, so that the confirmation cannot change while a publication
   * is running.
   */
  busy: boolean;
  onPublish: () => void;
}

/** The documents made from the saved profile, and their publication. */
export function LegalDocuments({ company, draft, busy, onPublish }: Props) {
  // Judged by the list in the loaded answer, so typing a missing value into the draft does not
  // lift the block by itself. A single entry left in the list is enough to show the notice and
  // keep the button disabled, even with the review confirmed.
  const isIncomplete = company.missing.length > 0;
  return (
    <div class="block">
      {isIncomplete && (
        <Notice tone="amber">
          {translate(
            'Przed publikacją uzupełnij nazwę, adres, e-mail kontaktowy i adres dotyczący prywatności w zakładkach profilu.',
          )}
        </Notice>
      )}
      <Card
        title={translate('Przeczytaj, zweryfikuj i opublikuj')}
        subtitle={translate(
          'Publikowana jest zapisana wersja profilu, wraz z pełną treścią dokumentów i identyfikatorem publikacji. Uzupełnij warunki zgodnie z rzeczywistym sposobem prowadzenia firmy i potwierdź ich przegląd prawny.',
        )}
        foot={
          <div class="cp-publish">
            <CheckField
              label={translate(
                'Sprawdziłem/am dane firmy i treść dokumentów oraz zatwierdzam ich zgodność z moją działalnością po przeglądzie prawnym.',
              )}
              checked={draft.isReviewed}
              disabled={busy}
              onValue={draft.setReviewed}
            />
            <Button
              type="button"
              icon="Globe"
              busy={busy}
              disabled={!draft.isReviewed || isIncomplete}
              onClick={onPublish}
            >
              {translate('Opublikuj zapisaną wersję')}
            </Button>
          </div>
        }
      >
        <ul class="rows">
          {Object.entries(company.documents).map(([key, { title, sections }]) => (
            <li key={key}>
              <Fold
                icon="FileText"
                title={
                  <>
                    {title}{' '}
                    <Pill tone="muted">{`${sections.length} ${translate(sections.length === 3 ? 'sekcje' : 'sekcji')}`}</Pill>
                  </>
                }
              >
                {sections.map(([heading, text]) => (
                  <div key={heading} class="cp-section">
                    <h3>{heading}</h3>
                    <p class="typed is-quiet">{text}</p>
                  </div>
                ))}
              </Fold>
            </li>
          ))}
        </ul>
      </Card>
    </div>
  );
}

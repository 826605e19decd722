/*
 * Lists the participants found, each with a button that hands the whole record to onChoose, or
 * explains why there are none. A row that is already anonymized has no button, so the dialog
 * cannot be opened for it from here.
 */
import { joinFacts } from '../../../core/facts';
import { formatLongDate } from '../../../core/time';
import { Button, EmptyState, Icon, memo, Pill, Row } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { PrivacyParticipant, PrivacyParticipants } from './api';

interface Props {
  found: PrivacyParticipants;
  /**
   * Only picks the wording of the empty state: no match for a search, or nobody in this view.
   */
  searched: boolean;
  onChoose: (participant: PrivacyParticipant) => void;
}

/**
 * Typing in the search field re-renders the desk with each key, but found and searched change only
 * with the delayed query. Wrapped in memo, the rows can sit out the renders between, provided
 * onChoose keeps its identity too.
 */
export const ParticipantRows = memo(({ found: { items, total }, searched, onChoose }: Props) => {
  if (!items?.length) {
    return (
      <EmptyState
        icon="Users"
        title={translate(searched ? 'Brak wyników' : 'Brak uczestników w tym widoku')}
        text={translate(
          searched
            ? 'Zmień wyszukiwaną frazę lub filtr.'
            : 'Zarchiwizowani uczestnicy pojawią się tutaj, gdy zakończą udział w zajęciach.',
        )}
      />
    );
  }
  // There is no paging. With 50 items out of a total of 120 the footnote gives both numbers and
  // asks for a narrower search; with 50 out of 50 it is left out.
  return (
    <div class="prv-list">
      <ul class="rows" aria-label={translate('Uczestnicy')}>
        {items.map((participant) => {
          // For an anonymized record the title is a fixed phrase, whatever the name field still
          // holds.
          const { id, name, birth_year, anonymized } = participant;
          return (
            <Row
              key={id}
              lead={<Icon name={anonymized ? 'ShieldCheck' : 'UserRound'} />}
              title={anonymized ? translate('Uczestnik zanonimizowany') : name}
              detail={joinFacts(birth_year ? translate('Rocznik {0}', birth_year) : '', standing(participant))}
              end={
                anonymized ? (
                  <Pill tone="green">{translate('Zanonimizowany')}</Pill>
                ) : (
                  <Button
                    type="button"
                    secondary
                    small
                    danger
                    icon="EyeOff"
                    aria-label={translate('Anonimizuj: {0}', name)}
                    onClick={() => onChoose(participant)}
                  >
                    {translate('Anonimizuj')}
                  </Button>
                )
              }
            />
          );
        })}
      </ul>
      {total > items.length && (
        <p class="footnote">{translate('Pokazujemy {0} z {1}. Zawęź wyszukiwanie.', items.length, total)}</p>
      )}
    </div>
  );
});

/**
 * Anonymized is tested first, so a record that is also archived reads as anonymized, with the
 * date.
 */
function standing({ anonymized, anonymized_at, archived }: PrivacyParticipant): string {
  if (anonymized) return translate('zanonimizowano {0}', formatLongDate(anonymized_at));
  return translate(archived ? 'zarchiwizowany' : 'aktywny');
}

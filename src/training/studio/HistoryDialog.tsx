/*
 * Lets the reader step through the past publications of a plan, each with its content and its
 * confirmations. The entries arrive complete from DetailHead, so changing the version loads
 * nothing. The view is for reading only: FamilyLearningContent gets no complete here and so offers
 * no buttons.
 */
import { useState } from 'preact/hooks';
import { joinFacts } from '../../core/facts';
import { formatDate } from '../../core/time';
import { EmptyState, Modal, SelectField } from '../../ui';
import { translate } from '../../ui/translation';
import type { LessonPublication } from './api';
import { CompletionList } from './CompletionList';
import { FamilyLearningContent } from './FamilyLearningContent';

export function HistoryDialog({ entries, onClose }: { entries: readonly LessonPublication[]; onClose: () => void }) {
  // This is a place in entries, not a version number, and it starts with whichever entry comes
  // first.
  const [chosen, choose] = useState(0);
  // An empty history has nothing at place 0, and the undefined entry leads to the empty state
  // instead of the selector.
  const entry = entries[chosen];
  // The selector deals in strings, so the place goes out through String and comes back through
  // Number.
  return (
    <Modal title={translate('Historia materiałów')} onClose={onClose}>
      <div class="modal-body">
        {entry ? (
          <>
            <SelectField
              label={translate('Wersja publikacji')}
              value={String(chosen)}
              onValue={(place) => choose(Number(place))}
              options={entries.map(({ version, published_at, active }, place) => ({
                value: String(place),
                label: joinFacts(
                  translate('Wersja {0}', version),
                  formatDate(published_at),
                  !active && translate('wycofana'),
                ),
              }))}
            />
            <h3>{entry.name}</h3>
            <FamilyLearningContent item={entry} />
            <h3 class="ls-heading">{translate('Potwierdzenia tej wersji')}</h3>
            <CompletionList completions={entry.children} openLabel={translate('Bez potwierdzenia')} />
            <p class="footnote">
              {translate('Archiwum do odczytu. Potwierdzenia aktualnego zadania zapiszesz w widoku materiału.')}
            </p>
          </>
        ) : (
          <EmptyState
            icon="History"
            title={translate('Jeszcze bez publikacji')}
            text={translate('Historia pojawi się po pierwszym udostępnieniu materiału.')}
          />
        )}
      </div>
    </Modal>
  );
}

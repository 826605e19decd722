/*
 * Shows the saved versions of one category in a narrow modal, in the order in which the caller
 * passes them. It requests nothing itself: the versions arrive ready, and an empty array gives a
 * quiet line in place of the list.
 */
import { joinFacts } from '../../../core/facts';
import { Modal, Pill, QuietLine } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { CategoryVersion } from './api';

/**
 * The time zone is fixed, so an instant reads the same on every device: 12:00 UTC on a January day
 * is shown as 13:00, whatever zone the browser is in.
 */
const polishTime = (instant: string) =>
  new Date(instant).toLocaleString('pl-PL', { timeZone: 'Europe/Warsaw', dateStyle: 'medium', timeStyle: 'short' });

export function HistoryDialog({ versions, onClose }: { versions: CategoryVersion[]; onClose: () => void }) {
  return (
    <Modal narrow title={translate('Historia kategorii')} onClose={onClose}>
      <div class="modal-body">
        {versions.length === 0 ? (
          <QuietLine icon="History">{translate('Ta kategoria nie ma jeszcze zapisanych wersji.')}</QuietLine>
        ) : (
          <ol class="rows cc-history">
            {versions.map(({ version, created_at, data }) => (
              <li key={version} class="row is-tall">
                <div class="grow">
                  <h3>{data.name}</h3>
                  <small>{polishTime(created_at)}</small>
                  <p>{joinFacts(...(data.aliases ?? [])) || translate('Bez aliasów')}</p>
                </div>
                <Pill tone="muted">{translate('Wersja {0}', version)}</Pill>
              </li>
            ))}
          </ol>
        )}
      </div>
    </Modal>
  );
}

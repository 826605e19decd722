/*
 * Lists the entries that came with a pass, in the order they have there, under a heading with its
 * balance. Nothing is loaded or changed here, so the list is as fresh as the pass that was handed
 * in.
 */
import type { Pass, PassEntry } from '../../../core/records';
import { formatTerm } from '../../../core/time';
import { EmptyState, Modal, Pill } from '../../../ui';
import { translate } from '../../../ui/translation';

export function PassHistoryDialog({ pass, onClose }: { pass: Pass; onClose: () => void }) {
  // A balance of 3 with a pool of 4 reads as 3/4 in the subject line.
  const { name, participant_name, remaining, visits, entries } = pass;
  return (
    <Modal
      narrow
      subject={
        <>
          <b>{name}</b>
          <br />
          {participant_name} · {translate('{0}/{1} wejść', remaining, visits)}
        </>
      }
      title={translate('Historia wejść')}
      focusForm={false}
      onClose={onClose}
    >
      <div class="modal-body">
        {entries.length === 0 ? (
          <EmptyState
            icon="History"
            title={translate('Pierwsze wejście przed Tobą')}
            text={translate('Potwierdzone rezerwacje i zwroty pojawią się tutaj.')}
          />
        ) : (
          <ul class="pas-entries">
            {entries.map((entry) => (
              <EntryRow key={entry.id} entry={entry} />
            ))}
          </ul>
        )}
      </div>
    </Modal>
  );
}

/**
 * The sign of amount picks the pill, while kind picks the words: a positive amount of kind return
 * shows +1 with the text for a return, and any other kind is worded as a booking. start is the
 * time of the appointment, created_at the time of the entry.
 */
function EntryRow({ entry: { kind, amount, name, start, created_at } }: { entry: PassEntry }) {
  return (
    <li>
      {amount > 0 ? <Pill tone="green">+1</Pill> : <Pill tone="muted">−1</Pill>}
      <div class="grow">
        <b>{translate(kind === 'return' ? 'Zwrot po anulowaniu' : 'Rezerwacja terminu')}</b>
        <p>
          {name}
          <br />
          {formatTerm(start)}
        </p>
        <small class="sub">{translate('Zapis: {0}', formatTerm(created_at))}</small>
      </div>
    </li>
  );
}

/*
 * Lists the deletion requests of organizations and lets one be scheduled. The chosen view is both
 * the status asked of the server and the key of the loaded records. A card opens the dialog for
 * its own request, and the plan entered there goes back through the queue's save, so loading,
 * saving and their outcome share one state.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { useOpened, useScreenRecords } from '../../../../core/hooks';
import { optionsOf } from '../../../../core/labels';
import { Block, ErrorState, FilterSelect, PanelEmptyState, RecordGrid, ScreenOutcome, Skeleton } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { type DeletionPlan, loadDeletionQueue, type QueuedDeletionRequest, scheduleDeletion } from './api';
import { QueuedRequestCard } from './QueuedRequestCard';
import { ScheduleDialog } from './ScheduleDialog';

/**
 * The keys are sent to the server as the status filter and are not just labels. The initial state
 * below and scheduleDeletion, which loads 'all', rely on these spellings too.
 */
const views = {
  requested: text('Zgłoszone'),
  scheduled: text('Zaplanowane'),
  withdrawn: text('Wycofane'),
  all: text('Wszystkie'),
};

export function DeletionRequestQueue() {
  const [view, setView] = useState('requested');
  // The loader reads the view from this render, so the key has to change along with it; otherwise
  // the records of one view could stand under another.
  const queue = useScreenRecords(() => loadDeletionQueue(view), { key: view });
  const { dialog: planned, open, close } = useOpened<QueuedDeletionRequest>(queue.clear);
  const busy = !!queue.busy;

  // Returns the promise of the save so that the dialog can wait for it. Closing is tied to onSaved
  // and not to the click, as the plan would otherwise be gone before the outcome is known.
  const schedule = (request: QueuedDeletionRequest, plan: DeletionPlan) =>
    queue.save(() => scheduleDeletion(request, plan), {
      onSaved: close,
      notice: text('Wniosek został zaplanowany. Dane nie zostały usunięte automatycznie.'),
    });

  // The order of the checks counts: loading comes first because data that is still on its way
  // would otherwise read as a failure, and the items can be read only once data is known to exist.
  const list = () => {
    if (queue.loading) return <Skeleton shape="cards" label={translate('Wczytywanie wniosków')} />;
    if (!queue.data) {
      return (
        <ErrorState
          text={errorText(queue.loadFailure, translate('Nie udało się wczytać wniosków'))}
          onRetry={queue.reload}
        />
      );
    }
    if (queue.data.items.length === 0) {
      return (
        <PanelEmptyState
          icon="Inbox"
          title={translate('Brak wniosków')}
          text={translate('Nie ma wniosków w wybranym widoku.')}
        />
      );
    }
    return (
      <RecordGrid>
        {queue.data.items.map((request) => (
          <QueuedRequestCard key={request.id} request={request} busy={busy} onSchedule={() => open(request)} />
        ))}
      </RecordGrid>
    );
  };

  // The error goes above the list only when there is data. Without data the ErrorState in the list
  // already tells of the failure, and it would appear twice.
  return (
    <Block
      title={translate('Wnioski o usunięcie organizacji')}
      note={translate(
        'Zaplanowanie wniosku nie usuwa danych automatycznie. Zapisz, które dane księgowe muszą zostać zachowane zgodnie z przepisami.',
      )}
      action={<FilterSelect label={translate('Status')} options={optionsOf(views)} value={view} onValue={setView} />}
    >
      <ScreenOutcome error={queue.data ? queue.error : ''} notice={queue.notice} busy={busy} />
      {list()}
      {planned && (
        <ScheduleDialog
          organization={planned.tenant_name}
          onSchedule={(plan) => schedule(planned, plan)}
          onClose={close}
        />
      )}
    </Block>
  );
}

/*
 * Lists the published versions of one workflow rule in a narrow modal. The history is loaded for
 * the rule given, and the body then shows exactly one of four things: a skeleton, an error with a
 * retry, a note that nothing is published, or the rows.
 */
import { errorText } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import { labelOf } from '../../../core/labels';
import { formatDeviceDateTime } from '../../../core/time';
import { ErrorState, Modal, Pill, Row, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadWorkflowHistory, type PublishedWorkflow, type StoredWorkflow } from './api';
import { actionTypes, domainEvents } from './vocabulary';

export function WorkflowHistoryDialog({ rule, onClose }: { rule: StoredWorkflow; onClose: () => void }) {
  const { data, loading, error, reload } = useLoad(() => loadWorkflowHistory(rule), { key: rule.id });
  // The order of the tests matters: data is also missing during the first load, so `loading` comes
  // before the error. After that, missing data means a failed load, and an empty list means no
  // published version.
  return (
    <Modal narrow title={translate('Historia · {0}', rule.name)} onClose={onClose}>
      <div class="modal-body">
        {loading ? (
          <Skeleton shape="rows" count={2} label={translate('Wczytywanie…')} />
        ) : !data ? (
          <ErrorState compact text={errorText(error)} onRetry={reload} />
        ) : data.items.length === 0 ? (
          <p class="footnote">{translate('Reguła nie ma jeszcze opublikowanej wersji.')}</p>
        ) : (
          <ul class="card rows">
            {data.items.map((published) => (
              <VersionRow key={published.version} {...published} />
            ))}
          </ul>
        )}
      </div>
    </Modal>
  );
}

/**
 * Event, actions and the on/off pill come from the entry's own `definition`, not from the rule
 * given to the dialog, whose present content may differ. Several actions are joined with commas
 * after the arrow, in their stored order.
 */
function VersionRow({ version, created_at, definition: { event, actions, enabled } }: PublishedWorkflow) {
  return (
    <Row
      title={`${translate('Wersja {0}', version)} · ${formatDeviceDateTime(created_at)}`}
      detail={`${labelOf(domainEvents, event)} → ${actions.map(({ type }) => labelOf(actionTypes, type)).join(', ')}`}
      end={<Pill tone={enabled ? 'green' : 'muted'}>{translate(enabled ? 'Włączona' : 'Wyłączona')}</Pill>}
    />
  );
}

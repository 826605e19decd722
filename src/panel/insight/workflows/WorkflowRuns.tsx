/*
 * Lists real workflow runs in the order received, or a hint about when runs appear if there are
 * none. It only reads its props: a run carries the id of its workflow, and the name is looked up
 * among the rules.
 */
import { formatDeviceDateTime } from '../../../core/time';
import { Card, Pill, QuietLine, Row } from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import type { StoredWorkflow, WorkflowRun } from './api';

export function WorkflowRuns({ runs, rules }: { runs: readonly WorkflowRun[]; rules: readonly StoredWorkflow[] }) {
  // The name is the rule's present one, while the version is the run's own. A run whose rule is
  // not in the list gets a general title. Any status but "completed" shows as conditions not met,
  // and missing effects count as 0.
  return (
    <Card icon="History" title={translate('Historia rzeczywistych wykonań')}>
      {runs.length === 0 ? (
        <QuietLine icon="Info">
          {translate(
            'Po opublikowaniu proces uruchomi się dla kolejnego pasującego zdarzenia. Sprawdzenie na przykładzie nie tworzy zadań ani wiadomości.',
          )}
        </QuietLine>
      ) : (
        <ul class="rows">
          {runs.map(({ id, workflow_id, created_at, version, status, detail }) => (
            <Row
              key={id}
              title={rules.find((rule) => rule.id === workflow_id)?.name ?? translate('Proces')}
              detail={translate('{0} · wersja {1}', formatDeviceDateTime(created_at), version)}
              end={
                <>
                  {status === 'completed' ? (
                    <Pill tone="green">{translate('Wykonano')}</Pill>
                  ) : (
                    <Pill tone="gold">{translate('Warunki niespełnione')}</Pill>
                  )}
                  <small>{plural(detail?.effects?.length ?? 0, 'działanie', 'działania', 'działań')}</small>
                </>
              }
            />
          ))}
        </ul>
      )}
    </Card>
  );
}

/*
 * Draws one overdue matter as a card with its reason, its deadline, a link to the matter and a
 * button that makes a task from it. The card keeps no state: the parent passes in which alert is
 * being saved and does the saving in onCreateTask.
 */
import { panelHref } from '../../../core/links';
import { Button, Icon, LinkButton, RecordCard, RecordFact, RecordFacts, RecordFoot, RecordHead } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import type { OperationsAlert } from '../api';
import { kindIcon } from '../kinds';
import { deadlineText } from '../work-item';

interface Props {
  alert: OperationsAlert;
  /** The key of the alert whose task is being made, or "". */
  busy: string;
  /**
   * Offered only for alerts that are not tasks already.
   */
  onCreateTask: () => void;
}

export function AlertCard({ alert, busy, onCreateTask }: Props) {
  // Without a usable address there is no link, but the rest of the card still appears.
  const path = panelHref(alert.path);
  // Only the card whose key matches shows the saving text, while any non-empty busy disables the
  // button on all cards, so one task is made at a time.
  const saving = busy === alert.key;
  return (
    <RecordCard state="overdue">
      <RecordHead
        lead={<Icon name={kindIcon(alert.kind)} />}
        title={alert.name}
        detail={translateServerMessage(alert.reason)}
      />
      <RecordFacts>
        <RecordFact icon="Clock3">{translate('Termin: {0}', deadlineText(alert.date))}</RecordFact>
      </RecordFacts>
      <RecordFoot>
        {path && (
          <LinkButton href={path}>
            {translate('Otwórz sprawę')}
            <Icon name="ArrowRight" size={16} />
          </LinkButton>
        )}
        {alert.kind !== 'tasks' && (
          <Button type="button" secondary small className="push" busy={saving} disabled={!!busy} onClick={onCreateTask}>
            {translate(saving ? 'Zapisywanie…' : 'Utwórz zadanie')}
          </Button>
        )}
      </RecordFoot>
    </RecordCard>
  );
}

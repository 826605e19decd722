/*
 * Shows one goal in full inside a modal: its level and version, description, planned day, steps
 * and history. The footer depends on who is looking. Staff get the edit button, while a guardian
 * gets either the confirm button or, once the current version is confirmed, a receipt in its
 * place. The achievement PDF is offered to both, but only for a goal that is shared and completed.
 * Writing and closing are left to the callbacks, and the parent passes in the busy state and the
 * error.
 */
import { useRef } from 'preact/hooks';
import { joinFacts } from '../../../core/facts';
import type { GoalMilestone } from '../../../core/records';
import { formatDate, formatDayKey } from '../../../core/time';
import { Button, DialogFoot, ExportDownloadButton, Icon, Modal, Pill, useKeptFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { achievementPath, type DevelopmentGoalDetail } from './api';
import { GoalHistory } from './GoalHistory';
import { isCompleted } from './goal';
import { LevelRing } from './LevelRing';

interface Props {
  detail: DevelopmentGoalDetail;
  participantName?: string;
  forParent: boolean;
  error: string;
  /**
   * Locks the modal as well as marking the confirm button, so it covers the whole time that a
   * write is running.
   */
  busy: boolean;
  onEdit: () => void;
  onAcknowledge: () => void;
  onClose: () => void;
}

export function GoalDetailDialog(props: Props) {
  const { detail, participantName, forParent, error, busy, onEdit, onAcknowledge, onClose } = props;
  // Receipts and events may be null or absent, so each use below has to allow for that.
  const { skill: goal, receipts, events } = detail;
  // Only a receipt for the current version counts. If version 3 was confirmed and the goal is now
  // at version 4, the confirm button is shown again. Without receipts this is undefined, which
  // reads as not confirmed.
  const isRead = receipts?.some(({ version }) => version === goal.version);
  // Points at the receipt that replaces the confirm button. Its tabIndex of -1 lets a script focus
  // it without adding a stop to the tab order.
  const receipt = useRef<HTMLSpanElement>(null);
  useKeptFocus(receipt, busy);

  return (
    <Modal title={goal.name} locked={busy} onClose={onClose}>
      <div class="modal-body">
        <div class="goal-summary">
          <LevelRing level={goal.level} />
          <p class="grow">
            <b>{participantName}</b>
            <small class="sub">{joinFacts(translate('Wersja {0}', goal.version), formatDate(goal.updated_at))}</small>
          </p>
          <Pill tone={goal.approved ? 'green' : 'gold'}>
            {goal.approved ? translate('Udostępnione opiekunowi') : translate('Prywatna obserwacja kadry')}
          </Pill>
        </div>
        {goal.description && <p class="goal-text">{goal.description}</p>}
        {goal.target_date && (
          <p>
            {translate('Planowany termin: ')}
            <b>{formatDayKey(goal.target_date)}</b>
          </p>
        )}
        <Steps steps={goal.milestones ?? []} />
        <GoalHistory events={events ?? []} forParent={forParent} />
      </div>
      <DialogFoot error={error}>
        {goal.approved && isCompleted(goal) && (
          <ExportDownloadButton className="button secondary" path={achievementPath(goal)} name="Orvano-osiagniecie.pdf">
            <Icon name="Download" size={18} />
            {translate('Karta osiągnięcia PDF')}
          </ExportDownloadButton>
        )}
        {!forParent && (
          <Button type="button" icon="Pencil" onClick={onEdit}>
            {translate('Aktualizuj obserwację')}
          </Button>
        )}
        {forParent && isRead && (
          <span ref={receipt} class="goal-receipt" tabIndex={-1}>
            <Pill tone="green">{translate('Zapoznano się z tą wersją')}</Pill>
          </span>
        )}
        {forParent && !isRead && (
          <Button type="button" icon="CheckCheck" busy={busy} onClick={onAcknowledge}>
            {translate('Potwierdź zapoznanie')}
          </Button>
        )}
      </DialogFoot>
    </Modal>
  );
}

/**
 * Draws the steps in their stored order, with a check for a done step and its position for an open
 * one. Three steps with the first done show a check, 2 and 3, so the numbers do not restart after
 * finished steps.
 */
function Steps({ steps }: { steps: readonly GoalMilestone[] }) {
  // Without steps no list element is drawn at all, rather than an empty one.
  if (steps.length === 0) return null;
  return (
    <ol class="rows goal-steps">
      {steps.map(({ id, name, done }, place) => (
        <li key={id} class={done ? 'row green' : 'row muted'}>
          <i class="num">{done ? <Icon name="Check" size={16} /> : place + 1}</i>
          <span class="grow">
            <b>{name}</b>
            <small>{done ? translate('Krok ukończony') : translate('Przed nami')}</small>
          </span>
        </li>
      ))}
    </ol>
  );
}

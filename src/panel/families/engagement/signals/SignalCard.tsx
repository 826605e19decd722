/*
 * Draws one attendance signal with its message, the last absence and, once handled, who dealt with
 * it and their note. It sends nothing itself: a press reports 'task' or 'handle' through `onStep`,
 * and the parent opens the dialog for that step. The buttons need both that callback and an open
 * signal.
 */
import { joinFacts } from '../../../../core/facts';
import { Avatar, Button, LinkButton, Pill, RecordCard, RecordFoot, RecordHead } from '../../../../ui';
import { translate, translateServerMessage } from '../../../../ui/translation';
import { formatDeadline } from '../formats';
import type { AttendanceSignal } from './api';
import type { SignalStep } from './SignalDialog';

interface Props {
  signal: AttendanceSignal;
  /**
   * Disables both steps during any write of the list, not just one for this signal.
   */
  busy: boolean;
  /** Left out for those who only read. */
  onStep?: (step: SignalStep) => void;
}

export function SignalCard({ signal, busy, onStep }: Props) {
  // A reopened signal may still carry the name and note of its earlier handling; both stay hidden
  // until its status is 'handled' again. A `task_id` does not prevent another task: it adds a link
  // to the tasks, renames the button and takes away its lead look.
  const { status, reopened, last_absence_at, handled_by_name, handled_note, task_id } = signal;
  // Controls the look and the handling details. The buttons test for 'open' themselves instead of
  // relying on this being false.
  const isHandled = status === 'handled';
  return (
    <RecordCard state={isHandled ? 'ended' : undefined}>
      <RecordHead
        lead={<Avatar id={signal.participant_id} name={signal.participant_name} size={36} />}
        title={signal.participant_name}
        detail={signal.group_name}
      />
      <div class="eng-words">
        <p class="pill-row">
          {reopened && <Pill tone="gold">{translate('Ponownie otwarty')}</Pill>}
          <Pill tone={isHandled ? 'green' : 'purple'}>{translate(isHandled ? 'Obsłużony' : 'Do omówienia')}</Pill>
        </p>
        <p>{translateServerMessage(signal.message)}</p>
        <p class="footnote">
          {joinFacts(
            last_absence_at && translate('Ostatnia nieobecność: {0}', formatDeadline(last_absence_at)),
            isHandled && handled_by_name && translate('obsłużył(a): {0}', handled_by_name),
          )}
        </p>
        {isHandled && handled_note && <p class="footnote">{translate('Notatka: {0}', handled_note)}</p>}
      </div>
      {onStep && status === 'open' && (
        <RecordFoot>
          {task_id && (
            <Button href="/panel/zadania" secondary small icon="ListTodo">
              {translate('Zadanie utworzone')}
            </Button>
          )}
          <Button type="button" secondary small lead={!task_id} disabled={busy} onClick={() => onStep('task')}>
            {translate(task_id ? 'Nowe zadanie' : 'Utwórz zadanie')}
          </Button>
          <LinkButton quiet icon="BadgeCheck" disabled={busy} onClick={() => onStep('handle')}>
            {translate('Oznacz jako obsłużone')}
          </LinkButton>
        </RecordFoot>
      )}
    </RecordCard>
  );
}

/*
 * Heads an opened plan with its group, name and close button, and reads its publication history
 * through calls.ask when the link is pressed. The answer is kept here and handed to HistoryDialog.
 */
import { useState } from 'preact/hooks';
import type { Group, LessonPlan } from '../../core/records';
import { IconButton, LinkButton, Pill } from '../../ui';
import { translate } from '../../ui/translation';
import { type LessonPublication, loadPublications } from './api';
import { HistoryDialog } from './HistoryDialog';
import type { StudioCalls } from './use-studio';

interface Props {
  /**
   * Just these two keys are needed, so a family's item fits as well as a staff plan.
   */
  plan: Pick<LessonPlan, 'id' | 'name'>;
  group: Group | undefined;
  calls: StudioCalls;
  onClose: () => void;
}

export function DetailHead({ plan, group, calls, onClose }: Props) {
  // Undefined keeps the dialog shut. An empty history still opens it, since an empty array is
  // truthy.
  const [history, setHistory] = useState<LessonPublication[]>();
  return (
    <div class="ls-part ls-head">
      <div class="line ls-line">
        <Pill tone="muted">{group?.name ?? translate('Materiały z zajęć')}</Pill>
        <IconButton icon="X" label={translate('Zamknij szczegóły')} disabled={calls.busy} onClick={onClose} />
      </div>
      <h2>{plan.name}</h2>
      <LinkButton
        quiet
        icon="History"
        disabled={calls.busy}
        onClick={() => calls.ask(() => loadPublications(plan.id)).then(setHistory)}
      >
        {translate('Historia udostępnionych materiałów')}
      </LinkButton>
      {history && <HistoryDialog entries={history} onClose={() => setHistory(undefined)} />}
    </div>
  );
}

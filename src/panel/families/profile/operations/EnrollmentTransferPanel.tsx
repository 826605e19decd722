/*
 * Lets the person pick a target group, shows the server's preview for it and sends the transfer
 * together with that preview's hash. Choosing a group changes the load key and so asks for a new
 * preview. If the server finds the preview outdated, the panel stays open and loads another one,
 * which has to be confirmed anew.
 */
import { useMemo, useState } from 'preact/hooks';
import { useAction, useLoad } from '../../../../core/hooks';
import { distinctName } from '../../../../core/namesakes';
import type { Group } from '../../../../core/records';
import { Notice, SelectField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { loadTransferPreview, transferEnrollment } from '../api';
import { groupName } from '../format';
import type { ParticipantHistory } from '../history';
import { OperationActions } from './OperationActions';
import { OperationPanel, PreviewPlaceholder, ReasonField } from './OperationPanel';
import type { OperationProps } from './panel';
import { TransferPreview } from './TransferPreview';
import { confirmLabel, isPreviewOutdated, transferTargets } from './transfer';

interface Props extends OperationProps {
  history: ParticipantHistory;
  groups: readonly Group[];
}

/** Moves a participant to another group, on exactly the seats and money that the preview showed. */
export function EnrollmentTransferPanel({ enrollment, history, groups, act, onDone, onBack }: Props) {
  // Missing enrollments count as none. The result is recomputed only when the groups or the
  // history change.
  const targets = useMemo(() => transferTargets(groups, history.enrollments ?? []), [groups, history]);
  // An empty string is the "choose a group" option and means that no target is picked yet.
  const [target, setTarget] = useState('');
  const [reason, setReason] = useState('');
  // Part of the key, so that a preview that the server has refused is gone before the fresh one is there.
  const [refusals, setRefusals] = useState(0);
  // Without a target there is nothing to preview, so the source is null and the confirm button
  // stays disabled.
  const source = target ? () => loadTransferPreview(enrollment.id, target) : null;
  // For a target "g1" the key is "g1 0" at first and "g1 1" after one refusal, so the same group
  // is previewed again.
  const { data: preview, loading, error } = useLoad(source, { key: `${target} ${refusals}` });
  const action = useAction();

  const choose = (groupId: string) => {
    // A write error takes precedence over a preview error below, so one left from the former group
    // would stand beside the new choice and hide that group's own error.
    action.clear();
    setTarget(groupId);
  };
  const confirm = () =>
    action.run(async () => {
      // The button is disabled without a preview; this check also narrows the type for the hash
      // below.
      if (!preview) return;
      try {
        // The hash ties the request to the preview on screen. `waitlist` comes from the same
        // preview, so the person agrees to queueing only where the preview said so.
        const { message } = await transferEnrollment(act, enrollment.id, {
          group_id: target,
          confirm: true,
          preview_hash: preview.preview_hash,
          waitlist: preview.outcome === 'waitlist',
          reason: reason.trim(),
        });
        onDone(message);
      } catch (refusal) {
        // Other failures are thrown on to `action.run` and shown as errors. An outdated preview
        // ends the run without one, as the remedy is a fresh preview.
        if (!isPreviewOutdated(refusal)) throw refusal;
        // The chosen group and the typed reason live in their own state and survive this reload.
        setRefusals((count) => count + 1);
      }
    });

  return (
    <OperationPanel
      title={translate(
        'Przenieś z grupy „{0}”',
        groupName(distinctName({ id: enrollment.group_id, name: enrollment.group_name })),
      )}
      onBack={onBack}
    >
      <p class="sub">
        {translate(
          'Przeniesienie jest jedną operacją: obecny zapis zostaje zamknięty, a uczestnik trafia do nowej grupy z rozliczeniem różnicy.',
        )}
      </p>
      {targets.length > 0 ? (
        <SelectField label={translate('Grupa docelowa')} value={target} onValue={choose}>
          <option value="">{translate('Wybierz grupę')}</option>
          {targets.map((group) => (
            <option key={group.id} value={group.id}>
              {distinctName(group)}
            </option>
          ))}
        </SelectField>
      ) : (
        <Notice>{translate('Brak innych grup, do których można przenieść uczestnika.')}</Notice>
      )}
      <div class="pp-preview" aria-live="polite">
        {loading && <PreviewPlaceholder />}
        {preview && <TransferPreview preview={preview} />}
      </div>
      {targets.length > 0 && !preview?.blocked && (
        <ReasonField placeholder={translate('Np. zmiana poziomu zaawansowania')} value={reason} onValue={setReason} />
      )}
      <OperationActions
        label={confirmLabel(preview)}
        ready={!!preview && !preview.blocked}
        busy={!!action.busy}
        error={action.error ?? error}
        onConfirm={confirm}
        onBack={onBack}
      />
    </OperationPanel>
  );
}

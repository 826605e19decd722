/*
 * Loads a preview of the billing effects, lets the person choose what becomes of unpaid charges
 * and give a reason, then sends the cancellation or the settlement. The choice that is sent is the
 * same value that drives the list of charges and the confirm button. A failed preview and a failed
 * write share one error place, where the write's error comes first.
 */
import { useState } from 'preact/hooks';
import { useAction, useLoad } from '../../../../core/hooks';
import { formatMoney } from '../../../../core/money';
import { ChoiceGroup, Notice } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type BillingChoice, cancelEnrollment, loadCancelPreview, prepareCancellation, settleEnrollment } from '../api';
import { groupName } from '../format';
import { BillingImpactList } from './BillingImpactList';
import { cancelLead, chosenImpact, mayCancel } from './cancellation';
import { OperationActions } from './OperationActions';
import { OperationPanel, PreviewPlaceholder, ReasonField } from './OperationPanel';
import type { OperationProps } from './panel';

/** Cancels an enrollment, or with `settle` the charges that a cancelled one has left open. */
export function EnrollmentCancelPanel({
  enrollment,
  settle,
  act,
  onDone,
  onBack,
}: OperationProps & { settle: boolean }) {
  // Settling skips `prepareCancellation` on purpose: that one throws for a place that has already
  // ended, and an ended place is just what gets settled.
  const load = () => (settle ? loadCancelPreview(enrollment.id) : prepareCancellation(enrollment));
  const { data: preview, loading, error } = useLoad(load, { key: enrollment.id });
  // This holds only what the person picked. Use `choice` below for anything shown or sent, since
  // it falls back to "reverse" when a received payment needs a decision and keeping the charge is
  // no longer offered. When settling, no choice is rendered, so this stays "reverse".
  const [chosen, setChosen] = useState<BillingChoice>('reverse');
  // A charge that was to be kept may be paid by now: then its payment waits for the reception's decision.
  const choice = preview?.billing.review_required && !preview.can_retain ? 'reverse' : chosen;
  const [reason, setReason] = useState('');
  const action = useAction();

  const confirm = () =>
    action.run(async () => {
      // A reason of only spaces is sent as an empty string. Taking `choice` and not `chosen` keeps
      // the request in step with the charges listed above the button.
      const sent = { reason: reason.trim(), billing: choice };
      // `cancelEnrollment` gets the whole enrollment because it looks up the participant's history
      // to see whether the place is still held. `settleEnrollment` makes no such check and needs
      // the id alone.
      const { message } = await (settle
        ? settleEnrollment(act, enrollment.id, sent)
        : cancelEnrollment(act, enrollment, sent));
      // A write that throws never gets here, so the panel stays open with the typed reason. The
      // message is optional: the request inside `cancelEnrollment` can answer with an empty object
      // when an earlier attempt turns out to have worked.
      onDone(message);
    });

  // Undefined until the preview is there, which hides the card and keeps the button disabled.
  // After that `mayCancel` decides: with action "blocked", "retain" may be confirmed and "reverse"
  // may not; when settling, "none" leaves nothing to confirm.
  const billing = preview?.billing;
  const title = settle
    ? translate('Rozlicz należność anulowanego zapisu')
    : translate('Anuluj zapis do grupy „{0}”', groupName(enrollment.group_name));
  return (
    <OperationPanel title={title} onBack={onBack}>
      {loading && <PreviewPlaceholder />}
      {billing && (
        <div class="card pad block">
          <p>
            {cancelLead(billing, settle)}
            {settle && billing.action !== 'none' && <> {translate('Wróć, jeśli należność ma zostać do zapłaty.')}</>}
          </p>
          <BillingImpactList items={chosenImpact(billing, choice)} />
          {billing.review_required && choice === 'reverse' && (
            <Notice tone="amber" icon="Coins">
              {translate(
                'Otrzymana wpłata ({0}) nie jest zwracana automatycznie. Recepcja dostanie zadanie z decyzją o zwrocie lub zaliczeniu.',
                formatMoney(billing.kept),
              )}
            </Notice>
          )}
        </div>
      )}
      {preview?.can_retain && !settle && (
        <ChoiceGroup
          boxed
          label={translate('Rozliczenie')}
          value={choice}
          onValue={setChosen}
          options={[
            {
              value: 'reverse',
              label: translate('Anuluj nieopłacone należności'),
              note: translate('Zalecane, gdy uczestnik nie korzysta z zajęć.'),
            },
            {
              value: 'retain',
              label: translate('Pozostaw należność do zapłaty'),
              note: translate('Gdy regulamin organizatora przewiduje opłatę mimo rezygnacji.'),
            },
          ]}
        />
      )}
      <ReasonField placeholder={translate('Np. zmiana planu zajęć')} value={reason} onValue={setReason} />
      <OperationActions
        danger
        label={translate(settle ? 'Rozlicz należność' : 'Anuluj zapis')}
        ready={!!billing && mayCancel(billing, choice, settle)}
        busy={!!action.busy}
        error={action.error ?? error}
        onConfirm={confirm}
        onBack={onBack}
      />
    </OperationPanel>
  );
}

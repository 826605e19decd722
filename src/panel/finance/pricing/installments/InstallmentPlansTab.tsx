/*
 * Shows the instalment plans and lets an editor split an unpaid charge into a new one.
 * `usePricingResource` loads plans and candidates together and also provides the state, the
 * notice, the retry and the `save` that the dialog uses. The button opens the dialog with the
 * candidates of that moment, and the dialog is mounted only while they are held.
 */
import { useOpened } from '../../../../core/hooks';
import { payerNames } from '../../../../core/labels';
import type { BootstrapData } from '../../../../core/records';
import type { Reload } from '../../../../core/screen-props';
import { Block, Button, LoadingState, LongList, PanelEmptyState, ScreenOutcome } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PaymentsLink, PricingErrorAlert } from '../notices';
import { usePricingResource } from '../resource';
import { type InstallmentCandidate, loadInstallments } from './api';
import { PlanCard } from './PlanCard';
import { SplitIntoInstallmentsDialog } from './SplitIntoInstallmentsDialog';

interface Props {
  canEdit: boolean;
  shared: BootstrapData;
  onDone: Reload;
}

export function InstallmentPlansTab({ canEdit, shared, onDone }: Props) {
  // One source feeds the whole tab: its `busy` and `notice` go to the outcome at the top, while a
  // loading error stays in the block, next to its retry.
  const records = usePricingResource(loadInstallments, onDone);
  const { data, waiting, error } = records;
  // The dialog keeps the charges that it opened with, so that the version it sends is the one on screen.
  const { dialog, open, close } = useOpened<InstallmentCandidate[]>();
  // Worked out only while the dialog is open. Names are looked up by the id of the charge; one
  // without an entry keeps the name that came with the candidate.
  const names = dialog && payerNames(shared);
  // Missing lists count as empty. The empty state below also waits for loading to end without an
  // error, so a failed load is not presented as having no plans.
  const plans = data?.plans ?? [];
  const candidates = data?.candidates ?? [];
  // Both sides must agree, but the server refuses only with an explicit false; a missing
  // `can_edit` leaves the decision to the prop. Before the data arrives the button may therefore
  // show, disabled for want of candidates.
  const editing = canEdit && data?.can_edit !== false;

  return (
    <>
      <ScreenOutcome notice={records.notice} error="" busy={!!records.busy} noticeLink={<PaymentsLink />} />
      <Block
        title={translate('Plany ratalne')}
        action={
          editing && (
            <Button type="button" icon="Layers" disabled={!candidates.length} onClick={() => open(candidates)}>
              {translate('Rozłóż należność na raty')}
            </Button>
          )
        }
        note={translate(
          'Nieopłacona należność zostaje zastąpiona ratami z własnymi terminami. Suma rat jest zawsze równa kwocie należności, a saldo uczestnika się nie zmienia.',
        )}
      >
        <PricingErrorAlert text={error} onRetry={records.retry} />
        {waiting && <LoadingState label={translate('Wczytywanie')} />}
        {!waiting && !error && plans.length === 0 && (
          <PanelEmptyState
            icon="Layers"
            title={translate('Brak planów ratalnych')}
            text={translate(
              candidates.length
                ? 'Rozłóż wybraną nieopłaconą należność na raty albo ustaw raty w taryfie sezonowej.'
                : 'Na raty rozłożysz nieopłaconą należność bez wpłat. Raty możesz też ustawić w taryfie sezonowej.',
            )}
          />
        )}
        <div class="tf-plans">
          <LongList rows={plans} draw={(plan) => <PlanCard key={plan.id} plan={plan} />} />
        </div>
      </Block>
      {dialog && (
        <SplitIntoInstallmentsDialog
          candidates={dialog.map((one) => ({ ...one, participant_name: names?.get(one.id) ?? one.participant_name }))}
          save={records.save}
          onClose={close}
        />
      )}
    </>
  );
}

/*
 * Loads the tariffs first and mounts the monthly billing once at least one of them is active. From
 * then on the month and the chosen tariffs drive a preview, which feeds the reminder, the tables
 * and the dialogs. Both dialogs write through the save of the history resource, which is also
 * given the refresh of the preview and of the caller's data. What is said of the outcome comes
 * from two places, the history's notice and the last issue result, so a new choice clears both.
 */
import { useRef, useState } from 'preact/hooks';
import { useOpened, useTodays } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import type { Reload } from '../../../../core/screen-props';
import { warsawToday } from '../../../../core/time';
import { Button, LoadingState, PanelEmptyState, ScreenOutcome } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { PaymentsLink, PricingErrorAlert, RetryButton } from '../notices';
import { usePricingResource } from '../resource';
import { loadTariffs, type Tariff } from '../tariffs/api';
import { type BillingResult, type IssuedCharge, loadBillingHistory } from './api';
import { BatchHistory } from './BatchHistory';
import { CommitBillingDialog } from './CommitBillingDialog';
import { issueNotice } from './charge';
import { DiscountReminder } from './DiscountReminder';
import { type ChargeList, PreviewBlock } from './PreviewBlock';
import { type PreparedRun, useRunPreview } from './preview';
import { type RunChoice, RunToolbar } from './RunToolbar';
import { VoidChargeDialog } from './VoidChargeDialog';

/**
 * The property name tells the two dialogs apart, and one value for both keeps them from being open
 * together. The run is kept as it was when the button was pressed, even if a newer preview arrives
 * behind the dialog.
 */
type OpenDialog = { run: PreparedRun } | { charge: IssuedCharge };

interface Props {
  canEdit: boolean;
  data: BootstrapData;
  onDone: Reload;
}

export function BillingRunTab({ onTariffs, ...props }: Props & { onTariffs: () => void }) {
  const { data, waiting, error, retry } = usePricingResource(loadTariffs);
  const tariffs = (data?.items ?? []).filter(({ active }) => active);

  // Waiting has to be checked before the data: until the first answer there is none, and the error
  // alert would show instead of the loading rows.
  if (waiting) return <LoadingState rows={4} label={translate('Wczytywanie')} />;
  if (!data) return <PricingErrorAlert text={error} onRetry={retry} />;
  if (tariffs.length > 0) return <BillingRun {...props} known={tariffs} />;
  return (
    <PanelEmptyState
      icon="ReceiptText"
      title={translate('Brak aktywnych taryf')}
      text={translate(
        'Należności wystawiane są na podstawie taryf grup. Dodaj lub wznów taryfę, aby przygotować rozliczenie miesiąca.',
      )}
      action={
        props.canEdit && (
          <Button type="button" icon="Tag" onClick={onTariffs}>
            {translate('Przejdź do taryf')}
          </Button>
        )
      }
    />
  );
}

function BillingRun({ canEdit, data, onDone, known }: Props & { known: readonly Tariff[] }) {
  // The first seven characters of the day are the month: "2025-03-14" gives "2025-03".
  const [month, setMonth] = useTodays(() => warsawToday().slice(0, 7));
  // An empty list stands for all the active tariffs, not for none.
  const [tariffIds, setTariffIds] = useState<string[]>([]);
  // One that a colleague has paused meanwhile can still be taken out, and keeps its row then: the next tap is for another.
  const everChosen = useRef(new Set<string>()).current;
  const [list, setList] = useState<ChargeList>('new');
  const { dialog, open, close } = useOpened<OpenDialog>();
  const [issued, setIssued] = useState<BillingResult>();
  const { run, loading, error, refresh } = useRunPreview(month, tariffIds);
  // The preview brings its own tariffs, which can be newer than those loaded with the tab. The
  // loaded ones serve until the first preview is there.
  const tariffs = run?.tariffs.filter(({ active }) => active) ?? known;
  // Issued or voided charges change the preview as well as the records of the caller. Both are
  // loaded side by side, and the promise is fulfilled only when both are.
  const history = usePricingResource(loadBillingHistory, async () => {
    await Promise.all([refresh(), onDone()]);
  });

  const forgetOutcome = () => {
    setIssued(undefined);
    history.clear();
  };
  // Month and tariffs are set together, so that the preview is asked for the pair. The set of
  // chosen ids is a ref and causes no redraw, but the state set here does.
  const choose = (next: RunChoice) => {
    setMonth(next.month);
    setTariffIds(next.tariffIds);
    for (const id of next.tariffIds) everChosen.add(id);
    forgetOutcome();
  };
  // The dialog holds the outdated run, so it closes before a new preview is requested. The message
  // goes along with that refresh, because the dialog that would have shown it is gone.
  const afterStale = (message: string) => {
    close();
    forgetOutcome();
    void refresh(message);
  };

  // The commit dialog saves with an empty notice, which lets the text made from the issue result
  // show through. A void brings a notice of its own, and that one takes precedence and drops the
  // payments link.
  return (
    <>
      <RunToolbar
        choice={{ month, tariffIds }}
        tariffs={(run?.tariffs ?? known).filter(({ id, active }) => active || everChosen.has(id))}
        loading={loading}
        onChoice={choose}
        onRefresh={() => refresh()}
      />
      <ScreenOutcome
        notice={history.notice || (issued ? issueNotice(issued) : '')}
        noticeLink={!history.notice && <PaymentsLink />}
        error={error}
        action={error && <RetryButton onRetry={refresh} />}
        busy={loading}
      />
      {canEdit && run && <DiscountReminder {...run} data={data} />}
      {run ? (
        <PreviewBlock
          preview={run.preview}
          tariffs={tariffs}
          loading={loading}
          canEdit={canEdit}
          list={list}
          onList={setList}
          onIssue={month ? () => open({ run }) : undefined}
          onVoid={(charge) => open({ charge })}
        />
      ) : (
        loading && <LoadingState rows={5} label={translate('Wczytywanie')} />
      )}
      {(run || !loading) && <BatchHistory history={history} />}
      {dialog && 'run' in dialog && (
        <CommitBillingDialog
          {...dialog.run}
          data={data}
          tariffs={tariffs}
          save={history.save}
          onIssued={setIssued}
          onStale={afterStale}
          onClose={close}
        />
      )}
      {dialog && 'charge' in dialog && (
        <VoidChargeDialog
          charge={dialog.charge}
          save={history.save}
          // What the last run has issued no longer stands.
          onVoided={() => setIssued(undefined)}
          onClose={close}
        />
      )}
    </>
  );
}

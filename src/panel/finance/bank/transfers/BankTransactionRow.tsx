/*
 * Renders one transfer of the list, with a body chosen by its status. A pending transfer gets the
 * controls for deciding, a settled one shows where its money went, and an ignored one can be
 * restored. The row holds no state: the props for a pending transfer are passed through whole, and
 * `onRestore` is kept for the ignored body.
 */
import { joinFacts } from '../../../../core/facts';
import { classNames, Icon, LinkButton, memo, RecordFoot } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { BankTransaction } from '../api';
import { amountLabel, instantLabel, payerLabel } from '../labels';
import { matchLook } from '../match';
import { TransferHead } from '../TransferHead';
import { AllocationLines } from './AllocationLines';
import { PendingTransfer, type PendingTransferProps } from './PendingTransfer';

interface Props extends PendingTransferProps {
  onRestore: (transfer: BankTransaction) => void;
}

/**
 * Memoizing pays off only as long as the props keep their identity, so callbacks made anew at each
 * render would undo it.
 */
export const BankTransactionRow = memo(({ onRestore, ...props }: Props) => {
  const { transfer, selected, busy } = props;
  const { status } = transfer;
  // Only a pending row is coloured by its match. Once decided, the suggestion no longer matters
  // and the row looks ended.
  const look = status === 'pending' ? matchLook(transfer.suggestion).tone : 'is-ended';
  return (
    <li
      id={`transfer-${transfer.id}`}
      class={classNames('bi-row', look, selected && 'is-selected')}
      aria-label={joinFacts(payerLabel(transfer), amountLabel(transfer))}
    >
      {status === 'pending' && <PendingTransfer {...props} />}
      {status === 'settled' && <SettledTransfer transfer={transfer} />}
      {status === 'ignored' && <IgnoredTransfer transfer={transfer} busy={busy} onRestore={onRestore} />}
    </li>
  );
});

/**
 * The allocations are those stored with the transfer, not the suggestion. Missing ones leave the
 * heading without lines, and an unknown decider is shown as a dash.
 */
function SettledTransfer({ transfer }: Pick<Props, 'transfer'>) {
  const { allocations, decided_by, decided_at } = transfer;
  return (
    <>
      <TransferHead transfer={transfer} />
      <AllocationLines
        heading={
          <>
            <Icon name="CircleCheckBig" size={16} className="is-gain" />
            {translate('Rozliczono')}
          </>
        }
        lines={(allocations ?? []).map(({ name, participant, amount }) => ({ name, detail: participant, amount }))}
      />
      <p class="footnote">{translate('Zatwierdzone przez {0} · {1}', decided_by || '—', instantLabel(decided_at))}</p>
    </>
  );
}

/**
 * Restoring is the only thing offered here, and it waits while another write runs. The note is put
 * in quotes only if there is one, so that no empty pair of quotes appears.
 */
function IgnoredTransfer({ transfer, busy, onRestore }: Pick<Props, 'transfer' | 'busy' | 'onRestore'>) {
  const { decided_by, decided_at, note } = transfer;
  return (
    <>
      <TransferHead transfer={transfer} />
      <p class="bi-line">
        <Icon name="CircleSlash" size={16} />
        {joinFacts(translate('Pominięto {0}', instantLabel(decided_at)), decided_by, note && translate('„{0}”', note))}
      </p>
      <RecordFoot headId={`transfer-${transfer.id}`}>
        <LinkButton icon="RotateCcw" disabled={busy} onClick={() => onRestore(transfer)}>
          {translate('Przywróć do decyzji')}
        </LinkButton>
      </RecordFoot>
    </>
  );
}

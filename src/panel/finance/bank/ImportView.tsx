/*
 * Draws one import and runs the dialogs that settle, edit or ignore its transfers. Loaded
 * transfers and saved choices meet in `assess`, and the resulting rows feed both the list and the
 * dialogs. A dialog remembers ids, not rows, so after a reload it works on the newest assessment.
 * The editor only saves a choice; booking goes through the confirmation and then `writes`.
 */
import { useMemo } from 'preact/hooks';
import { errorText } from '../../../core/api';
import { type Loaded, useOpened } from '../../../core/hooks';
import { payerNames } from '../../../core/labels';
import type { BootstrapData } from '../../../core/records';
import { useLeaveGuard } from '../../../core/unsaved';
import { LoadFailure, LoadingState } from '../../../ui';
import { textEdition, translate } from '../../../ui/translation';
import type { BankTransaction, ImportDetails } from './api';
import { useChoices } from './choices';
import { type Assessment, assess, indexInvoices } from './decisions';
import { ImportSummary } from './imports/ImportSummary';
import { AllocationEditor } from './settlement/AllocationEditor';
import { ConfirmSettlementDialog } from './settlement/ConfirmSettlementDialog';
import { IgnoreTransactionDialog } from './settlement/IgnoreTransactionDialog';
import { WriteNotices } from './settlement/WriteNotices';
import type { BankWrites } from './settlement/writes';
import { TransferList } from './transfers/TransferList';

interface Props {
  id: string;
  shared: BootstrapData;
  details: Loaded<ImportDetails | undefined>;
  writes: BankWrites;
}

/**
 * One transfer is edited or ignored at a time, but many can be confirmed, hence `id` in one kind
 * and `ids` in the other. The lookup of `subject` relies on that difference.
 */
type OpenDialog = { kind: 'edit' | 'ignore'; id: string } | { kind: 'confirm'; ids: ReadonlySet<string> };

/** One import with its transfers. What a person has chosen outlasts a reload, also one that fails. */
export function ImportView({ id, shared, details, writes }: Props) {
  const { data, loading, error } = details;
  const choices = useChoices(data?.items);
  // Only decisions saved in the editor hold a person back from leaving. Ticks alone do not.
  useLeaveGuard(choices.saved.size > 0);
  const { dialog, open, close } = useOpened<OpenDialog>();
  // `textEdition()` is among the dependencies so that the names are worked out again when it
  // changes, even if the data stays the same.
  const invoices = useMemo(
    () => indexInvoices(data?.invoices ?? [], payerNames(shared)),
    [data, shared, textEdition()],
  );
  // `choices.saved` is a new Map after each save, and that is what makes the rows be assessed
  // again. A Map changed in place would leave them as they were.
  const rows = useMemo(
    () => (data?.items ?? []).map((transfer) => assess(transfer, invoices, choices.saved.get(transfer.id))),
    [data, invoices, choices.saved],
  );
  // Undefined when a reload no longer brings the transfer; the edit and ignore dialogs are then
  // not drawn.
  const subject = dialog && 'id' in dialog ? rows.find(({ transfer }) => transfer.id === dialog.id) : undefined;
  const { busy } = writes;

  // The set holds what was asked for, and the dialog filters it by `ready` at each drawing. Of
  // three ids with one invoice closed meanwhile, two rows remain.
  const confirm = (ids: readonly string[]) => open({ kind: 'confirm', ids: new Set(ids) });
  const settle = (shown: readonly Assessment[]) =>
    writes.settle(id, shown, (answered) => {
      // Without an answer the ticks stay, so the same transfers can be tried again. The dialog
      // closes in both cases.
      if (answered) choices.unselectAll();
      close();
    });
  const ignore = (transfer: BankTransaction, note: string) => writes.ignore(transfer, note, close);

  return (
    <>
      {data?.import && <ImportSummary statement={data.import} />}
      <WriteNotices writes={writes} transfers={error === undefined ? data?.items : undefined} />
      <LoadFailure of={details} text={errorText(error, translate('Nie udało się wczytać importu.'))} />
      {!data ? (
        loading && <LoadingState rows={4} label={translate('Wczytywanie przelewów…')} />
      ) : (
        <TransferList
          rows={rows}
          invoices={invoices}
          choices={choices}
          busy={busy}
          onEdit={({ id }) => open({ kind: 'edit', id })}
          onSettle={confirm}
          onIgnore={({ id }) => open({ kind: 'ignore', id })}
          onRestore={writes.restore}
        />
      )}

      {dialog?.kind === 'edit' && subject && (
        <AllocationEditor
          transfer={subject.transfer}
          initial={subject.decision}
          invoices={invoices}
          busy={busy}
          onSave={(decision, atOnce) => {
            // Saving also ticks the transfer. It comes before the confirmation, which shows only
            // rows that are ready with the saved decision.
            choices.save(dialog.id, decision);
            // Opening the confirmation replaces the editor, as there is one dialog state for all
            // kinds.
            if (atOnce) confirm([dialog.id]);
            else close();
          }}
          onClose={close}
        />
      )}
      {dialog?.kind === 'confirm' && (
        <ConfirmSettlementDialog
          rows={rows.filter(({ transfer, ready }) => ready && dialog.ids.has(transfer.id))}
          invoices={invoices}
          busy={busy}
          onConfirm={settle}
          onClose={close}
        />
      )}
      {dialog?.kind === 'ignore' && subject && (
        <IgnoreTransactionDialog
          transfer={subject.transfer}
          busy={busy}
          onConfirm={(note) => ignore(subject.transfer, note)}
          onClose={close}
        />
      )}
    </>
  );
}

import { useState } from 'preact/hooks';
import { useAction } from '../../../../core/hooks';
import type { Reload } from '../../../../core/screen-props';
import { text } from '../../../../ui/translation';
import {
  type BankTransaction,
  confirmBankTransactions,
  ignoreBankTransaction,
  restoreBankTransaction,
  type TransferStatus,
} from '../api';
import { type Assessment, settlementItems } from '../decisions';
import { resultOf, type Settlement } from './result';

interface Options {
  /** Loads the open import and the list of imports again. */
  reload: () => Promise<unknown>;
  /** Shows it at once. */
  mark: (ids: readonly string[], status: TransferStatus) => void;
  /** Money has moved. */
  onBooked: Reload;
}

/** What became of skipping or restoring a transfer. `text` is a Polish source text; an error's own message goes first. */
interface Information {
  text: string;
  error?: unknown;
}

/**
 * The screen's writes, one at a time. Each keeps the screen busy until the transfers show their new versions. A failure
 * is kept for the notices, and thrown on for whoever has left the screen.
 */
export function useBankWrites({ reload, mark, onBooked }: Options) {
  const action = useAction();
  const [settlement, setSettlement] = useState<Settlement>();
  const [information, setInformation] = useState<Information>();

  const clearNotices = () => {
    setSettlement(undefined);
    setInformation(undefined);
  };

  const settle = (importId: string, rows: readonly Assessment[], onEnd: (answered: boolean) => void) =>
    action.run(async () => {
      clearNotices();
      const sent = rows.map(({ transfer }) => transfer);
      const answer = await confirmBankTransactions(importId, settlementItems(rows)).catch((error: unknown) => {
        setSettlement({ sent, error });
        onEnd(false);
        throw error;
      });
      const settled = { sent, answer };
      setSettlement(settled);
      const booked = answer.items?.filter(({ status }) => status !== 'error') ?? [];
      mark(
        booked.map((one) => one.transaction_id),
        'settled',
      );
      onEnd(true);
      await reload();
      if (answer.settled) void onBooked();
      const refused = resultOf(settled).failures.map(({ label, message }) => `${label}: ${message}`);
      if (refused.length > 0) throw new Error(refused.join(' '));
    });

  const move = (send: () => Promise<unknown>, texts: { done: string; failed: string }, onEnd?: () => void) =>
    action.run(async () => {
      const tell = (outcome: Information) => {
        setInformation(outcome);
        onEnd?.();
      };
      await send().catch((error: unknown) => {
        tell({ text: texts.failed, error });
        throw error;
      });
      tell({ text: texts.done });
      await reload();
    });

  return {
    busy: !!action.busy,
    settlement,
    information,
    clearNotices,
    closeSettlement: () => setSettlement(undefined),
    closeInformation: () => setInformation(undefined),
    settle,
    ignore: (transfer: BankTransaction, note: string, onEnd: () => void) =>
      move(
        () => ignoreBankTransaction(transfer, note).then(() => mark([transfer.id], 'ignored')),
        {
          done: text('Przelew pominięto. Znajdziesz go w zakładce „Pominięte”.'),
          failed: text('Nie udało się pominąć przelewu.'),
        },
        onEnd,
      ),
    restore: (transfer: BankTransaction) =>
      move(() => restoreBankTransaction(transfer), {
        done: text('Przelew wrócił do decyzji.'),
        failed: text('Nie udało się przywrócić przelewu.'),
      }),
  };
}

export type BankWrites = ReturnType<typeof useBankWrites>;

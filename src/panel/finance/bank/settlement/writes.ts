import { useState } from 'preact/hooks';
import { isAnswerLost } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import type { Reload } from '../../../../core/screen-props';
import { text } from '../../../../ui/translation';
import { type BankTransaction, confirmBankTransactions, ignoreBankTransaction, restoreBankTransaction } from '../api';
import { type Assessment, settlementItems } from '../decisions';
import type { Settlement } from './result';

interface Options {
  /** Loads the open import and the list of imports again. */
  reload: () => Promise<unknown>;
  /** Money has moved, or may have. */
  onBooked: Reload;
}

/** What became of skipping or restoring a transfer. `text` is a Polish source text; an error's own message goes first. */
interface Information {
  text: string;
  error?: unknown;
}

/** The screen's writes, one at a time. Each keeps the screen busy until the transfers show their new versions. */
export function useBankWrites({ reload, onBooked }: Options) {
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
      try {
        const answer = await confirmBankTransactions(importId, settlementItems(rows));
        setSettlement({ sent, answer });
        onEnd(true);
        await reload();
        if (answer.settled) void onBooked();
      } catch (error) {
        if (isAnswerLost(error)) {
          await reload();
          void onBooked();
        }
        setSettlement({ sent, error });
        onEnd(false);
      }
    });

  const move = (send: () => Promise<unknown>, texts: { done: string; failed: string }, onEnd?: () => void) =>
    action.run(async () => {
      const outcome: Information = await send().then(
        () => ({ text: texts.done }),
        (error: unknown) => ({ text: texts.failed, error }),
      );
      setInformation(outcome);
      onEnd?.();
      if (outcome.error === undefined || isAnswerLost(outcome.error)) await reload();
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
        () => ignoreBankTransaction(transfer, note),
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

/*
 * Turns a settlement, answered or failed, into a count of settled transfers and a list of labelled
 * failures. An answer is read item by item. An error either means that nothing was settled, or, if
 * the answer was lost, sends `settledAmong` to compare the sent transfers with those loaded since.
 */
import { errorText, isAnswerLost } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { formatMoney } from '../../../../core/money';
import { translate, translateServerMessage } from '../../../../ui/translation';
import type { BankTransaction, SettlementAnswer } from '../api';
import { dateLabel } from '../labels';

/** The transfers that were sent to be settled, and what came back. */
export type Settlement = { sent: readonly BankTransaction[] } & ({ answer: SettlementAnswer } | { error: unknown });

export interface SettlementResult {
  /** Null while nobody can tell. */
  settled: number | null;
  failures: { label: string; message: string }[];
}

/** After a lost answer only the transfers as they were loaded since (`current`) tell the result. */
export function resultOf(settlement: Settlement, current?: readonly BankTransaction[] | null): SettlementResult {
  const { sent } = settlement;
  if ('answer' in settlement) {
    const { settled, items } = settlement.answer;
    const failures = (items ?? [])
      .filter(({ status }) => status === 'error')
      .map(({ transaction_id, message }) => {
        // An id that is not among the sent transfers is shown as it is, so the failure is not
        // dropped.
        const transfer = sent.find(({ id }) => id === transaction_id);
        return {
          label: transfer
            ? joinFacts(dateLabel(transfer.booked_on), formatMoney(transfer.amount), transfer.counterparty)
            : transaction_id,
          message: translateServerMessage(message ?? ''),
        };
      });
    return { settled: settled ?? 0, failures };
  }

  const settled = isAnswerLost(settlement.error) ? settledAmong(sent, current ?? []) : 0;
  const message = errorText(settlement.error, translate('Nie udało się rozliczyć przelewów.'));
  // An error is no failure if everything turns out to be booked: 2 sent and 2 settled give an
  // empty list, 1 settled or null gives one entry.
  return { settled, failures: settled === sent.length ? [] : [{ label: translate('Rozliczenie przelewów'), message }] };
}

function settledAmong(sent: readonly BankTransaction[], current: readonly BankTransaction[]): number | null {
  const statuses = new Map(current.map(({ id, status }) => [id, status]));
  // Compares objects, not ids: a sent object still in the list means that the list is the one from
  // before the write, and its statuses prove nothing.
  const isOutdated = sent.some((transfer) => current.includes(transfer));
  // One missing transfer makes the whole count unknown, since a lower number would pass for a
  // fact.
  if (isOutdated || !sent.every(({ id }) => statuses.has(id))) return null;
  return sent.filter(({ id }) => statuses.get(id) === 'settled').length;
}

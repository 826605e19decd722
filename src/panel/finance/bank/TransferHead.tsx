/*
 * Draws the heading of one transfer, with its texts coming from the shared label helpers.
 */
import { joinFacts } from '../../../core/facts';
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { BankTransaction } from './api';
import { amountLabel, dateLabel, payerLabel, titleLabel } from './labels';

/** A transfer as the bank tells it: who, when, how much, and its title. */
export function TransferHead({ transfer }: { transfer: BankTransaction }) {
  // The icon before the title is all that a sighted person gets as its label, so the hidden text
  // says the same to a screen reader. The date and the account share one line.
  return (
    <div class="bi-head">
      <b>{payerLabel(transfer)}</b>
      <b class="amount">{amountLabel(transfer)}</b>
      <small class="sub">{joinFacts(dateLabel(transfer.booked_on), transfer.counterparty_account)}</small>
      <p class="bi-line bi-title">
        <Icon name="ReceiptText" size={16} />
        <span class="sr-only">{translate('Tytuł przelewu: ')}</span>
        {titleLabel(transfer)}
      </p>
    </div>
  );
}

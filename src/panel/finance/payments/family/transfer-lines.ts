/*
 * Builds the rows a payer copies into a bank transfer: recipient, account, title and, when
 * something is due, the amount. What a row shows and what it copies are separate values, so the
 * display can be formatted while the clipboard gets the form meant for the bank.
 */
import { formatMoney, moneyForBank } from '../../../../core/money';
import type { TransferDetails } from '../../../../core/records';
import { text, translate } from '../../../../ui/translation';

export interface TransferLine {
  /** A Polish source text. */
  label: string;
  value: string;
  note?: string | null;
  look?: 'code' | 'amount' | 'is-missing';
  /** What goes on the clipboard, and the source text that says so. */
  copy?: { value: string; done: string };
}

/**
 * An empty or missing value gives no `copy` at all, so a row never offers to copy nothing.
 */
const copyOf = (value: string | null | undefined, done: string) => (value ? { value, done } : undefined);

/** What a bank's form asks for, in its order. */
export function transferLines(details: TransferDetails): TransferLine[] {
  const { recipient, address, configured, bank_account, bank_account_copy, title, amount_due } = details;
  // Without a configured account the row holds an explanation instead of a number, and has no
  // `copy`, so that sentence cannot land in a bank form.
  const account: Omit<TransferLine, 'label'> = configured
    ? { value: bank_account ?? '', look: 'code', copy: copyOf(bank_account_copy, text('Skopiowano numer rachunku')) }
    : {
        value: translate(
          'Organizator nie podał jeszcze numeru rachunku. Skontaktuj się z nim albo zapłać online, jeśli ta opcja jest dostępna.',
        ),
        look: 'is-missing',
      };
  const lines: TransferLine[] = [
    { label: text('Odbiorca'), value: recipient || '—', note: address },
    { label: text('Numer rachunku'), ...account },
    {
      label: text('Tytuł przelewu'),
      value: title ?? '',
      look: 'code',
      copy: copyOf(title, text('Skopiowano tytuł przelewu')),
    },
  ];
  // A null amount becomes 0 and an undefined one NaN; neither is above 0, so the amount row is
  // left out.
  const due = Number(amount_due);
  if (due > 0) {
    const copy = copyOf(moneyForBank(due), text('Skopiowano kwotę'));
    lines.push({ label: text('Kwota'), value: formatMoney(due), look: 'amount', copy });
  }
  return lines;
}

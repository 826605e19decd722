import { formatMoney, moneyForBank } from '../../../../core/money';
import { searchFold } from '../../../../core/search';
import type { BankTransaction } from '../api';

/** Everything by which a transfer is found, folded. */
export function searchTextOf(transfer: BankTransaction): string {
  const { counterparty, title, amount, bank_reference, allocations, suggestion } = transfer;
  const invoices = [...(allocations ?? []), ...(suggestion?.candidates?.slice(0, 1) ?? [])];
  const facts = [
    counterparty,
    title,
    moneyForBank(amount),
    // Nobody types the no-break spaces of a formatted amount.
    formatMoney(amount).replace(/\s/g, ' '),
    bank_reference,
    ...invoices.flatMap(({ name, participant }) => [name, participant]),
  ];
  return searchFold(facts.join(' '));
}

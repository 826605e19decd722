/*
 * Gathers the payer, title, reference and invoice names of a transfer into one searchable text.
 */
import { searchWords } from '../../../../core/search';
import type { BankTransaction } from '../api';

/** The words by which a transfer is found. */
export function transferWords(transfer: BankTransaction): string {
  const { counterparty, title, bank_reference, allocations, suggestion } = transfer;
  // Of the suggested candidates only the first counts; the others would bring up unrelated names.
  const invoices = [...(allocations ?? []), ...(suggestion?.candidates?.slice(0, 1) ?? [])];
  const names = invoices.flatMap(({ name, participant }) => [name, participant]);
  return searchWords([counterparty, title, bank_reference, ...names].join(' '));
}

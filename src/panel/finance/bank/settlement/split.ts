import { formatMoney, moneyForBank } from '../../../../core/money';
import { closestFirst, searchWords } from '../../../../core/search';
import { translate } from '../../../../ui/translation';
import type { Allocation, OpenInvoice } from '../api';
import { sumOf } from '../decisions';
import { bankSearch } from '../search';

/** One invoice's part of a transfer while it is being edited. Its amount is 0 as long as the text is none. */
export interface Share extends Allocation {
  typed: string;
}

const mostShares = 10;
export const mostFound = 20;
const shortestSearch = 2;

/** Grosze above 0, or null. Takes what is pasted from a statement: "1 234,56 zł", "149,". */
export function parseTransferAmount(typed: string): number | null {
  const plain = typed.replace(/\s|zł|pln/gi, '').replace(',', '.');
  const [, whole, decimals = ''] = /^(\d{1,9})(?:\.(\d{0,2}))?$/.exec(plain) ?? [];
  return (whole && Number(whole) * 100 + Number(decimals.padEnd(2, '0'))) || null;
}

export const shareOf = ({ invoice_id, amount }: Allocation): Share => ({
  invoice_id,
  amount,
  typed: moneyForBank(amount),
});

export const retyped = (share: Share, typed: string): Share => ({
  ...share,
  typed,
  amount: parseTransferAmount(typed) ?? 0,
});

export const isUnreadable = ({ typed }: Share) => parseTransferAmount(typed) === null;

export function canAddRest(shares: readonly Share[], total: number): boolean {
  return shares.length > 0 && shares.length < mostShares && sumOf(shares) < total;
}

/** What is left of the transfer, as far as the invoice has room for it. */
export function restShare(shares: readonly Share[], total: number, { invoice_id, outstanding }: OpenInvoice): Share {
  const rest = total - sumOf(shares);
  return shareOf({ invoice_id, amount: Math.min(rest, outstanding) || rest });
}

/** What keeps the shares from making up the transfer, or "". */
export function splitProblem(shares: readonly Share[], total: number): string {
  if (shares.some(isUnreadable)) return translate('Wpisz kwotę, np. 149,00.');
  const rest = total - sumOf(shares);
  if (rest > 0) return translate('Do przypisania zostało {0}.', formatMoney(rest));
  return rest < 0 ? translate('Przypisano o {0} za dużo.', formatMoney(-rest)) : '';
}

/** The closest first. Null while too little is typed to search. */
export function findInvoices(invoices: Iterable<OpenInvoice>, search: string): OpenInvoice[] | null {
  if (search.trim().length < shortestSearch) return null;
  const isFound = bankSearch(search);
  const wordsOf = ({ name, participant, description }: OpenInvoice) =>
    searchWords([name, participant, description].join(' '));
  const found = [...invoices].filter((invoice) => isFound(wordsOf(invoice), invoice.outstanding));
  return closestFirst(found, search, wordsOf);
}

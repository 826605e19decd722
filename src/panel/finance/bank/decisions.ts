import type { Names } from '../../../core/labels';
import type { Allocation, BankTransaction, OpenInvoice, SettlementDecision, SettlementItem } from './api';

/** By id. An invoice that is not here is closed. */
export type OpenInvoices = ReadonlyMap<string, OpenInvoice>;

/** A transfer, and where it stands on its way into the books. */
export interface Assessment {
  transfer: BankTransaction;
  decision: SettlementDecision | undefined;
  /** It can be booked as decided. */
  ready: boolean;
  /** Ready on a confident suggestion that nobody has touched. */
  sure: boolean;
}

export function indexInvoices(invoices: readonly OpenInvoice[], names: Names = new Map()): OpenInvoices {
  const named = (one: OpenInvoice) => ({ ...one, participant: names.get(String(one.invoice_id)) ?? one.participant });
  return new Map(invoices.map((invoice) => [String(invoice.invoice_id), named(invoice)]));
}

export function sumOf(rows: readonly { amount: number }[]): number {
  return rows.reduce((sum, { amount }) => sum + amount, 0);
}

export function sameAllocations(first: readonly Allocation[], second: readonly Allocation[]): boolean {
  const written = (list: readonly Allocation[]) =>
    list
      .map(({ invoice_id, amount }) => `${invoice_id}:${amount}`)
      .sort()
      .join();
  return written(first) === written(second);
}

export function overpays(allocations: readonly Allocation[], invoices: OpenInvoices): boolean {
  return allocations.some(({ invoice_id, amount }) => amount > (invoices.get(invoice_id)?.outstanding ?? Infinity));
}

export const isConfident = ({ suggestion }: BankTransaction) => suggestion?.status === 'confident';

function suggestedDecision({ suggestion, currency }: BankTransaction): SettlementDecision | undefined {
  if (currency !== 'PLN' || !suggestion?.allocations?.length) return undefined;
  if (suggestion.status !== 'confident' && suggestion.status !== 'review') return undefined;
  return {
    allocations: suggestion.allocations.map(({ invoice_id, amount }) => ({
      invoice_id: String(invoice_id),
      amount: Number(amount),
    })),
    accept_overpayment: false,
  };
}

/** Whether the decision places exactly this amount on open invoices, with any overpayment confirmed. */
export function canBook(decision: SettlementDecision, amount: number, invoices: OpenInvoices): boolean {
  const { allocations, accept_overpayment } = decision;
  return (
    allocations.length > 0 &&
    sumOf(allocations) === amount &&
    allocations.every(({ invoice_id }) => invoices.has(invoice_id)) &&
    (accept_overpayment || !overpays(allocations, invoices))
  );
}

/** `saved` is what a person chose for the transfer; it goes before the suggestion. */
export function assess(transfer: BankTransaction, invoices: OpenInvoices, saved?: SettlementDecision): Assessment {
  const decision = transfer.status === 'pending' ? (saved ?? suggestedDecision(transfer)) : undefined;
  const ready = !!decision && canBook(decision, transfer.amount, invoices);
  return { transfer, decision, ready, sure: ready && !saved && isConfident(transfer) };
}

export function settlementItems(assessments: readonly Assessment[]): SettlementItem[] {
  return assessments.flatMap(({ transfer, decision, ready, sure }) =>
    ready && decision
      ? [{ transaction_id: transfer.id, expected_version: transfer.version, ...decision, reviewed: !sure }]
      : [],
  );
}

/*
 * Settles a pending bank transfer against one or more invoices. The sent allocations are first
 * checked against the transfer, then against each invoice's balance, and last against the
 * suggestion, which decides whether a person must have reviewed them. Only after all checks are
 * payments booked and the transfer marked as settled. The order matters, because a refusal halfway
 * through booking would leave some invoices paid by a transfer that is still pending.
 */
import type { Allocation, MatchSuggestion, SettlementItem, TransferStatus } from '../../../src/panel/finance/bank/api';
import { iso } from '../../clock';
import { type Call, change, checkVersion, refuse, type Sent } from '../../http';
import { sumOf } from '../../lists';
import { find, numberField } from '../../records';
import { zloty } from '../../texts';
import { book, leftToPay } from '../invoices/booking';
import { askOffice } from '../work/state';
import type { StoredTransfer } from './state';

/**
 * The version is checked before the status, so an outdated copy is reported as such even if the
 * transfer has been decided since.
 */
export function checkTransfer(transfer: StoredTransfer, version: unknown, status: TransferStatus): void {
  checkVersion(transfer, version);
  if (transfer.status !== status) refuse(409, 'TRANSFER_DECIDED', 'Stan tego przelewu nie pozwala na tę operację.');
}

export const decidedNow = (call: Call) => ({ decided_by: call.get('user').name, decided_at: iso(Date.now()) });

/**
 * A comparable text of the allocations. Sorting makes their order irrelevant, so A 5000 with B
 * 3000 equals B 3000 with A 5000.
 */
const written = (allocations: readonly Allocation[]) =>
  allocations
    .map(({ invoice_id, amount }) => `${invoice_id} ${amount}`)
    .sort()
    .join();

function checkedAllocations(transfer: StoredTransfer, sent: unknown): Allocation[] {
  // Anything but an array counts as empty, and its sum of 0 then fails against the transfer's
  // amount.
  const allocations = (Array.isArray(sent) ? sent : []).map((one: Sent<Allocation> | null) => ({
    invoice_id: String(one?.invoice_id),
    amount: numberField(one?.amount, 'amount', 1, transfer.amount),
  }));
  // An invoice named twice would have each part compared with the same full balance: 6000 and 4000
  // could both fit a balance of 7000.
  const isEachOnce = new Set(allocations.map(({ invoice_id }) => invoice_id)).size === allocations.length;
  if (!isEachOnce || sumOf(allocations, ({ amount }) => amount) !== transfer.amount) {
    refuse(422, 'ALLOCATION_INVALID', 'Przypisane kwoty muszą dawać razem kwotę przelewu.');
  }
  return allocations;
}

/** Books one transfer whole, or refuses it and changes nothing. */
export function settle(call: Call, transfer: StoredTransfer, item: Sent<SettlementItem>, suggestion?: MatchSuggestion) {
  const world = call.get('world');
  checkTransfer(transfer, item.expected_version, 'pending');
  if (transfer.currency !== 'PLN') refuse(422, 'CURRENCY', 'Z wyciągu można rozliczać tylko wpływy w PLN.');
  const allocations = checkedAllocations(transfer, item.allocations);
  const parts = allocations.map((one) => ({ ...one, invoice: find(world.data.invoices, one.invoice_id) }));
  for (const { invoice, amount } of parts) {
    if (leftToPay(invoice) === 0) refuse(409, 'INVOICE_CLOSED', 'Ta należność jest już zamknięta.');
    if (amount > leftToPay(invoice) && item.accept_overpayment !== true) {
      refuse(422, 'AMOUNT_TOO_HIGH', 'Kwota jest wyższa niż saldo należności. Potwierdź nadpłatę.');
    }
  }
  // Review can be skipped only if the suggestion is confident and the sent allocations are exactly
  // the suggested ones.
  const isSure = suggestion?.status === 'confident' && written(suggestion.allocations ?? []) === written(allocations);
  if (!isSure && item.reviewed !== true) {
    refuse(422, 'REVIEW_REQUIRED', 'To dopasowanie wymaga sprawdzenia przed rozliczeniem.');
  }

  for (const { invoice, amount } of parts) {
    // Measured before booking, while the balance still leaves this payment out: 13,000 against
    // 12,000 left gives an excess of 1000 for the office to clear up.
    const excess = amount - leftToPay(invoice);
    if (excess > 0) {
      const why = `${invoice.description}. Przelew był wyższy od salda o ${zloty(excess)}.`;
      askOffice(world, `Wyjaśnij nadpłatę: ${invoice.name}`, why);
    }
    book(
      world,
      invoice,
      {
        reference: transfer.id,
        kind: 'settle',
        amount,
        method: 'bank_transfer',
        reason: null,
        actor: call.get('user'),
      },
      { mayOverpay: true },
    );
  }
  // Names are copied into the allocations in place of the invoice record, so the transfer can be
  // shown without looking them up.
  change(transfer, {
    status: 'settled',
    ...decidedNow(call),
    allocations: parts.map(({ invoice, ...allocation }) => ({
      ...allocation,
      name: invoice.name,
      participant: find(world.data.participants, invoice.participant_id).name,
    })),
  });
}

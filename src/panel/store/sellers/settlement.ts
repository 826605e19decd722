/*
 * Decides what is said about a settlement and which steps it offers: the look of its split,
 * whether the split can be ordered, and whether and under what name a refund can start. The
 * functions read only the few fields in Progress and change nothing.
 */
import { entryOf } from '../../../core/tables';
import type { StatusLook } from '../../../ui';
import { text } from '../../../ui/translation';
import type { MarketplaceRefundState, SplitDispatchState, StoreSettlement, StoreSettlementFilter } from '../records';

export const settlementFilterDefaults: StoreSettlementFilter = { seller_id: '', from: '', to: '' };

/**
 * The satisfies check makes a state without a label a type error.
 */
const dispatchStateLabels = {
  awaiting_dispatch: text('Oczekuje na zlecenie podziału'),
  requesting: text('Zlecenie w toku'),
  dispatch_review: text('Podział wymaga wyjaśnienia'),
  dispatch_unknown: text('Sprawdź wynik zlecenia'),
} satisfies Record<SplitDispatchState, string>;

export const marketplaceRefundStateLabels = {
  requesting: text('Zlecenie w toku'),
  pending: text('Czeka na operatora'),
  unknown: text('Wymaga uzgodnienia z operatorem'),
  settled: text('Zwrot potwierdzony'),
  rejected: text('Operator odrzucił zwrot'),
} satisfies Record<MarketplaceRefundState, string>;

type Progress = Pick<StoreSettlement, 'provider' | 'state' | 'dispatch_state' | 'refund_state' | 'refunds'>;

export function splitLook({ state, dispatch_state }: Progress): StatusLook {
  if (state === 'split_verified') return { label: text('Podział potwierdzony'), tone: 'green' };
  // A missing or unlisted dispatch state gets the general label, so the pill is never without
  // text.
  return { label: entryOf(dispatchStateLabels, dispatch_state) ?? text('Podział do uzgodnienia'), tone: 'gold' };
}

export const canDispatch = ({ provider, dispatch_state }: Progress) =>
  provider === 'p24' && dispatch_state === 'awaiting_dispatch';

/** Przelewy24 pays back only what it has split, and one refund at a time. */
export function canRefund({ provider, state, refund_state, refunds }: Progress): boolean {
  // Comes first because the Stripe branch below would otherwise offer a refund again.
  if (refund_state === 'refunded') return false;
  // An unknown refund counts as open, since the money may already be moving; settled and rejected
  // ones do not. Without a refunds list nothing is open.
  const isOneOpen = refunds?.some((refund) => ['requesting', 'pending', 'unknown'].includes(refund.state));
  return provider === 'stripe' || (state === 'split_verified' && !isOneOpen);
}

export const refundLabel = ({ provider }: Progress) =>
  provider === 'p24' ? text('Zleć zwrot w Przelewy24') : text('Zaksięguj zwrot ze Stripe');

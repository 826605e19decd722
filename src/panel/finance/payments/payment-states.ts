import { labelOf } from '../../../core/labels';
import { type Invoice, openAmount } from '../../../core/records';
import { text } from '../../../ui/translation';
import type { FiscalDocumentState, PaymentAttempt, PaymentAttemptState, PaymentOperator } from './api';

const paymentStateLabels = {
  initiating: text('Rezerwacja płatności'),
  requesting: text('Oczekiwanie na operatora'),
  pending: text('Rozpoczęta u operatora'),
  unknown: text('Wynik wymaga sprawdzenia'),
  settled: text('Rozliczona'),
  manual_review: text('Wpłata wymaga uzgodnienia'),
  expired: text('Wygasła'),
  failed: text('Odrzucona'),
  reserved: text('Przygotowana'),
  issued: text('Wystawiona'),
  rejected: text('Odrzucona przez dostawcę'),
} satisfies Record<PaymentAttemptState | FiscalDocumentState, string>;

/** Of an attempt or a fiscal document; a state that is not known is shown as it came. */
export function paymentStateLabel(state: string): string {
  return labelOf(paymentStateLabels, state);
}

export const providerLabel = (provider: string) => (provider === 'p24' ? 'Przelewy24' : 'Stripe');

export const isUsable = ({ status }: PaymentOperator) => status === 'configured_unverified';

const inState =
  (...states: PaymentAttemptState[]) =>
  ({ state }: PaymentAttempt) =>
    states.includes(state);

/** While one attempt is, no other may begin. */
export const isInProgress = inState('initiating', 'requesting', 'pending', 'unknown');
export const hasReachedOperator = inState('requesting', 'pending', 'unknown');
/** Whoever pays the charge once more may pay it twice. */
export const mayBePaid = inState('initiating', 'requesting', 'pending', 'unknown', 'manual_review');
export const endedUnpaid = inState('expired', 'failed');
export const isFinal = inState('settled', 'manual_review', 'expired', 'failed');

/** It was begun before the charge shrank: whoever finishes it pays too much. */
export const asksTooMuch = ({ state, amount }: PaymentAttempt, invoice: Invoice) =>
  state === 'pending' && amount > openAmount(invoice);
export const doNotFinish = text('Kwota się zmieniła. Nie kończ rozpoczętej płatności, poczekaj, aż wygaśnie.');

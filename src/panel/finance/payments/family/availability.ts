import { failureText } from '../../../../core/api';
import { useLoad } from '../../../../core/hooks';
import { type Invoice, paidAmount } from '../../../../core/records';
import type { IconName } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { loadPaymentOptions, type PaymentProviderKey } from '../api';
import { asksTooMuch, isInProgress, isUsable } from '../payment-states';

/** What is known about paying the nearest charge online. */
export interface OnlinePaymentAvailability {
  state: 'idle' | 'loading' | 'ready' | 'error';
  provider: PaymentProviderKey | '';
  inProgress: boolean;
  /** What is in progress asks for more than is still owed. */
  tooMuch: boolean;
  review: boolean;
  error: string;
}

const preferred: readonly PaymentProviderKey[] = ['p24', 'stripe'];

/** Asks again whenever another charge is the nearest, or this one has changed. */
export function useOnlineAvailability(nearest: Invoice | undefined) {
  const { data, loading, error, reload } = useLoad(nearest ? () => loadPaymentOptions(nearest.id) : null, {
    key: nearest ? [nearest.id, nearest.version, nearest.status, paidAmount(nearest)].join(':') : '',
    onChange: 'await',
  });
  const { items = [], attempts = [] } = data ?? {};
  const availability: OnlinePaymentAvailability = {
    state: !nearest ? 'idle' : loading ? 'loading' : data ? 'ready' : 'error',
    provider: preferred.find((key) => items.some((operator) => operator.key === key && isUsable(operator))) ?? '',
    inProgress: attempts.some(isInProgress),
    tooMuch: !!nearest && attempts.some((attempt) => asksTooMuch(attempt, nearest)),
    review: attempts.some(({ state }) => state === 'manual_review'),
    error: failureText(error, translate('Nie udało się sprawdzić metod płatności.')),
  };
  return { availability, recheck: reload };
}

export const offers = {
  p24: { icon: 'Smartphone', label: text('Zapłać z BLIK'), assurance: text('Bezpiecznie przez Przelewy24') },
  stripe: { icon: 'CreditCard', label: text('Zapłać online'), assurance: text('Bezpiecznie u operatora płatności') },
} satisfies Record<PaymentProviderKey, { icon: IconName; label: string; assurance: string }>;

/** How online payment is offered; undefined while it is not. */
export function onlineOffer({ state, provider }: OnlinePaymentAvailability) {
  return state === 'ready' && provider ? offers[provider] : undefined;
}

/** Also where the organizer has switched the operator off: what was begun is still finished there. */
export function nearestOffer(availability: OnlinePaymentAvailability) {
  const isBegun = availability.state === 'ready' && availability.inProgress;
  return onlineOffer(availability) ?? (isBegun ? offers.stripe : undefined);
}

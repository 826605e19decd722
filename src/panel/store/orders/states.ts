import type { StatusLook } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { StoreOrder, StoreOrderState, StoreReturn, StoreReturnState } from '../records';

export const storeStateLabels = {
  awaiting_payment: { label: text('Oczekuje na wpłatę'), tone: 'gold' },
  paid: { label: text('Opłacone'), tone: 'green' },
  preparing: { label: text('Przygotowanie'), tone: 'gold' },
  ready: { label: text('Gotowe do odbioru'), tone: 'gold' },
  shipped: { label: text('Wysłane'), tone: 'gold' },
  completed: { label: text('Zrealizowane'), tone: 'green' },
  cancelled: { label: text('Anulowane'), tone: 'gold' },
  expired: { label: text('Rezerwacja wygasła'), tone: 'gold' },
  requested: { label: text('Zgłoszone'), tone: 'gold' },
  approved: { label: text('Zaakceptowane'), tone: 'purple' },
  rejected: { label: text('Odrzucone'), tone: 'muted' },
  received: { label: text('Towar odebrany'), tone: 'blue' },
  closed: { label: text('Zamknięte'), tone: 'green' },
} satisfies Record<StoreOrderState | StoreReturnState, StatusLook>;

/** The one stage to which the staff can take an order from where it stands. */
export function nextStage({ status, delivery }: Pick<StoreOrder, 'status' | 'delivery'>): StoreOrderState | undefined {
  if (status === 'paid') return 'preparing';
  if (status === 'preparing') return delivery === 'shipping' ? 'shipped' : 'ready';
  return status === 'ready' || status === 'shipped' ? 'completed' : undefined;
}

export const canReturn = (status: StoreOrderState) =>
  ['paid', 'preparing', 'ready', 'shipped', 'completed'].includes(status);

/** What the buyer has written, and below it what the desk answered last. */
export const returnWords = ({ reason, note }: StoreReturn) =>
  note ? `${reason}\n${translate('Uzasadnienie')}: ${note}` : reason;

export const isReturnOpen = (status: StoreReturnState) => status !== 'closed' && status !== 'rejected';

/** What the staff may decide about an open return, the usual decision first. */
export function decisionsFor(status: StoreReturnState): [StoreReturnState, ...StoreReturnState[]] {
  if (status === 'requested') return ['approved', 'rejected'];
  return [status === 'approved' ? 'received' : 'closed'];
}

import type { SeatOffer } from '../../../core/records';
import type { StatusLook } from '../../../ui';
import { text } from '../../../ui/translation';

/** What became of an offer that can no longer be answered. */
export const offerOutcomes = {
  accepted: { label: text('Przyjęta'), tone: 'green' },
  declined: { label: text('Odrzucona'), tone: 'muted' },
  expired: { label: text('Wygasła'), tone: 'muted' },
} satisfies Record<Exclude<SeatOffer['status'], 'offered'>, StatusLook>;

/** An offer whose time has run out counts as expired before the server says so. */
export function offerState({ status, expires }: SeatOffer, now: number): SeatOffer['status'] {
  return status === 'offered' && Date.parse(expires) <= now ? 'expired' : status;
}

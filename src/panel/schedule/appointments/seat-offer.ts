import type { SeatOffer } from '../../../core/records';
import type { Tone } from '../../../ui';
import { text } from '../../../ui/translation';

export const offerStates = {
  accepted: { label: text('Przyjęta'), tone: 'green' },
  declined: { label: text('Odrzucona'), tone: 'muted' },
  expired: { label: text('Wygasła'), tone: 'muted' },
} satisfies Record<Exclude<SeatOffer['status'], 'offered'>, { label: string; tone: Tone }>;

/** An offer whose time has run out counts as expired before the server says so. */
export function offerState({ status, expires }: SeatOffer, now: number): SeatOffer['status'] {
  return status === 'offered' && Date.parse(expires) <= now ? 'expired' : status;
}

import type { SeatOffer } from '../../../core/records';
import { entryOf } from '../../../core/tables';
import type { Tone } from '../../../ui';
import { text } from '../../../ui/translation';

const offerStates = {
  accepted: { label: text('Przyjęta'), tone: 'green' },
  declined: { label: text('Odrzucona'), tone: 'muted' },
  expired: { label: text('Wygasła'), tone: 'muted' },
} satisfies Record<Exclude<SeatOffer['status'], 'offered'>, { label: string; tone: Tone }>;

/** What became of an offer that can no longer be answered. */
export function offerOutcome(state: Exclude<SeatOffer['status'], 'offered'>): { label: string; tone: Tone } {
  return entryOf<{ label: string; tone: Tone }>(offerStates, state) ?? { label: state, tone: 'muted' };
}

/** An offer whose time has run out counts as expired before the server says so. */
export function offerState({ status, expires }: SeatOffer, now: number): SeatOffer['status'] {
  return status === 'offered' && Date.parse(expires) <= now ? 'expired' : status;
}

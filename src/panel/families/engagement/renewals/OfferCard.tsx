/*
 * Draws one family offer as a card: its state, deadline, free seats and price, and the answers it
 * still permits. It holds no state and sends nothing itself; presses go to the two callbacks, and
 * `busy` comes back down to lock the buttons. What may be answered follows the offer's
 * `can_respond` and `can_decline` flags, not its status.
 */
import { Button, Detail, FactList, LinkButton, RecordCard, RecordFoot, RecordHead, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { formatDeadline } from '../formats';
import type { FamilyOffer } from './api';
import { offerStates, passageText } from './words';

interface Props {
  /**
   * One name serves the whole list: any write disables this card's buttons, but the accept button
   * shows progress only when the name equals its offer's id.
   */
  offer: FamilyOffer;
  /** The name of the write under way: an acceptance's is the id of its offer. */
  busy: string;
  onAccept: () => void;
  onDecline: () => void;
}

export function OfferCard({ offer, busy, onAccept, onDecline }: Props) {
  const { status, seats_left, message, reason, can_respond, can_decline } = offer;
  // Decides what accepting means. With 2 seats left the card shows "2" and the button accepts the
  // offer; with 0 the same button joins the waiting list, and the footnote about a fee is left
  // out.
  const hasSeat = seats_left > 0;
  return (
    <RecordCard state={status === 'expired' || status === 'declined' ? 'ended' : undefined}>
      <RecordHead
        title={offer.participant_name}
        detail={passageText(offer)}
        pill={<StatusPill states={offerStates} status={status} />}
      />
      <div class="eng-words">
        <FactList>
          <Detail label={translate('Odpowiedz do')}>{formatDeadline(offer.deadline)}</Detail>
          <Detail label={translate('Wolne miejsca')}>
            {hasSeat ? seats_left : translate('brak — lista oczekujących')}
          </Detail>
          <Detail label={translate('Cena')}>{offer.price_note}</Detail>
        </FactList>
        {can_respond && hasSeat && <p class="footnote">{translate('Organizator może doliczyć opłatę za zapis.')}</p>}
        {message && <p>{message}</p>}
        {status === 'declined' && reason && <p class="footnote">{translate('Podany powód: {0}', reason)}</p>}
      </div>
      <RecordFoot>
        {can_respond && (
          <Button type="button" lead icon="Check" busy={busy === offer.id} disabled={!!busy} onClick={onAccept}>
            {translate(hasSeat ? 'Przyjmuję ofertę' : 'Dołączam do listy oczekujących')}
          </Button>
        )}
        {(can_respond || can_decline) && (
          <LinkButton danger icon="X" disabled={!!busy} onClick={onDecline}>
            {translate(status === 'waitlisted' ? 'Wycofaj z listy' : 'Rezygnuję')}
          </LinkButton>
        )}
      </RecordFoot>
    </RecordCard>
  );
}

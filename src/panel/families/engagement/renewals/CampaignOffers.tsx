/*
 * Lists the offers of one campaign with their status, remarks and, where allowed, a reminder
 * button. The caller decides through `onRemind` whether reminders exist at all, and each offer's
 * `can_remind` decides for its own row.
 */
import { joinFacts } from '../../../../core/facts';
import { dayAndTime, formatDate } from '../../../../core/time';
import { Button, Card, EmptyState, Row, StatusPill } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { StaffOffer } from './api';
import { offerStates } from './words';

interface Props {
  offers: readonly StaffOffer[];
  /** The name of the write under way: a reminder's is the id of its offer. */
  busy: string;
  /** Left out for a closed campaign. */
  onRemind?: (offer: StaffOffer) => void;
}

/**
 * Without `onRemind` no row has a button, even if its offer could be reminded. During a write the
 * buttons are all disabled, and the one whose offer id equals `busy` shows as busy.
 */
export function CampaignOffers({ offers, busy, onRemind }: Props) {
  return (
    <Card title={translate('Oferty ({0})', offers.length)}>
      {offers.length === 0 ? (
        <EmptyState
          icon="Repeat"
          title={translate('Brak ofert')}
          text={translate('Żaden uczestnik nie ma jeszcze oferty w tej kampanii.')}
        />
      ) : (
        <ul class="rows eng-offers">
          {offers.map((offer) => (
            <Row
              key={offer.id}
              title={offer.participant_name}
              detail={remarksOf(offer)}
              end={<StatusPill states={offerStates} status={offer.status} />}
              actions={
                onRemind &&
                offer.can_remind && (
                  <Button
                    type="button"
                    secondary
                    small
                    icon="Bell"
                    aria-label={translate('Przypomnij: {0}', offer.participant_name)}
                    busy={busy === offer.id}
                    disabled={!!busy}
                    onClick={() => onRemind(offer)}
                  >
                    {translate('Przypomnij')}
                  </Button>
                )
              }
            />
          ))}
        </ul>
      )}
    </Card>
  );
}

/**
 * A reason is given whatever the status, but the reminder remark is kept for pending offers, as an
 * answered one awaits nothing.
 */
function remarksOf({ status, reason, last_reminded_at, can_remind }: StaffOffer): string {
  // An earlier reminder takes precedence over the hint about an account. A pending offer never
  // reminded gets that hint when `can_remind` is false, and no reminder remark when it is true.
  const reminded = last_reminded_at
    ? translate('Ostatnie przypomnienie: {0}', formatDate(last_reminded_at, dayAndTime))
    : !can_remind && translate('Sprawdź, czy opiekun ma konto');
  return joinFacts(reason && translate('Powód: {0}', reason), status === 'pending' && reminded);
}

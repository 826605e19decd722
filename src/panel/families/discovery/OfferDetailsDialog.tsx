/*
 * Shows one offer in a dialog: whom it is for, the fee, the description and its nearest classes,
 * with a button that leads on to enrolment. Everything comes from the offer except the places,
 * which are looked up in `rooms`.
 */
import { knownPlaceText } from '../../../core/class-place';
import { joinFacts } from '../../../core/facts';
import { formatMoney } from '../../../core/money';
import type { Room } from '../../../core/records';
import { formatDate, formatHours, formatTime } from '../../../core/time';
import { Button, DialogFoot, Icon, Modal, Row } from '../../../ui';
import { translate } from '../../../ui/translation';
import { audienceText, type Offer } from './offer';

interface Props {
  offer: Offer;
  /**
   * Keyed by room id. Each listed class looks up its own room, so the rows may name different
   * places, whereas a card shows only the offer's single `room`.
   */
  rooms: ReadonlyMap<string, Room>;
  onEnroll: () => void;
  onClose: () => void;
}

/**
 * The dates arrive with the earliest first, so cutting the list keeps the nearest ones: of ten
 * dates, the last four are left out.
 */
const mostDates = 6;

export function OfferDetailsDialog({ offer: { group, dates }, rooms, onEnroll, onClose }: Props) {
  // Becomes `false` when the price is missing or 0, so no fee text is made for such a group.
  const fee = !!group.price && `${translate('opłata za zapis')} ${formatMoney(group.price)}`;
  return (
    <Modal narrow title={group.name} subject={joinFacts(audienceText(group), fee)} onClose={onClose}>
      <div class="modal-body fd-details">
        <p class="typed">{group.description || translate('Szczegółowy program udostępnia organizator.')}</p>
        <div>
          <h3>{translate('Najbliższe spotkania')}</h3>
          {dates.length === 0 ? (
            <p class="footnote">{translate('Organizator jeszcze nie opublikował terminów.')}</p>
          ) : (
            <ul class="rows">
              {dates.slice(0, mostDates).map(({ id, start, end, room_id }) => (
                <Row
                  key={id}
                  lead={<Icon name="CalendarDays" />}
                  title={formatDate(start)}
                  detail={knownPlaceText(group, rooms.get(room_id ?? ''))}
                  end={<span class="num">{`${formatTime(start)} – ${formatHours(end)}`}</span>}
                />
              ))}
            </ul>
          )}
        </div>
      </div>
      <DialogFoot>
        <Button type="button" onClick={onEnroll}>
          {translate('Przejdź do zapisu')}
        </Button>
      </DialogFoot>
    </Modal>
  );
}

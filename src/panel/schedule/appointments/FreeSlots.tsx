/*
 * Shows the slots open for booking as a grid of cards with time, room, cancellation limit and
 * price. It holds no state: booking and withdrawing are handed to the caller with the slot, and
 * `busy` comes back to show how a write stands. Administrators get a withdraw button as well, and
 * another hint when the list is empty.
 */
import { formatMoney } from '../../../core/money';
import { distinctName } from '../../../core/namesakes';
import { type AppointmentSlot, type BootstrapData, dataIndex } from '../../../core/records';
import { formatDate, formatHours, formatTime, longDay } from '../../../core/time';
import {
  Block,
  Button,
  Icon,
  LinkButton,
  PanelEmptyState,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordGrid,
  RecordHead,
  RecordKey,
  Skeleton,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import type { TroubleOf } from './slot-trouble';

interface Props {
  /**
   * Undefined shows the skeleton while `loading` holds, and nothing but the heading otherwise; an
   * empty array shows the empty state.
   */
  slots: readonly AppointmentSlot[] | undefined;
  loading: boolean;
  data: BootstrapData;
  /**
   * Governs the display alone: it adds the withdraw button and picks the text of the empty state.
   */
  admin: boolean;
  troubleOf: TroubleOf;
  /** The name of the write under way. */
  busy: string;
  /**
   * Hands over the whole slot, because a booking order needs its version as well as its id.
   * `withdrawSlot` reads the same two.
   */
  onBook: (slot: AppointmentSlot) => void;
  onWithdraw: (slot: AppointmentSlot) => void;
}

export function FreeSlots({ slots, loading, data, admin, troubleOf, busy, onBook, onWithdraw }: Props) {
  // Rooms are looked up by id for each card. A room that is not found, or whose name comes out
  // empty, falls back to the plain word for a room, which is why `||` is used there and not `??`.
  const { rooms } = dataIndex(data);
  // For a withdrawal `busy` is the slot's own id. With slots s1, s2 and s3 and `busy` at 's2', all
  // three withdraw buttons are disabled and the one on s2 is marked busy. The name of some other
  // write disables them too, but marks none.
  return (
    <Block title={translate('Zajęcia indywidualne')} note={translate('Cena za jeden termin')}>
      {!slots && loading && <Skeleton shape="cards" label={translate('Wczytywanie terminów…')} />}
      {slots?.length === 0 && (
        <PanelEmptyState
          icon="CalendarPlus"
          title={translate('Brak terminów do rezerwacji')}
          text={translate(
            admin ? 'Udostępnij pierwszy termin dla klientów.' : 'Organizator nie udostępnił jeszcze terminów.',
          )}
        />
      )}
      <RecordGrid>
        {slots?.map((slot) => (
          <RecordCard key={slot.id}>
            <RecordHead
              title={slot.name}
              detail={
                <>
                  <Icon name="Sparkles" size={14} />
                  {formatDate(slot.start, longDay)}
                </>
              }
            />
            <RecordFacts>
              <RecordFact icon="Clock3">
                <time class="num" dateTime={slot.start}>
                  {formatTime(slot.start)} – {formatHours(slot.end)}
                </time>
              </RecordFact>
              <RecordFact icon="MapPin">{distinctName(rooms.get(slot.room_id)) || translate('Sala')}</RecordFact>
              <RecordFact icon="Undo2">
                {translate('Anulowanie do {0} h przed zajęciami', slot.cancel_hours)}
              </RecordFact>
              <RecordFact icon="CircleAlert" overdue>
                {troubleOf(slot)}
              </RecordFact>
            </RecordFacts>
            <RecordKey value={formatMoney(slot.price)} />
            <RecordFoot>
              <Button type="button" lead onClick={() => onBook(slot)}>
                {translate('Zarezerwuj')}
              </Button>
              {admin && (
                <LinkButton
                  danger
                  className="push"
                  disabled={!!busy}
                  busy={busy === slot.id}
                  onClick={() => onWithdraw(slot)}
                >
                  {translate('Wycofaj termin')}
                </LinkButton>
              )}
            </RecordFoot>
          </RecordCard>
        ))}
      </RecordGrid>
    </Block>
  );
}

/*
 * Lists bookings, pairing each with its slot by `slot_id` and rendering one row per booking. The
 * list has three states: undefined while loading, empty, and filled. With no bookings and nothing
 * loading, the titled block stands alone. What a row needs besides the pair travels through
 * `Bookings` untouched.
 */
import { formatMoney } from '../../../core/money';
import { distinctName } from '../../../core/namesakes';
import { type AppointmentBooking, type AppointmentSlot, type BootstrapData, dataIndex } from '../../../core/records';
import { formatDate, formatHours } from '../../../core/time';
import {
  Avatar,
  Block,
  LinkButton,
  LoadingState,
  PanelEmptyState,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  RecordKey,
  RecordList,
  RecordRow,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import type { TroubleOf } from './slot-trouble';

interface Props {
  /**
   * Undefined and empty differ: the first shows the loading rows while `loading` holds, the second
   * the empty state.
   */
  bookings: readonly AppointmentBooking[] | undefined;
  slots: readonly AppointmentSlot[];
  loading: boolean;
  data: BootstrapData;
  trainer: boolean;
  troubleOf: TroubleOf;
  /**
   * False takes the cancel button away. The slot is optional because a booking may have no match
   * in `slots`.
   */
  onCancel: false | ((booking: AppointmentBooking, slot?: AppointmentSlot) => void);
}

/**
 * `row` gathers `data`, `trainer`, `troubleOf` and `onCancel`. A prop taken out of it by name here
 * no longer reaches `BookingRow` by the spread.
 */
export function Bookings({ bookings, loading, slots, ...row }: Props) {
  return (
    <Block title={translate(row.trainer ? 'Moje zajęcia indywidualne' : 'Potwierdzone rezerwacje')}>
      {!bookings && loading && <LoadingState rows={1} />}
      {bookings?.length === 0 && (
        <PanelEmptyState
          compact
          icon="CalendarDays"
          title={translate('Tutaj pojawi się Twój kolejny termin')}
          text={translate('Zarezerwowane zajęcia zobaczysz także w kalendarzu.')}
        />
      )}
      {!!bookings?.length && (
        <RecordList>
          {bookings.map((booking) => (
            <BookingRow
              key={booking.id}
              booking={booking}
              slot={slots.find(({ id }) => id === booking.slot_id)}
              {...row}
            />
          ))}
        </RecordList>
      )}
    </Block>
  );
}

interface RowProps extends Pick<Props, 'data' | 'trainer' | 'troubleOf' | 'onCancel'> {
  booking: AppointmentBooking;
  /** Missing when the server no longer shows it. */
  slot?: AppointmentSlot;
}

/**
 * Without a slot the participant's name moves up into the title, and the detail, payment and facts
 * are dropped, so the name is not shown twice. A trainer sees neither the payment nor the cancel
 * button, even when `onCancel` is a function.
 */
function BookingRow({ booking, slot, data, trainer, troubleOf, onCancel }: RowProps) {
  // A set `pass_id` puts the pass note where the slot's price would stand, because an entry pays
  // for that booking and the price is not what the family owes.
  const { participant_id, participant_name, pass_id } = booking;
  return (
    <RecordRow>
      <RecordHead
        lead={<Avatar id={participant_id} name={participant_name} size={36} />}
        title={slot?.name ?? participant_name}
        detail={
          slot && [
            participant_name,
            formatDate(slot.start),
            <span key="hours" class="num">
              {formatHours(slot.start, slot.end)}
            </span>,
          ]
        }
      />
      {slot &&
        !trainer &&
        (pass_id ? <RecordKey note={translate('Wejście z karnetu')} /> : <RecordKey value={formatMoney(slot.price)} />)}
      {slot && (
        <RecordFacts>
          <RecordFact icon="MapPin">
            {distinctName(dataIndex(data).rooms.get(slot.room_id)) || translate('Sala')}
          </RecordFact>
          <RecordFact icon="CircleAlert" overdue>
            {troubleOf(slot)}
          </RecordFact>
        </RecordFacts>
      )}
      {!trainer && onCancel && (
        <RecordFoot>
          <LinkButton danger onClick={() => onCancel(booking, slot)}>
            {translate('Anuluj rezerwację')}
          </LinkButton>
        </RecordFoot>
      )}
    </RecordRow>
  );
}

/*
 * Shows bookings as a card with one list item each, looking up the slot by `slot_id` and leaving
 * the text to `BookingFacts`. Loading, empty and filled lists are told apart by `bookings` being
 * undefined, of length zero or longer. The `trainer` flag changes the heading and hides both
 * payment and cancelling.
 */
import { formatMoney } from '../../../core/money';
import { type AppointmentBooking, type AppointmentSlot, type BootstrapData, dataIndex } from '../../../core/records';
import { formatDate, formatTime } from '../../../core/time';
import { Button, EmptyState, Icon, Skeleton } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  bookings: readonly AppointmentBooking[] | undefined;
  /**
   * Searched from the start for each booking; one without a match is still listed, with fewer
   * facts.
   */
  slots: readonly AppointmentSlot[];
  loading: boolean;
  data: BootstrapData;
  trainer: boolean;
  /**
   * Gets the booking alone, so a caller that wants the slot has to look it up itself.
   */
  onCancel: (booking: AppointmentBooking) => void;
}

export function BookingsCard({ bookings, loading, slots, data, trainer, onCancel }: Props) {
  return (
    <section class="card">
      <header class="card-head">
        <div>
          <h2>{translate(trainer ? 'Moje zajęcia indywidualne' : 'Potwierdzone rezerwacje')}</h2>
        </div>
      </header>
      {!bookings && loading && <Skeleton shape="rows" count={1} />}
      {bookings?.length === 0 && (
        <EmptyState
          icon="CalendarDays"
          title={translate('Tutaj pojawi się Twój kolejny termin')}
          text={translate('Zarezerwowane zajęcia zobaczysz także w kalendarzu.')}
        />
      )}
      <ul class="apt-rows">
        {bookings?.map((booking) => (
          <li key={booking.id} class="row">
            <Icon name="CalendarDays" />
            <BookingFacts
              booking={booking}
              slot={slots.find(({ id }) => id === booking.slot_id)}
              data={data}
              trainer={trainer}
            />
            {!trainer && (
              <div class="apt-actions">
                <Button type="button" secondary onClick={() => onCancel(booking)}>
                  {translate('Anuluj rezerwację')}
                </Button>
              </div>
            )}
          </li>
        ))}
      </ul>
    </section>
  );
}

interface FactsProps extends Pick<Props, 'data' | 'trainer'> {
  booking: AppointmentBooking;
  /** Missing when the server no longer shows it. */
  slot?: AppointmentSlot;
}

function BookingFacts({ booking, slot, data, trainer }: FactsProps) {
  // Title, time, room and price all come from the slot, so without it the participant's name is
  // what is left to show. Returning here also lets the code below read the slot without further
  // checks.
  if (!slot) {
    return (
      <div class="grow">
        <b>{booking.participant_name}</b>
      </div>
    );
  }
  const { name, start, end, room_id, price } = slot;
  // The pass decides first: a booking with `pass_id` shows the pass text although its slot carries
  // a price. It is worked out for a trainer too, but the markup below leaves it out.
  const payment = booking.pass_id ? translate('Wejście z karnetu') : formatMoney(price);
  return (
    <div class="grow">
      <b>{name}</b>
      <small>
        {booking.participant_name} · {formatDate(start)} ·{' '}
        <time dateTime={start}>
          {formatTime(start)}–{formatTime(end)}
        </time>
      </small>
      <small>
        {dataIndex(data).rooms.get(room_id)?.name ?? translate('Sala')}
        {!trainer && ` · ${payment}`}
      </small>
    </div>
  );
}

import { useState } from 'preact/hooks';
import { apiPath, apiRequest, errorText } from '../../../core/api';
import { useLoad, useScreenRecords } from '../../../core/hooks';
import type {
  AppointmentBooking,
  AppointmentSlot,
  Appointments,
  BootstrapData,
  Items,
  SeatOffer,
} from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { Button, Icon, IntroFigure, ScreenIntro, ScreenOutcome } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadPasses } from '../passes';
import { BookingDialog } from './BookingDialog';
import { BookingsCard } from './BookingsCard';
import { CancelBookingDialog } from './CancelBookingDialog';
import { FreeSlots } from './FreeSlots';
import { SeatOffersCard } from './SeatOffersCard';
import { SlotForm } from './SlotForm';
import './appointments.css';

interface Props {
  data: BootstrapData;
  /** The staff also publishes free times. */
  admin: boolean;
  /** Instructors see what is booked with them. */
  trainer?: boolean;
  onDone: Reload;
}

type OpenDialog =
  { kind: 'book'; slot: AppointmentSlot } | { kind: 'cancel'; booking: AppointmentBooking } | { kind: 'publish' };

const everyHalfMinute = 30_000;

async function loadAppointments() {
  const [appointments, offers] = await Promise.all([
    apiRequest<Appointments>('/appointments'),
    apiRequest<Items<SeatOffer>>('/seat-offers'),
  ]);
  return { ...appointments, offers: offers.items };
}

/** Seats from the waiting lists, and individual appointments: booked ones and free ones. */
export function AppointmentsAndSeatOffers({ data, admin, trainer = false, onDone }: Props) {
  const records = useScreenRecords(loadAppointments, {
    key: 'appointments',
    every: everyHalfMinute,
    onDone: async () => {
      await passes.reload({ silent: true });
      await onDone();
    },
  });
  const passes = useLoad(trainer || !records.data ? null : loadPasses, { key: 'passes', every: everyHalfMinute });
  const [dialog, setDialog] = useState<OpenDialog>();
  const open = (next: OpenDialog) => {
    // What was refused before has nothing to do with the new dialog.
    records.clearError();
    setDialog(next);
  };
  const close = () => setDialog(undefined);

  const busy = !!records.busy;
  const error = records.error || (passes.error === undefined ? '' : errorText(passes.error));
  const { slots = [], bookings = [], offers = [] } = records.data ?? {};
  const free = slots.filter(({ available }) => available);

  const write = (path: string, body: object, name?: string) =>
    records.write(() => apiRequest(path, body), { name, onSaved: close });

  return (
    <div class="screen">
      <ScreenOutcome error={error} notice={records.notice} busy={busy} />
      <ScreenIntro
        eyebrow={translate('TWÓJ CZAS NA ROZWÓJ')}
        title={[translate('Dobry termin.'), translate('Nowe możliwości.')]}
        text={translate('Zajęcia indywidualne i miejsca, które czekają na Twoje potwierdzenie.')}
        action={
          admin && (
            <Button type="button" onClick={() => open({ kind: 'publish' })}>
              <Icon name="Plus" size={18} />
              {translate('Udostępnij termin')}
            </Button>
          )
        }
        aside={
          <IntroFigure
            head={<Icon name="CalendarCheck" size={18} />}
            value={records.data ? free.length : '–'}
            label={translate('dostępne terminy')}
          />
        }
      />
      {!trainer && (
        <SeatOffersCard
          offers={records.data && offers}
          loading={records.loading}
          data={data}
          busy={records.busy}
          onAnswer={({ id, version }, answer) =>
            write(apiPath`/seat-offers/${id}/${answer}`, { version }, `${answer} ${id}`)
          }
        />
      )}
      <BookingsCard
        bookings={records.data && bookings.filter(({ status }) => status === 'booked')}
        loading={records.loading}
        slots={slots}
        data={data}
        trainer={trainer}
        onCancel={(booking) => open({ kind: 'cancel', booking })}
      />
      {!trainer && (
        <FreeSlots
          slots={records.data && free}
          loading={records.loading}
          data={data}
          admin={admin}
          busy={records.busy}
          onBook={(slot) => open({ kind: 'book', slot })}
          onWithdraw={({ id, version }) => write(apiPath`/appointments/slots/${id}/withdraw`, { version }, id)}
        />
      )}

      {dialog?.kind === 'book' && (
        <BookingDialog
          slot={dialog.slot}
          participants={data.participants ?? []}
          passes={passes.data?.items ?? []}
          error={error}
          busy={busy}
          onBook={(order) => write('/appointments/book', order)}
          onClose={close}
        />
      )}
      {dialog?.kind === 'cancel' && (
        <CancelBookingDialog
          error={error}
          busy={busy}
          onCancel={() =>
            write(apiPath`/appointments/${dialog.booking.id}/cancel`, { version: dialog.booking.version })
          }
          onClose={close}
        />
      )}
      {dialog?.kind === 'publish' && (
        <SlotForm
          data={data}
          error={error}
          busy={busy}
          onPublish={(slot) => write('/appointments/slots', slot)}
          onClose={close}
        />
      )}
    </div>
  );
}

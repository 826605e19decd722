/*
 * Brings together seats offered from waiting lists, booked appointments and free times, for
 * families, staff and instructors. Appointments and offers come from one load and passes from
 * another, both refreshed on the same interval. Answers to offers and withdrawals of free times
 * are written directly, while booking, cancelling and publishing go through a dialog that closes
 * once saved. After a change the passes are reloaded before the caller's own data. The role flags
 * and `canBook` decide which sections and buttons appear.
 */
import { failureText, isGone } from '../../../core/api';
import { useLoad, useOpened, useScreenRecords } from '../../../core/hooks';
import { useEnabledModules } from '../../../core/modules';
import type { AppointmentBooking, AppointmentSlot, BootstrapData } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { Button, Icon, IntroFigure, ScreenIntro, ScreenOutcome } from '../../../ui';
import { translate } from '../../../ui/translation';
import { loadPasses, type Saved } from '../passes';
import { answerOffer, bookSlot, cancelBooking, loadAppointments, publishSlot, withdrawSlot } from './api';
import { BookingDialog } from './BookingDialog';
import { Bookings } from './Bookings';
import { CancelBookingDialog } from './CancelBookingDialog';
import { FreeSlots } from './FreeSlots';
import { SeatOffers } from './SeatOffers';
import { SlotForm } from './SlotForm';
import { useSlotTrouble } from './slot-trouble';

interface Props {
  data: BootstrapData;
  /** The staff also publishes free times. */
  admin: boolean;
  /** Instructors see what is booked with them. */
  trainer?: boolean;
  /**
   * Lets the surrounding screen refresh its own data after a change here.
   */
  onDone: Reload;
}

/**
 * One dialog at a time, with what it needs. A cancellation may lack its slot, so its dialog has to
 * manage with the booking alone.
 */
type OpenDialog =
  | { kind: 'book'; slot: AppointmentSlot }
  | { kind: 'cancel'; booking: AppointmentBooking; slot?: AppointmentSlot }
  | { kind: 'publish' };

const everyHalfMinute = 30_000;

/** Seats from the waiting lists, and individual appointments: booked ones and free ones. */
export function AppointmentsAndSeatOffers({ data, admin, trainer = false, onDone }: Props) {
  const records = useScreenRecords(() => loadAppointments(trainer), {
    key: 'appointments',
    every: everyHalfMinute,
    // `passes` is declared further down, which works because this runs only after a change, when
    // the render has finished. The reload is silent and awaited, so the passes are dealt with
    // before `onDone` starts.
    onDone: async () => {
      await passes.reload({ silent: true });
      await onDone();
    },
  });
  // Instructors get no loader, as they have no booking dialog in which a pass could be chosen.
  const passes = useLoad(trainer ? null : loadPasses, { key: 'passes', every: everyHalfMinute });
  const { dialog, open, close } = useOpened<OpenDialog>(records.clear);

  // Staff may run appointments and not see the passes.
  const error = records.error || (isGone(passes.error) ? '' : failureText(passes.error));
  // The defaults keep the code below free of checks, but they also hide whether anything has
  // arrived. The sections therefore get `records.data && …`, which stays empty until the first
  // load and then may be an empty list.
  const { appointments, offers = [] } = records.data ?? {};
  const { slots = [], bookings = [] } = appointments ?? {};
  const free = slots.filter(({ available }) => available);
  // Bookings with another status are not shown, nor do they keep the section open.
  const booked = bookings.filter(({ status }) => status === 'booked');
  // Until the set of modules is there, appointments count as switched on, and until the records
  // are there, as permitted. Loaded records without `appointments` turn `canBook` off.
  const { enabled } = useEnabledModules();
  // Where it is switched off or refused, only the seats are left, and what has been booked before.
  const canBook = (!enabled || enabled.has('appointments')) && (!records.data || !!appointments);

  const troubleOf = useSlotTrouble(slots, data, admin, trainer);

  // For the three dialogs: `close` is handed over as `onSaved`, so a failed attempt leaves the
  // dialog open with its input.
  const save = (send: () => Promise<Saved>) => records.save(send, { onSaved: close });

  // With `canBook` off, existing bookings are still listed but without a way to cancel them, and
  // the free times disappear. The figure in the intro then shows a dash instead of 0, as it does
  // before the first load.
  return (
    <div class="screen">
      <ScreenOutcome error={error} notice={records.notice} busy={!!records.busy} />
      <ScreenIntro
        eyebrow={translate('TWÓJ CZAS NA ROZWÓJ')}
        title={[translate('Dobry termin.'), translate('Nowe możliwości.')]}
        text={translate('Zajęcia indywidualne i miejsca, które czekają na Twoje potwierdzenie.')}
        action={
          admin &&
          canBook && (
            <Button type="button" icon="Plus" onClick={() => open({ kind: 'publish' })}>
              {translate('Udostępnij termin')}
            </Button>
          )
        }
        aside={
          <IntroFigure
            wordsFirst
            head={<Icon name="CalendarCheck" size={18} />}
            value={records.data && canBook ? free.length : '–'}
            label={translate('dostępne terminy')}
          />
        }
      />
      {!trainer && (
        <SeatOffers
          offers={records.data && offers}
          loading={records.loading}
          data={data}
          busy={records.busy}
          onAnswer={(offer, answer) =>
            records.write(() => answerOffer(offer, answer), { name: `${answer} ${offer.id}` })
          }
        />
      )}
      {(canBook || trainer || booked.length > 0) && (
        <Bookings
          bookings={records.data && booked}
          loading={records.loading}
          slots={slots}
          data={data}
          trainer={trainer}
          troubleOf={troubleOf}
          onCancel={canBook && ((booking, slot) => open({ kind: 'cancel', booking, slot }))}
        />
      )}
      {!trainer && canBook && (
        <FreeSlots
          slots={records.data && free}
          loading={records.loading}
          data={data}
          admin={admin}
          troubleOf={troubleOf}
          busy={records.busy}
          onBook={(slot) => open({ kind: 'book', slot })}
          onWithdraw={(slot) => records.write(() => withdrawSlot(slot), { name: slot.id })}
        />
      )}

      {dialog?.kind === 'book' && (
        <BookingDialog
          slot={dialog.slot}
          participants={data.participants ?? []}
          passes={passes}
          onBook={(order) => save(() => bookSlot(order))}
          onClose={close}
        />
      )}
      {dialog?.kind === 'cancel' && (
        <CancelBookingDialog
          booking={dialog.booking}
          slot={dialog.slot}
          onCancel={() => save(() => cancelBooking(dialog.booking))}
          onClose={close}
        />
      )}
      {dialog?.kind === 'publish' && (
        <SlotForm data={data} onPublish={(slot) => save(() => publishSlot(slot))} onClose={close} />
      )}
    </div>
  );
}

/*
 * Asks for confirmation before a booking is cancelled and spells out what happens to the slot, the
 * pass entry and the payment. The dialog itself changes nothing: confirming runs `onCancel`.
 */
import type { AppointmentBooking, AppointmentSlot } from '../../../core/records';
import { ConfirmDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';

interface Props {
  booking: AppointmentBooking;
  /**
   * May be missing; the subject is then the participant's name without the separator and the
   * class.
   */
  slot?: AppointmentSlot;
  /**
   * Takes no arguments, so the caller must already have bound it to this same booking.
   */
  onCancel: () => Promise<unknown>;
  onClose: () => void;
}

export function CancelBookingDialog({ booking, slot, onCancel, onClose }: Props) {
  return (
    <ConfirmDialog
      danger
      title={translate('Anuluj rezerwację')}
      subject={
        <>
          <b>{booking.participant_name}</b>
          {slot && (
            <>
              {' · '}
              <ClassSubject of={slot} />
            </>
          )}
        </>
      }
      submitLabel={translate('Potwierdź anulowanie')}
      cancelLabel={translate('Wróć')}
      send={onCancel}
      onClose={onClose}
    >
      {translate(
        'Termin zostanie zwolniony. Wejście z karnetu wróci na saldo bez przedłużania ważności. Nieopłacona należność będzie anulowana; otrzymane wpłaty wymagają rozliczenia przez recepcję.',
      )}
    </ConfirmDialog>
  );
}

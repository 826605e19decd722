import type { AppointmentBooking, AppointmentSlot } from '../../../core/records';
import { ConfirmDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { ClassSubject } from '../ClassSubject';

interface Props {
  booking: AppointmentBooking;
  slot?: AppointmentSlot;
  error: string;
  busy: boolean;
  onCancel: () => void;
  onClose: () => void;
}

export function CancelBookingDialog({ booking, slot, error, busy, onCancel, onClose }: Props) {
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
      confirmLabel={translate('Potwierdź anulowanie')}
      cancelLabel={translate('Wróć')}
      busy={busy}
      error={error}
      onConfirm={onCancel}
      onClose={onClose}
    >
      {translate(
        'Termin zostanie zwolniony. Wejście z karnetu wróci na saldo bez przedłużania ważności. Nieopłacona należność będzie anulowana; otrzymane wpłaty wymagają rozliczenia przez recepcję.',
      )}
    </ConfirmDialog>
  );
}

import { Button, ErrorNote, Modal } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  error: string;
  busy: boolean;
  onCancel: () => void;
  onClose: () => void;
}

export function CancelBookingDialog({ error, busy, onCancel, onClose }: Props) {
  return (
    <Modal title={translate('Anuluj rezerwację')} focusForm={false} locked={busy} onClose={onClose}>
      <div class="modal-body">
        <p>
          {translate(
            'Termin zostanie zwolniony. Wejście z karnetu wróci na saldo bez przedłużania ważności. Nieopłacona należność będzie anulowana; otrzymane wpłaty wymagają rozliczenia przez recepcję.',
          )}
        </p>
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button type="button" danger busy={busy} onClick={onCancel}>
            {translate('Potwierdź anulowanie')}
          </Button>
        </div>
      </div>
    </Modal>
  );
}

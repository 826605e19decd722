import { useState } from 'preact/hooks';
import { Button, ErrorNote, Modal, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  error: string;
  busy: boolean;
  onRevoke: (reason: string) => void;
  onClose: () => void;
}

export function RevokePassDialog({ error, busy, onRevoke, onClose }: Props) {
  const [reason, setReason] = useState('');
  return (
    <Modal title={translate('Wycofaj karnet')} locked={busy} onClose={onClose}>
      <form
        class="modal-body"
        onSubmit={(event) => {
          event.preventDefault();
          onRevoke(reason);
        }}
      >
        <p>
          {translate(
            'Przyszłe rezerwacje muszą być najpierw anulowane. Jeśli odnotowano wpłatę, recepcja otrzyma zadanie jej rozliczenia.',
          )}
        </p>
        <TextAreaField
          label={translate('Powód')}
          required
          minLength={5}
          maxLength={500}
          value={reason}
          onValue={setReason}
        />
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button className="button pp-danger" busy={busy}>
            {translate('Potwierdź wycofanie')}
          </Button>
        </div>
      </form>
    </Modal>
  );
}

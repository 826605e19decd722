/*
 * Asks for the reason before a pass is taken back and hands it to onRevoke; the pass itself is
 * only shown, so the caller has to know which one is meant.
 */
import { useState } from 'preact/hooks';
import type { Pass } from '../../../core/records';
import { FormDialog, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  pass: Pass;
  onRevoke: (reason: string) => Promise<unknown>;
  onClose: () => void;
}

export function RevokePassDialog({ pass, onRevoke, onClose }: Props) {
  // Starts empty, and the field requires 5 to 500 characters. The text is passed on as typed,
  // without trimming.
  const [reason, setReason] = useState('');
  return (
    <FormDialog
      narrow
      danger
      title={translate('Wycofaj karnet')}
      subject={
        <>
          <b>{pass.participant_name}</b> · {pass.name}
        </>
      }
      submitLabel={translate('Potwierdź wycofanie')}
      send={() => onRevoke(reason)}
      onClose={onClose}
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
    </FormDialog>
  );
}

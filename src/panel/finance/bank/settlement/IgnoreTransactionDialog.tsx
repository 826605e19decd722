/*
 * Asks whether to leave a transfer out of settlement, with an optional note. The dialog holds only
 * the note; the parent does the work in `onConfirm` and closes the dialog.
 */
import { useState } from 'preact/hooks';
import { FormDialog, TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { BankTransaction } from '../api';
import { TransferHead } from '../TransferHead';

interface Props {
  transfer: BankTransaction;
  busy: boolean;
  /**
   * Gets the note without spaces at its ends. It is "" when the user wrote nothing or only spaces,
   * so the caller must accept an empty note.
   */
  onConfirm: (note: string) => unknown;
  onClose: () => void;
}

export function IgnoreTransactionDialog({ transfer, busy, onConfirm, onClose }: Props) {
  // Kept as typed while editing, and trimmed only on submit, so spaces between words can be
  // entered normally.
  const [note, setNote] = useState('');
  return (
    <FormDialog
      narrow
      title={translate('Pomiń przelew')}
      cancelLabel={translate('Anuluj')}
      submitLabel={translate('Pomiń przelew')}
      submitIcon="CircleSlash"
      busy={busy}
      onSubmit={() => onConfirm(note.trim())}
      onClose={onClose}
    >
      <TransferHead transfer={transfer} />
      <p>{translate('Pominięty przelew nie zmienia żadnej należności. Możesz go później przywrócić.')}</p>
      <TextAreaField
        label={translate('Notatka (opcjonalnie)')}
        placeholder={translate('Np. wpłata za wynajem sali, zwrot od dostawcy')}
        maxLength={300}
        value={note}
        onValue={setNote}
      />
    </FormDialog>
  );
}

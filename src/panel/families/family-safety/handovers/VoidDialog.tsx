/*
 * Asks for the reason before a handover entry is voided, then gives record and reason to the
 * parent. The parent sends them, reports back through `busy` and `error`, and takes the dialog
 * away.
 */
import { useState } from 'preact/hooks';
import { FormDialog, TextAreaField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { HandoverRecord } from '../records';

interface Props {
  record: HandoverRecord;
  busy: boolean;
  error: string;
  onVoid: (record: HandoverRecord, reason: string) => void;
  onClose: () => void;
}

/**
 * Checked twice: `minLength` counts spaces, the submit button counts the trimmed text. An "a" with
 * two spaces after it has three characters but trims to one, so the button stays disabled.
 */
const shortestReason = 3;

export function VoidDialog({ record, onVoid, ...dialog }: Props) {
  const [reason, setReason] = useState('');
  return (
    <FormDialog
      narrow
      danger
      title={translate('Unieważnij wpis odbioru')}
      submitLabel={translate('Unieważnij wpis')}
      submitDisabled={reason.trim().length < shortestReason}
      onSubmit={() => onVoid(record, reason)}
      {...dialog}
    >
      <p>
        {translate(
          '{0} · {1}. Wpis zostanie w historii z adnotacją o unieważnieniu, a odbiór będzie można zarejestrować ponownie.',
          record.participant_name,
          record.occurrence_name,
        )}
      </p>
      <TextAreaField
        label={translate('Powód')}
        hint={translate('Opiekunowie uczestnika mogą zobaczyć ten powód.')}
        required
        minLength={shortestReason}
        maxLength={300}
        value={reason}
        onValue={setReason}
      />
    </FormDialog>
  );
}

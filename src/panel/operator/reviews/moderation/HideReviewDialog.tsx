/*
 * Asks a moderator for the reason before a review is hidden and hands it to the caller through
 * onHide; nothing is sent from here. The reason is held in this component, while the subject, busy
 * state, error and closing pass straight on to FormDialog.
 */
import { useState } from 'preact/hooks';
import { FormDialog } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { CountedTextArea } from '../ReviewParts';
import { codePointLength } from '../review';

interface Props {
  subject?: string | null;
  limit: number;
  busy: boolean;
  error: string;
  onHide: (reason: string) => void;
  onClose: () => void;
}

export function HideReviewDialog({ limit, onHide, ...dialog }: Props) {
  const [reason, setReason] = useState('');
  const [tried, setTried] = useState(false);
  // Outer spaces don't count here: " ab " has 2 characters and is refused, " abc " has 3 and
  // passes. onHide still gets the text as typed, spaces included.
  const tooShort = codePointLength(reason.trim()) < 3;
  const submit = () => {
    setTried(true);
    if (!tooShort) onHide(reason);
  };
  return (
    <FormDialog
      {...dialog}
      narrow
      danger
      noValidate
      title={translate('Ukryć opinię?')}
      submitLabel={translate('Ukryj opinię')}
      cancelLabel={translate('Anuluj')}
      onSubmit={submit}
    >
      <p>
        {translate('Opinia zniknie ze strony publicznej. Autor zobaczy powód w swoim panelu i może poprawić treść.')}
      </p>
      <CountedTextArea
        label={translate('Powód ukrycia (zobaczy go autor)')}
        required
        rows={3}
        limit={limit}
        value={reason}
        onValue={setReason}
        error={tried && tooShort ? translate('Podaj powód ukrycia (co najmniej 3 znaki).') : ''}
      />
    </FormDialog>
  );
}

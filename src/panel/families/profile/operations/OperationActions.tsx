import { failureText } from '../../../../core/api';
import { Button, ErrorNote } from '../../../../ui';
import { translate } from '../../../../ui/translation';

interface Props {
  label: string;
  danger?: boolean;
  /** There is a preview, and it allows the operation. */
  ready: boolean;
  busy: boolean;
  /** Of the write or of the preview. */
  error: unknown;
  onConfirm: () => void;
  onBack: () => void;
}

/** The end of every operation on an enrollment: what went wrong, the way back and the confirmation. */
export function OperationActions({ label, danger, ready, busy, error, onConfirm, onBack }: Props) {
  return (
    <>
      <ErrorNote>{failureText(error, translate('Nie udało się zapisać zmiany.'))}</ErrorNote>
      <div class="modal-actions" data-form-foot>
        <Button type="button" secondary onClick={onBack}>
          {translate('Wróć')}
        </Button>
        <Button type="button" danger={danger} busy={busy} disabled={!ready} onClick={onConfirm}>
          {busy ? translate('Zapisywanie…') : label}
        </Button>
      </div>
    </>
  );
}

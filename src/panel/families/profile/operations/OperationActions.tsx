import { useLayoutEffect } from 'preact/hooks';
import { failureText, isConflict } from '../../../../core/api';
import { raise } from '../../../../core/events';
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
  // A colleague has ended the place: whoever has read that goes back to a list that knows it, too.
  useLayoutEffect(() => (isConflict(error) ? () => raise('orva-outdated') : undefined), [error]);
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

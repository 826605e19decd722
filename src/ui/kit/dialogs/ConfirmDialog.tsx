import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { Button } from '../controls/Button';
import { ErrorNote } from '../states/ErrorNote';
import { Modal } from './Modal';

interface ConfirmDialogProps {
  title: string;
  /** What will happen: a sentence or any content. */
  children?: ComponentChildren;
  confirmLabel: string;
  cancelLabel?: string;
  /** For what cannot be taken back or stops something. */
  danger?: boolean;
  busy?: boolean;
  /** Why the last try failed. */
  error?: string | null;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks before something is done. While it is being done the dialog cannot be left. */
export function ConfirmDialog({
  title,
  children,
  confirmLabel,
  cancelLabel,
  danger = false,
  busy = false,
  error,
  onConfirm,
  onClose,
}: ConfirmDialogProps) {
  return (
    <Modal title={title} onClose={onClose} focusForm={false} locked={busy}>
      <div class="modal-body">
        {typeof children === 'string' ? <p>{children}</p> : children}
        <ErrorNote>{error}</ErrorNote>
        <div class="modal-actions">
          <Button type="button" secondary disabled={busy} onClick={onClose}>
            {cancelLabel ?? translate('Anuluj')}
          </Button>
          <Button type="button" className={danger ? 'button pp-danger' : 'button'} busy={busy} onClick={onConfirm}>
            {confirmLabel}
          </Button>
        </div>
      </div>
    </Modal>
  );
}

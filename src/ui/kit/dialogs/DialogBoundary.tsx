import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { ErrorBoundary } from '../states/ErrorBoundary';
import { Modal } from './Modal';

interface Props {
  onClose: () => void;
  children?: ComponentChildren;
}

/** Holds the error state of a dialog that could not be drawn, so that it can be closed like the dialog. */
export function FailedDialog({ onClose, children }: Props) {
  return (
    <Modal narrow title={translate('Coś poszło nie tak')} onClose={onClose}>
      <div class="modal-body">{children}</div>
    </Modal>
  );
}

/** Around a dialog that no screen's boundary would catch: its throw leaves the frame working. */
export function DialogBoundary({ onClose, children }: Props) {
  return (
    <ErrorBoundary around={(failure) => <FailedDialog onClose={onClose}>{failure}</FailedDialog>}>
      {children}
    </ErrorBoundary>
  );
}

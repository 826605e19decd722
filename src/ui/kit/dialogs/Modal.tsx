import type { ComponentChildren } from 'preact';
import { CloseButton, Dialog } from './Dialog';

interface ModalProps {
  title: string;
  onClose: () => void;
  /** Normally one `.modal-body`, often the form itself, with `.modal-actions` as its last line. */
  children?: ComponentChildren;
  /** Whether the first field takes the focus; otherwise the close button does. */
  focusForm?: boolean;
  /** While a step runs that must not be left: Escape, the backdrop and the close button do nothing. */
  locked?: boolean;
}

export function Modal({ title, onClose, children, focusForm = true, locked = false }: ModalProps) {
  return (
    <Dialog
      title={title}
      onClose={onClose}
      locked={locked}
      className="modal"
      backdropClass="modal-backdrop"
      firstFocus={(dialog) =>
        (focusForm && dialog.querySelector<HTMLElement>('input, select, textarea')) || dialog.querySelector('button')
      }
    >
      <div class="modal-head">
        <h2>{title}</h2>
        <CloseButton onClose={onClose} locked={locked} />
      </div>
      {children}
    </Dialog>
  );
}

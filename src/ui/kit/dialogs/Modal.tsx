import type { ComponentChildren } from 'preact';
import { ErrorBoundary } from '../states/ErrorBoundary';
import { ErrorNote } from '../states/ErrorNote';
import { CloseButton, Dialog } from './Dialog';

export interface ModalProps {
  title: string;
  /** Whom and what it concerns, under the title: `<><b>{child}</b> · {number}</>`. */
  subject?: ComponentChildren;
  /** For a confirmation or up to four fields. */
  narrow?: boolean;
  onClose: () => void;
  /** One `.modal-body` and, where it has buttons, a `DialogFoot`; or a `DialogForm`. */
  children?: ComponentChildren;
  /** Whether the first field takes the focus; otherwise the close button does. */
  focusForm?: boolean;
  /** While a step runs that must not be left: Escape, the backdrop and the close button do nothing. */
  locked?: boolean;
}

export function Modal({ title, subject, narrow, onClose, children, focusForm = true, locked = false }: ModalProps) {
  return (
    <Dialog
      title={title}
      onClose={onClose}
      locked={locked}
      isWindow
      className={narrow ? 'modal is-narrow' : 'modal'}
      backdropClass="modal-backdrop"
      firstFocus={(dialog) =>
        (focusForm && dialog.querySelector<HTMLElement>(':is(input, select, textarea):enabled')) ||
        dialog.querySelector('button')
      }
    >
      <div class="modal-head">
        <div>
          <h2>{title}</h2>
          {subject && <p class="modal-subject">{subject}</p>}
        </div>
        <CloseButton onClose={onClose} locked={locked} />
      </div>
      <ErrorBoundary around={(state) => <div class="modal-body">{state}</div>}>{children}</ErrorBoundary>
    </Dialog>
  );
}

/** A dialog's buttons, the filled one last, and above them why the last try failed. Always in sight. */
export function DialogFoot({ error, children }: { error?: ComponentChildren; children?: ComponentChildren }) {
  return (
    <div class="modal-actions modal-foot" data-form-foot>
      <ErrorNote>{error}</ErrorNote>
      {children}
    </div>
  );
}

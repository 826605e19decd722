import type { ComponentChildren } from 'preact';
import { ErrorBoundary } from '../states/ErrorBoundary';
import { ErrorNote } from '../states/ErrorNote';
import { Dialog, type DialogHeadProps } from './Dialog';

export interface ModalProps extends Omit<DialogHeadProps, 'avatar' | 'closeLabel'> {
  /** For a confirmation or up to four fields. */
  narrow?: boolean;
  /** One `.modal-body` and, where it has buttons, a `DialogFoot`; or a `DialogForm`. */
  children?: ComponentChildren;
  /** Whether the first field takes the focus, or what is said in its place; otherwise the close button does. */
  focusForm?: boolean;
}

export function Modal({ narrow, children, focusForm = true, ...head }: ModalProps) {
  return (
    <Dialog
      {...head}
      isWindow
      className={narrow ? 'modal is-narrow' : 'modal'}
      firstFocus={(dialog) =>
        (focusForm &&
          dialog.querySelector<HTMLElement>(':is(input, select, textarea):enabled, [role="status"][tabindex]')) ||
        dialog.querySelector('button')
      }
    >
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

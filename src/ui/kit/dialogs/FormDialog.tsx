import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { Button } from '../controls/Button';
import type { IconName } from '../icons/Icon';
import { DialogFoot, Modal, type ModalProps } from './Modal';

interface DialogFormProps {
  submitLabel: string;
  submitIcon?: IconName;
  submitDisabled?: boolean;
  /** For what cannot be taken back or stops something. */
  danger?: boolean;
  busy?: boolean;
  /** Why the last try failed. */
  error?: ComponentChildren;
  /** Further buttons, before the one that submits. */
  actions?: ComponentChildren;
  /** For a form that runs its own checks in place of the browser's. */
  noValidate?: boolean;
  /** Not called again while `busy`, nor before the promise that it gave has settled. */
  onSubmit: () => unknown;
  children?: ComponentChildren;
}

/** The body and foot of a `FormDialog`; by itself, one face of a `Modal` that has several. */
export function DialogForm(props: DialogFormProps) {
  const { submitLabel, submitIcon, submitDisabled, danger, busy, error, actions, noValidate, children } = props;
  const submitting = useRef(false);
  const submit = async (event: Event) => {
    event.preventDefault();
    if (busy || submitDisabled || submitting.current) return;
    submitting.current = true;
    try {
      await props.onSubmit();
    } finally {
      submitting.current = false;
    }
  };
  return (
    <form noValidate={noValidate} onSubmit={submit}>
      <div class="modal-body">{children}</div>
      <DialogFoot error={error}>
        {actions}
        <Button icon={submitIcon} danger={danger} busy={busy} disabled={submitDisabled}>
          {submitLabel}
        </Button>
      </DialogFoot>
    </form>
  );
}

export interface FormDialogProps extends DialogFormProps, Omit<ModalProps, 'locked'> {
  /** Adds a button that closes the dialog. */
  cancelLabel?: string;
  /** Otherwise it cannot be left while `busy`. */
  closableWhileBusy?: boolean;
}

export function FormDialog(props: FormDialogProps) {
  const { title, subject, narrow, focusForm, onClose, cancelLabel, closableWhileBusy, actions, ...form } = props;
  const locked = form.busy && !closableWhileBusy;
  return (
    <Modal title={title} subject={subject} narrow={narrow} focusForm={focusForm} locked={locked} onClose={onClose}>
      <DialogForm
        {...form}
        actions={
          <>
            {cancelLabel && (
              <Button type="button" secondary disabled={locked} onClick={onClose}>
                {cancelLabel}
              </Button>
            )}
            {actions}
          </>
        }
      />
    </Modal>
  );
}

import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { marks } from '../../../core/marks';
import { translate } from '../../translation';
import { Button } from '../controls/Button';
import { refusesDay } from '../fields/Field';
import type { IconName } from '../icons/Icon';
import { DialogFoot, Modal, type ModalProps } from './Modal';

interface FormProps {
  submitLabel: string;
  /** Stands in the button while `busy`. */
  busyLabel?: string;
  submitIcon?: IconName;
  submitDisabled?: boolean;
  /** What the form rests on is being looked up: until then it cannot be sent, and its button says so. */
  checking?: boolean;
  /** For what cannot be taken back or stops something. */
  danger?: boolean;
  /** Further buttons, or the form's only field, before the button that submits. */
  actions?: ComponentChildren;
  /** For what reaches others or costs money: Enter in a field does nothing. */
  byButton?: boolean;
  /** For a form that runs its own checks in place of the browser's. */
  noValidate?: boolean;
  onChange?: (event: Event) => void;
  children?: ComponentChildren;
}

/** A form whose owner runs the write, because more than the form depends on it. */
interface Submitting {
  busy?: boolean;
  /** Why the last try failed. */
  error?: ComponentChildren;
  /** Not called again while `busy`, nor before the promise that it gave has settled. */
  onSubmit: () => unknown;
  send?: never;
  explain?: never;
}

/** A dialog that runs its write itself, and shows that it does and why it failed. */
interface Sending {
  send: () => Promise<unknown>;
  /** What is said of a failure; "" for none. */
  explain?: (failure: unknown) => ComponentChildren;
  busy?: never;
  error?: never;
  onSubmit?: never;
}

/**
 * The first child of a form that reaches others or costs money. Enter, also a phone's and a Mac's in a list, presses the
 * first button of a form: this one.
 */
export function EnterGuard() {
  return (
    <button
      type="submit"
      class="sr-only"
      tabIndex={-1}
      aria-hidden="true"
      onClick={(event) => event.preventDefault()}
    />
  );
}

/** The body and foot of a `FormDialog`; by itself, one face of a `Modal` that has several. */
export function DialogForm(props: FormProps & Submitting) {
  const { submitLabel, busyLabel, submitIcon, checking, danger, busy, error, actions, noValidate } = props;
  const submitDisabled = checking || props.submitDisabled;
  const submitting = useRef(false);
  const submit = async (event: Event) => {
    event.preventDefault();
    if (busy || submitDisabled || submitting.current || refusesDay(event.currentTarget as HTMLFormElement)) return;
    submitting.current = true;
    try {
      await props.onSubmit();
    } finally {
      submitting.current = false;
    }
  };
  return (
    <form noValidate={noValidate} onSubmit={submit} onChange={props.onChange}>
      {props.byButton && <EnterGuard />}
      <div class="modal-body">{props.children}</div>
      <DialogFoot error={error}>
        {actions}
        <Button icon={submitIcon} danger={danger} busy={busy} disabled={submitDisabled}>
          {(busy && busyLabel) || (checking ? translate('Sprawdzanie…') : submitLabel)}
        </Button>
      </DialogFoot>
    </form>
  );
}

export type FormDialogProps = FormProps &
  Omit<ModalProps, 'locked'> &
  (Submitting | Sending) & {
    /** Adds a button that closes the dialog. */
    cancelLabel?: string;
    /** Otherwise it cannot be left while `busy`. */
    closableWhileBusy?: boolean;
  };

export function FormDialog({ send, explain = failureText, onSubmit, ...props }: FormDialogProps) {
  const { title, subject, narrow, focusForm, onClose, cancelLabel, closableWhileBusy, actions, ...form } = props;
  const action = useAction();
  const { busy, error } = send ? { busy: !!action.busy, error: explain(action.error) } : props;
  const locked = busy && !closableWhileBusy;
  return (
    <Modal title={title} subject={subject} narrow={narrow} focusForm={focusForm} locked={locked} onClose={onClose}>
      <DialogForm
        {...form}
        busy={busy}
        error={error}
        onSubmit={() => (send ? action.run(send) : onSubmit?.())}
        // A refusal is not the next child's.
        onChange={({ target }) => (target as Element).matches(marks.person) && action.clear()}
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

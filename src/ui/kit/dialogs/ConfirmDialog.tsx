import { translate } from '../../translation';
import { FormDialog, type FormDialogProps } from './FormDialog';

type SharedProps = 'title' | 'subject' | 'cancelLabel' | 'danger' | 'busy' | 'closableWhileBusy' | 'error' | 'onClose';

interface ConfirmDialogProps extends Pick<FormDialogProps, SharedProps | 'children'> {
  confirmLabel: string;
  onConfirm: () => unknown;
}

/** Asks before something is done. Its children say what will happen: a sentence or any content. */
export function ConfirmDialog({
  confirmLabel,
  cancelLabel = translate('Anuluj'),
  onConfirm,
  children,
  ...rest
}: ConfirmDialogProps) {
  return (
    <FormDialog
      {...rest}
      narrow
      focusForm={false}
      submitLabel={confirmLabel}
      cancelLabel={cancelLabel}
      onSubmit={onConfirm}
    >
      {typeof children === 'string' ? <p>{children}</p> : children}
    </FormDialog>
  );
}

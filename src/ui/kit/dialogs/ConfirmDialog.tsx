import { translate } from '../../translation';
import { FormDialog, type FormDialogProps } from './FormDialog';

/** Asks before something is done. Its children say what will happen: a sentence or any content. */
export function ConfirmDialog({ children, ...props }: FormDialogProps) {
  return (
    <FormDialog narrow focusForm={false} cancelLabel={translate('Anuluj')} {...props}>
      {typeof children === 'string' ? <p>{children}</p> : children}
    </FormDialog>
  );
}

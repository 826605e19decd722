/*
 * Gives the camp editors a common form frame and a common way to save. The caller supplies the
 * fields and `send`; submitting passes `send` to `records.save`, with `onClose` to follow a
 * successful save. A failure is kept in the local `action` and shown inside the dialog, next to
 * what was typed.
 */
import type { ComponentChildren } from 'preact';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { FieldGrid, FormDialog } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import type { CampDialogProps } from './dialog';

interface Props extends CampDialogProps {
  title: string;
  subject?: string;
  narrow?: boolean;
  /** What is left to do once it is saved. */
  advice?: string | false;
  send: () => Promise<unknown>;
  children: ComponentChildren;
}

const savedNotice = text('Zmiany zapisane z kontrolą dostępności i historii.');

/** The frame of the three editors. */
export function CampEditor({ records, advice, send, onClose, children, ...look }: Props) {
  const action = useAction();
  // The advice is joined to an already translated sentence, so it must arrive translated itself.
  const notice = advice ? `${translate(savedNotice)} ${advice}` : savedNotice;
  const submit = () => action.run(() => records.save(send, { notice, onSaved: onClose }));
  return (
    <FormDialog
      {...look}
      closableWhileBusy
      submitLabel={translate('Zapisz z kontrolą dostępności')}
      busy={!!records.busy}
      error={failureText(action.error)}
      onSubmit={submit}
      onClose={onClose}
    >
      <FieldGrid>{children}</FieldGrid>
    </FormDialog>
  );
}

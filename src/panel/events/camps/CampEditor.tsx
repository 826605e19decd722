import type { ComponentChildren } from 'preact';
import { failureText } from '../../../core/api';
import { useAction } from '../../../core/hooks';
import { FieldGrid, FormDialog } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { withAdviceToTell } from '../advice';
import type { CampDialogProps } from './dialog';

interface Props extends CampDialogProps {
  title: string;
  subject?: string;
  narrow?: boolean;
  /** The change concerns families who have a place. */
  isNews?: boolean;
  send: () => Promise<unknown>;
  children: ComponentChildren;
}

const savedNotice = text('Zmiany zapisane z kontrolą dostępności i historii.');

/** The frame of the three editors. */
export function CampEditor({ records, isNews, send, onClose, children, ...look }: Props) {
  const action = useAction();
  const notice = isNews ? withAdviceToTell(translate(savedNotice)) : savedNotice;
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

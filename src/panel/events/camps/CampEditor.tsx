import type { ComponentChildren } from 'preact';
import { FieldGrid, FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { CampDialogProps } from './dialog';

interface Props extends CampDialogProps {
  title: string;
  subject?: string;
  narrow?: boolean;
  send: () => Promise<unknown>;
  children: ComponentChildren;
}

/** The frame of the three editors. */
export function CampEditor({ send, submit, children, ...dialog }: Props) {
  return (
    <FormDialog
      {...dialog}
      closableWhileBusy
      submitLabel={translate('Zapisz z kontrolą dostępności')}
      onSubmit={() => submit(send)}
    >
      <FieldGrid>{children}</FieldGrid>
    </FormDialog>
  );
}

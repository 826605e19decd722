import type { ComponentProps } from 'preact';
import { type ScreenRecords, useAction } from '../../../core/hooks';
import { Button, FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { pricingErrorText } from './wording';

/** What a dialog gets from its tab. */
export interface DialogOutlets {
  /** Loads the tab's records again after the write, and says there how it went. */
  save: ScreenRecords<unknown>['save'];
  onClose(): void;
}

type Passed = 'title' | 'subject' | 'narrow' | 'submitLabel' | 'submitDisabled' | 'danger' | 'children';

interface Props extends DialogOutlets, Pick<ComponentProps<typeof FormDialog>, Passed> {
  /** The form's own checks: why it cannot be sent, or "". */
  check: () => string;
  send: () => Promise<unknown>;
  /** What the tab says after the save. */
  notice: string;
  /** What is said of a failure without a message. */
  fallback: string;
}

/** A form of the pricing screen. It can be closed while it saves, but a save on its way cannot be cancelled. */
export function PricingDialog({ check, send, save, notice, fallback, ...dialog }: Props) {
  const { run, busy, error } = useAction();
  const submit = async () => {
    const refusal = check();
    if (refusal) throw new Error(refusal);
    await save(send, { notice, onSaved: dialog.onClose });
  };
  return (
    <FormDialog
      {...dialog}
      noValidate
      byButton
      closableWhileBusy
      busyLabel={translate('Zapisywanie…')}
      busy={!!busy}
      error={pricingErrorText(error, fallback)}
      actions={
        <Button type="button" secondary disabled={!!busy} onClick={dialog.onClose}>
          {translate(dialog.danger ? 'Wróć' : 'Anuluj')}
        </Button>
      }
      onSubmit={() => run(submit)}
    />
  );
}

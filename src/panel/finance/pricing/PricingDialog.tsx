import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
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

interface Props extends DialogOutlets {
  title: string;
  subject?: string;
  narrow?: boolean;
  submitLabel: string;
  submitDisabled?: boolean;
  danger?: boolean;
  /** The form's own checks: why it cannot be sent, or "". */
  check: () => string;
  send: () => Promise<unknown>;
  /** What the tab says after the save. */
  notice: string;
  /** What is said of a failure without a message. */
  fallback: string;
  children: ComponentChildren;
}

/** A form of the pricing screen. It can be closed while it saves. */
export function PricingDialog(props: Props) {
  const { check, send, save, notice, fallback, submitLabel, ...dialog } = props;
  const { run, busy, error } = useAction();
  const [refusal, setRefusal] = useState('');

  const submit = () => {
    const found = check();
    setRefusal(found);
    return !found && run(() => save(send, { notice, onSaved: dialog.onClose }));
  };

  return (
    <FormDialog
      {...dialog}
      noValidate
      closableWhileBusy
      busy={!!busy}
      error={refusal || (error !== undefined && pricingErrorText(error, fallback))}
      submitLabel={busy ? translate('Zapisywanie…') : submitLabel}
      actions={
        <Button type="button" secondary disabled={!!busy} onClick={() => dialog.onClose()}>
          {translate('Anuluj')}
        </Button>
      }
      onSubmit={submit}
    />
  );
}

import type { ComponentChildren } from 'preact';
import type { ScreenRecords } from '../../../core/hooks';
import { FormDialog } from '../../../ui';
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
export function PricingDialog({ check, send, save, notice, fallback, ...dialog }: Props) {
  const submit = async () => {
    const refusal = check();
    if (refusal) throw new Error(refusal);
    await save(send, { notice, onSaved: dialog.onClose });
  };
  return (
    <FormDialog
      {...dialog}
      noValidate
      closableWhileBusy
      busyLabel={translate('Zapisywanie…')}
      cancelLabel={translate('Anuluj')}
      explain={(failure) => pricingErrorText(failure, fallback)}
      send={submit}
    />
  );
}

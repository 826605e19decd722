import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { Button, FormDialog } from '../../../ui';
import { translate } from '../../../ui/translation';
import { pricingErrorText } from './wording';
import type { DialogOutlets } from './writes';

interface Props extends DialogOutlets {
  title: string;
  subject?: string;
  narrow?: boolean;
  submitLabel: string;
  submitDisabled?: boolean;
  danger?: boolean;
  /** The form's own checks: why it cannot be sent, or "". */
  check: () => string;
  save: () => Promise<unknown>;
  /** What the tab says after the save. */
  notice: string;
  /** What is said of a failure without a message. */
  fallback: string;
  children: ComponentChildren;
}

/** A form of the pricing screen. It can be closed while it saves; the tab then tells how the save ended. */
export function PricingDialog(props: Props) {
  const { check, save, notice, fallback, onSaved, onLateFailure, submitLabel, ...dialog } = props;
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState('');
  const closed = useRef(false);
  useLayoutEffect(
    () => () => {
      closed.current = true;
    },
    [],
  );

  const submit = async () => {
    const refusal = check();
    setError(refusal);
    if (refusal) return;
    setBusy(true);
    try {
      await save();
      onSaved(notice);
    } catch (failure) {
      const tell = closed.current ? onLateFailure : setError;
      tell(pricingErrorText(failure, fallback));
    } finally {
      setBusy(false);
    }
  };

  return (
    <FormDialog
      {...dialog}
      noValidate
      closableWhileBusy
      busy={busy}
      error={error}
      submitLabel={busy ? translate('Zapisywanie…') : submitLabel}
      actions={
        <Button type="button" secondary disabled={busy} onClick={() => dialog.onClose()}>
          {translate('Anuluj')}
        </Button>
      }
      onSubmit={submit}
    />
  );
}

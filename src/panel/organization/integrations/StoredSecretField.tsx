import type { ComponentChildren } from 'preact';
import { Field, PasswordField } from '../../../ui';
import { configuredSentinel } from './stored-secret';

interface Props {
  label: string;
  name: string;
  placeholder: string;
  hint?: ComponentChildren;
  error?: string;
  disabled?: boolean;
  /** What was typed, or `configuredSentinel`. */
  value: string;
  onValue: (value: string) => void;
}

/** A secret that is written and never read back. Its marker is one whole: any edit replaces all of it. */
export function StoredSecretField({ label, hint, error, value, onValue, ...input }: Props) {
  const dropMarker = (field: HTMLInputElement) => {
    if (field.value !== configuredSentinel) return;
    field.value = '';
    onValue('');
  };
  // A password manager writes into the field without announcing it.
  const take = (typed: string) =>
    onValue(typed === configuredSentinel ? typed : typed.replaceAll(configuredSentinel, ''));
  return (
    <Field label={label} hint={hint} error={error}>
      {(control) => (
        <PasswordField
          {...control}
          {...input}
          autoComplete="new-password"
          value={value}
          onBeforeInput={(event) => dropMarker(event.currentTarget)}
          onInput={(event) => take(event.currentTarget.value)}
        />
      )}
    </Field>
  );
}

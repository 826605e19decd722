import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { Field, PasswordField } from '../../../ui';
import { configuredSentinel, typedOverMarker } from './stored-secret';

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
  const selection = useRef<[start: number, end: number]>([0, 0]);
  const take = (text: string, deletes: boolean) => {
    if (value !== configuredSentinel) return onValue(text);
    onValue(deletes ? '' : typedOverMarker(text, selection.current));
  };
  return (
    <Field label={label} hint={hint} error={error}>
      {(control) => (
        <PasswordField
          {...control}
          {...input}
          autoComplete="new-password"
          value={value}
          onBeforeInput={({ currentTarget: { selectionStart, selectionEnd } }) => {
            selection.current = [selectionStart ?? 0, selectionEnd ?? 0];
          }}
          onInput={({ currentTarget, inputType }) => take(currentTarget.value, !!inputType?.startsWith('delete'))}
        />
      )}
    </Field>
  );
}

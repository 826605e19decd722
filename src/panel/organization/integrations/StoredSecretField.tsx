import type { ComponentChildren } from 'preact';
import { useRef, useState } from 'preact/hooks';
import { Field, LinkButton, PasswordField } from '../../../ui';
import { translate } from '../../../ui/translation';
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
  const [stored] = useState(value === configuredSentinel);
  const selection = useRef<[start: number, end: number]>([0, 0]);
  /** The edit replaces the marker by itself, so that it can be undone and a phone's keyboard goes on with its word. */
  const selectMarker = (field: HTMLInputElement, inputType: string) => {
    const [start, end] = [field.selectionStart ?? 0, field.selectionEnd ?? 0];
    selection.current = [start, end];
    const edge = { deleteContentBackward: 0, deleteContentForward: value.length }[inputType];
    const changes = inputType !== 'insertLineBreak' && (start !== end || start !== edge);
    if (value === configuredSentinel && changes) field.select();
  };
  // Not every browser minds a selection that is made so late.
  const take = (text: string, deletes: boolean) => {
    if (value !== configuredSentinel) return onValue(text);
    onValue(deletes ? '' : typedOverMarker(text, selection.current));
  };
  const removal = (
    <>
      {translate('Zapisana wartość zostanie usunięta po zapisaniu.')}{' '}
      <LinkButton onClick={() => onValue(configuredSentinel)}>{translate('Zachowaj')}</LinkButton>
    </>
  );
  return (
    <Field label={label} hint={stored && !value ? removal : hint} error={error}>
      {(control) => (
        <PasswordField
          {...control}
          {...input}
          autoComplete="new-password"
          value={value}
          onBeforeInput={({ currentTarget, inputType }) => selectMarker(currentTarget, inputType)}
          onInput={({ currentTarget, inputType }) => take(currentTarget.value, !!inputType?.startsWith('delete'))}
        />
      )}
    </Field>
  );
}

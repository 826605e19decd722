/*
 * Joins `Field` and `PasswordField`: the frame gives the id and the label, the rest goes to the
 * input. `onValue` gets the bare text, unless an `onInput` among the rest replaces it.
 */
import type { InputProps } from '../props';
import { Field } from './Field';
import { PasswordField } from './PasswordField';

interface PasswordEntryProps extends Omit<InputProps, 'type' | 'ref'> {
  label: string;
  id?: string;
  span?: 'half';
  onValue?: (value: string) => void;
}

/** A `PasswordField` under its label. */
export function PasswordEntry({ label, id, span, onValue, ...rest }: PasswordEntryProps) {
  return (
    <Field label={label} id={id} span={span}>
      {(control) => (
        <PasswordField {...control} onInput={onValue && ((event) => onValue(event.currentTarget.value))} {...rest} />
      )}
    </Field>
  );
}

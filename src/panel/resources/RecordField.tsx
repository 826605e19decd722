/*
 * Chooses the control for one field, and the order of the checks is the rule: checkbox and
 * textarea first, then a select wherever options are given, then money, then number, and a text
 * input for the rest. It holds no state: the value comes from the parent and changes go back
 * through onValue.
 */
import { joinFacts } from '../../core/facts';
import { groszeHint } from '../../core/money';
import { CheckField, MoneyField, NoOptionsHint, NumberField, SelectField, TextAreaField, TextField } from '../../ui';
import { translate } from '../../ui/translation';
import { moneyKeys, type ResourceField, type ResourceFieldType } from './kinds';
import type { FieldOption, FormValues } from './record-form';

/**
 * A type that is not listed here gets a plain 'text' input.
 */
const typedAs: Partial<Record<ResourceFieldType, 'email' | 'date' | 'datetime-local' | 'color'>> = {
  email: 'email',
  date: 'date',
  'datetime-local': 'datetime-local',
  color: 'color',
};

interface Props {
  field: ResourceField;
  value: FormValues[string];
  required: boolean;
  hint?: string;
  /** It can be read, and not changed here. */
  fixed?: boolean;
  /** Absent for a field that is typed. */
  options?: FieldOption[];
  onValue: (value: FormValues[string]) => void;
}

/** The control of one field of the form, by its type. */
export function RecordField({ field: [key, source, type], value, required, hint, fixed, options, onValue }: Props) {
  const label = translate(source);
  // Only a real true ticks the box; an empty string, which can stand for a missing value, leaves
  // it clear.
  if (type === 'checkbox') return <CheckField label={label} note={hint} checked={value === true} onValue={onValue} />;
  if (type === 'textarea') {
    return <TextAreaField label={label} rows={4} hint={hint} value={String(value)} onValue={onValue} />;
  }
  // Shared by the controls below. A property written after the spread replaces the one from here,
  // as hint does for the select and the money field.
  const control = { label, span: 'half', required, hint, disabled: fixed, value: String(value), onValue } as const;
  // An empty array is truthy, so a field with nothing to choose from is still a select, with
  // NoOptionsHint in place of its hint.
  if (options) {
    return (
      <SelectField {...control} hint={options.length === 0 ? <NoOptionsHint type={type} /> : hint}>
        {type !== 'occstatus' && <option value="">{translate('Wybierz…')}</option>}
        {options.map((option) => (
          <option key={option.value} value={option.value}>
            {option.label}
          </option>
        ))}
      </SelectField>
    );
  }
  // Decided by the key and ahead of the number check, so a money field of type 'number' still gets
  // the money control. The minimum of -Infinity leaves negative amounts possible.
  if (moneyKeys.includes(key)) {
    return <MoneyField {...control} min={-Infinity} hint={joinFacts(groszeHint(value), hint)} />;
  }
  if (type === 'number') return <NumberField {...control} />;
  return <TextField {...control} type={typedAs[type] ?? 'text'} />;
}

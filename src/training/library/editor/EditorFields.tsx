/*
 * Holds the editor's own inputs: a multi-line list, a pair of number bounds and an intensity
 * slider. They are controlled, so each takes a value and reports changes through `onValue`,
 * keeping no state. Limits on list lines come from `exercise-form`, so the warnings follow the
 * same table as the saving.
 */
import { Field, NumberField, TextAreaField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type ListName, lossesOf, type TypedRange } from './exercise-form';
import './editor.css';

/**
 * Lets the result of `field(name)` be spread straight into an input.
 */
interface Tied<Value> {
  value: Value;
  onValue: (value: Value) => void;
}

interface LinesProps extends Tied<string> {
  list: ListName;
  label: string;
  required?: boolean;
  rows?: number;
  span?: 'half';
}

/** A list, one item to a line, that names the lines which will not fit. */
export function LinesField({ list, ...field }: LinesProps) {
  // Worked out afresh from the typed text on each render, so a warning goes as soon as its line
  // fits.
  const losses = lossesOf(list, field.value);
  const hint = losses.length > 0 && (
    <ul class="ex-losses amber">
      {losses.map((loss) => (
        <li key={loss}>{loss}</li>
      ))}
    </ul>
  );
  return <TextAreaField {...field} hint={hint} />;
}

export function RangeFields({
  value,
  onValue,
  from,
  to,
  most,
}: Tied<TypedRange> & { from: string; to: string; most: number }) {
  // Both bounds stay strings while typed; `bodyOf` turns them into numbers.
  const bound = (name: 'min' | 'max') => ({
    required: true,
    min: 1,
    max: most,
    value: value[name],
    // Copies the other bound along, since the form holds the range as one value.
    onValue: (typed: string) => onValue({ ...value, [name]: typed }),
  });
  return (
    <>
      <NumberField label={from} {...bound('min')} />
      <NumberField label={to} {...bound('max')} />
    </>
  );
}

export function IntensityField({ value, onValue }: Tied<number>) {
  return (
    <Field label={translate('Intensywność (1–5)')}>
      {(control) => (
        <div class="ex-slider">
          <input
            {...control}
            type="range"
            min={1}
            max={5}
            value={value}
            aria-valuetext={translate('Intensywność {0} z 5', value)}
            onInput={(event) => onValue(event.currentTarget.valueAsNumber)}
          />
          <b class="num" aria-hidden="true">
            {value}/5
          </b>
        </div>
      )}
    </Field>
  );
}

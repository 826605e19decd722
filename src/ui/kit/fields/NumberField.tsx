import { useLayoutEffect, useRef } from 'preact/hooks';
import { formatMoney, parseMoney } from '../../../core/money';
import { translate } from '../../translation';
import { TextField, type TextFieldProps } from './Field';

type NumberFieldProps = Omit<TextFieldProps, 'type' | 'inputMode' | 'className'>;

/** Holds what was typed, as text. Whole numbers, unless `step` is a fraction or "any". */
export function NumberField(props: NumberFieldProps) {
  const whole = Number.isInteger(Number(props.step ?? 1));
  return <TextField {...props} type="number" inputMode={whole ? 'numeric' : 'decimal'} className="input num" />;
}

interface MoneyFieldProps extends Omit<NumberFieldProps, 'value' | 'min' | 'max' | 'step' | 'ref'> {
  /** Złoty as typed: begin it with `moneyAsTyped`, read it with `parseMoney`. */
  value: string;
  /** In grosze; 0 unless given. */
  min?: number;
  max?: number;
}

/** Takes a comma or a point. Its form is not submitted with what is no amount or lies outside the bounds. */
export function MoneyField({ value, min = 0, max = Infinity, error, ...rest }: MoneyFieldProps) {
  const input = useRef<HTMLInputElement>(null);
  const grosze = parseMoney(value);
  const unreadable = grosze === null && value !== '' ? translate('Wpisz kwotę, np. 149,00') : '';
  const refusal = grosze === null ? unreadable : boundsRefusal(grosze, min, max);
  useLayoutEffect(() => input.current?.setCustomValidity(refusal), [refusal]);
  return (
    <TextField
      autoComplete="off"
      {...rest}
      ref={input}
      inputMode="decimal"
      className="input num"
      value={value}
      error={error || unreadable}
    />
  );
}

function boundsRefusal(grosze: number, min: number, max: number): string {
  if (grosze < min) return translate('Najniższa kwota to {0}.', formatMoney(min));
  return grosze > max ? translate('Najwyższa kwota to {0}.', formatMoney(max)) : '';
}

import type { ComponentProps } from 'preact';
import { NumberField } from '../../../ui';

interface Props extends Omit<ComponentProps<typeof NumberField>, 'value' | 'onValue'> {
  /** NaN while the field is empty, which keeps its form from being sent. */
  value: number;
  onValue: (minutes: number) => void;
}

export function MinutesField({ value, onValue, ...rest }: Props) {
  return (
    <NumberField
      {...rest}
      required
      max={180}
      value={Number.isFinite(value) ? value : ''}
      onValue={(typed) => onValue(Number.parseFloat(typed))}
    />
  );
}

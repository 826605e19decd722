import type { ComponentChildren } from 'preact';
import { useId, useState } from 'preact/hooks';
import { translate } from '../../translation';
import { Options } from '../fields/Options';
import { Icon, type IconName } from '../icons/Icon';

interface FilterBarProps {
  title?: string;
  /** In place of the title: what to see. */
  tabs?: ComponentChildren;
  /** How to narrow it: `SearchField`, `FilterSelect`, `Filter`, a button. */
  children?: ComponentChildren;
}

/** Above a `RecordGrid`, or first inside a `RecordList`. With a title or tabs the controls stand at the right. */
export function FilterBar({ title, tabs, children }: FilterBarProps) {
  return (
    <div class={title || tabs ? 'filter-bar has-lead' : 'filter-bar'} data-look-up>
      {title ? <h2>{title}</h2> : tabs}
      {children}
    </div>
  );
}

interface FilterProps {
  label: string;
  /** Only read out, where the control's own words say what it is. */
  labelHidden?: boolean;
  /** Inside a select whose label is hidden. */
  icon?: IconName;
  children: (id: string) => ComponentChildren;
}

/** A label at the left of a bare control, such as `<input id={id} class="input" type="date">`. */
export function Filter({ label, labelHidden, icon, children }: FilterProps) {
  const id = useId();
  return (
    <div class="filter">
      <label for={id} class={labelHidden ? 'sr-only' : undefined}>
        {label}
      </label>
      {icon && <Icon name={icon} size={18} />}
      {children(id)}
    </div>
  );
}

interface MonthFilterProps {
  label: string;
  /** As in 2026-11. */
  value: string;
  /** Called with "" while what stands there is no month. */
  onValue: (month: string) => void;
}

/** Some browsers have no field for a month: it is typed there, the year first or last. */
export function MonthFilter({ label, value, onValue }: MonthFilterProps) {
  const [typed, setTyped] = useState(value);
  const month = monthIn(typed);
  const change = (text: string) => {
    setTyped(text);
    onValue(monthIn(text));
  };
  return (
    <Filter label={label}>
      {(id) => (
        <div class="field">
          <input
            id={id}
            class="input"
            type="month"
            required
            placeholder="2026-11"
            // Another month may have been chosen in its place.
            value={month && month !== value ? value : typed}
            aria-invalid={!month}
            aria-describedby={month ? undefined : `${id}-hint`}
            onInput={(event) => change(event.currentTarget.value)}
          />
          {!month && (
            <small id={`${id}-hint`} class="field-hint" role="status">
              {translate('Wpisz rok i miesiąc, np. 2026-11')}
            </small>
          )}
        </div>
      )}
    </Filter>
  );
}

function monthIn(text: string): string {
  const [first = '', last = ''] = text.trim().split(/\D+/);
  const [year, month] = first.length === 4 ? [first, last] : [last, first];
  const key = `${year}-${month.padStart(2, '0')}`;
  // A year is typed digit by digit: 0002, 0020, 0202 on the way to 2026.
  return /^2\d{3}-(0[1-9]|1[0-2])$/.test(key) ? key : '';
}

interface FilterSelectProps<Value extends string> extends Omit<FilterProps, 'children'> {
  value: Value;
  options: readonly { value: Value; label: string }[];
  onValue: (value: Value) => void;
  disabled?: boolean;
}

export function FilterSelect<Value extends string>(props: FilterSelectProps<Value>) {
  const { label, labelHidden, icon, value, options, onValue, disabled } = props;
  return (
    <Filter label={label} labelHidden={labelHidden} icon={icon}>
      {(id) => (
        <select
          id={id}
          class="select"
          value={value}
          disabled={disabled}
          onChange={(event) => onValue(event.currentTarget.value as Value)}
        >
          <Options options={options} />
        </select>
      )}
    </Filter>
  );
}

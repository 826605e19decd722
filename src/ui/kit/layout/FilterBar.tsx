import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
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
    <div class={title || tabs ? 'filter-bar has-lead' : 'filter-bar'}>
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

/** A label at the left of a bare control, such as `<input id={id} class="input" type="month">`. */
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

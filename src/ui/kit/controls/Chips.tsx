import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { classNames } from '../class-names';
import { StoredIcon } from '../icons/Icon';
import type { Tone } from '../records/Pill';

interface Chip<Id> {
  id: Id;
  title: string;
  /** Read out in place of the title and the count. */
  name?: string;
  icon?: string | null;
  /** Colours the icon. */
  tone?: Tone;
  /** Stands before the title: a small `Avatar`. */
  lead?: ComponentChildren;
  /** In a lighter voice behind the title. */
  note?: string;
  count?: number;
}

interface ChipsProps<Id extends string> {
  /** The accessible name of the whole row. */
  label: string;
  options: readonly Chip<Id>[];
  value: Id;
  onValue: (id: Id) => void;
  disabled?: boolean;
  /** Ends the row: a chip that is no option. */
  children?: ComponentChildren;
}

/** One of a few, as a row of chips that scrolls sideways on a phone. */
export function ChipGroup<Id extends string>({ label, options, value, onValue, disabled, children }: ChipsProps<Id>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again
    <div class="chip-row" role="group" aria-label={label}>
      {options.map(({ id, title, name, icon, tone, lead, note, count }) => (
        <button
          key={id}
          type="button"
          class={classNames('chip', tone && `has-tone ${tone}`)}
          aria-label={name}
          aria-pressed={id === value}
          disabled={disabled}
          onClick={() => onValue(id)}
        >
          {icon && <StoredIcon name={icon} size={16} />}
          {lead}
          {title}
          {note && <small>{note}</small>}
          {count !== undefined && <small class="num">{count}</small>}
        </button>
      ))}
      {children}
    </div>
  );
}

/** Narrows a list to one option. "Wszystkie", or the chosen chip pressed again, gives "". */
export function FilterChips({ label, options, value, onValue }: Omit<ChipsProps<string>, 'disabled' | 'children'>) {
  return (
    <ChipGroup
      label={label}
      options={[{ id: '', title: translate('Wszystkie') }, ...options]}
      value={value}
      onValue={(id) => onValue(id === value ? '' : id)}
    />
  );
}

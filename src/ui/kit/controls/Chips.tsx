import type { ComponentChildren } from 'preact';
import { translate } from '../../translation';
import { StoredIcon } from '../icons/Icon';

interface ChipsProps<Id extends string> {
  /** The accessible name of the whole row. */
  label: string;
  /** `lead` stands before the title: a small `Avatar`. */
  options: readonly { id: Id; title: string; icon?: string | null; lead?: ComponentChildren; count?: number }[];
  value: Id;
  onValue: (id: Id) => void;
}

/** One of a few, as a row of chips that scrolls sideways on a phone. */
export function ChipGroup<Id extends string>({ label, options, value, onValue }: ChipsProps<Id>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again
    <div class="chip-row" role="group" aria-label={label}>
      {options.map(({ id, title, icon, lead, count }) => (
        <button key={id} type="button" class="chip" aria-pressed={id === value} onClick={() => onValue(id)}>
          {icon && <StoredIcon name={icon} size={16} />}
          {lead}
          {title}
          {count !== undefined && <small class="num">{count}</small>}
        </button>
      ))}
    </div>
  );
}

/** Narrows a list to one option. "Wszystkie", or the chosen chip pressed again, gives "". */
export function FilterChips({ label, options, value, onValue }: ChipsProps<string>) {
  return (
    <ChipGroup
      label={label}
      options={[{ id: '', title: translate('Wszystkie') }, ...options]}
      value={value}
      onValue={(id) => onValue(id === value ? '' : id)}
    />
  );
}

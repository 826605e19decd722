import type { ComponentChildren } from 'preact';
import { useId, useState } from 'preact/hooks';
import { useSearch } from '../../../core/search';
import { translate } from '../../translation';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';
import { ErrorNote } from '../states/ErrorNote';
import { CheckField, SearchField } from './Field';
import { useFirstRows } from './first-rows';

interface Choice<Value extends string> {
  value: Value;
  label: string;
  /** A lighter line below the label. */
  note?: ComponentChildren;
  disabled?: boolean;
}

interface GroupProps {
  label: string;
  /** Stands behind the label in a lighter weight. */
  note?: ComponentChildren;
  hint?: ComponentChildren;
  error?: string | null;
  disabled?: boolean;
  className?: string;
}

function Group({
  label,
  note,
  hint,
  error,
  disabled,
  className,
  children,
}: GroupProps & { children: ComponentChildren }) {
  return (
    <fieldset class={classNames('field choices', className)} disabled={disabled}>
      <legend class="field-label">
        {label}
        {note && <small> {note}</small>}
      </legend>
      {children}
      {error ? <ErrorNote>{error}</ErrorNote> : hint && <div class="field-hint">{hint}</div>}
    </fieldset>
  );
}

interface ChoiceGroupProps<Value extends string> extends GroupProps {
  options: readonly (Choice<Value> & { icon?: IconName })[];
  value: Value | undefined;
  onValue: (value: Value) => void;
  required?: boolean;
  /** Each choice in a box, side by side while they fit. */
  boxed?: boolean;
}

/** One of a few, as radio buttons. */
export function ChoiceGroup<Value extends string>(props: ChoiceGroupProps<Value>) {
  const { options, value, onValue, required, boxed, ...group } = props;
  const name = useId();
  return (
    <Group {...group}>
      <div class={boxed ? 'choice-boxes' : undefined}>
        {options.map(({ icon, label, ...option }) => (
          <CheckField
            key={option.value}
            {...option}
            label={
              icon ? (
                <b class="choice-name">
                  <Icon name={icon} size={16} />
                  {label}
                </b>
              ) : (
                label
              )
            }
            type="radio"
            name={name}
            required={required}
            checked={option.value === value}
            onValue={() => onValue(option.value)}
          />
        ))}
      </div>
    </Group>
  );
}

interface ChecklistProps<Value extends string> extends GroupProps {
  options: readonly Choice<Value>[];
  /** In the order of choosing. Neither searching nor a missing option takes anything out of it. */
  value: readonly Value[];
  onValue: (value: Value[]) => void;
  /** Names the search, which a list of more than eight then gets. Such a list draws what is chosen and its first 200 matches. */
  searchLabel?: string;
  /** In place of the search by label without diacritics. */
  matches?: (option: Choice<Value>, query: string) => boolean;
  /** Said when the search finds nothing. */
  noMatch?: string;
  /** Stands in the place of a list without options. */
  empty?: ComponentChildren;
}

const mostWithoutSearch = 8;
const mostRows = 200;

const labelOf = ({ label }: { label: string }) => label;

/** Any number of many, in a box that scrolls. */
export function Checklist<Value extends string>(props: ChecklistProps<Value>) {
  const { options, value, onValue, searchLabel, matches, noMatch, empty, ...group } = props;
  const [query, setQuery] = useState('');
  const searchable = !!searchLabel && options.length > mostWithoutSearch;
  const wanted = query.trim();
  const isSearching = searchable && !!wanted;
  // Before that no text is folded: most lists are only ticked.
  const search = useSearch(isSearching ? options : [], labelOf);
  const matching = () => (matches ? options.filter((option) => matches(option, wanted)) : search(wanted));
  const found = isSearching ? matching() : options;
  const shown = useFirstRows(found, searchable ? mostRows : found.length, {
    chosen: value,
    idOf: (option) => option.value,
    search: wanted,
  });
  const chosen = new Set(value);
  return (
    <Group {...group}>
      {searchable && (
        <SearchField
          label={searchLabel}
          maxLength={80}
          value={query}
          onValue={setQuery}
          // Enter would submit the form around the list.
          onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}
        />
      )}
      {shown.length > 0 ? (
        <div class="checklist">
          {shown.map((option) => (
            <CheckField
              key={option.value}
              {...option}
              checked={chosen.has(option.value)}
              onValue={(on) => onValue(on ? [...value, option.value] : value.filter((other) => other !== option.value))}
            />
          ))}
        </div>
      ) : (
        <div class="field-hint" role="status">
          {options.length > 0
            ? (noMatch ?? translate('Brak wyników'))
            : (empty ?? translate('Brak pozycji do wyboru. '))}
        </div>
      )}
      {shown.length < found.length && (
        <div class="field-hint">{translate('Widać {0} z {1}. Zawęź wyszukiwanie.', shown.length, found.length)}</div>
      )}
    </Group>
  );
}

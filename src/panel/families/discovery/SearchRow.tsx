/*
 * Draws the search field, the button that opens the filters, and a chip for each active filter.
 * The query belongs to the caller: typing, removing a chip and clearing all report partial changes
 * through `onChange`.
 */
import { useRef } from 'preact/hooks';
import { Button, Icon, LinkButton, SearchField } from '../../../ui';
import { translate } from '../../../ui/translation';
import { activeFilters, noFilters, type Query } from './filters';

interface Props {
  query: Query;
  onChange: (values: Partial<Query>) => void;
  onOpenFilters: () => void;
}

/** The search, the way to the filters, and below them those that are set. */
export function SearchRow({ query, onChange, onOpenFilters }: Props) {
  const row = useRef<HTMLDivElement>(null);
  // The count on the button and the chips come from this one list, so they cannot disagree.
  // Search, category and order are not filters here and get no chip.
  const active = activeFilters(query);
  // The selector takes only a direct child of the row, which leaves out buttons nested deeper,
  // such as those inside the search field. Focus must move before the change is reported; once the
  // focused chip is gone, a keyboard user would lose their place.
  const remove = (values: Partial<Query>) => {
    // The pressed chip is about to go.
    row.current?.querySelector<HTMLElement>(':scope > .button')?.focus();
    onChange(values);
  };
  return (
    <>
      <div ref={row} class="fd-search">
        <SearchField
          clearable
          label={translate('Szukaj zajęć')}
          placeholder={translate('Szukaj zajęć lub zainteresowań')}
          value={query.search}
          onValue={(search) => onChange({ search })}
        />
        <Button
          type="button"
          secondary
          icon="SlidersHorizontal"
          aria-label={active.length ? translate('Filtry, aktywne: {0}', active.length) : undefined}
          onClick={onOpenFilters}
        >
          {translate('Filtry')}
          {active.length > 0 && <span class="ov-count">{active.length}</span>}
        </Button>
      </div>
      {active.length > 0 && (
        // biome-ignore lint/a11y/useSemanticElements: it holds buttons, not fields
        <div class="line fd-active" role="group" aria-label={translate('Aktywne filtry')}>
          {active.map(({ key, label }) => (
            <button
              key={key}
              type="button"
              class="chip"
              aria-label={translate('Usuń filtr: {0}', label)}
              onClick={() => remove({ [key]: noFilters[key] })}
            >
              {label}
              <Icon name="X" size={14} />
            </button>
          ))}
          <LinkButton onClick={() => remove(noFilters)}>{translate('Wyczyść filtry')}</LinkButton>
        </div>
      )}
    </>
  );
}

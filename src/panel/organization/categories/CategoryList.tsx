/*
 * Filters the categories and shows the matches as cards, a portion at a time. The search text and
 * the switch for inactive ones live here, while the chosen main category belongs to the parent,
 * which also uses it when a new category is started. Both sets of filters are joined for the
 * matching, and the result feeds the count, the cards and the button for more.
 */
import { useForm } from '../../../core/hooks';
import { nameOptions } from '../../../core/labels';
import type { Category } from '../../../core/records';
import {
  Block,
  Button,
  CheckField,
  FilterBar,
  FilterSelect,
  PanelEmptyState,
  RecordGrid,
  SearchField,
  ShowMore,
  useShowMore,
} from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { type CardAction, CategoryCard } from './CategoryCard';
import { matchingCategories } from './catalog';

interface Props {
  categories: readonly Category[];
  /** The chosen main category, or "". */
  root: string;
  onRoot: (id: string) => void;
  busy: boolean;
  /**
   * Passed on to the memoized cards unchanged. Wrapping it in a new function here would undo the
   * benefit of the stable callback.
   */
  onAction: (action: CardAction, category: Category) => void;
  onNew: () => void;
}

export function CategoryList({ categories, root, onRoot, busy, onAction, onNew }: Props) {
  // Local to the list, so these two filters start afresh whenever the component is mounted again.
  const { form, change, field } = useForm({ query: '', withInactive: false });
  // Root is added after the form values, giving the filter the text, the inactive switch and the
  // main category in one object.
  const matching = matchingCategories(categories, { ...form, root });
  // Works on the matches, not on the full list. With 60 matches, 24 cards are drawn at first,
  // while the count above them still says 60.
  const { shown, hidden, showMore } = useShowMore(matching, 24);
  // Built from all categories, not from the matches, so the select keeps its choices while a
  // search narrows the list. Inactive main categories are offered too.
  const roots = nameOptions(categories.filter(({ parent_id }) => !parent_id));

  // When nothing matches, the title depends on the unfiltered list: with categories present it
  // says none fit the filters, and with none at all it invites the user to start a catalog.
  return (
    <Block>
      <FilterBar>
        <SearchField
          label={translate('Szukaj w całej bazie')}
          placeholder={translate('Nazwa, alias lub ścieżka kategorii…')}
          {...field('query')}
        />
        <FilterSelect
          label={translate('Kategoria główna')}
          options={[{ value: '', label: translate('Cały katalog') }, ...roots]}
          value={root}
          onValue={onRoot}
        />
        <CheckField
          label={translate('Pokaż także nieaktywne')}
          checked={form.withInactive}
          onValue={(withInactive) => change({ withInactive })}
        />
      </FilterBar>
      <p class="footnote meta">
        <b role="status">{plural(matching.length, 'pozycja', 'pozycje', 'pozycji')}</b>
        {translate('Do 4 poziomów · 64 aliasy na kategorię · trwałe powiązania ofert')}
      </p>
      {matching.length === 0 ? (
        <PanelEmptyState
          icon="Layers3"
          title={translate(categories.length ? 'Nie ma pasujących kategorii' : 'Zacznij od własnego katalogu')}
          text={translate('Dodaj pierwszą kategorię lub obejrzyj edytowalną bazę startową.')}
          action={
            <Button type="button" secondary icon="Plus" disabled={busy} onClick={onNew}>
              {translate('Dodaj kategorię')}
            </Button>
          }
        />
      ) : (
        <RecordGrid>
          {shown.map((category) => (
            <CategoryCard key={category.id} category={category} busy={busy} onAction={onAction} />
          ))}
        </RecordGrid>
      )}
      <ShowMore label={translate('Pokaż kolejne ({0})', hidden)} more={hidden > 0} onMore={showMore} />
    </Block>
  );
}

/*
 * Draws the categories of the offer as chips with an icon, a tone and a count, led by one for
 * everything. The parent holds the chosen category; only whether the list is expanded is kept
 * here. Counts come from the offers passed in.
 */
import { useMemo, useState } from 'preact/hooks';
import type { Category } from '../../../core/records';
import { ChipGroup } from '../../../ui';
import { translate } from '../../../ui/translation';
import { categoryTone } from '../classes';
import {
  collapsedCategories,
  mostCategories,
  offerCategoryIcon,
  offeredCategories,
  offersInCategory,
} from './categories';
import type { Offer } from './offer';

interface Props {
  offers: readonly Offer[];
  categories: readonly Category[];
  value: string;
  onValue: (name: string) => void;
}

export function CategoryChips({ offers, categories, value, onValue }: Props) {
  const [expanded, setExpanded] = useState(false);
  const names = useMemo(() => offeredCategories(offers), [offers]);
  // The collapsed list depends on the chosen category too, so `value` has to be among the
  // dependencies.
  const chips = useMemo(
    () =>
      (expanded ? names : collapsedCategories(names, value)).map((name) => ({
        id: name,
        title: name,
        icon: offerCategoryIcon(categories, name),
        tone: categoryTone(name),
        count: offersInCategory(offers, categories, name).length,
      })),
    [offers, categories, names, expanded, value],
  );
  // The empty id stands for no category, which makes this chip the selected one when `value` is
  // "".
  const all = {
    id: '',
    title: translate('Wszystkie'),
    icon: 'Sparkles',
    tone: 'purple',
    count: offers.length,
  } as const;
  // How many names exceed the collapsed limit; at zero or below the button is not drawn. With 9
  // names and a limit of 6 it would say +3.
  const others = names.length - mostCategories;

  // Pressing the selected category again clears it by sending "".
  return (
    <ChipGroup
      label={translate('Kategorie')}
      options={[all, ...chips].map((chip) => ({
        ...chip,
        name: translate('{0}, oferty: {1}', chip.title, chip.count),
      }))}
      value={value}
      onValue={(name) => onValue(name === value ? '' : name)}
    >
      {others > 0 && (
        <button type="button" class="chip" aria-expanded={expanded} onClick={() => setExpanded(!expanded)}>
          {expanded ? translate('Mniej') : translate('Więcej')}
          {!expanded && <small class="num">+{others}</small>}
        </button>
      )}
    </ChipGroup>
  );
}

/*
 * Draws one category as a card: its place in the tree, its state, a few aliases, how many offers
 * use it, and the buttons to act on it. Buttons report an action name together with the category
 * through a single callback, and the parent decides what happens. The card is memoized, which pays
 * off as long as the parent keeps the callback and the category objects stable between renders.
 */
import { type Category, categoryColor } from '../../../core/records';
import {
  Button,
  IconButton,
  memo,
  Pill,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  StoredIcon,
} from '../../../ui';
import { plural, translate } from '../../../ui/translation';
import { canHoldChildren, pathOf } from './catalog';

/**
 * Names the four buttons of the card. A new value also needs its own branch in the parent's
 * onAction, where whatever is not edit, add or switch is taken as history.
 */
export type CardAction = 'edit' | 'add' | 'history' | 'switch';

interface Props {
  category: Category;
  busy: boolean;
  onAction: (action: CardAction, category: Category) => void;
}

/**
 * Limit for the pills on a card. With 7 aliases, five are drawn and a "+2" follows; with exactly 5
 * there is no extra pill.
 */
const shownAliases = 5;

export const CategoryCard = memo(({ category, busy, onAction }: Props) => {
  // Two separate flags. The pill and the card's look follow effective_enabled, while the switch
  // button follows the category's own enabled flag, as that is the one it changes. The two can
  // differ, so a card may read inactive and still offer to switch off.
  const { name, enabled, effective_enabled: isActive } = category;
  // Ends with the category itself, so its length is the level and all but the last part are the
  // ancestors. A main category has one part, which leaves an empty string and brings up the main
  // category label.
  const path = pathOf(category);
  const aliases = category.aliases ?? [];
  // Builds the shared button props. The add button sets disabled again after spreading them, and
  // that order matters: the later value wins and adds the check that the category can hold
  // children.
  const does = (action: CardAction) => ({ disabled: busy, onClick: () => onAction(action, category) });
  return (
    <RecordCard className="cc-card" state={isActive ? undefined : 'ended'}>
      <RecordHead
        lead={
          <span class="cc-icon" style={{ '--accent': categoryColor(category) }}>
            <StoredIcon name={category.icon} />
          </span>
        }
        title={
          <>
            <small>{path.slice(0, -1).join(' / ') || translate('Kategoria główna')}</small>
            {name}
          </>
        }
        detail={`/${category.slug}`}
        pill={<Pill tone={isActive ? 'green' : 'gold'}>{translate(isActive ? 'Aktywna' : 'Nieaktywna')}</Pill>}
      />
      <div class="cc-words">
        {category.description && <p>{category.description}</p>}
        {aliases.length === 0 ? (
          <p class="footnote">{translate('Dodaj alternatywne nazwy w edytorze.')}</p>
        ) : (
          <p class="pill-row">
            {aliases.slice(0, shownAliases).map((alias) => (
              <Pill key={alias} tone="muted">
                {alias}
              </Pill>
            ))}
            {aliases.length > shownAliases && <Pill>+{aliases.length - shownAliases}</Pill>}
          </p>
        )}
      </div>
      <RecordFacts look="line">
        <RecordFact icon="Link2">
          {plural(category.used ?? 0, 'powiązana oferta', 'powiązane oferty', 'powiązanych ofert')}
        </RecordFact>
        <RecordFact icon="Layers3">{translate('Poziom {0}', path.length)}</RecordFact>
      </RecordFacts>
      <RecordFoot>
        <Button type="button" lead icon="Pencil" {...does('edit')}>
          {translate('Edytuj i dodaj aliasy')}
        </Button>
        <IconButton
          className="push"
          icon="Plus"
          label={translate('Dodaj podkategorię: {0}', name)}
          {...does('add')}
          disabled={busy || !canHoldChildren(category)}
        />
        <IconButton icon="Clock3" label={translate('Historia kategorii: {0}', name)} {...does('history')} />
        <IconButton
          icon={enabled ? 'CalendarX2' : 'Check'}
          label={translate(enabled ? 'Wyłącz: {0}' : 'Włącz: {0}', name)}
          {...does('switch')}
        />
      </RecordFoot>
    </RecordCard>
  );
});

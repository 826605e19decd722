/*
 * Lists a person's own content shortcuts, with one button to add a shortcut and a link on each row
 * to edit it. It holds no state: both actions go to the caller, which owns the list and whatever
 * editor opens.
 */
import { joinFacts } from '../../../../core/facts';
import { Block, Button, Icon, LinkButton, Row } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { ContentRecipe } from './api';
import { formatIcon, formatLabel } from './formats';

interface Props {
  /**
   * Shortcuts that are switched off belong here too, since their row is where they are opened for
   * editing. A missing `active` reads as switched off.
   */
  recipes: readonly ContentRecipe[];
  onAdd: () => void;
  /**
   * Receives the whole recipe, so the caller can fill an editor without a lookup.
   */
  onEdit: (recipe: ContentRecipe) => void;
}

export function OwnShortcuts({ recipes, onAdd, onEdit }: Props) {
  return (
    <Block
      eyebrow={translate('WŁASNE SKRÓTY')}
      title={translate('Wracaj do sprawdzonych pomysłów.')}
      note={translate(
        'Skróty są prywatne dla Twojego konta w tej organizacji. Zapamiętują format, styl, czas i własne wskazówki.',
      )}
      action={
        <Button type="button" secondary icon="Plus" onClick={onAdd}>
          {translate('Nowy skrót')}
        </Button>
      }
    >
      {recipes.length > 0 && (
        <ul class="card rows">
          {recipes.map((recipe) => (
            <Row
              key={recipe.id}
              lead={<Icon name={formatIcon(recipe.kind)} />}
              title={recipe.name}
              detail={joinFacts(
                `/${recipe.alias}`,
                formatLabel(recipe.kind),
                translate(recipe.active ? 'Aktywny' : 'Wyłączony'),
              )}
              button={<LinkButton onClick={() => onEdit(recipe)}>{translate('Edytuj')}</LinkButton>}
            />
          ))}
        </ul>
      )}
    </Block>
  );
}

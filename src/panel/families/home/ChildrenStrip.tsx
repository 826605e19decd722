/*
 * Draws a row of toggle buttons, one per child, that decides whose classes and payments the page
 * shows. The selection is not kept here: it comes in as `chosen` and each press goes out through
 * `onChoose`, so the parent has to pass the new value back before a button looks pressed. Below
 * the row, a status line names the selected child next to a link that clears the selection.
 */
import { nameInFamily, type Participant } from '../../../core/records';
import { Avatar, ageLabel, Icon, LinkButton } from '../../../ui';
import { translate } from '../../../ui/translation';

interface Props {
  items: readonly Participant[];
  /** Whose classes and payments the page shows; undefined for the whole family. */
  chosen: Participant | undefined;
  /**
   * Takes a child's id, or "" to go back to the whole family.
   */
  onChoose: (id: string) => void;
  onAdd: () => void;
}

/**
 * The button for everyone needs at least two children; with an empty list only the button for
 * adding a child is left. An age label that comes out empty is replaced by a no-break space, so
 * that the line under the name keeps its height.
 */
export function ChildrenStrip({ items, chosen, onChoose, onAdd }: Props) {
  return (
    <div class="fh-children">
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset would need its own look taken away again */}
      <div class="fh-strip" role="group" aria-label={translate('Twoje dzieci')}>
        {items.length > 1 && (
          <button type="button" class="fh-kid" aria-pressed={!chosen} onClick={() => onChoose('')}>
            <span class="fh-circle">
              <Icon name="Users" size={24} />
            </span>
            <b>{translate('Wszyscy')}</b>
            <small>{translate('Cała rodzina')}</small>
          </button>
        )}
        {items.map(({ id, name, birth_date }) => {
          // With nobody chosen this compares with undefined, so no child is pressed and the button
          // for everyone is. Pressing the chosen child again sends "", which makes each button a
          // toggle.
          const pressed = id === chosen?.id;
          return (
            <button
              key={id}
              type="button"
              class="fh-kid"
              aria-pressed={pressed}
              onClick={() => onChoose(pressed ? '' : id)}
            >
              <Avatar name={name} id={id} size={60} ring={pressed} />
              <b>{nameInFamily(name, items)}</b>
              <small>{ageLabel(birth_date) || '\u00a0'}</small>
            </button>
          );
        })}
        <button type="button" class="fh-kid" onClick={onAdd}>
          <span class="fh-circle add">
            <Icon name="Plus" size={24} />
          </span>
          <b>{translate('Dodaj dziecko')}</b>
        </button>
      </div>
      <div class="fh-chosen">
        {/* Stands there before it speaks: a status that appears with its text is not read out */}
        <p role="status">{chosen && translate('Plan i płatności: {0}', nameInFamily(chosen.name, items))}</p>
        {chosen && <LinkButton onClick={() => onChoose('')}>{translate('Pokaż wszystkich')}</LinkButton>}
      </div>
    </div>
  );
}

/*
 * Lists the sections of the page in their order and lets the user rearrange them by dragging a row
 * or pressing its arrows. The order itself belongs to the parent: both ways compute a new list
 * with moved and hand it to onValue, and the rows follow when it comes back as value. Only the row
 * being dragged and the button last pressed are remembered here.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { labelOf } from '../../../core/labels';
import type { SiteSectionKey } from '../../../core/records';
import { Icon, IconButton } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { moved } from './draft';

/**
 * The satisfies clause makes a section without a label a type error.
 */
const labels = {
  hero: text('Wprowadzenie'),
  offers: text('Oferta i zapisy'),
  team: text('Kadra za zgodą'),
  contact: text('Placówki i kontakt'),
  faq: text('Informacje dla uczestnika'),
} satisfies Record<SiteSectionKey, string>;

interface Props {
  /** While it is being saved. */
  locked: boolean;
  value: readonly SiteSectionKey[];
  onValue: (sections: SiteSectionKey[]) => void;
}

export function SectionOrder({ locked, value: sections, onValue }: Props) {
  const [dragged, setDragged] = useState<number>();
  const pressed = useRef<HTMLButtonElement>(null);

  // A button loses the focus when its row is moved in the page, and at either end of the list it is disabled.
  useLayoutEffect(() => {
    const button = pressed.current;
    // Forgotten after one use, so that a later change of order by dragging or from outside does
    // not pull the focus here.
    pressed.current = null;
    // Moving the second row up disables its up button, so the focus goes to the button of that row
    // that still works. Rows are keyed by section, which keeps the remembered button the same
    // element after the move.
    (button?.disabled ? button.parentElement?.querySelector<HTMLElement>('button:enabled') : button)?.focus();
  }, [sections]);

  const step = (from: number, to: number) => (event: { currentTarget: HTMLButtonElement }) => {
    // Has to be noted before onValue, since the effect after the resulting render reads it.
    pressed.current = event.currentTarget;
    onValue(moved(sections, from, to));
  };
  const drop = (event: DragEvent, to: number) => {
    event.preventDefault();
    // Nothing is moved when what is dropped did not start as one of these rows. Row 0 counts,
    // hence the comparison with undefined.
    if (dragged !== undefined) onValue(moved(sections, dragged, to));
    setDragged(undefined);
  };

  return (
    <ol class="site-order">
      {sections.map((key, place) => {
        const label = labelOf(labels, key);
        return (
          <li
            key={key}
            draggable={!locked}
            class={place === dragged ? 'is-dragged' : undefined}
            onDragStart={(event) => {
              // Some browsers start no drag that carries nothing.
              event.dataTransfer?.setData('text/plain', '');
              setDragged(place);
            }}
            onDragEnd={() => setDragged(undefined)}
            onDragOver={(event) => event.preventDefault()}
            onDrop={(event) => drop(event, place)}
          >
            <Icon name="GripVertical" size={18} />
            <span class="grow">{label}</span>
            <IconButton
              icon="ChevronLeft"
              label={translate('Przenieś {0} w górę', label)}
              disabled={place === 0}
              onClick={step(place, place - 1)}
            />
            <IconButton
              icon="ChevronRight"
              label={translate('Przenieś {0} w dół', label)}
              disabled={place === sections.length - 1}
              onClick={step(place, place + 1)}
            />
          </li>
        );
      })}
    </ol>
  );
}

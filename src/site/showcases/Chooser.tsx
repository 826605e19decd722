import type { ComponentChildren } from 'preact';

interface ChooserProps<Item> {
  className: string;
  label: string;
  items: readonly Item[];
  chosen: Item;
  onChoose: (item: Item) => void;
  /** What an item's button shows. */
  children: (item: Item, place: number) => ComponentChildren;
}

/** The row of buttons that chooses what a showcase shows. */
export function Chooser<Item>({ className, label, items, chosen, onChoose, children }: ChooserProps<Item>) {
  return (
    // biome-ignore lint/a11y/useSemanticElements: buttons that switch a view, not fields of a form
    <div class={className} role="group" aria-label={label}>
      {items.map((item, place) => (
        <button key={place} type="button" aria-pressed={item === chosen} onClick={() => onChoose(item)}>
          {children(item, place)}
        </button>
      ))}
    </div>
  );
}

/*
 * Draws a controlled row of tabs: the parent holds the chosen key, and `useTabRow` turns clicks
 * and keys into calls of `onChange`. It draws no panel; the parent shows what belongs to the key.
 */
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';
import type { Tone } from '../records/Pill';
import { type TabLook, useTabRow } from './tab-row';

interface SegmentedTab<Key extends string> {
  key: Key;
  label: string;
  icon?: IconName;
  /** The tone of what the tab stands for, as a dot before its label. */
  dot?: Tone;
  /**
   * Zero draws no badge, just as when it is left out; `TabList` does show a zero.
   */
  count?: number;
}

interface SegmentedTabsProps<Key extends string> {
  value: Key;
  onChange: (key: Key) => void;
  items: readonly SegmentedTab<Key>[];
  /** The accessible name of the whole row. */
  label: string;
  /**
   * Sets a class and also reaches `useTabRow`. These tabs have no `aria-controls`, so only `page`,
   * outside a form, makes a change of tab go through `leave`.
   */
  look?: TabLook;
}

export function SegmentedTabs<Key extends string>({ value, onChange, items, label, look }: SegmentedTabsProps<Key>) {
  const { row, choose, onKeyDown } = useTabRow(items, value, onChange, look);
  return (
    <div ref={row} class={classNames('ov-segments', look && `is-${look}`)} role="tablist" aria-label={label}>
      {items.map((item) => (
        <button
          key={item.key}
          type="button"
          role="tab"
          aria-selected={item.key === value}
          class={item.key === value ? 'active' : undefined}
          onClick={() => choose(item.key)}
          onKeyDown={onKeyDown}
        >
          {item.icon && <Icon name={item.icon} size={18} />}
          {item.dot && <i class={`ov-dot ${item.dot}`} />}
          {item.label}
          {!!item.count && <span class="ov-count">{item.count}</span>}
        </button>
      ))}
    </div>
  );
}

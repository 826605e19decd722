import type { ComponentChildren } from 'preact';
import { Icon, type IconName } from '../icons/Icon';
import { type TabLook, useTabRow } from './tab-row';

interface TabItem<Key extends string> {
  key: Key;
  label: ComponentChildren;
  icon?: IconName;
  /** How many entries the tab holds, zero included. */
  count?: number;
}

interface TabListProps<Key extends string> {
  /** Begins the ids: `<id>-tab-<key>` for a tab, `<id>-panel-<key>` for its panel. */
  id: string;
  value: Key;
  onChange: (key: Key) => void;
  items: readonly TabItem<Key>[];
  label: string;
  /** When all tabs share one panel with an id of its own. */
  panelId?: string;
  look?: TabLook;
  /** For a row that is drawn in a way of its own. */
  className?: string;
}

/** Tabs of which the keyboard reaches only the chosen one; the arrows, Home and End choose the others. */
export function TabList<Key extends string>({
  id,
  value,
  onChange,
  items,
  label,
  panelId,
  look,
  className = look ? `ov-segments is-${look}` : 'tabs',
}: TabListProps<Key>) {
  const { row, choose, onKeyDown } = useTabRow(items, value, onChange);
  return (
    <div ref={row} class={className} role="tablist" aria-label={label}>
      {items.map((item) => (
        <button
          key={item.key}
          type="button"
          role="tab"
          id={`${id}-tab-${item.key}`}
          aria-selected={item.key === value}
          aria-controls={panelId ?? `${id}-panel-${item.key}`}
          tabIndex={item.key === value ? 0 : -1}
          class={item.key === value ? 'active' : undefined}
          onClick={() => choose(item.key)}
          onKeyDown={onKeyDown}
        >
          {item.icon && <Icon name={item.icon} size={18} />}
          {item.label}
          {item.count !== undefined && (look ? <span class="ov-count">{item.count}</span> : <b>{item.count}</b>)}
        </button>
      ))}
    </div>
  );
}

interface TabPanelProps {
  /** The same as the list's. */
  id: string;
  value: string;
  panelId?: string;
  className?: string;
  children?: ComponentChildren;
}

/** What the chosen tab shows, named by that tab. */
export function TabPanel({ id, value, panelId, className, children }: TabPanelProps) {
  return (
    <div
      key={value}
      role="tabpanel"
      id={panelId ?? `${id}-panel-${value}`}
      aria-labelledby={`${id}-tab-${value}`}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: a panel without controls is reached and scrolled by the keyboard
      tabIndex={0}
      class={className}
    >
      {children}
    </div>
  );
}

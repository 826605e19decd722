/*
 * Renders a list of short texts, each behind a check mark.
 */
import { Icon } from '../../ui';
import { tie } from '../parts/text';

/**
 * The text itself is the key, so it must not repeat within one list.
 */
export function Ticks({ items }: { items: readonly string[] }) {
  return (
    <ul class="mp-ticks">
      {items.map((item) => (
        <li key={item}>
          <Icon name="Check" size={16} />
          {tie(item)}
        </li>
      ))}
    </ul>
  );
}

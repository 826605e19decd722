/*
 * Draws status chips side by side, translating their Polish labels here; the label is the key, so
 * labels must differ within a row.
 */
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { StatusChip } from './class-status';

export function StatusChipRow({ items }: { items: readonly StatusChip[] }) {
  if (!items.length) return null;
  return (
    <span class="class-states">
      {items.map(({ tone, label, icon }) => (
        <span key={label} class={`ov-status ${tone}`}>
          <Icon name={icon} size={13} />
          {translate(label)}
        </span>
      ))}
    </span>
  );
}

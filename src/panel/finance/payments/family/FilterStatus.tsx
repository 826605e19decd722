/*
 * Shows whose payments the list is narrowed to, with a button that lifts the filter, and draws
 * nothing when no one is chosen.
 */
import { LinkButton, Notice } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { TabProps } from './tab-props';

export function FilterStatus({ selected, onToggle }: Pick<TabProps, 'selected' | 'onToggle'>) {
  if (!selected) return null;
  // The empty id stands for everyone, as in the history tab's chips.
  const showAll = (
    <LinkButton icon="X" onClick={() => onToggle('')}>
      {translate('Pokaż wszystkie')}
    </LinkButton>
  );
  return (
    <Notice tone="purple" icon="Filter" live="status" action={showAll}>
      {translate('Pokazujesz płatności: {0}', selected.name)}
    </Notice>
  );
}

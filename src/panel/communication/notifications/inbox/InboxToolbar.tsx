/*
 * Offers search, filters, mark-all and refresh for the inbox. The toolbar holds no choice of its
 * own: each field passes a full copy of `choice` with one part replaced, and the parent hands the
 * new one back. The parent also decides whether the list is narrowed and whether there is anything
 * to mark.
 */
import { FilterBar, FilterSelect, IconButton, LinkButton, SearchField } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { notificationCategoryLabel } from '../categories';
import type { InboxQuery } from './api';

interface Props {
  /** With the search as it is typed. */
  choice: InboxQuery;
  /**
   * Added after the three fixed filters, in the order given; the value sent is the category
   * itself.
   */
  categories: readonly string[];
  /** A search or the urgency is in force. */
  narrowed: boolean;
  /**
   * Disables the selects and buttons but not the search field, so typing is not interrupted while
   * an action runs.
   */
  busy: boolean;
  onChoice: (choice: InboxQuery) => void;
  /** Absent while there is nothing to mark. */
  onMarkAll?: () => void;
  onRefresh: () => void;
}

export function InboxToolbar({ choice, categories, narrowed, busy, onChoice, onMarkAll, onRefresh }: Props) {
  // "all" and "unread" are not tied to one category, so the button speaks of everything; a
  // category filter makes it speak of that category.
  const isWhole = choice.filter === 'all' || choice.filter === 'unread';
  // Marking goes by the filter alone. With a search in force it would also reach entries that are
  // not on screen, hence the disabled button and the title that says how to enable it.
  return (
    <FilterBar>
      <SearchField
        label={translate('Szukaj w powiadomieniach')}
        maxLength={120}
        value={choice.q}
        onValue={(q) => onChoice({ ...choice, q })}
      />
      <FilterSelect
        labelHidden
        label={translate('Filtr powiadomień')}
        disabled={busy}
        value={choice.filter}
        onValue={(filter) => onChoice({ ...choice, filter })}
        options={[
          { value: 'all', label: translate('Wszystkie informacje') },
          { value: 'unread', label: translate('Nieprzeczytane') },
          { value: 'read', label: translate('Przeczytane') },
          ...categories.map((value) => ({ value, label: notificationCategoryLabel(value) })),
        ]}
      />
      <FilterSelect<InboxQuery['urgent']>
        labelHidden
        label={translate('Ważność powiadomień')}
        disabled={busy}
        value={choice.urgent}
        onValue={(urgent) => onChoice({ ...choice, urgent })}
        options={[
          { value: 'all', label: translate('Każda ważność') },
          { value: 'urgent', label: translate('Tylko pilne') },
        ]}
      />
      <div class="nc-tools">
        <LinkButton
          icon="CheckCheck"
          disabled={busy || narrowed || !onMarkAll}
          title={
            narrowed ? translate('Wyczyść wyszukiwanie i filtr ważności, aby oznaczyć całą kategorię.') : undefined
          }
          onClick={onMarkAll}
        >
          {translate(isWhole ? 'Przeczytaj wszystkie' : 'Przeczytaj tę kategorię')}
        </LinkButton>
        <IconButton icon="RefreshCw" label={translate('Odśwież powiadomienia')} disabled={busy} onClick={onRefresh} />
      </div>
    </FilterBar>
  );
}

import type { ComponentChildren } from 'preact';
import { useMemo, useState } from 'preact/hooks';
import { type BootstrapData, countActive, type ServerRecord } from '../../core/records';
import type { Act, Edit, ResourceKind } from '../../core/screen-props';
import { Button, EmptyState, Icon, LongList, SearchField } from '../../ui';
import { text, translate } from '../../ui/translation';
import { EventBookingDialog } from '../events';
import type { CardDialog } from './card-list';
import { DocumentDialog } from './DocumentDialog';
import { GroupDialog } from './GroupDialog';
import { InvoiceMoneyDialog } from './InvoiceMoneyDialog';
import { addButtonLabel, resourceKinds } from './kinds';
import { findRows, type ResourceRow, searchableRows } from './list-search';
import { ResourceCard } from './ResourceCard';
import './resources.css';

interface ResourceListProps {
  kind: ResourceKind;
  /** The rows of that kind from the shared data set. */
  items: readonly ServerRecord[];
  data: BootstrapData;
  /** Whether the person may add and change rows here. */
  editable: boolean;
  edit: Edit;
  act: Act;
}

const invoiceFilters: readonly (readonly [status: string, label: string])[] = [
  ['unpaid', text('Do zapłaty')],
  ['paid', text('Opłacone')],
  ['partial', text('Częściowe')],
  ['cancelled', text('Anulowane')],
];

/** The rows of one kind of records as cards, with search and the actions of the kind. */
export function ResourceList({ kind, items, data, editable, edit, act }: ResourceListProps) {
  const [query, setQuery] = useState('');
  const [status, setStatus] = useState('all');
  const [dialog, setDialog] = useState<CardDialog>();

  const searchable = useMemo(
    () => searchableRows(kind, items as readonly ResourceRow[], data.categories ?? []),
    [kind, items, data.categories],
  );
  const rows = findRows(searchable, query, status);
  const places = useMemo(
    () => ({
      byGroup: countActive(data.enrollments, 'group_id'),
      byParticipant: countActive(data.enrollments, 'participant_id'),
    }),
    [data.enrollments],
  );
  const list = useMemo(() => ({ data, editable, places, open: setDialog }), [data, editable, places]);

  const addButton = editable && (
    <Button type="button" secondary onClick={() => edit(kind)}>
      <Icon name="Plus" size={18} />
      {translate(addButtonLabel[kind])}
    </Button>
  );
  // A write may end after its dialog was closed and another one opened; that one stays.
  const closeDialog = () => setDialog((open) => (open === dialog ? undefined : open));
  const showAll = () => {
    setStatus('all');
    setQuery('');
  };

  return (
    <section class="res-list">
      <div class="res-toolbar">
        <div class="tabs">
          <FilterTab active={status === 'all'} onChoose={() => setStatus('all')}>
            {translate('Wszystkie ')}
            <b>{items.length}</b>
          </FilterTab>
          {kind === 'invoices' &&
            invoiceFilters.map(([value, label]) => (
              <FilterTab key={value} active={status === value} onChoose={() => setStatus(value)}>
                {translate(label)}
              </FilterTab>
            ))}
        </div>
        {addButton}
      </div>
      <SearchField
        label={translate('Szukaj w sekcji')}
        placeholder={translate('Wpisz nazwę lub opis…')}
        value={query}
        onValue={setQuery}
      />
      {rows.length > 0 ? (
        <div class="res-grid">
          <LongList
            rows={rows}
            choice={`${status} ${query}`}
            draw={(row) => (
              <ResourceCard key={row.id} kind={kind} row={row} list={list} onEdit={editable ? edit : undefined} />
            )}
          />
        </div>
      ) : items.length > 0 ? (
        <EmptyState
          icon="SearchX"
          title={translate('Brak wyników dla wybranego filtra')}
          text={translate('Zmień filtr lub wyczyść wyszukiwanie, aby zobaczyć wszystkie pozycje.')}
          action={
            <Button type="button" secondary onClick={showAll}>
              {translate('Pokaż wszystkie')}
            </Button>
          }
        />
      ) : (
        <EmptyState
          icon={resourceKinds[kind].icon}
          title={`${translate(resourceKinds[kind].title)}${translate(' — jeszcze pusto')}`}
          text={translate('Dodaj pierwszą pozycję — pojawi się tutaj i w powiązanych widokach.')}
          action={addButton}
        />
      )}
      {dialog && <OpenDialog dialog={dialog} {...{ data, editable, act }} onClose={closeDialog} />}
    </section>
  );
}

interface FilterTabProps {
  active: boolean;
  onChoose: () => void;
  children: ComponentChildren;
}

function FilterTab({ active, onChoose, children }: FilterTabProps) {
  return (
    <button type="button" class={active ? 'active' : ''} aria-pressed={active} onClick={onChoose}>
      {children}
    </button>
  );
}

function OpenDialog({
  dialog,
  ...rest
}: { dialog: CardDialog; onClose: () => void } & Pick<ResourceListProps, 'data' | 'editable' | 'act'>) {
  switch (dialog.type) {
    case 'booking':
      return <EventBookingDialog event={dialog.event} {...rest} />;
    case 'group':
      return <GroupDialog group={dialog.group} {...rest} />;
    case 'document':
      return <DocumentDialog document={dialog.document} {...rest} />;
    case 'money':
      return <InvoiceMoneyDialog invoice={dialog.invoice} mode={dialog.mode} {...rest} />;
  }
}

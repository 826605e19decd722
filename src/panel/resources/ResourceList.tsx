/*
 * Shows the records of one kind with search, status tabs for charges and an add button, and opens
 * the dialogs that its cards ask for. `items` are first prepared for searching, then narrowed by
 * the typed query and the chosen status, and what remains goes through `LongList` to be drawn as
 * charge rows or as cards. Rows and cards get the same `list` object, whose `edit` and `open`
 * bring their requests back here. The open dialog is held as a `CardDialog` value, which
 * `OpenDialog` turns into the matching component.
 */
import type { ComponentChildren, VNode } from 'preact';
import { useEffect, useMemo, useState } from 'preact/hooks';
import { useOpened, useStableCall } from '../../core/hooks';
import { type BootstrapData, countActive, type Invoice, type ServerRecord } from '../../core/records';
import type { Act, Edit, ResourceKind } from '../../core/screen-props';
import { useNow, warsawToday } from '../../core/time';
import { Button, EmptyState, FilterBar, LongList, PageAction, RecordGrid, RecordList, SearchField } from '../../ui';
import { text, translate } from '../../ui/translation';
import { EventBookingDialog } from '../events';
import { ParticipantProfile } from '../families';
import type { CardDialog } from './card-list';
import { DocumentDialog } from './DocumentDialog';
import { GroupDialog } from './GroupDialog';
import { InvoiceMoneyRecordDialog } from './InvoiceMoneyRecordDialog';
import { InvoiceRow, invoiceSlots } from './InvoiceRow';
import { addButtonLabel, resourceKinds } from './kinds';
import { findRows, type ResourceRow, searchableRows } from './list-search';
import { ResourceEditor } from './on-demand';
import { ResourceCard } from './ResourceCard';
import './resources.css';

interface ResourceListProps {
  kind: ResourceKind;
  /** The rows of that kind from the shared data set. */
  items: readonly ServerRecord[];
  data: BootstrapData;
  /** Whether the person may add and change rows here. */
  editable: boolean;
  /**
   * When false, `places.byGroup` stays undefined instead of being an empty map, so unknown group
   * counts differ from a count of zero.
   */
  seesParticipants: boolean;
  edit: Edit;
  act: Act;
}

/**
 * The values are compared with a charge's status, while the labels are translated only when a tab
 * is drawn. The value `all` is absent because its tab is drawn for every kind.
 */
const invoiceFilters: readonly (readonly [status: string, label: string])[] = [
  ['unpaid', text('Do zapłaty')],
  ['paid', text('Opłacone')],
  ['partial', text('Częściowe')],
  ['cancelled', text('Anulowane')],
];

/** The rows of one kind of records as cards (charges as rows), with search and the actions of the kind. */
export function ResourceList({
  kind,
  items,
  data,
  editable,
  seesParticipants,
  edit: openEditor,
  act,
}: ResourceListProps) {
  const [query, setQuery] = useState('');
  const [status, setStatus] = useState('all');
  const { dialog, open, close } = useOpened<CardDialog>();
  // Both the add button and the cards, through `list`, use this wrapper rather than the prop, so
  // either way into the editor closes an open dialog first.
  const edit: Edit = useStableCall((...record) => {
    // A profile that is still on its way would cover the editor, and take the focus from what is being typed.
    close();
    openEditor(...record);
  });

  // Whoever adds something on a slow line, or without one, gets the form at once.
  useEffect(() => {
    // Preloading is only a head start, so a failed download is swallowed here instead of surfacing
    // as an unhandled rejection. Whoever may not edit does not trigger it.
    if (editable) ResourceEditor.preload().catch(() => undefined);
  }, [editable]);

  // Preparing the rows is kept apart from filtering them: typing changes only `query`, so it
  // reruns `findRows` and leaves this result as it is.
  const searchable = useMemo(() => searchableRows(kind, items as readonly ResourceRow[], data), [kind, items, data]);
  const rows = findRows(searchable, query, status);
  const places = useMemo(
    () => ({
      byGroup: seesParticipants ? countActive(data.enrollments, 'group_id') : undefined,
      byParticipant: countActive(data.enrollments, 'participant_id'),
    }),
    [data.enrollments, seesParticipants],
  );
  const today = warsawToday(useNow());
  // `today` is a string, so a tick of the clock leaves this object unchanged until the date in
  // Warsaw changes. Typing in the search field does not rebuild it either.
  const list = useMemo(() => ({ data, editable, today, places, edit, open }), [data, editable, today, places]);

  // Both filters have to go: with the status `paid` and a query typed, clearing just one could
  // still leave the list empty.
  const showAll = () => {
    setStatus('all');
    setQuery('');
  };

  const { title, icon } = resourceKinds[kind];
  // Gives `false` to whoever may not edit, which Preact draws as nothing. The page action takes
  // the primary look, the empty state the secondary one.
  const addButton = (secondary: boolean) =>
    editable && (
      <Button type="button" secondary={secondary} icon="Plus" onClick={() => edit(kind)}>
        {translate(addButtonLabel[kind])}
      </Button>
    );
  // The number counts all `items`, not the rows found, so it stays put during a search.
  const tabs = (
    <div class="tabs res-tabs">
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
  );
  const filters = (
    <FilterBar tabs={tabs}>
      <SearchField
        label={translate('Szukaj w sekcji')}
        placeholder={translate('Wpisz nazwę lub opis…')}
        value={query}
        onValue={setQuery}
      />
    </FilterBar>
  );
  // Reached when no row is left to draw. `items` then tells the two causes apart: with 12 items
  // and no match the filters can be reset, with 0 items a first record can be added.
  const nothing =
    items.length > 0 ? (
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
        icon={icon}
        title={`${translate(title)}${translate(' — jeszcze pusto')}`}
        text={translate('Dodaj pierwszą pozycję — pojawi się tutaj i w powiązanych widokach.')}
        action={addButton(true)}
      />
    );
  // `choice` joins both filters, so the status `paid` with the query `judo` gives `paid judo`, and
  // a change of either one changes it.
  const records = (draw: (row: ResourceRow) => VNode) => (
    <LongList rows={rows} choice={`${status} ${query}`} draw={draw} />
  );

  return (
    <section class="block">
      <PageAction>{addButton(false)}</PageAction>
      <h2 class="sr-only">{translate('Lista pozycji')}</h2>
      {kind === 'invoices' ? (
        <RecordList slots={invoiceSlots}>
          {filters}
          {rows.length > 0 ? records((row) => <InvoiceRow key={row.id} row={row as Invoice} list={list} />) : nothing}
        </RecordList>
      ) : (
        <>
          {filters}
          {rows.length > 0 ? (
            <RecordGrid>
              {records((row) => (
                <ResourceCard key={row.id} kind={kind} row={row} list={list} />
              ))}
            </RecordGrid>
          ) : (
            <div class="card">{nothing}</div>
          )}
        </>
      )}
      {dialog && <OpenDialog dialog={dialog} {...{ data, editable, act }} onClose={close} />}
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
  // `type` narrows the union, so each case reads only the fields of its own variant. A new variant
  // of `CardDialog` needs a case here, or nothing is drawn for it.
  switch (dialog.type) {
    case 'booking':
      return <EventBookingDialog event={dialog.event} {...rest} />;
    case 'group':
      return <GroupDialog group={dialog.group} {...rest} />;
    case 'profile':
      return <ParticipantProfile participantId={dialog.participantId} {...rest} />;
    case 'document':
      return <DocumentDialog document={dialog.document} {...rest} />;
    case 'money':
      return <InvoiceMoneyRecordDialog invoice={dialog.invoice} kind={dialog.kind} {...rest} />;
  }
}

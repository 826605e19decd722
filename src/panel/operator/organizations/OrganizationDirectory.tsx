/*
 * Lists the platform's organizations with search, sorting and paging, and opens a drawer for the
 * chosen one. A single view object holds the query, the order and the offset, and its serialized
 * form is the key under which a page is loaded. Search text reaches the view through
 * useAppliedQuery and an effect, while sorting and paging write to it directly. A new query or
 * order goes back to offset 0.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { formatNumber } from '../../../core/numbers';
import {
  Button,
  bringIntoView,
  type Column,
  DataTable,
  FilterBar,
  FilterSelect,
  LinkButton,
  PanelEmptyState,
  Pill,
  SearchField,
  useKeptFocus,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { UserAcceptancesLookup } from '../audit/UserAcceptancesLookup';
import { formatDateTimeShort } from '../centre/format';
import { ResourceState } from '../centre/ResourceState';
import { useAppliedQuery, usePlatformResource } from '../centre/resource';
import { type DirectoryView, loadOrganizations, type OrganizationSummary, pageSize } from './api';
import { OrganizationDetailDrawer } from './OrganizationDetailDrawer';

export function OrganizationDirectory() {
  // What the search field shows. Requests use the q that useAppliedQuery derives from it.
  const [typed, setTyped] = useState('');
  const [view, setView] = useState<DirectoryView>({ q: '', sort: 'created', offset: 0 });
  // Holds the whole row because the drawer shows its name and slug before the facts have loaded.
  // Undefined means that the drawer is closed.
  const [opened, setOpened] = useState<OrganizationSummary>();
  const q = useAppliedQuery(typed);
  // The offset is reset because a new query may have fewer results: at offset 40, a search with 12
  // matches would give an empty page. The functional update keeps whatever sort is current when
  // the query changes.
  useEffect(() => setView((old) => ({ ...old, q, offset: 0 })), [q]);
  // Each setView makes a new object, so the key is the view's text, which is the same for equal
  // contents. Spreading the old view also keeps the order of its properties, on which that text
  // depends.
  const list = usePlatformResource(() => loadOrganizations(view), { key: JSON.stringify(view) });
  const { data, loading } = list;

  const table = useRef<HTMLDivElement>(null);
  // A ref and not state, because it only carries a mark from the button press to the effect below
  // and changing it needs no render.
  const isTurning = useRef(false);
  // Reacts to the data and not to the press, so the table is brought into view when the rows
  // change. The mark is cleared on each run, so later data from a search or a sort does not move
  // the screen.
  useEffect(() => {
    if (isTurning.current) bringIntoView(table.current);
    isTurning.current = false;
  }, [data]);
  const turnTo = (offset: number) => {
    // Set before the view changes, so that the effect finds the mark when the new page arrives.
    isTurning.current = true;
    setView({ ...view, offset });
  };

  return (
    <>
      <section class="block">
        <FilterBar>
          <SearchField
            label={translate('Szukaj organizacji')}
            placeholder={translate('Nazwa lub adres (slug)')}
            maxLength={80}
            value={typed}
            onValue={setTyped}
          />
          <FilterSelect
            label={translate('Sortowanie')}
            options={[
              { value: 'created', label: translate('Najnowsze') },
              { value: 'name', label: translate('Nazwa A–Z') },
            ]}
            value={view.sort}
            onValue={(sort) => setView({ ...view, sort, offset: 0 })}
          />
        </FilterBar>
        <ResourceState of={list} label={translate('Wczytywanie organizacji')} />
        {data?.items.length === 0 && (
          <PanelEmptyState
            icon="Building2"
            title={translate('Brak organizacji')}
            text={translate(
              view.q
                ? 'Żadna organizacja nie pasuje do wybranych filtrów.'
                : 'Na platformie nie ma jeszcze organizacji.',
            )}
          />
        )}
        {!!data?.items.length && (
          <div ref={table} class="card" aria-busy={loading}>
            <DataTable
              caption={translate('Organizacje na platformie — dane techniczne i zbiorcze')}
              columns={columns(setOpened)}
              rows={data.items}
              rowKey={({ id }) => id}
            />
          </div>
        )}
        {data && (data.total > pageSize || view.offset > 0) && (
          <Pager offset={view.offset} total={data.total} loading={loading} onOffset={turnTo} />
        )}
      </section>
      <UserAcceptancesLookup />
      {opened && <OrganizationDetailDrawer organization={opened} onClose={() => setOpened(undefined)} />}
    </>
  );
}

/**
 * Builds the table's columns. Pressing a name passes the whole row to open, which in the directory
 * is the setter that opens the drawer.
 */
function columns(open: (row: OrganizationSummary) => void): Column<OrganizationSummary>[] {
  // The key is limited to the numeric fields of a summary, so row[key] is a number for
  // formatNumber, and a text field such as slug would fail the type check.
  const count = (key: 'active_participants' | 'members_total' | 'groups', label: string) => ({
    key,
    label,
    numeric: true,
    cell: (row: OrganizationSummary) => formatNumber(row[key]),
  });
  return [
    {
      key: 'name',
      label: translate('Organizacja'),
      cell: (row) => (
        <>
          <LinkButton
            className="pc-organization"
            aria-label={`${translate('Pokaż szczegóły organizacji ')}${row.name}`}
            onClick={() => open(row)}
          >
            {row.name}
          </LinkButton>{' '}
          {row.synthetic && <Pill tone="gold">{translate('PRZYKŁAD')}</Pill>}
          <small>{row.slug}</small>
        </>
      ),
    },
    { ...count('active_participants', translate('Uczestnicy')), main: true },
    count('members_total', translate('Zespół')),
    count('groups', translate('Grupy')),
    {
      key: 'last_activity',
      label: translate('Ostatnia aktywność'),
      numeric: true,
      cell: (row) => formatDateTimeShort(row.last_activity),
    },
  ];
}

/**
 * The offset counts rows from zero, not pages, and onOffset receives the offset of the page to
 * show next.
 */
interface PagerProps {
  offset: number;
  total: number;
  loading: boolean;
  onOffset: (offset: number) => void;
}

/**
 * The directory shows the pager when there is more than one page, and also whenever the offset is
 * above zero, so a way back remains if the total has shrunk in the meantime.
 */
function Pager({ offset, total, loading, onOffset }: PagerProps) {
  const pager = useRef<HTMLElement>(null);
  // Both buttons are disabled while a page loads, and a button that becomes disabled can lose the
  // keyboard focus, so the hook is given the whole nav and the loading flag.
  useKeptFocus(pager, loading);
  // The number of the last row on this page, capped by the total. With 47 rows, offset 20 gives 40
  // and leaves the next button on; offset 40 gives 47, so the line reads 41–47 and the button is
  // off.
  const last = Math.min(offset + pageSize, total);
  return (
    <nav ref={pager} class="line pc-line" aria-label={translate('Strony listy organizacji')}>
      <Button
        secondary
        small
        icon="ArrowLeft"
        disabled={loading || offset === 0}
        onClick={() => onOffset(Math.max(0, offset - pageSize))}
      >
        {translate('Poprzednie')}
      </Button>
      <span class="footnote num" aria-live="polite">
        {translate('{0}–{1} z {2}', offset + 1, last, total)}
      </span>
      <Button
        secondary
        small
        icon="ArrowRight"
        disabled={loading || last === total}
        onClick={() => onOffset(offset + pageSize)}
      >
        {translate('Następne')}
      </Button>
    </nav>
  );
}

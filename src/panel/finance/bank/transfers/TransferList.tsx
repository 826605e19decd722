/*
 * Lists an import's transfers under one tab per status, with a search, a page of rows at a time
 * and a bar for settling the selected ones. Tab and search are local state and only narrow what is
 * drawn. The selection lives in `choices`, so it outlasts a change of tab or search. Rows report a
 * single transfer, the bar a whole set, and both end in the same `onSettle`.
 */
import { useMemo, useState } from 'preact/hooks';
import { useStableCall } from '../../../../core/hooks';
import { formatMoney } from '../../../../core/money';
import {
  Button,
  FilterBar,
  PanelEmptyState,
  SaveBar,
  SearchField,
  SegmentedTabs,
  ShowMore,
  useShowMore,
} from '../../../../ui';
import { polishForm, text, translate } from '../../../../ui/translation';
import type { BankTransaction, TransferStatus } from '../api';
import type { Choices } from '../choices';
import { type Assessment, type OpenInvoices, sumOf } from '../decisions';
import { bankSearch } from '../search';
import { BankTransactionRow } from './BankTransactionRow';
import { transferWords } from './search';

interface Props {
  /**
   * The whole import in every status, each transfer with its decision and whether it is ready or
   * sure.
   */
  rows: readonly Assessment[];
  invoices: OpenInvoices;
  choices: Choices;
  busy: boolean;
  onEdit: (transfer: BankTransaction) => void;
  /**
   * Takes ids, so one row and a whole selection go the same way.
   */
  onSettle: (ids: string[]) => void;
  onIgnore: (transfer: BankTransaction) => void;
  onRestore: (transfer: BankTransaction) => void;
}

/**
 * Also bounds the number on the button for more: with 60 hidden it offers 40 of 60, with 15 hidden
 * 15 of 15.
 */
const pageSize = 40;

/**
 * The order of the keys is the order of the tabs. `satisfies` makes a status without a tab a type
 * error. The texts are source texts and are translated only when drawn.
 */
const tabs = {
  pending: { label: text('Do decyzji'), empty: text('Wszystkie przelewy z tego importu są rozliczone lub pominięte') },
  settled: { label: text('Rozliczone'), empty: text('Nic jeszcze nie rozliczono') },
  ignored: { label: text('Pominięte'), empty: text('Brak pominiętych przelewów') },
} satisfies Record<TransferStatus, object>;

const idsOf = (rows: readonly Assessment[]) => rows.map(({ transfer }) => transfer.id);

/** An import's transfers by status. Counts and the selection are of the whole import, whatever the search shows. */
export function TransferList({ rows, invoices, choices, busy, onEdit, onSettle, onIgnore, onRestore }: Props) {
  const [tab, setTab] = useState<TransferStatus>('pending');
  // Kept as typed. The empty list trims it first, so a search of spaces alone shows the tab's own
  // text and not the one about a search without results.
  const [search, setSearch] = useState('');
  // Holds one entry per row, in the same order. Typing in the search does not rebuild it; new rows
  // do.
  const words = useMemo(() => rows.map(({ transfer }) => transferWords(transfer)), [rows]);
  const isFound = bankSearch(search);
  // `place` must be the index in `rows`, as it picks the entry in `words`. Filtering by status in
  // a step before this one would shift the indexes and pair transfers with the words of others.
  const matching = rows.filter(
    ({ transfer }, place) => transfer.status === tab && isFound(words[place] ?? '', transfer.amount),
  );
  const { shown, hidden, showMore } = useShowMore(matching, pageSize, `${tab} ${search}`);
  // Taken from all rows, so the button also selects sure transfers that the search hides, and its
  // count says how many there are.
  const sure = rows.filter((row) => row.sure);
  // A selected id is not enough: a transfer that is no longer ready drops out of the bar, its sum
  // and what is sent. The rows use the same test for their checkbox, so ticks and bar agree.
  const selected = rows.filter(({ transfer, ready }) => ready && choices.selected.has(transfer.id));

  // Stable functions keep the memoized rows from being drawn again whenever the search or the tab
  // changes. The keys match the row's props, since the object is spread into each row.
  const rowCalls = {
    onToggle: useStableCall(({ id }: BankTransaction, on: boolean) =>
      on ? choices.select([id]) : choices.unselect(id),
    ),
    onEdit: useStableCall(onEdit),
    onSettle: useStableCall(({ id }: BankTransaction) => onSettle([id])),
    onIgnore: useStableCall(onIgnore),
    onRestore: useStableCall(onRestore),
  };

  return (
    <>
      <div class="card bi-transfers" data-form>
        <SegmentedTabs
          look="lined"
          label={translate('Status przelewów')}
          value={tab}
          onChange={setTab}
          items={(Object.keys(tabs) as TransferStatus[]).map((key) => ({
            key,
            label: translate(tabs[key].label),
            count: rows.filter(({ transfer }) => transfer.status === key).length,
          }))}
        />
        <FilterBar>
          <SearchField
            label={translate('Szukaj przelewu')}
            placeholder={translate('Szukaj: wpłacający, tytuł, kwota')}
            value={search}
            onValue={setSearch}
          />
          {tab === 'pending' && sure.length > 0 && (
            <Button
              type="button"
              secondary
              className="push"
              icon="CheckCheck"
              onClick={() => choices.select(idsOf(sure))}
            >
              {translate('Zaznacz pewne ({0})', sure.length)}
            </Button>
          )}
        </FilterBar>
        <div role="tabpanel" aria-label={translate(tabs[tab].label)}>
          {shown.length === 0 ? (
            <PanelEmptyState
              compact
              icon={tab === 'pending' ? 'CircleCheckBig' : 'Inbox'}
              title={translate(search.trim() ? 'Brak przelewów pasujących do wyszukiwania' : tabs[tab].empty)}
            />
          ) : (
            <ul class="rows">
              {shown.map(({ transfer, decision, ready }) => (
                <BankTransactionRow
                  key={transfer.id}
                  transfer={transfer}
                  decision={decision}
                  ready={ready}
                  selected={ready && choices.selected.has(transfer.id)}
                  invoices={invoices}
                  busy={busy}
                  {...rowCalls}
                />
              ))}
            </ul>
          )}
        </div>
        <ShowMore
          label={translate('Pokaż kolejne ({0} z {1})', Math.min(pageSize, hidden), hidden)}
          more={hidden > 0}
          onMore={showMore}
        />
      </div>
      {tab === 'pending' && selected.length > 0 && (
        <SelectionBar rows={selected} busy={busy} onClear={choices.unselectAll} onSettle={onSettle} />
      )}
    </>
  );
}

type SelectionProps = Pick<Props, 'rows' | 'busy' | 'onSettle'> & { onClear: () => void };

/**
 * `rows` are only the selected transfers here, not the whole import. The sum is that of the full
 * transfers: 14 900 and 1 990 grosze show as 168,90 zł. Settling sends exactly the rows counted
 * here.
 */
function SelectionBar({ rows, busy, onClear, onSettle }: SelectionProps) {
  const count = rows.length;
  return (
    <SaveBar
      label={translate('Zaznaczone przelewy')}
      state={
        <>
          <b>
            {translate(
              polishForm(count, 'Zaznaczono {0} przelew', 'Zaznaczono {0} przelewy', 'Zaznaczono {0} przelewów'),
              count,
            )}
          </b>
          <small class="num">{formatMoney(sumOf(rows.map(({ transfer }) => transfer)))}</small>
        </>
      }
    >
      <Button type="button" secondary onClick={onClear}>
        {translate('Odznacz')}
      </Button>
      <Button type="button" icon="Check" busy={busy} onClick={() => onSettle(idsOf(rows))}>
        {translate('Rozlicz zaznaczone')}
      </Button>
    </SaveBar>
  );
}

import type { ComponentChildren } from 'preact';
import { useMemo, useState } from 'preact/hooks';
import { translate } from '../../translation';
import { classNames } from '../class-names';
import { Icon } from '../icons/Icon';
import { FilterSelect } from '../layout/FilterBar';
import { usePortions } from './portions';
import { type Sort, type SortValue, sortRows } from './sorting';

export interface Column<Row> {
  key: string;
  label: string;
  /** Details go into `<small>`. A cell without a value shows a dash, and is left out on a phone. */
  cell: (row: Row) => ComponentChildren;
  /** Stands at the right, and sorts from the largest first. */
  numeric?: boolean;
  /** The one key figure: bold, and beside the name on a phone. */
  main?: boolean;
  /** Holds buttons: its name is only read out, and a row without any has no dash. */
  actions?: boolean;
  /** Makes the column sortable. */
  sortBy?: (row: Row) => SortValue;
  /** Its cell in the last line; the first column's is that line's name. */
  total?: ComponentChildren;
  /** Its cell in a quiet line above the total, for what no row holds. */
  aside?: ComponentChildren;
  width?: string;
}

interface DataTableProps<Row> {
  /** For screen readers. */
  caption: string;
  /** The first one names the row. */
  columns: readonly Column<Row>[];
  rows: readonly Row[];
  rowKey: (row: Row) => string;
  /** Holds while the reader has chosen none of the present columns. Without it the rows begin in their own order. */
  initialSort?: Sort;
  /** Greyed. */
  isEnded?: (row: Row) => boolean;
  /** Short numbers only: a phone sets three in a line. */
  dense?: boolean;
  /** Names the search and the filters; another choice begins again at its first rows. */
  choice?: string;
}

/** Stands in a `.card`. Below 720 px each row is a card; a long table is drawn in portions. */
export function DataTable<Row>(props: DataTableProps<Row>) {
  const { caption, columns, rows, rowKey, initialSort, isEnded, dense, choice = '' } = props;
  const [chosen, setSort] = useState<Sort>();
  const sort = columns.some(({ key }) => key === chosen?.key) ? chosen : initialSort;
  const footLines = (['aside', 'total'] as const).filter((line) => columns.some((one) => one[line] !== undefined));
  const sortBy = columns.find(({ key }) => key === sort?.key)?.sortBy;
  const descending = !!sort?.descending;
  const sorted = useMemo(() => (sortBy ? sortRows(rows, sortBy, descending) : rows), [rows, sortBy, descending]);
  const { shown, end } = usePortions(sorted, `${choice} ${sortId(sort)}`);

  return (
    <>
      <SortSelect columns={columns} sort={sort} unsorted={!initialSort} onSort={setSort} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: a wide table is scrolled with the arrow keys */}
      <figure class="table-scroll inset-focus" aria-label={caption} tabIndex={0}>
        <table class={classNames('table data-table', dense && 'is-numeric')}>
          <caption class="sr-only">{caption}</caption>
          <thead>
            <tr>
              {columns.map((column) => (
                <ColumnHead key={column.key} column={column} sort={sort} onSort={setSort} />
              ))}
            </tr>
          </thead>
          <tbody>
            {shown.map((row) => (
              <tr key={rowKey(row)} class={isEnded?.(row) ? 'is-ended' : undefined}>
                <Cells columns={columns} content={({ cell }) => cell(row)} blank="–" />
              </tr>
            ))}
          </tbody>
          {footLines.length > 0 && (
            <tfoot>
              {footLines.map((line) => (
                <tr key={line} class={line === 'aside' ? 'is-aside' : undefined}>
                  <Cells columns={columns} content={(column) => column[line]} blank="" />
                </tr>
              ))}
            </tfoot>
          )}
        </table>
      </figure>
      {end && <div ref={end} />}
    </>
  );
}

interface CellsProps<Row> {
  columns: readonly Column<Row>[];
  content: (column: Column<Row>) => ComponentChildren;
  blank: string;
}

function Cells<Row>({ columns, content, blank }: CellsProps<Row>) {
  return columns.map((column, place) => {
    const { key, label, numeric, main, actions } = column;
    const value = content(column);
    const isBlank = !value && value !== 0;
    return place === 0 ? (
      <th key={key} scope="row">
        {isBlank ? blank : value}
      </th>
    ) : (
      <td
        key={key}
        class={classNames((numeric || actions) && 'n', main && 'is-key', isBlank && 'is-blank')}
        data-label={actions ? '' : label}
      >
        {isBlank ? !actions && blank : <div>{value}</div>}
      </td>
    );
  });
}

interface Sorting {
  sort: Sort | undefined;
  onSort: (sort: Sort | undefined) => void;
}

function ColumnHead<Row>({ column, sort, onSort }: Sorting & { column: Column<Row> }) {
  const { key, label, numeric = false, sortBy, width, actions } = column;
  const own = sort?.key === key ? sort : undefined;
  return (
    <th
      scope="col"
      class={numeric ? 'n' : undefined}
      style={{ width }}
      aria-sort={own && (own.descending ? 'descending' : 'ascending')}
    >
      {sortBy ? (
        <button
          type="button"
          class="sort"
          data-steps
          onClick={() => onSort({ key, descending: own ? !own.descending : numeric })}
        >
          {label}
          {own && <Icon name={own.descending ? 'ChevronDown' : 'ChevronUp'} size={14} />}
        </button>
      ) : actions ? (
        <span class="sr-only">{label}</span>
      ) : (
        label
      )}
    </th>
  );
}

const sortId = (sort: Sort | undefined) => (sort ? `${sort.descending ? '-' : '+'}${sort.key}` : '');

/** Stands for the columns' heads on a phone. `unsorted` offers the rows' own order too. */
function SortSelect<Row>(props: Sorting & { columns: readonly Column<Row>[]; unsorted: boolean }) {
  const { columns, sort, unsorted, onSort } = props;
  const orders = columns
    .filter(({ sortBy }) => sortBy)
    .flatMap(({ key, label }) => [
      { key, descending: true, label: `${label} ↓` },
      { key, descending: false, label: `${label} ↑` },
    ]);
  if (orders.length === 0) return null;
  const options = orders.map((order) => ({ value: sortId(order), label: order.label }));
  return (
    <div class="table-sort">
      <FilterSelect
        label={translate('Sortuj według')}
        value={sortId(sort)}
        options={unsorted ? [{ value: '', label: '–' }, ...options] : options}
        onValue={(id) => onSort(id ? { key: id.slice(1), descending: id.startsWith('-') } : undefined)}
      />
    </div>
  );
}

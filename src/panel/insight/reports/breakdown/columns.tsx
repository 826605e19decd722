/*
 * Turns the columns that a dimension declares into columns the table can draw and sort.
 * tableColumns starts from those the person may see, takes the cell and the sort value from
 * `drawing` by the column's kind, and adds footer cells where revenue is shared out. Cells hold
 * formatted text or elements while sorting works on plain values, so a new kind needs both.
 */
import { Link } from 'wouter-preact';
import { panelHref } from '../../../../core/links';
import { formatMoney } from '../../../../core/money';
import { type Figure, formatNumber, formatPercent, noFigure } from '../../../../core/numbers';
import { type Column, classNames, Pill, ProgressBar } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { revenueChange, toOneDecimal } from '../figures';
import type { AnalyticsReport, BreakdownRow, RevenueSplit } from '../report';
import { type BreakdownColumn, columnsFor, type Dimension } from './dimensions';

type TableColumn = Column<BreakdownRow>;

/** The columns that the person may see, ready for the table. */
export function tableColumns(dimension: Dimension, { access, revenue_split }: AnalyticsReport): TableColumn[] {
  // Without the right to revenue, or without a split, `foot` is empty. Spreading its missing
  // entries below then adds nothing to a column.
  const foot = dimension.measure === 'revenue' && access.revenue && revenue_split ? footCells(revenue_split) : {};
  return columnsFor(dimension, access).map((column) => ({
    key: column.key,
    label: translate(column.label),
    numeric: column.kind !== 'name' && column.kind !== 'text',
    main: column.key === dimension.measure,
    ...drawing(column, dimension),
    ...foot[column.key],
  }));
}

function footCells(split: RevenueSplit): Record<string, Pick<TableColumn, 'aside' | 'total'>> {
  const { unattributed, excluded_from_total: excluded, total } = split;
  const asideName = translate(
    excluded ? 'Wpłaty bez przypisania do grupy (nie wliczono)' : 'Wpłaty bez przypisania do grupy',
  );
  // With 200 unattributed and a total of 1000, the footer shows 200 aside and 1000 as the sum. If
  // the 200 is excluded from the total, the aside says so and the sum is left out. With nothing
  // unattributed there is no aside.
  const cells = (aside: string, sum: string) => ({
    aside: unattributed ? aside : undefined,
    total: excluded ? undefined : sum,
  });
  return { name: cells(asideName, translate('Razem')), revenue: cells(formatMoney(unattributed), formatMoney(total)) };
}

/**
 * Covers the kinds that have no case of their own in `drawing`; a kind that reaches the default
 * there must have an entry here.
 */
const formats = {
  int: formatNumber,
  dec: formatNumber,
  pct: formatPercent,
  // An amount that is not a number becomes noFigure without reaching formatMoney, while 0 is still
  // formatted as money.
  money: (amount: Figure) => (typeof amount === 'number' ? formatMoney(amount) : noFigure),
};

function drawing({ kind, key }: BreakdownColumn, { unnamed }: Dimension): Pick<TableColumn, 'cell' | 'sortBy'> {
  switch (kind) {
    case 'name':
      // A space sorts before every letter, where an empty text would count as no value and stay last.
      return { cell: (row) => <RowName row={row} unnamed={unnamed} />, sortBy: (row) => row.name || ' ' };
    case 'text':
      return { cell: (row) => row[key] || noFigure, sortBy: (row) => row[key] };
    case 'seats':
      // Only the enrolled count decides the order: 15 / 30 ranks above 12 / 12 when descending,
      // although the second group is full.
      return {
        cell: ({ enrolled, capacity }) => `${formatNumber(enrolled)} / ${formatNumber(capacity)}`,
        sortBy: ({ enrolled }) => enrolled,
      };
    case 'change':
      return { cell: (row) => <Change percent={revenueChange(row)} />, sortBy: revenueChange };
    default:
      return {
        // Occupancy is a percentage like attendance, but is picked out by its key to get a bar
        // beside the number.
        cell: (row) => (key === 'occupancy' ? <Occupancy percent={row[key]} /> : formats[kind](row[key])),
        sortBy: (row) => row[key],
      };
  }
}

function RowName({ row, unnamed }: { row: BreakdownRow; unnamed: string }) {
  const name = row.name || <i>{translate(unnamed)}</i>;
  // The name is a link only when panelHref gives an address for the row's path; otherwise it is
  // plain text.
  const path = panelHref(row.path);
  return (
    <>
      {path ? (
        <Link class="grow-target" href={path}>
          {name}
        </Link>
      ) : (
        name
      )}{' '}
      {row.rate_missing && <Pill tone="gold">{translate('Brak stawki')}</Pill>}
    </>
  );
}

function Occupancy({ percent }: { percent: Figure }) {
  return (
    <span class="cell-bar">
      {typeof percent === 'number' && <ProgressBar value={percent} max={100} />}
      <span>{formatPercent(percent)}</span>
    </span>
  );
}

function Change({ percent }: { percent: number | null }) {
  // null means that there is nothing to compare with. A change of 0 is a real figure and goes on
  // to be drawn, with neither sign nor colour.
  if (percent === null) {
    return (
      <span class="sub" title={translate('Brak danych do porównania')}>
        {noFigure}
      </span>
    );
  }
  // The sign and the colour are taken from the same rounded value that is printed, so they cannot
  // disagree with it. A result of -12.5 gets the minus sign, the class is-bad and the text for
  // 12.5.
  const change = toOneDecimal(percent);
  return (
    <span class={classNames('trend', change > 0 && 'is-good', change < 0 && 'is-bad')}>
      {change > 0 ? '+' : change < 0 && '\u2212'}
      {formatPercent(Math.abs(change))}
    </span>
  );
}

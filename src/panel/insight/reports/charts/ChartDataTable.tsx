/*
 * Folds a table under a chart, built from plain headings and rows of ready texts. Cells are
 * matched to headings by position, so each row must follow the order of `headings`.
 */
import { DataTable, Icon } from '../../../../ui';
import { translate } from '../../../../ui/translation';

interface Props {
  caption: string;
  headings: readonly string[];
  /** The first text of a row names it. */
  rows: readonly (readonly string[])[];
}

/** The numbers behind a chart. */
export function ChartDataTable({ caption, headings, rows }: Props) {
  // The label doubles as the column key, so headings must differ from each other. The first column
  // is plain text, the later ones are numeric, and the second is the main one.
  const columns = headings.map((label, place) => ({
    key: label,
    label,
    cell: (row: readonly string[]) => row[place],
    numeric: place > 0,
    main: place === 1,
  }));
  return (
    <details class="chart-data">
      <summary class="card-foot inset-focus">
        {translate('Pokaż dane w tabeli')}
        <Icon name="ChevronDown" size={16} />
      </summary>
      <DataTable caption={caption} columns={columns} rows={rows} rowKey={(row) => String(rows.indexOf(row))} />
    </details>
  );
}
